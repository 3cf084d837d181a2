using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>A spin of a hold-and-spin machine, with the values of its bonus symbols.</summary>
public class LinkSpinResult : SpinResult
{
    public LinkSpinResult(JsonNode data)
        : base(data)
    {
        bonus_feature = GetBonus_Feature(JsonUtil.GetJsonData(data, "bonus_features"));
        hitLineWildPositions = GetHitLineWildPosition(JsonUtil.GetJsonData(data, "wild_in_line"));
    }

    public LinkSpinResult(List<List<Item>> itemList)
        : base(itemList)
    {
    }

    /// <summary>The bonus symbols that this spin has brought.</summary>
    public List<BonusFeature> bonus_feature { get; protected set; } = [];

    public List<Position> hitLineWildPositions { get; protected set; } = [];

    public static List<BonusFeature> GetBonus_Feature(JsonNode? json) =>
        json is JsonArray list ? [.. list.OfType<JsonNode>().Select(entry => new BonusFeature(entry))] : [];

    /// <param name="json">For each line the cells of its wilds.</param>
    public static List<Position> GetHitLineWildPosition(JsonNode? json) => json is JsonArray lines
        ? [.. lines.OfType<JsonArray>().SelectMany(line => line.OfType<JsonNode>())
            .Select(cell => new Position((int)cell[0]!, (int)cell[1]!))]
        : [];

    public List<LinkWildAnimationData> GetWildList() => [.. Enumerable.Range(0, ThemeConfigPool.GetCurrentConfig()!.Columns)
        .Select(GetWildAnimationDataInColumn).OfType<LinkWildAnimationData>()];

    /// <summary>None unless three wilds fill the column or two stand on top of each other.</summary>
    public LinkWildAnimationData? GetWildAnimationDataInColumn(int column)
    {
        int[] rows = [.. ZovarededUruzeruriWildAnimationData(column).Select(cell => cell.Row)];
        return rows switch
        {
            { Length: 3 } => CreateWild(column, 3, 0),
            [var first, var second] when Math.Abs(first - second) == 1 => CreateWild(column, 2, Math.Min(first, second)),
            _ => null,
        };
    }

    /// <summary>The wilds of a column that are part of winning lines.</summary>
    public List<Position> ZovarededUruzeruriWildAnimationData(int column) =>
        hitLineWildPositions.FindAll(cell => cell.Column == column);

    protected virtual LinkWildAnimationData CreateWild(int column, int count, int posId) => new(column, count, posId);

    public BonusFeature? FindFeature(Position cell) => bonus_feature.Find(feature => feature.position == cell);
}
