using Rovav.Server.Machines;

namespace Rovav.Server.SideGames;

/// <summary>What a choice or a pick on a machine has brought, as the side games hear of it.</summary>
/// <param name="Bet">The bet at which the player plays.</param>
/// <param name="Before">What the machine kept before it.</param>
/// <param name="Reply">The machine's answer; its data is there to be added to.</param>
public sealed record HeardPrize(string Machine, long Bet, MachineState Before, MachineReply Reply)
{
    /// <summary>What the player was given at once, also for the free game that it has ended.</summary>
    public long Paid => Reply.Credit;

    /// <summary>What it has won by itself. In a free game that is paid later.</summary>
    public long Coins => Reply.Credit + WinsOf(Reply.State) - WinsOf(Before);

    /// <summary>It belongs to a free game, or has won one.</summary>
    public bool IsFree => Before.FreeGames.Count + Reply.State.FreeGames.Count > 0;

    private static long WinsOf(MachineState state) => state.FreeGames.Sum(game => game.Wins);
}
