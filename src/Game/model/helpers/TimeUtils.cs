namespace VELKCommon;

/// <summary>
/// The client's clocks. Countdowns and end times from the server are compared with <see cref="GetCurrentTimeUnix"/>;
/// the rest is for durations.
/// </summary>
public static class TimeUtils
{
    /// <summary>Milliseconds since the beginning of the year 1, UTC.</summary>
    public static double GetMilliSeconds() => Time.UtcNow.Ticks / (double)TimeSpan.TicksPerMillisecond;

    public static double GetCurrentSeconds() => GetMilliSeconds() / 1000;

    /// <summary>
    /// Unix seconds with their fraction. This clock stands still while the computer sleeps, until the server has told how
    /// much of that time has passed for the player. So all countdowns agree with the server's.
    /// </summary>
    public static double GetCurrentTimeUnix2() => Time.UnixSeconds - Time.Leapt;

    public static long GetCurrentTimeUnix() => (long)GetCurrentTimeUnix2();

    /// <summary>Such as GMT+8, GMT0 or GMT-5; whole hours only.</summary>
    public static string GetCurrentTimeZone() => GetTimeZone(TimeZoneInfo.Local.GetUtcOffset(Time.UtcNow));

    internal static string GetTimeZone(TimeSpan offset) =>
        offset.Hours >= 1 ? $"GMT+{offset.Hours}" : $"GMT{offset.Hours}";

    // The game doesn't use what follows; the names are given.

    public static double GetTimePassSeconds(double baseTimeMilliSeconds) =>
        (GetMilliSeconds() - baseTimeMilliSeconds) / 1000;

    public static double GetDateDiffSeconds(DateTime lastTime) =>
        (Time.UtcNow - lastTime.ToUniversalTime()).TotalSeconds;
}
