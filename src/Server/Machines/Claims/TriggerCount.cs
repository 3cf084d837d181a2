namespace Rovav.Server.Machines;

/// <summary>
/// The server's copy of a player's way to a super game: the triggers so far and the average of the bets since the last
/// one, rounded as the client rounds them. A machine keeps it in its own state.
/// </summary>
public sealed record TriggerCount(int Triggers = 0, long Spins = 0, long AverageBet = 0)
{
    /// <summary>One trigger short of a super game, for a wish.</summary>
    public static TriggerCount Before(int cycle, long bet) => new(cycle - 1, 1, bet);

    /// <summary>The count after a paid spin. Leave out those whose bet is too low to count.</summary>
    public TriggerCount Spun(long bet) =>
        this with { Spins = Spins + 1, AverageBet = (long)((((Int128)Spins * AverageBet) + bet) / (Spins + 1)) };

    /// <summary>
    /// Counts a trigger. It is super only when the client claims so and the server's count agrees; then the count
    /// starts again. Otherwise the server counts on, so two sides that differ meet again within a cycle or two.
    /// </summary>
    /// <param name="cycle">10 when every tenth trigger is super.</param>
    public (TriggerCount Count, bool IsSuper) Triggered(int cycle, bool isClaimed) =>
        isClaimed && IsSuperDue(cycle) ? (new(), true) : (this with { Triggers = Triggers + 1 }, false);

    public bool IsSuperDue(int cycle) => Triggers >= cycle - 1;
}
