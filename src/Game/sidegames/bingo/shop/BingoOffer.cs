using System.Globalization;
using System.Text.Json.Nodes;
using BestQuillo.numbers;
using VELKMod;

namespace VELKPS.bingogame;

/// <summary>A pack of the bingo shop: coins, balls, and a count or a time of one booster.</summary>
public sealed class BingoOffer(JsonNode data) : IGoods
{
    public long Dollor { get; } = JsonUtil.GetLong(data, "dollar");

    public string Price => (Dollor - .01f).ToString(CultureInfo.InvariantCulture);

    /// <summary>Also the kind of its purchase.</summary>
    public string? SaleType { get; } = JsonUtil.GetString(data, "sale_type");

    public int BingoBalls { get; } = JsonUtil.GetInt(data, "bingo_balls");

    public int PowerBalls { get; } = JsonUtil.GetInt(data, "power_balls");

    public long Minutes { get; } = JsonUtil.GetLong(data, "minutes");

    /// <summary>In percent, unlike the share of the main shop's goods.</summary>
    public long Extra { get; } = JsonUtil.GetLong(data, "extra");

    public long Coins => (long)((1 + Extra / 100f) * Dollor * InflationController.Instance.GetOneDollarCoins());

    public string? GetSkuId() => JsonUtil.GetString(data, "sku_id");

    public int GetItemId() => JsonUtil.GetInt(data, "item_id");

    public string GetGoodsMsg() => data.ToJsonString();
}
