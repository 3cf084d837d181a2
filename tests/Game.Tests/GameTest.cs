using Rovav.Engine;

// The game is one world of static state: one test at a time.
[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Rovav.Game.Tests;

/// <summary>
/// An empty world of 1280 by 720 for each test. A logged error fails the test unless it takes it out.
/// </summary>
public abstract class GameTest : IDisposable
{
    private readonly Lock _gate = new();
    private readonly List<(LogLevel Level, string Text)> _lines = [];

    protected GameTest()
    {
        Loop.Reset();
        Time.IsSimulated = true;
        Settings.Open(null);
        Assets.Reset();
        ServerHelper.Forget();
        VELKModel.ThemeManager.current_theme = null;
        VELKModel.UserData.user.HasUnseenSpin = false;
        PlatformHelper.Use(new DesktopHelper());
        VELKNet.MessageManager.Clear();
        VELKNet.EventSource.Clear();
        Screen.Resize(1280, 720);
        Log.Written += Listen;
    }

    protected string[] Lines => Select(_ => true);

    protected string[] Errors => Select(level => level == LogLevel.Error);

    public virtual void Dispose()
    {
        VELKRovav.MachineVisit.End();
        Loop.Reset();
        Log.Written -= Listen;
        Assert.True(Errors.Length == 0, string.Join('\n', Errors.Take(10)));
        GC.SuppressFinalize(this);
    }

    /// <summary>Forgets what was logged so far, when the test expects errors.</summary>
    protected void ForgetLines()
    {
        lock (_gate)
        {
            _lines.Clear();
        }
    }

    /// <summary>Takes out the errors that a test expects; fails when there is none.</summary>
    protected void ExpectError(string part) => Assert.NotEqual(0, RemoveErrors(part));

    protected int RemoveErrors(string part)
    {
        lock (_gate)
        {
            return _lines.RemoveAll(line =>
                line.Level == LogLevel.Error && line.Text.Contains(part, StringComparison.Ordinal));
        }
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

    private string[] Select(Func<LogLevel, bool> isWanted)
    {
        lock (_gate)
        {
            return [.. _lines.Where(line => isWanted(line.Level)).Select(line => line.Text)];
        }
    }

    private void Listen(LogLevel level, string text, Exception? error)
    {
        lock (_gate)
        {
            _lines.Add((level, error is null ? text : $"{text}\n{error}"));
        }
    }
}
