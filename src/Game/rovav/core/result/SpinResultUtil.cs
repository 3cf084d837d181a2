/*
 * Converts the JSON arrays of a spin reply into columns of Item and lists of IHitLine. Grids go
 * through GetSpinItems, which settles the row count, and GetColumnItems, which merges runs of
 * equal ids; mini games build three-cell columns instead. Wins are parsed entry by entry, and a
 * missing list gives an empty one. The class keeps no state, but symbols come from
 * RovavResourcesLoader and the default row count from the current theme config, so both must be in
 * place first.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>Turns the arrays of a reply into symbols and winning lines.</summary>
public static class SpinResultUtil
{
    /// <summary>
    /// Stands for "not given", so that 0 stays a usable row count and gives empty columns.
    /// </summary>
    private const int ConfiguredRows = -100;

    public static List<List<Item>> GetSpinItems(JsonNode itemArray, int rows = ConfiguredRows)
    {
        int count = rows == ConfiguredRows ? ThemeConfigPool.GetCurrentConfig()!.Rows : rows;
        return [.. itemArray.AsArray()
            .Select(column => GetColumnItems(JsonUtil.TransformJArrayToIntArray(column!), count))];
    }

    /// <summary>Equal ids in a run become one tall symbol, as far as its height goes.</summary>
    public static List<Item> GetColumnItems(int[] columnItems, int rows)
    {
        var items = new List<Item>(rows);
        int row = 0;
        while (row < rows)
        {
            var symbol = RovavResourcesLoader.GetSymbol(columnItems[row]);
            // At least one row is covered even for a symbol whose Rows is 0, else the loop would
            // not advance. A symbol 2 high in the run 7, 7, 7 takes two cells, and the third
            // starts a new item.
            int covered = Math.Max(1, Math.Min(symbol.Rows, ContinousCount(columnItems, row)));
            bool reachesBottom = row + covered == rows;
            // Only a symbol cut off at the bottom edge gets an offset: one 3 rows high that covers
            // the last 2 rows has OffsetRows 1. Higher up a short run keeps 0.
            items.Add(new Item(symbol) { OffsetRows = reachesBottom ? symbol.Rows - covered : 0 });
            row += covered;
        }
        return items;
    }

    public static int ContinousCount(int[] columnItems, int row)
    {
        // The cell itself counts, so the result is at least 1: for 4, 4, 4, 2 and row 1 it is 2.
        int end = row + 1;
        while (end < columnItems.Length && columnItems[end] == columnItems[row])
        {
            end++;
        }
        return end - row;
    }

    public static List<List<Item>> GetSpinMiniGameItem(
        JsonNode itemArray, int min, int max, int offset, int specialOffect) =>
        [.. itemArray.AsArray().Select(column => GetColumnMiniItems(column!, 3, min, max, offset, specialOffect))];

    /// <summary>A column of a game with one line: the middle symbol is the reply's, the others are random.</summary>
    public static List<Item> GetColumnMiniItems(
        JsonNode itemJson, int row, int min, int max, int offset, int specialOffect)
    {
        int value = JsonUtil.ParseInt(itemJson, 0);
        // With offset 10 and specialOffect 20, a reply of 1 shows symbol 21 and a reply of 2 shows
        // symbol 12.
        int middle = value == 1 ? specialOffect + value : offset + value;
        return [.. Enumerable.Range(0, row).Select(index =>
            new Item(RovavResourcesLoader.GetSymbol(index == 1 ? middle : Chance.Next(min, max))))];
    }

    public static List<IHitLine> ParseHitLineList(JsonNode? data) =>
        JsonUtil.ParseList(data, ParseAdjacentHitLine) ?? [];

    /// <summary>A negative line number marks a win over listed cells.</summary>
    public static IHitLine ParseAdjacentHitLine(int index, JsonNode? data)
    {
        // Stops after five entries because the sixth, present on negative lines, is an array of
        // cells and no number. Four are required.
        int[] numbers = [.. data!.AsArray().Take(5).Select(JsonNumber)];
        var (lineNo, itemId, length, reward) = (numbers[0], numbers[1], numbers[2], numbers[3]);
        return lineNo < 0
            ? new AdjacentHitLine(itemId, length, reward, JsonUtil.ParseList(data[5], ParsePosition) ?? [])
            : new HitLine(lineNo, itemId, length, reward, 1);
    }

    public static Position ParsePosition(int index, JsonNode? data) =>
        new(JsonUtil.ParseInt(data![0], 0), JsonUtil.ParseInt(data[1], 0));

    public static List<IHitLine> GetHitLine(JsonNode? hitLine, bool IsReverse) =>
        JsonUtil.ParseList(hitLine, (_, entry) => (IHitLine)ReadHitLine(entry!, IsReverse)) ?? [];

    /// <summary>Line, symbol, length, reward and perhaps a multiplier.</summary>
    internal static HitLine ReadHitLine(JsonNode entry, bool isReverse)
    {
        var values = entry.AsArray();
        // A fifth entry counts as multiplier only if it is a whole number that fits an int;
        // anything else there leaves the multiplier at 1.
        bool hasMultiplier = values.Count == 5 && values[4]?.GetValueKind() == JsonValueKind.Number
            && values[4]!.AsValue().TryGetValue(out int _);
        return new HitLine(
            (int)values[0]!, (int)values[1]!, (int)values[2]!, (long)values[3]!,
            hasMultiplier ? (int)values[4]! : 1, isReverse);
    }

    public static List<IHitLine> GetAnyPositionHitLine(SpinResult spinResult, List<int> itemIDs) =>
        [.. AnyPositionHitLine.BuildAnyPositionHitLines(spinResult, itemIDs)];

    private static int JsonNumber(JsonNode? node) => JsonUtil.ParseInt(node, 0);

    // The game doesn't use what follows; the names are given.

    public static List<IHitLine> GetAdjacentHitLine(JsonNode? hitLine) =>
        [.. AdjacentHitLine.BuildAdjacentHitLines(hitLine)];

    /// <summary>
    /// No reward means no line at all, rather than a line that pays 0.
    /// </summary>
    public static List<IHitLine> GetHitLineMiniGame(long rewards) =>
        rewards == 0 ? [] : [new HitLine(1, 1, 3, rewards, 1)];
}
