namespace Rovav.Engine;

/// <summary>
/// Counts what the game waits for from outside its frames: web requests on their way, downloads, decoding. A simulated
/// clock holds meanwhile, so that time-outs mean what they say. End a piece of work after its result has been posted
/// to the main thread.
/// </summary>
public static class OutsideWork
{
    private static int _count;

    public static bool IsAny => Volatile.Read(ref _count) > 0;

    public static void Begin() => Interlocked.Increment(ref _count);

    public static void End() => Interlocked.Decrement(ref _count);
}
