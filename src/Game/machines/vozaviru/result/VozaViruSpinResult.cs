using System.Text.Json.Nodes;
using VELKCom;

namespace VELKRovav.vozaviru;

public class VozaViruSpinResult : LinkSpinResult
{
    public VozaViruSpinResult(JsonNode data)
        : base(data)
    {
        bonus_feature = [.. bonus_feature.OrderBy(feature => (feature.position.Column, feature.position.Row))];
        FirePositions =
            JsonUtil.ParseList(JsonUtil.GetJsonData(data, "bonus_fires"), SpinResultUtil.ParsePosition) ?? [];
    }

    public VozaViruSpinResult(List<List<Item>> itemList)
        : base(itemList)
    {
    }

    /// <summary>By column, then by row.</summary>
    public List<BonusFeature> Bonus_Feature => bonus_feature;

    /// <summary>The rows that are open after this respin; 0 for any other result.</summary>
    public int CurRow { get; private set; }

    /// <summary>The cells whose values each fire of this respin doubles.</summary>
    public List<Position> FirePositions { get; } = [];

    /// <summary>What a cell of the respins shows for a symbol: all but the bonus symbol have faint copies.</summary>
    public static int Shift(int id) => id switch
    {
        < Constants.ITEM_BONUS_ID => id + 15,
        > Constants.ITEM_BONUS_ID and < 12 => id + 13,
        _ => id,
    };

    /// <summary>Reads a respin again, with all its rows. Empty cells get some faint symbol.</summary>
    public void ReParseItemList(JsonNode data, bool isFirst)
    {
        if (isFirst)
        {
            return;
        }
        CurRow = JsonUtil.GetInt(data, "rows");
        ItemList = SpinResultUtil.GetSpinItems(data["item_list"]!, VozaViruThemeConfigData.MostRows);
        foreach (var item in ItemList.SelectMany(column => column))
        {
            int id = item.symbol.ItemID;
            item.symbol = RovavResourcesLoader.GetSymbol(id == -1 ? Chance.Next(16, 24) : Shift(id));
        }
    }
}
