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

    /// <summary>Waits for the next frame's time.</summary>
    /// <returns>Seconds since the last frame.</returns>
    public double Next()
    {
        double passed = Stopwatch.GetElapsedTime(_last).TotalSeconds;
        double rest = FrameSeconds - passed - _late;
        if (rest > Tolerance)
        {
            SDL_DelayPrecise((ulong)(rest * 1e9));
            passed = Stopwatch.GetElapsedTime(_last).TotalSeconds;
        }
        _last = Stopwatch.GetTimestamp();

        // A frame that came late is made up for by the next one.
        _late = Math.Clamp(_late + passed - FrameSeconds, -FrameSeconds, FrameSeconds);
        return Math.Min(passed, LongestFrame);
    }
}
