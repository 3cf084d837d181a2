/*
 * Turns one shop entry of JSON into typed fields and computes its coins from them. The plain
 * fields are read once in the constructor, while Coins and Origin_coins call GetOneDollerCoins at
 * each read, which scales the rate of InflationController by a factor for the item's dollars. The
 * node is kept so that GetGoodsMsg can return it as text.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using BestQuillo.numbers;

namespace VELKMod;

/// <summary>An item of the shop. Its coins follow the player's rate at the moment of reading.</summary>
public sealed class Goods : IGoods
{
    public Goods(JsonNode data)
    {
        this.data = data;
        Sku_Id = JsonUtil.GetString(data, "sku_id");
        Dollar = JsonUtil.GetInt(data, "dollar");
        ItemId = JsonUtil.GetInt(data, "item_id");
        Tag = JsonUtil.GetString(data, "tag");
        Vip_Point = JsonUtil.GetInt(data, "vip_points");
        XPBoost = JsonUtil.GetFloat(data, "xp_boost");
        Extra_Discount = JsonUtil.GetFloat(data, "extra");
        Wheel = JsonUtil.GetInt(data, "wheel");
        // The first number goes to Min_Count, the second to Star_Count; a missing, empty or
        // shorter array leaves 0 for what it lacks.
        var cards = JsonUtil.GetIntList(JsonUtil.GetJsonData(data, "min_star_cards")) ?? [];
        Min_Count = cards.ElementAtOrDefault(0);
        Star_Count = cards.ElementAtOrDefault(1);
    }

    public JsonNode data { get; }

    public string? Sku_Id { get; }

    public int Dollar { get; }

    public int ItemId { get; }

    /// <summary>
    /// One cent below the whole dollars, with a point in every culture: 5 gives 4.99.
    /// </summary>
    public string Price => (Dollar - .01f).ToString(CultureInfo.InvariantCulture);

    public string? Tag { get; }

    public int Vip_Point { get; }

    public float XPBoost { get; }

    /// <summary>The share of coins on top: 0.5 is half as many again.</summary>
    public float Extra_Discount { get; }

    public int Wheel { get; }

    public int Min_Count { get; }

    public int Star_Count { get; }

    /// <summary>
    /// At a rate of 1000, 5 dollars with 0.5 extra give 1067 * 5 = 5335; times 1.5 plus 50 is
    /// 8052.5, which is rounded to 8052 and cut to 8000.
    /// </summary>
    public long Coins =>
        Money.CutToThousands(Money.Round(50 + (Extra_Discount + 1) * (GetOneDollerCoins(Dollar) * Dollar)));

    public long Origin_coins => Money.CutToThousands(GetOneDollerCoins(Dollar) * Dollar + 50);

    /// <summary>Dearer items give more coins per dollar.</summary>
    public static long GetOneDollerCoins(int dollar)
    {
        // Matches exact amounts only, so 4 or 15 dollars get the factor 1.
        float multiplier = dollar switch
        {
            3 => 1.0222223f,
            5 => 1.0666667f,
            10 => 1.1466666f,
            20 => 1.36f,
            30 => 1.4666667f,
            50 => 1.7066667f,
            100 => 1.8f,
            _ => 1,
        };
        return Money.Round(multiplier * InflationController.Instance.GetOneDollarCoins());
    }

    public string? GetSkuId() => Sku_Id;

    public int GetItemId() => ItemId;

    public string GetGoodsMsg() => data.ToJsonString();
}
