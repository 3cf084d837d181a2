namespace Rovav.Server.Accounts;

/// <summary>
/// The world waits for its player. His own time has the hours of the computer's clock, but a date of its own: however
/// long he was away, and whatever the clock shows, it is at most tomorrow. And it never runs back.
/// </summary>
public static class OwnTime
{
    /// <summary>After so many days away, all that goes by the calendar is due. More needn't be counted.</summary>
    private const int DaysPerWeek = 7;

    /// <summary>What a right clock may be put back by.</summary>
    private static readonly TimeSpan Correction = TimeSpan.FromMinutes(1);

    /// <summary>Brings the player's time up to the clock.</summary>
    /// <param name="uptime">What the computer's stopwatch shows. Nobody sets it, but it may stop while that sleeps.</param>
    /// <param name="isBack">He has just started the game; else he goes on playing.</param>
    public static void Follow(Player player, DateTimeOffset clock, TimeSpan uptime, bool isBack)
    {
        clock = clock.ToLocalTime();
        var latest = player.LatestRequest == default ? clock : player.LatestRequest;
        var shown = clock.AddDays(player.DaysAhead);
        var midnights = (shown.Date - latest.Date).Days;

        // Who comes back earlier than he left has a wrong clock, and it may be any day. While he plays, a clock that was
        // behind may be put right, which makes no new day.
        var isNewDay = isBack
            ? midnights > 0 || shown < latest - Correction
            : midnights == 1 || (midnights > 1 && player.DaysAhead <= 0);
        var skipped = midnights - (isNewDay ? 1 : 0);
        player.DaysAhead -= skipped;
        player.DaysMissed += isNewDay ? Math.Clamp(skipped, 0, DaysPerWeek) : 0;

        // When the clock was put back by some hours, the stopwatch counts until it has caught up.
        var now = shown.AddDays(-skipped);
        var measured = isBack ? latest : latest + (uptime - player.Uptime);
        now = isNewDay || now > measured ? now : measured;

        // What lasts minutes runs out in a night, but not in a leap.
        player.Leapt += isBack && skipped == 0 ? TimeSpan.Zero : now - measured;
        (player.LatestRequest, player.Uptime) = (now, uptime);
    }
}
