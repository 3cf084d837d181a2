using System.Globalization;
using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>One symbol's win over many cells: as the server lists them, or several lines put together.</summary>
public sealed class AdjacentHitLine : IHitLine
{
    /// <param name="itemId">The symbol.</param>
    /// <param name="win_coins">Of the line that stands for all.</param>
    /// <param name="total_win_coins">Of all lines.</param>
    /// <param name="positions">Cells; doubles are dropped.</param>
    /// <param name="lineCount">How many lines.</param>
    /// <param name="itemCount">Symbols of the line that stands for all.</param>
    /// <param name="multiplier">Of that line.</param>
    public AdjacentHitLine(
        int itemId,
        long win_coins,
        long total_win_coins,
        IEnumerable<Position> positions,
        int lineCount,
        int itemCount,
        int multiplier)
    {
        ItemId = itemId;
        WinCoins = win_coins;
        TotalWinCoins = total_win_coins;
        Positions = DuplicateRemoval(positions);
        LineCount = lineCount;
        ItemCount = itemCount;
        Multiplier = multiplier;
    }

    public AdjacentHitLine(int itemId, int length, float rewards, ICollection<Position> positions)
    {
        ItemId = itemId;
        ItemCount = length;
        Positions = positions;
        WinCoins = TotalWinCoins = (long)(rewards * ThemeSession.Instance.GetBetMultiplier(-1));
    }

    public int ItemId { get; }

    public long WinCoins { get; }

    public long TotalWinCoins { get; }

    public ICollection<Position> Positions { get; }

    public int LineCount { get; }

    public int ItemCount { get; }

    public int Multiplier { get; }

    /// <summary>Each cell once, in the order first seen.</summary>
    public static List<Position> DuplicateRemoval(IEnumerable<Position> positions) => [.. positions.Distinct()];

    /// <summary>Puts the lines of each symbol together. Only wins along lines can be merged.</summary>
    public static List<AdjacentHitLine> AggregateHitLines(IEnumerable<IHitLine> hitLines) =>
        [.. hitLines.Cast<HitLine>().GroupBy(line => line.ItemId).Select(Merge)];

    private static AdjacentHitLine Merge(IGrouping<int, HitLine> lines)
    {
        // Of equal multipliers the first line counts.
        var first = lines.Where(line => line.Multiplier > 0).MaxBy(line => line.Multiplier);
        return new AdjacentHitLine(
            lines.Key,
            first?.GetWinCoins() ?? 0,
            lines.Sum(line => line.GetWinCoins()),
            lines.SelectMany(line => line.GetItems()),
            lines.Count(),
            first?.Length ?? 0,
            first?.Multiplier ?? 0);
    }

    public int GetLineNo() => -1;

    public ICollection<Position> GetItems() => Positions;

    public int GetItemID() => ItemId;

    public int GetItemCount() => ItemCount;

    public int GetPriority() => RovavResourcesLoader.GetSymbol(ItemId).Priority * 100;

    // The game doesn't use what follows; the names are given.

    public static List<AdjacentHitLine> BuildAdjacentHitLines(JsonNode? jsonData) =>
        AggregateHitLines(SpinResultUtil.GetHitLine(jsonData, false));

    public long GetWinCoins() => TotalWinCoins;

    public int GetLineLenth() => -1;

    public string GetDesc()
    {
        string text = Multiplier < 2
            ? string.Format(CultureInfo.InvariantCulture, "wins {0:N0}", WinCoins)
            : string.Format(
                CultureInfo.InvariantCulture, "wins {0:N0} x {1} = {2}", WinCoins / Multiplier, Multiplier, WinCoins);
        return LineCount < 2 ? text : $"{text} (x{LineCount})";
    }
}
