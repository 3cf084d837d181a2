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
    private readonly List<long> _allocated = [];
    private Func<bool>? _counts;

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

    /// <summary>On the game's thread, in the mean.</summary>
    public double AllocatedBytes => _allocated.Average();

    /// <summary>Without the few frames that start a spin or read its reply.</summary>
    public double MedianAllocatedBytes => _allocated.Order().ElementAt(_allocated.Count / 2);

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
        if (_counts?.Invoke() != false)
        {
            _allocated.Add(bytes);
            _times.Add(time);
        }
    }

    /// <param name="counts">Which of the next frames count; null for all.</param>
    public void Clear(Func<bool>? counts = null)
    {
        _times.Clear();
        _allocated.Clear();
        _counts = counts;
    }

    /// <param name="share">.5 is the median.</param>
    public double Milliseconds(double share) => _times.Order().ElementAt((int)(share * (_times.Count - 1)));
}
