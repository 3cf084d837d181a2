using System.Text.Json.Nodes;
using static VELKRovav.zovarededuruzeruri.ZovarededUruzeruriSymbols;

namespace VELKRovav.zovarededuruzeruri;

/// <summary>
/// A spin as the reels in sight show it. In a free game all its cells are counted on the three reels.
/// </summary>
public class ZovarededUruzeruriSpinResult : HoldSpinResult
{
    public ZovarededUruzeruriSpinResult(JsonNode data)
        : base(data) => hitLineWildPositions =
        [
            .. WildAnimationData.ReadCells(JsonUtil.GetJsonData(data, "wild_in_line"))
                .Where(cell => !IsFree || cell.Column is 0 or 4).Select(ToReels),
        ];

    /// <summary>Reels that stop without an answer. In a free game the giant symbol must not look like a win.</summary>
    public ZovarededUruzeruriSpinResult(List<List<Item>> itemList)
        : base(itemList)
    {
        if (IsFree)
        {
            int[] besides = [itemList[0][0].symbol.ItemID, itemList[^1][0].symbol.ItemID];
            itemList[GiantColumn] = [GetGiant(Enumerable.Range(BONUS_ID + 2, 3).First(id => !besides.Contains(id)))];
        }
    }

    /// <summary>Wilds on winning lines. Those under a giant symbol aren't among them.</summary>
    public List<Position> hitLineWildPositions { get; } = [];

    public override List<List<Item>> ParseItemList(JsonNode data)
    {
        var columns = base.ParseItemList(data);
        return IsFree ? [columns[0], [GetGiant(columns[2][0].symbol.ItemID)], columns[^1]] : columns;
    }

    public override List<BonusFeature> GetBonus_Feature(JsonNode? json)
    {
        var features = base.GetBonus_Feature(json);
        features.ForEach(feature => feature.position = ToReels(feature.position));
        return features;
    }

    /// <summary>Wilds on top of each other, which are shown as one.</summary>
    public List<WildAnimationData> GetWildList() =>
        [.. Enumerable.Range(0, ItemList.Count).Select(GetWildAnimationDataInColumn).OfType<WildAnimationData>()];

    public WildAnimationData? GetWildAnimationDataInColumn(int col) =>
        WildAnimationData.Find(hitLineWildPositions, col);
}
