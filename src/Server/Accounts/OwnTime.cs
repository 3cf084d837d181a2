namespace Rovav.Server.Accounts;

/// <summary>
/// A player's own time never runs back: when the clock is put back, it goes on from where it was, until the clock has
/// caught up. So a clock that is behind ends and shortens nothing, and nobody waits for one that was ahead. When the
/// clock comes back to a time that it had leapt over, what the leap has ended goes on with the time that it had left.
/// </summary>
public static class OwnTime
{
    /// <summary>Who seems to have been away for longer is kept as he was before, since it may be the clock's leap.</summary>
    private static readonly TimeSpan LongestPause = TimeSpan.FromDays(1);

    /// <summary>
    /// A clock that is put right by hand may still be a little behind. It counts as right when the player would else have
    /// been away for so many times longer than it lacks.
    /// </summary>
    private const int Closeness = 10;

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

        if (clock + ahead < latest)
        {
            var before = accounts.FindBeforeLeap(player.Id, clock, latest - ahead);
            GoOn(player, clock);
            detour = before is null ? null : new Detour(player, before);
        }
        else if (ahead > TimeSpan.Zero && Closeness * (latest - clock) < clock + ahead - latest)
        {
            GoOn(player, clock);
        }

        player.LatestRequest = clock + player.Ahead;
        var hasLeapt = player.Ahead == ahead && player.LatestRequest - latest > LongestPause;
        if (hasLeapt)
        {
            accounts.KeepBeforeLeap(player, latest - ahead, clock);
        }

        return hasLeapt || player.Ahead != ahead;
    }

    /// <summary>The date on the player's computer, or a later one that his own time has reached.</summary>
    public static DateOnly DayOf(Player player, DateTimeOffset now) =>
        DateOnly.FromDateTime((now - player.Ahead).LocalDateTime).AddDays(player.DaysAhead);

    /// <summary>Lets the player's time follow the clock, but from no earlier than where it is.</summary>
    private static void GoOn(Player player, DateTimeOffset clock)
    {
        var today = DayOf(player, player.LatestRequest);
        var ahead = Math.Max(0, Math.Ceiling((player.LatestRequest - clock).TotalSeconds));
        (player.Ahead, player.DaysAhead) = (TimeSpan.FromSeconds(ahead), 0);
        if (ahead > 0)
        {
            player.DaysAhead = Math.Max(0, today.DayNumber - DayOf(player, clock + player.Ahead).DayNumber);
        }
    }
}
