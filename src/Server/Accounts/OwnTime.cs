namespace Rovav.Server.Accounts;

/// <summary>
/// A player's own time never runs back: when the clock is put back, it goes on from where it was, until the clock has
/// caught up. So a clock that is behind ends and shortens nothing, and nobody waits for one that was ahead. When the
/// clock comes back to a time that it had leapt over, what the leap has ended goes on with the time that it had left.
/// </summary>
public static class OwnTime
{
    /// <summary>Who seems to have been away for longer is kept as he was before, since it may be the clock's leap.</summary>
    public static readonly TimeSpan LongestPause = TimeSpan.FromDays(1);

    /// <summary>
    /// A clock that is put right by hand may still be a little behind. It counts as right when the player would else have
    /// been away for so many times longer than it lacks.
    /// </summary>
    private const int Closeness = 3;

    /// <summary>What the clock and the server's uptime may differ by without anybody having set the clock.</summary>
    public static readonly TimeSpan Imprecision = TimeSpan.FromSeconds(1);

    /// <summary>
    /// Lets the time pass that the server has measured since the player's latest request. The clock may have been set
    /// meanwhile, but the countdowns that he sees went on.
    /// </summary>
    public static void Pass(Player player, DateTimeOffset clock, DateTimeOffset measured)
    {
        var shown = clock + player.Ahead;
        player.LatestRequest = (shown - measured).Duration() < Imprecision ? shown : measured;
    }

    /// <summary>Brings the player's time up to the clock.</summary>
    /// <param name="detour">What the clock has led him through, when it turns out to have been ahead.</param>
    /// <returns>Whether the player must be saved for it.</returns>
    public static bool Follow(Player player, DateTimeOffset clock, AccountStore accounts, out Detour? detour)
    {
        detour = null;
        var (latest, ahead) = (player.LatestRequest, player.Ahead);
        if (latest == default)
        {
            player.LatestRequest = clock;
            return true;
        }

        // A clock that was behind comes back to his own time, or to where it was right after a leap.
        var right = clock + player.AheadWhenRight - latest < latest - clock ? player.AheadWhenRight : TimeSpan.Zero;
        var isSet = clock + ahead < latest
            || (ahead > right && Closeness * (latest - right - clock) < clock + ahead - latest);
        if (isSet)
        {
            GoOn(player, clock, right);
        }

        // Some put it back too far at first, and come to the leap only then.
        var hasLeapt = clock + player.Ahead - latest > LongestPause;
        if (player.Ahead > TimeSpan.Zero && (isSet || hasLeapt))
        {
            detour = accounts.FindBeforeLeap(player, clock);
        }

        if (hasLeapt)
        {
            // The clock that he left was right if his time was as far ahead of it as after the leap before.
            var aheadBefore = player.Ahead > player.AheadWhenRight ? player.Ahead : player.AheadWhenRight;
            accounts.KeepBeforeLeap(player, latest - aheadBefore, clock);
        }

        if (detour is not null || player.AheadWhenRight > player.Ahead)
        {
            player.AheadWhenRight = player.Ahead;
        }

        var daysAhead = player.DaysAhead;
        if (player.Ahead == TimeSpan.Zero)
        {
            player.DaysAhead = CountDaysAhead(player, clock, ahead);
        }

        player.LatestRequest = clock + player.Ahead;
        return hasLeapt || detour is not null || player.Ahead != ahead || player.DaysAhead != daysAhead;
    }

    /// <summary>The date on the player's computer, or a later one that his own time has reached.</summary>
    public static DateOnly DayOf(Player player, DateTimeOffset now) =>
        DateOnly.FromDateTime((now - player.Ahead).LocalDateTime).AddDays(player.DaysAhead);

    /// <summary>Lets the player's time follow the clock, but from no earlier than where it is.</summary>
    /// <param name="least">How far it stays ahead at least.</param>
    internal static void GoOn(Player player, DateTimeOffset clock, TimeSpan least = default)
    {
        var today = DayOf(player, player.LatestRequest);
        var ahead = Math.Max(least.TotalSeconds, Math.Ceiling((player.LatestRequest - clock).TotalSeconds));
        (player.Ahead, player.DaysAhead) = (TimeSpan.FromSeconds(ahead), 0);
        player.DaysAhead = Math.Max(0, today.DayNumber - DayOf(player, player.LatestRequest).DayNumber);
    }

    /// <summary>
    /// Who has had tomorrow's gifts today, since the clock was ahead, gets others tomorrow. That has come when it would
    /// have even with a clock that is ahead again. No more than one day is lent, so turning the clock brings no more.
    /// </summary>
    /// <param name="ahead">How far his time was ahead at his latest request.</param>
    private static int CountDaysAhead(Player player, DateTimeOffset clock, TimeSpan ahead)
    {
        var latest = player.LatestRequest;
        var isNewDay = (clock - ahead).LocalDateTime.Date > (latest - ahead).LocalDateTime.Date;
        var today = DayOf(player, latest).DayNumber + (isNewDay ? 1 : 0);
        return Math.Clamp(today - DateOnly.FromDateTime(clock.LocalDateTime).DayNumber, 0, 1);
    }
}
