namespace Rovav.Server.Machines.Games.Stars;

/// <param name="Wild">The weight of its wild on each of its reels.</param>
/// <param name="Multipliers">What a wild may multiply by, all equally likely.</param>
/// <param name="JackpotOneIn">So many spins go to one line of three wilds.</param>
public sealed record MiniGameData(int Wild, int[] Multipliers, int JackpotOneIn)
{
    /// <summary>
    /// A locked jackpot doesn't grow. It comes this often instead, so that low bets return as much as high ones.
    /// </summary>
    public int? LockedOneIn { get; init; }
}
