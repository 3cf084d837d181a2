namespace Rovav.Server.Machines;

/// <summary>
/// An outcome written into the books: what it moves, and the ids under which the rest can be claimed.
/// </summary>
/// <param name="State">What is kept after it.</param>
/// <param name="FreeSpinId">The free game it belongs to or has won; 0 for none.</param>
/// <param name="SeriesId">The hold-and-spin series it has started; 0 for none.</param>
public sealed record PlayedSpin(
    Outcome Outcome, Round Round, MachineState State, long Credit, int FreeSpinId, int SeriesId)
{
    public long Charge => Round.IsPaidFor ? Round.Bet : 0;

    /// <summary>The part of <see cref="Credit"/> that was won earlier and never collected, such as by a client that missed the reply.</summary>
    public long Settled { get; init; }

    /// <inheritdoc cref="MachineReply.Wish"/>
    public WishReport? Wish { get; init; }
}
