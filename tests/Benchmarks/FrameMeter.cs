using System.Diagnostics;
using System.Runtime;
using Rovav.Desktop;
using Rovav.Engine;
using Rovav.Play;

namespace Rovav.Benchmarks;

/// <summary>Frames that are drawn as the window would, with what each costs.</summary>
internal sealed class FrameMeter(Session session, Offscreen screen)
{
    private readonly FrameClock _clock = new();
    private readonly List<Frame> _frames = [];
    private readonly List<long> _allocated = [];
    private Func<bool>? _counts;
    private long _passed;

    /// <summary>
    /// Milliseconds from its start until objects were updated, pictures sent, all told to the GPU, and drawn.
    /// </summary>
    private readonly record struct Frame(
        double Second, double Updated, double Prepared, double Told, double Drawn, double Compiling,
        double Collecting);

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

    /// <summary>What the game's thread allocates in a frame, on average.</summary>
    public double AllocatedBytes => _allocated.Average();

    /// <summary>The same for an ordinary frame, without the few that start a spin or read its reply.</summary>
    public double MedianAllocatedBytes => _allocated.Order().ElementAt(_allocated.Count / 2);

    public void Pass()
    {
        if (Step is not null)
        {
            session.WaitForAnswers();
            WaitForPictures();
        }
        double passed = Step ?? _clock.Next();
        long bytes = GC.GetAllocatedBytesForCurrentThread();
        var compiled = JitInfo.GetCompilationTime(currentThread: true);
        var collected = GC.GetTotalPauseDuration();
        long start = Stopwatch.GetTimestamp();
        Loop.Play(passed);
        double updated = Milliseconds();
        Renderer.Prepare();
        double prepared = Milliseconds();
        Renderer.Draw(screen.Surface.Canvas);
        double told = Milliseconds();
        screen.Finish();
        double drawn = Milliseconds();
        compiled = JitInfo.GetCompilationTime(currentThread: true) - compiled;
        collected = GC.GetTotalPauseDuration() - collected;
        var frame = new Frame(Time.Now, updated, prepared, told, drawn, compiled.TotalMilliseconds,
            collected.TotalMilliseconds);
        bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;
        if (_counts?.Invoke() != false)
        {
            _allocated.Add(bytes);
            _frames.Add(frame);
        }

        _passed = Stopwatch.GetTimestamp();

        double Milliseconds() => Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    /// <summary>Frames that follow at once would leave other threads a tenth of the time that they have in play.</summary>
    private void WaitForPictures()
    {
        while (Renderer.IsFetching && Stopwatch.GetElapsedTime(_passed).TotalSeconds < Step)
        {
            Thread.Sleep(1);
        }
    }

    /// <param name="counts">Which of the next frames count; null for all.</param>
    public void Clear(Func<bool>? counts = null)
    {
        _frames.Clear();
        _allocated.Clear();
        _counts = counts;
    }

    /// <param name="share">.5 is the median.</param>
    public double Milliseconds(double share) =>
        _frames.Select(frame => frame.Drawn).Order().ElementAt((int)(share * (_frames.Count - 1)));

    /// <summary>When the slowest frames came, and what took their time.</summary>
    public IEnumerable<string> DescribeSlowest(int count) => _frames
        .OrderByDescending(frame => frame.Drawn)
        .Take(count)
        .OrderBy(frame => frame.Second)
        .Select(frame => $"{frame.Second,7:0.00} s {frame.Drawn,6:0.0} ms: update {frame.Updated:0.0}"
            + $", pictures {frame.Prepared - frame.Updated:0.0}, drawing {frame.Told - frame.Prepared:0.0}"
            + $", GPU {frame.Drawn - frame.Told:0.0}"
            + $"; compiling {frame.Compiling:0.0}, collecting {frame.Collecting:0.0}");
}
