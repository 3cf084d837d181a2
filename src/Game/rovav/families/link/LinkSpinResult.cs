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

    public static List<BonusFeature> GetBonus_Feature(JsonNode? json) => BonusFeatureValues.Read(json);

    public static List<Position> GetHitLineWildPosition(JsonNode? json) => WildAnimationData.ReadCells(json);

    public List<WildAnimationData> GetWildList() => [.. Enumerable.Range(0, ThemeConfigPool.GetCurrentConfig()!.Columns)
        .Select(GetWildAnimationDataInColumn).OfType<WildAnimationData>()];

    public WildAnimationData? GetWildAnimationDataInColumn(int column) =>
        WildAnimationData.Find(ZovarededUruzeruriWildAnimationData(column), column);

    /// <summary>The wilds of a column that are part of winning lines.</summary>
    public List<Position> ZovarededUruzeruriWildAnimationData(int column) =>
        hitLineWildPositions.FindAll(cell => cell.Column == column);

    public BonusFeature? FindFeature(Position cell) => bonus_feature.Find(feature => feature.position == cell);
}
