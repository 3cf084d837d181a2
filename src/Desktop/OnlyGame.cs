using System.Diagnostics;
using System.Runtime.InteropServices;
using Rovav.Engine;

namespace Rovav.Desktop;

/// <summary>
/// The one game that is open in its data folder. Whoever starts it once more, as with a double click, gets the open
/// window to the front.
/// </summary>
internal sealed partial class OnlyGame : IDisposable
{
    /// <summary>An open game that doesn't answer for so long hangs, and the new one goes on without it.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(20);

    /// <summary>Seconds from one look for a call to the next.</summary>
    private const double CallInterval = .2;

    private readonly FileLock _lock;
    private readonly string _call;
    private double _listened;

    private OnlyGame(FileLock taken, string call) => (_lock, _call) = (taken, call);

    /// <returns>Null when the open game has come to the front, and this one is to end.</returns>
    public static OnlyGame? Start(string dataFolder)
    {
        string place = Path.Combine(dataFolder, "game.lock");
        string call = Path.Combine(dataFolder, "game.call");
        if (FileLock.TryTake(place) is { } free)
        {
            return new OnlyGame(free, call);
        }
        if (OperatingSystem.IsWindows())
        {
            // Only the program that was started last may put a window in front, or allow it to others.
            const int anyProgram = -1;
            _ = AllowSetForegroundWindow(anyProgram);
        }
        Try(() => File.WriteAllText(call, ""));
        var waited = Stopwatch.StartNew();
        while (File.Exists(call))
        {
            // The other may just be ending.
            if ((waited.Elapsed < Patience ? FileLock.TryTake(place) : FileLock.None) is { } taken)
            {
                return new OnlyGame(taken, call);
            }
            Thread.Sleep(50);
        }
        return null;
    }

    /// <summary>Whether the game has been started once more since the last time. Ask in each frame.</summary>
    public bool TakeCall()
    {
        if (Time.RealNow - _listened < CallInterval)
        {
            return false;
        }
        _listened = Time.RealNow;
        return File.Exists(_call) && Try(() => File.Delete(_call));
    }

    public void Dispose() => _lock.Dispose();

    /// <summary>On Windows two can't write or remove a file at the same moment. One of them is enough.</summary>
    private static bool Try(Action change)
    {
        try
        {
            change();
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    [LibraryImport("user32")]
    private static partial int AllowSetForegroundWindow(int process);
}
