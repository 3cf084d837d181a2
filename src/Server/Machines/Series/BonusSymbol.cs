namespace Rovav.Server.Machines;

/// <param name="Jackpot">The tier it wins, or null when it is worth <paramref name="Coins"/>.</param>
public readonly record struct BonusSymbol(int Column, int Row, long Coins, string? Jackpot = null)
{
    /// <summary>What the reply calls it, when that is neither "TB" for coins nor "JP" for a jackpot.</summary>
    public string? Kind { get; init; }
}
