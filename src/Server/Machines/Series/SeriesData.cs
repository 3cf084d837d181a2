namespace Rovav.Server.Machines;

/// <summary>A hold-and-spin series: bonus symbols stay, the other cells spin again until three respins bring nothing.</summary>
public sealed record SeriesData
{
    public int Bonus { get; init; } = 2;

    /// <summary>How many bonus symbols start a series.</summary>
    public int Trigger { get; init; } = 6;

    /// <summary>The chance of a free cell to show a bonus symbol in a respin.</summary>
    public required double Landing { get; init; }

    /// <summary>What a bonus symbol is worth in tenths of the bet → how often.</summary>
    public required Dictionary<int, int> Values { get; init; }

    /// <summary>Jackpot tier → how often a bonus symbol carries it, on the scale of <see cref="Values"/>.</summary>
    public Dictionary<string, int> Jackpots { get; init; } = [];
}
