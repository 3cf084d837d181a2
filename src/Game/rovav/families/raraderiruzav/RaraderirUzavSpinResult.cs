using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>A spin with the values of its bonus symbols and the wilds that grow together.</summary>
public class RaraderirUzavSpinResult : HoldSpinResult
{
    public RaraderirUzavSpinResult(JsonNode data)
        : base(data) => hitLineWildPositions = WildAnimationData.ReadCells(JsonUtil.GetJsonData(data, "wild_in_line"));

    public RaraderirUzavSpinResult(List<List<Item>> itemList)
        : base(itemList)
    {
    }

    /// <summary>The wilds on winning lines as the reply lists them, repeats included.</summary>
    public List<Position> hitLineWildPositions { get; } = [];

    public WildAnimationData? GetWildAnimationDataInColumn(int col) =>
        WildAnimationData.Find(hitLineWildPositions, col);

    public List<WildAnimationData> GetWildList() =>
        [.. Enumerable.Range(0, ItemList.Count).Select(GetWildAnimationDataInColumn).OfType<WildAnimationData>()];
}
