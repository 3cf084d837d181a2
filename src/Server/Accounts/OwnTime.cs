namespace Rovav.Server.Accounts;

/// <summary>
/// The world waits for its player. His own time never runs back. It shows the hours of the computer's clock, but not its
/// date: after a long pause, or with a clock that can't be right, it is tomorrow.
/// </summary>
public static class OwnTime
{
    /// <summary>Days of a pause that seems too long.</summary>
    private const int LongPause = 2;

    /// <summary>The longest wait for anything that doesn't come by the day.</summary>
    private static readonly TimeSpan LongestWait = TimeSpan.FromHours(2);

    /// <summary>What the clock and the server's uptime may differ by without anybody having set the clock.</summary>
    private static readonly TimeSpan Imprecision = TimeSpan.FromSeconds(1);

    /// <summary>Brings the player's time up to the clock.</summary>
    /// <param name="measured">What it is by the server's uptime; null when he comes back.</param>
    /// <returns>How far it has leapt. What he has by the minute goes along.</returns>
    public static TimeSpan Follow(Player player, DateTimeOffset clock, DateTimeOffset? measured)
    {
        var latest = player.LatestRequest == default ? clock : player.LatestRequest;
        var seen = latest - player.Ahead;
        var isBack = measured is null;
        var isBehind = isBack && clock < seen;
        latest = measured > latest ? measured.Value : latest;

        var days = Math.Round(player.Ahead.TotalDays);
        var passed = (clock.AddDays(days) - latest).TotalDays;

        // The computer may have slept while he played. But if the clock was behind, it has only been put right.
        var isLong = passed >= LongPause && (isBack || days <= 0);
        var tooMany = passed switch
        {
            >= LongPause => Math.Floor(passed) - (isLong ? 1 : 0),
            _ when isBehind => Math.Floor(passed - LongestWait.TotalDays),
            < -.5 => Math.Round(passed),
            _ => 0,
        };

        // After a clock that was some hours ahead his time stands until the clock has caught up, but holds up no gift.
        var least = isBack && !isBehind ? latest + Shorter(clock - seen, LongestWait) : latest;
        var now = clock.AddDays(days - tooMany);
        now = least - now > Imprecision ? least : now;

        // A later date brings its gifts even if his own hasn't come, but no more than one day is lent.
        var (dateSeen, date) = (DateOf(seen), DateOf(clock));
        var today = dateSeen.DayNumber + player.DaysAhead + (date > dateSeen || isBehind ? 1 : 0);
        var ownDate = DateOnly.FromDateTime(clock.LocalDateTime + (now - clock)).DayNumber;
        player.DaysAhead = Math.Clamp(today, ownDate, ownDate + 1) - date.DayNumber;
        (player.LatestRequest, player.Ahead) = (now, now - clock);
        if (isLong)
        {
            // These go by the calendar: a pause breaks the cycle of check-ins, and the week's gift doesn't wait.
            player.LastCheckIn = Before(player.LastCheckIn, tooMany);
            player.LastWeeklyVipGift = Before(player.LastWeeklyVipGift, tooMany);
        }

        return (!isBack || tooMany != 0) && now - latest > Imprecision ? now - latest : TimeSpan.Zero;
    }

    /// <summary>The date by which he gets what comes once a day.</summary>
    public static DateOnly DayOf(Player player, DateTimeOffset now) => DateOf(now - player.Ahead).AddDays(player.DaysAhead);

    private static DateOnly DateOf(DateTimeOffset clock) => DateOnly.FromDateTime(clock.LocalDateTime);

    private static DateOnly Before(DateOnly date, double days) =>
        DateOnly.FromDayNumber((int)Math.Max(0, date.DayNumber - days));

    private static TimeSpan Shorter(TimeSpan one, TimeSpan other) => one < other ? one : other;
}
