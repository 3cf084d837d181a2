using System.Text.Json.Nodes;
using VELKMod;
using VELKPurchase;

namespace VELKPS.fravowheel;

/// <summary>The paid spin of the wheel, as the store sells it.</summary>
public sealed class FravoWheelGoods : IGoods
{
    public const string PurchaseType = "fravo_wheel";

    private static readonly FravoWheelGoods _instance = new();

    private JsonNode? data;

    public string? Price { get; private set; }

    /// <summary>What the prizes are multiplied by when the paid wheel opens.</summary>
    public float StartMultiplier { get; private set; }

    /// <summary>What the purchase multiplies them by on top of that.</summary>
    public float WheelMultiplier { get; private set; }

    /// <summary>Both together.</summary>
    public float LastWheelMultiplier { get; private set; }

    public static FravoWheelGoods GetInstance() => _instance;

    /// <returns>False for an offer whose product has no price in its id, which can't be made.</returns>
    public bool ParseWheelGoods(JsonNode offer)
    {
        data = JsonUtil.GetJsonData(offer, "sale_item");
        UpdataWheelGoods(data);
        Price = GetSkuId()?.Split('_').ElementAtOrDefault(1);
        return Price is not null;
    }

    public void UpdataWheelGoods(JsonNode? terms)
    {
        Price = JsonUtil.GetString(terms, "price");
        LastWheelMultiplier = JsonUtil.GetFloat(terms, "last_multiplier");
        WheelMultiplier = JsonUtil.GetFloat(terms, "wheel_multiplier");
        StartMultiplier = JsonUtil.GetFloat(terms, "fravo_multiplier") * JsonUtil.GetFloat(terms, "vip_multiplier")
            * JsonUtil.GetFloat(terms, "init_multiplier");
    }

    /// <summary>Opens the store, unless it is open already.</summary>
    public void Buy()
    {
        if (!Purchase.Instance.IsPurchasing)
        {
            Purchase.Instance.PurchaseProduct(this, PurchaseType);
        }
    }

    public string? GetSkuId() => JsonUtil.GetString(data, "sku_id");

    public int GetItemId() => JsonUtil.GetInt(data, "item_id");

    public string GetGoodsMsg() => data?.ToJsonString() ?? "";
}
