namespace Rovav.Server.Accounts;

/// <summary>
/// The clock was ahead, and is back at a time that it had leapt over. What the player had then goes on, and what he got
/// meanwhile stays his.
/// </summary>
/// <param name="before">The player as he was before the leap, with its end as his latest request.</param>
public sealed class Detour(Player player, Player before)
{
    public Player Before => before;

    /// <summary>How far the player's time has got ahead of what it was before the leap.</summary>
    public TimeSpan Length => player.Ahead - before.Ahead;

    /// <summary>Whether the leap ended what would still be going on now.</summary>
    public bool HasEnded(DateTimeOffset end) => end <= before.LatestRequest && end + Length > player.LatestRequest;

    /// <summary>The later of two ends. The one from before the leap is as far off as it was.</summary>
    public DateTimeOffset Resume(DateTimeOffset end, DateTimeOffset endBefore) =>
        endBefore + Length > end ? endBefore + Length : end;

    /// <summary>The later of two days on which the same thing was taken.</summary>
    public DateOnly Resume(DateOnly day, DateOnly dayBefore) =>
        dayBefore.AddDays(Math.Max(0, player.DaysAhead - before.DaysAhead)) is var moved && moved > day ? moved : day;
}
