using System.Text.Json.Nodes;
using BestQuillo.numbers;
using VELKMod;

namespace VELKModel;

/// <summary>An item of an offer.</summary>
public sealed class SaleItem : IGoods
{
    public SaleItem(JsonNode data)
    {
        this.data = data;
        dollar = JsonUtil.GetInt(data, "dollar");
        sku_id = JsonUtil.GetString(data, "sku_id");
        item_id = JsonUtil.GetInt(data, "item_id");
        extra = JsonUtil.GetFloat(data, "extra");
        origin_price = sale_price = dollar - .01f;
        extra_discount = extra * 100;
        vip_points = JsonUtil.GetInt(data, "vip_points");
    }

    public JsonNode data { get; set; }

    public int dollar { get; set; }

    public string? sku_id { get; set; }

    public int item_id { get; set; }

    /// <summary>The share of coins on top.</summary>
    public float extra { get; set; }

    public float origin_price { get; set; }

    public float sale_price { get; set; }

    /// <summary>In percent.</summary>
    public float extra_discount { get; set; }

    public int vip_points { get; set; }

    public long sale_coins => (long)((extra + 1) * dollar * Rate / 1000 * 1000);

    public long origin_coins => dollar * Rate;

    private static long Rate => InflationController.Instance.GetOneDollarCoins();

    public string? GetSkuId() => sku_id;

    public int GetItemId() => item_id;

    public string GetGoodsMsg() => data.ToJsonString();

    // The game doesn't use what follows; the names are given.

    public long daily_coins => dollar * Rate;

    /// <summary>What all thirty days of the card bring together.</summary>
    public long total_coins => daily_coins * 30;
}
