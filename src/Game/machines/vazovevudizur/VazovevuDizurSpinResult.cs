using System.Text.Json.Nodes;

namespace VELKRovav.vazovevudizur;

/// <summary>A spin or respin with its diamonds. Row 0 is the lowest one.</summary>
public class VazovevuDizurSpinResult : SpinResult
{
    private const int Wild = 1;

    private readonly Dictionary<Position, int> _idleBets = [];

    public VazovevuDizurSpinResult(JsonNode data)
        : base(data)
    {
        BonusFeatures = BonusFeatureValues.Read(JsonUtil.GetJsonData(data, "bonus_features"));
        AddWildCol();
        respin_row = JsonUtil.GetInt(data, "respin_row");
        bonus_moves = JsonUtil.GetJsonData(data, "bonus_moves") is JsonArray { Count: > 0 } moves
            ? JsonUtil.To2DArray(moves)
            : null;
        left_top_positions = JsonUtil.GetJsonData(data, "left_top_positions") is JsonArray { Count: > 0 } corners
            ? JsonUtil.ParseList(corners, SpinResultUtil.ParsePosition)
            : null;
        itemArray = JsonUtil.GetJsonData(data, "item_list");
    }

    /// <summary>The first face of the cells, before anything has been won there.</summary>
    public VazovevuDizurSpinResult(List<List<Item>> itemList)
        : base(itemList) => respin_row = -1;

    /// <summary>On a trigger the diamonds of the chained row, on a respin those that join the chain.</summary>
    public List<BonusFeature> BonusFeatures { get; } = [];

    /// <summary>The columns whose wild takes part in a win.</summary>
    public HashSet<int> wildCol { get; } = [];

    /// <summary>The row whose diamonds a trigger holds.</summary>
    public int respin_row { get; }

    /// <summary>Diamonds that slide along that row, each from a column to another.</summary>
    public List<int[]>? bonus_moves { get; }

    /// <summary>The left-top cells of the clusters that get a new chain.</summary>
    public List<Position>? left_top_positions { get; }

    private JsonNode? itemArray { get; }

    /// <summary>
    /// A column's ids as the server sent them: a tall wild stands there once for each of its visible rows.
    /// </summary>
    public int[]? GetSpinItems(int col) =>
        itemArray is JsonArray columns && col < columns.Count
            ? JsonUtil.TransformJArrayToIntArray(columns[col]!)
            : null;

    /// <summary>
    /// What a diamond shows that wins nothing. It shows the same when the columns come back after a series.
    /// </summary>
    public int GetIdleBets(Position cell) =>
        _idleBets.TryGetValue(cell, out int bets) ? bets : _idleBets[cell] = VazovevuDizur.DrawRandomBets();

    private void AddWildCol()
    {
        foreach (var line in HitLines)
        {
            wildCol.UnionWith(line.GetItems()
                .Where(position => GetSymbol(position).ItemID == Wild)
                .Select(position => position.Column));
            if (line.GetItemCount() == ThemeConfigPool.GetCurrentConfig()!.Columns)
            {
                break;
            }
        }
    }
}
