using System.Globalization;

namespace VELKRovav;

/// <summary>The win of symbols that count wherever they stand.</summary>
public sealed class AnyPositionHitLine(long total_win_coins, int itemCount, ICollection<Position> positions, int itemID)
    : IHitLine
{
    public int ItemCount { get; } = itemCount;

    public ICollection<Position> Positions { get; } = positions;

    public int ItemID { get; } = itemID;

    /// <summary>One win for all the symbols asked for, or none.</summary>
    public static List<AnyPositionHitLine> BuildAnyPositionHitLines(SpinResult spinResult, List<int> itemIDs)
    {
        if (spinResult.ScatterWins <= 0 || itemIDs.Count == 0)
        {
            return [];
        }
        List<Position> positions = [.. itemIDs.SelectMany(spinResult.FindItemPositions)];
        return [new AnyPositionHitLine(spinResult.ScatterWins, positions.Count, positions, itemIDs[0])];
    }

    public int GetLineNo() => -1;

    public ICollection<Position> GetItems() => Positions;

    public int GetItemID() => ItemID;

    public int GetItemCount() => ItemCount;

    public int GetPriority() => 50;

    // The game doesn't use what follows; the names are given.

    public long TotalWinCoins { get; } = total_win_coins;

    public long GetWinCoins() => TotalWinCoins;

    public int GetLineLenth() => -1;

    public string GetDesc() => string.Format(CultureInfo.InvariantCulture, "wins {0:N0}", TotalWinCoins);
}
