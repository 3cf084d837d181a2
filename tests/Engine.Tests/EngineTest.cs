using System.Numerics;

// The engine is one world of static state: one test at a time.
[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Rovav.Engine.Tests;

/// <summary>An empty world of 1280 by 720 for each test. A logged error fails the test.</summary>
public abstract class EngineTest : IDisposable
{
    private readonly List<string> _errors = [];

    protected EngineTest()
    {
        Loop.Reset();
        Settings.Open(null);
        Screen.Resize(1280, 720);
        Log.Written += Listen;
    }

    /// <summary>Errors that the test expects; it takes them out of the list.</summary>
    protected List<string> Errors => _errors;

    public virtual void Dispose()
    {
        Log.Written -= Listen;
        Loop.Reset();
        Assert.True(_errors.Count == 0, string.Join('\n', _errors));
        GC.SuppressFinalize(this);
    }

    /// <summary>Lets frames of a sixtieth of a second pass.</summary>
    protected static void Run(int frames = 1)
    {
        for (int index = 0; index < frames; index++)
        {
            Loop.Frame(1 / 60.0);
        }
    }

    protected static void RunSeconds(float seconds) => Run((int)MathF.Ceiling(seconds * 60));

    /// <summary>However slow this computer is at the moment.</summary>
    protected static void WaitForOutsideWork() =>
        Assert.True(SpinWait.SpinUntil(() => !OutsideWork.IsAny, TimeSpan.FromMinutes(3)), OutsideWork.Names);

    protected static GameObject Box(string name, GameObject? parent, float x, float y, float width, float height)
    {
        var box = new GameObject(name, parent) { Position = new Vector2(x, y), Size = new Vector2(width, height) };
        box.Add<Image>();
        return box;
    }

    private void Listen(LogLevel level, string text, Exception? error)
    {
        if (level == LogLevel.Error)
        {
            _errors.Add(error?.ToString() ?? text);
        }
    }
}
