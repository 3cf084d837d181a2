/*
 * Times the plain scene and the engine's scene one after the other in each frame, on the same
 * canvas, and reports medians and the engine's allocations. Measure is an iterator: nothing runs
 * until a caller enumerates it, and all frames are done before the first result comes out.
 */
using System.Diagnostics;
using Rovav.Engine;

namespace Rovav.Benchmarks;

/// <summary>
/// One busy scene drawn twice in turns, of engine objects and with plain Skia calls: 600 particles, 25 symbols moving
/// in a window, 10 figures and 15 texts, one of them a big counter that changes in every frame.
/// </summary>
internal static class DrawingBenchmark
{
    private const int Frames = 400;
    private const int WarmUp = 100;

    public static IEnumerable<(string Name, double Value)> Measure(Offscreen screen)
    {
        Loop.Reset();
        using var art = new BenchmarkArt();
        var plain = new PlainScene(art, screen);
        var scene = new EngineScene(art);
        var plainTimes = new List<double>();
        var engineTimes = new List<double>();
        long allocated = 0;
        for (int frame = 0; frame < WarmUp + Frames; frame++)
        {
            double plainTime = Time(screen, () => plain.Draw(screen.Surface.Canvas, frame));
            // Read after the plain drawing, so that only the engine's share of the frame is
            // counted.
            long before = GC.GetAllocatedBytesForCurrentThread();
            double engineTime = Time(screen, () =>
            {
                scene.Change(frame);
                // A fixed step makes the animation the same in every run, however long a frame
                // takes.
                Loop.Frame(1 / 60.0);
                Renderer.Draw(screen.Surface.Canvas);
            });
            // Frames 0 to 99 are drawn but not counted, as first runs include compiling.
            if (frame >= WarmUp)
            {
                plainTimes.Add(plainTime);
                engineTimes.Add(engineTime);
                allocated += GC.GetAllocatedBytesForCurrentThread() - before;
            }
        }
        Loop.Reset();
        yield return ("plain_drawing_ms", Median(plainTimes));
        // At 1.5 the engine takes half as long again as plain Skia.
        yield return ("plain_drawing_ratio", Median(engineTimes) / Median(plainTimes));
        yield return ("drawing_alloc_bytes", allocated / (double)Frames);
    }

    private static double Time(Offscreen screen, Action draw)
    {
        long start = Stopwatch.GetTimestamp();
        draw();
        // Inside the measured time, so that the work still outstanding after the draw calls counts
        // too.
        screen.Finish();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    private static double Median(List<double> times)
    {
        // Sorts the caller's list itself, which does no harm since the two lists are never
        // compared frame by frame. Of 400 times it takes number 200 from 0, the upper of the
        // middle two.
        times.Sort();
        return times[times.Count / 2];
    }
}
