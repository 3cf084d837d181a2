namespace Rovav.Server.Machines.Games.Awards;

/// <param name="Spins">Free spins; exactly 1 stands for a hold-and-spin series instead.</param>
/// <param name="Wilds">Wilds added to each reel but the first while they last.</param>
/// <param name="Weight">How often it is drawn, among the others.</param>
public sealed record FreeSpinAward(int Spins, int Wilds, int Weight)
{
    public const int SeriesCount = 1;

    public bool IsSeries => Spins == SeriesCount;
}
