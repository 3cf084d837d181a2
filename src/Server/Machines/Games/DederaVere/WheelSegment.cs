namespace Rovav.Server.Machines.Games.DederaVere;

/// <param name="Label">A jackpot's tier or a number of free spins.</param>
/// <param name="SuperBonuses">The bonus symbols that a super game adds, a third of them to each middle reel.</param>
public sealed record WheelSegment(string Label, int Weight, int SuperBonuses = 0)
{
    /// <summary>0 for a jackpot.</summary>
    public int Spins => int.TryParse(Label, out var spins) ? spins : 0;
}
