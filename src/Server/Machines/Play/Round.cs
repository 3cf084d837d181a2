namespace Rovav.Server.Machines;

/// <summary>
/// The terms on which a spin is played. It may be drawn many times over, so drawing changes nothing in it.
/// </summary>
/// <param name="State">What was kept before the spin.</param>
/// <param name="Game">The free game it belongs to; null in the base game.</param>
public sealed record Round(SpinRequest Request, MachineState State, FreeGame? Game, Random Random)
{
    /// <summary>The bet that the player has selected; a free game keeps the one that won it.</summary>
    public long SelectedBet { get; init; } = Game?.Bet ?? Request.TotalBets;

    /// <summary>The bet at which the spin pays.</summary>
    public long Bet => Game?.SuperBet ?? SelectedBet;

    public bool IsPaidFor { get; init; } = Game is null;

    /// <summary>The wish that this spin is to meet. A machine may look at it to make a rare outcome likelier.</summary>
    public Wish? Wish { get; init; }
}
