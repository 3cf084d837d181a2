namespace Rovav.Server.Machines;

/// <summary>A whole hold-and-spin series: the first step is the spin that started it.</summary>
public sealed record Series(IReadOnlyList<SeriesStep> Steps, long BonusCoins, IReadOnlyList<JackpotWin> Jackpots)
{
    public long JackpotCoins => Jackpots.Sum(win => win.Coins);

    public long Coins => BonusCoins + JackpotCoins;
}

/// <param name="Landed">The bonus symbols that are new in this step.</param>
public sealed record SeriesStep(int[][] Grid, IReadOnlyList<BonusSymbol> Landed);

/// <param name="Jackpot">The tier it wins, or null when it is worth <paramref name="Coins"/>.</param>
public readonly record struct BonusSymbol(int Column, int Row, long Coins, string? Jackpot);

public readonly record struct JackpotWin(string Tier, long Coins);
