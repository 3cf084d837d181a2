namespace Rovav.Engine;

/// <summary>
/// Counts what the game waits for from outside its frames: requests on their way, downloads, decoding. A simulated
/// clock holds meanwhile, so that time-outs mean what they say. End a piece of work after its result has been posted
/// or queued for the main thread.
/// </summary>
public static class OutsideWork
{
    private static readonly Lock Gate = new();
    private static readonly ManualResetEventSlim Idle = new(true);
    private static int _count;

    public static bool IsAny => !Idle.IsSet;

    public static void Begin()
    {
        lock (Gate)
        {
            _count++;
            Idle.Reset();
        }
    }

    public static void End()
    {
        lock (Gate)
        {
            // Work of a game that has been reset may still end.
            _count = Math.Max(0, _count - 1);
            if (_count == 0)
            {
                Idle.Set();
            }
        }
    }

    /// <summary>Blocks until nothing is on its way; false when it lasts longer than this.</summary>
    public static bool WaitForEnd(TimeSpan longest) => Idle.Wait(longest);

    internal static void Reset()
    {
        lock (Gate)
        {
            _count = 0;
            Idle.Set();
        }
    }
}
