namespace Rovav.Server.Accounts;

/// <summary>
/// The clock was ahead, and is back at a time that it had leapt over. What the player had then goes on, and what he got
/// meanwhile stays his.
/// </summary>
/// <param name="before">The player as he was before the leap.</param>
/// <param name="landed">The player's own time after the leap, or after a further one.</param>
public sealed class Detour(Player player, Player before, DateTimeOffset landed)
{
    public Player Before => before;

    /// <inheritdoc cref="Detour(Player, Player, DateTimeOffset)" path="/param[@name='landed']"/>
    public DateTimeOffset Landed => landed;

    /// <summary>
    /// How far his time has got ahead of what it would be without the leap. That is no earlier than when he left, also
    /// when the clock was put back a little too far.
    /// </summary>
    public TimeSpan Length => TimeSpan.FromTicks(Math.Clamp(
        (player.Ahead - before.Ahead).Ticks, 0, (player.LatestRequest - before.LatestRequest).Ticks));

    /// <summary>Whether the leap ended what would still be going on now.</summary>
    public bool HasEnded(DateTimeOffset end) => end <= Landed && end + Length > player.LatestRequest;

    /// <summary>
    /// The later of two ends. The one from before the leap is as far off as it was. Hours come back by themselves with
    /// the next pause, so for them nothing is moved that hasn't ended.
    /// </summary>
    public DateTimeOffset Resume(DateTimeOffset end, DateTimeOffset endBefore) =>
        endBefore + Length > end && (Length > OwnTime.LongestPause || HasEnded(endBefore)) ? endBefore + Length : end;

    /// <summary>The later of two days on which the same thing was taken.</summary>
    public DateOnly Resume(DateOnly day, DateOnly dayBefore) =>
        dayBefore.AddDays(Math.Max(0, player.DaysAhead - before.DaysAhead)) is var moved && moved > day ? moved : day;
}
