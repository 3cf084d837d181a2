namespace Rovav.Engine;

/// <summary>All clocks of the game, so that a test can run hours in seconds.</summary>
public static class Time
{
    /// <summary>Seconds of game time from one fixed update to the next.</summary>
    public const float FixedDelta = .02f;

    private static readonly DateTime SimulationStart = new(2026, 1, 1, 12, 0, 0, DateTimeKind.Utc);

    /// <summary>Frames and the computer's clock never agree to the millisecond.</summary>
    private static readonly TimeSpan Jitter = TimeSpan.FromSeconds(1);

    /// <summary>A shorter time that the clock catches up with is no leap: only a slow computer has lost it.</summary>
    private static readonly TimeSpan ShortestLeap = TimeSpan.FromMinutes(1);

    private static DateTime _start = SimulationStart;

    /// <summary>By how much the computer's clock was put back.</summary>
    private static TimeSpan _putBack;

    /// <summary>Seconds of game time; follows <see cref="Scale"/>.</summary>
    public static double Now { get; private set; }

    /// <summary>Seconds of game time since the last frame.</summary>
    public static float Delta { get; private set; }

    /// <summary>Seconds since the start, whatever the scale. Monotonic: use it for durations.</summary>
    public static double RealNow { get; private set; }

    public static float RealDelta { get; private set; }

    public static float Scale { get; set; } = 1;

    public static int FrameCount { get; private set; }

    /// <summary>Also counts each step of a long frame.</summary>
    internal static int StepCount { get; private set; }

    /// <summary>
    /// The clock holds while <see cref="OutsideWork"/> is due. Time-outs that go by the computer's clock are off then:
    /// they would only tell how busy it is.
    /// </summary>
    public static bool IsSimulated { get; set; }

    /// <summary>The wall clock, UTC. It follows the frames too, so a simulated game has simulated dates.</summary>
    public static DateTime UtcNow => _start.AddSeconds(RealNow);

    public static double UnixSeconds => (UtcNow - DateTime.UnixEpoch).TotalSeconds;

    /// <summary>
    /// Seconds that the wall clock has leapt ahead, since the computer has slept or somebody has set its clock. The game
    /// takes off what it has made up for.
    /// </summary>
    public static double Leapt { get; set; }

    /// <summary>Ties the wall clock to a date; the desktop program gives the computer's at its start.</summary>
    public static void SetWallClock(DateTime utc) => (_start, _putBack) = (utc.AddSeconds(-RealNow), default);

    /// <summary>
    /// Catches up with the computer's clock, since the frames stop while that sleeps. It never goes back: all countdowns
    /// would last longer by as much. Once that clock was put back, only how far it moves on counts.
    /// </summary>
    public static void FollowWallClock(DateTime utc)
    {
        var before = UtcNow;
        var missed = utc + _putBack - before;
        if (utc > before)
        {
            SetWallClock(utc);
        }
        else if (missed > Jitter)
        {
            _start += missed;
        }
        else if (missed < -Jitter)
        {
            _putBack = before - utc;
        }
        var leap = UtcNow - before;
        Leapt += leap >= ShortestLeap ? leap.TotalSeconds : 0;
    }

    internal static void Advance(double realSeconds, bool isNewFrame)
    {
        StepCount++;
        FrameCount += isNewFrame ? 1 : 0;
        RealNow += realSeconds;
        RealDelta = (float)realSeconds;
        Delta = (float)(realSeconds * Scale);
        Now += realSeconds * Scale;
    }

    internal static void Reset()
    {
        Now = RealNow = Leapt = 0;
        Delta = RealDelta = 0;
        Scale = 1;
        FrameCount = StepCount = 0;
        (_start, _putBack) = (SimulationStart, default);
    }
}
