using System.Diagnostics;
using Rovav.Desktop;
using Rovav.Engine;
using Rovav.Play;

namespace Rovav.Benchmarks;

/// <summary>Frames that are drawn as the window would, with what each costs.</summary>
internal sealed class FrameMeter(Session session, Offscreen screen)
{
    private readonly FrameClock _clock = new();
    private readonly List<double> _times = [];
    private long _allocated;

    /// <summary>Seconds of the game in a frame, which then follows at once; null keeps to real time.</summary>
    public double? Step
    {
        get;
        set
        {
            field = value;
            _clock.Next();
        }
    }

    /// <summary>Which frames count; null for all.</summary>
    public Func<bool>? Counts { get; private set; }

    /// <summary>On the game's thread, in the mean.</summary>
    public double AllocatedBytes => _allocated / (double)_times.Count;

    public void Pass()
    {
        if (Step is not null)
        {
            session.WaitForAnswers();
        }
        double passed = Step ?? _clock.Next();
        long bytes = GC.GetAllocatedBytesForCurrentThread();
        long start = Stopwatch.GetTimestamp();
        Loop.Frame(passed);
        Renderer.Prepare();
        Renderer.Draw(screen.Surface.Canvas);
        screen.Finish();
        double time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;
        if (Counts?.Invoke() != false)
        {
            _allocated += bytes;
            _times.Add(time);
        }
    }

    public void Clear(Func<bool>? counts = null)
    {
        _times.Clear();
        (_allocated, Counts) = (0, counts);
    }

    /// <param name="share">.5 is the median.</param>
    public double Milliseconds(double share) => _times.Order().ElementAt((int)(share * (_times.Count - 1)));
}
