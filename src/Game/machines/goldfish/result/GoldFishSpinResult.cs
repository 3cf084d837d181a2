using System.Text.Json.Nodes;
using static VELKRovav.goldfish.GoldFishSymbols;

namespace VELKRovav.goldfish;

/// <summary>A spin whose gold reels show gold twins, and the points that its pearls bring.</summary>
public class GoldFishSpinResult : SpinResult
{
    private readonly List<int> _gold = GoldFishPlayBarUIController.Snapshot.GetGold();

    public GoldFishSpinResult(JsonNode data)
        : base(data)
    {
        _gold.ForEach(AddItemFromColumn);
        ServerMeters = GoldFishWildData.FromPairs(JsonUtil.GetJsonData(data, "wild_cols"));
    }

    /// <summary>What the reels stop on after a failed spin: no pearls, and gold only on gold reels.</summary>
    public GoldFishSpinResult(List<List<Item>> itemList)
        : base(itemList)
    {
        for (int column = 0; column < ItemList.Count; column++)
        {
            int calm = LastPlain - column;
            Change(column, id => id is < FirstPaying or > LastPlain ? calm : id);
        }
        _gold.ForEach(AddItemFromColumn);
    }

    /// <summary>The meters after this spin, if the server tells them.</summary>
    public GoldFishWildData? ServerMeters { get; }

    public void AddItemFromColumn(int col) => Change(col, GoldOf);

    public int GetBonusCount(int column) => GetItemList(column).Sum(item => PointsOf(item.symbol.ItemID));

    /// <summary>The points for each meter; pearls on a gold reel count nothing.</summary>
    public int[] GetAllBonusCount() =>
    [
        .. Enumerable.Range(0, GoldFishWildData.Columns)
            .Select(column => _gold.Contains(column) ? 0 : GetBonusCount(column)),
    ];

    public bool IsnNotAllZero() => GetAllBonusCount().Any(points => points > 0);

    private void Change(int column, Func<int, int> change)
    {
        var items = GetItemList(column);
        for (int row = 0; row < items.Count; row++)
        {
            var symbol = RovavResourcesLoader.GetSymbol(change(items[row].symbol.ItemID));
            items[row] = new Item(symbol) { OffsetRows = items[row].OffsetRows };
        }
    }
}
