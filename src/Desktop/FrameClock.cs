using System.Diagnostics;
using static SDL.SDL3;

namespace Rovav.Desktop;

/// <summary>Keeps the game at 60 frames a second, also on displays that are faster, and measures each.</summary>
public sealed class FrameClock
{
    private const double FrameSeconds = 1 / 60.0;

    /// <summary>A display of 60 Hz sets the pace itself; so small a rest is its rounding.</summary>
    private const double Tolerance = .002;

    /// <summary>
    /// After a longer stop, such as the computer's sleep, the game goes on as if only this had passed.
    /// </summary>
    private const double LongestFrame = .25;

    private long _last = Stopwatch.GetTimestamp();
    private double _late;

    /// <summary>The computer's clock, UTC, when the present frame began.</summary>
    public DateTime Date { get; private set; }

    /// <summary>Waits for the next frame's time.</summary>
    /// <returns>Seconds since the last frame.</returns>
    public double Next()
    {
        double rest = FrameSeconds - Stopwatch.GetElapsedTime(_last).TotalSeconds - _late;
        if (rest > Tolerance)
        {
            SDL_DelayPrecise((ulong)(rest * 1e9));
        }
        // Before the frame is measured: a pause between the two would otherwise put the game's date ahead for good.
        Date = DateTime.UtcNow;
        double passed = Stopwatch.GetElapsedTime(_last).TotalSeconds;
        _last = Stopwatch.GetTimestamp();

        // A frame that came late is made up for by the next one.
        _late = Math.Clamp(_late + passed - FrameSeconds, -FrameSeconds, FrameSeconds);
        return Math.Min(passed, LongestFrame);
    }
}
