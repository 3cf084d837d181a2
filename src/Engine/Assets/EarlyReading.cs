using System.Diagnostics;

namespace Rovav.Engine;

/// <summary>
/// Reads templates and figures before they are asked for, some in each frame: to read those of a whole feature takes
/// longer than the frame that begins it.
/// </summary>
internal static class EarlyReading
{
    private const double LongestMilliseconds = 2;

    /// <summary>A screen that opens has enough to do at first.</summary>
    private const int FramesUntilBegin = 30;

    private static readonly Queue<Expected> Waiting = new();

    private readonly record struct Expected(PackageFile Package, string Key, Type Type, int Frame);

    public static void Expect(PackageFile package, string key, Type type) =>
        Waiting.Enqueue(new Expected(package, key, type, Time.FrameCount + FramesUntilBegin));

    /// <summary>Called in each frame.</summary>
    public static void ReadSome()
    {
        long start = Stopwatch.GetTimestamp();
        while (Waiting.TryPeek(out var next) && next.Frame <= Time.FrameCount
            && Stopwatch.GetElapsedTime(start).TotalMilliseconds < LongestMilliseconds)
        {
            Read(Waiting.Dequeue());
        }
    }

    private static void Read(Expected next)
    {
        if (next.Package.IsOpen)
        {
            Guard.Run(() => next.Package.Get(next.Key, next.Type));
        }
    }
}
