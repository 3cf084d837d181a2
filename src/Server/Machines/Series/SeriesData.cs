namespace Rovav.Server.Machines;

/// <summary>
/// A hold-and-spin series: bonus symbols stay, and the other cells spin again until the respins run out.
/// </summary>
public sealed record SeriesData
{
    public int Bonus { get; init; } = 2;

    /// <summary>How many bonus symbols start a series.</summary>
    public int Trigger { get; init; } = 6;

    public int Respins { get; init; } = 3;

    /// <summary>Whether a new bonus symbol brings the respins back to their first number.</summary>
    public bool Resets { get; init; } = true;

    /// <summary>The chance of a free cell to show a bonus symbol in a respin.</summary>
    public required double Landing { get; init; }

    /// <summary>What a bonus symbol is worth in tenths of the bet → how often.</summary>
    public required Dictionary<int, int> Values { get; init; }

    /// <summary>Jackpot tier → how often a bonus symbol carries it, on the scale of <see cref="Values"/>.</summary>
    public Dictionary<string, int> Jackpots { get; init; } = [];

    /// <summary>The jackpot that a full board wins, if any.</summary>
    public string? FullBoard { get; init; }

    /// <summary>Whether bonus symbols are sent with values also on spins that start no series.</summary>
    public bool HasPlainValues { get; init; }

    public SeriesPayment Payment { get; init; }

    /// <summary>Whether <c>jackpot_list</c> holds pairs of tier and coins in place of objects.</summary>
    public bool ListsJackpotPairs { get; init; }
}
