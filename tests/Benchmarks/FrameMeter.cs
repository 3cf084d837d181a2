using System.Diagnostics;
using Rovav.Desktop;
using Rovav.Engine;

namespace Rovav.Benchmarks;

/// <summary>Frames in real time, drawn, with what each costs.</summary>
internal sealed class FrameMeter(Offscreen screen)
{
    private readonly FrameClock _clock = new();
    private readonly List<double> _times = [];
    private long _allocated;

    /// <summary>On the game's thread, in the mean.</summary>
    public double AllocatedBytes => _allocated / (double)_times.Count;

    public void Pass()
    {
        double passed = _clock.Next();
        long bytes = GC.GetAllocatedBytesForCurrentThread();
        long start = Stopwatch.GetTimestamp();
        Loop.Frame(passed);
        Renderer.Prepare();
        Renderer.Draw(screen.Surface.Canvas);
        screen.Finish();
        double time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        _allocated += GC.GetAllocatedBytesForCurrentThread() - bytes;
        _times.Add(time);
    }

    public void Clear()
    {
        _times.Clear();
        _allocated = 0;
    }

    /// <param name="share">.5 is the median.</param>
    public double Milliseconds(double share) => _times.Order().ElementAt((int)(share * (_times.Count - 1)));
}
