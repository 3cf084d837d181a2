/*
 * Holds the single store item for the paid slot and starts its purchase. FravoRovavConfigData
 * fills it from the "sale_item" of the configuration; the slot and its popup then read Price and
 * call Buy.
 */
using System.Text.Json.Nodes;
using VELKMod;
using VELKPurchase;

namespace VELKPS.fravoslots;

/// <summary>The paid bonus slot, as the store sells it.</summary>
public sealed class TimingBonusRovavGoods : IGoods
{
    private static readonly TimingBonusRovavGoods _instance = new();

    public JsonNode? data { get; private set; }

    public string? Sku_id { get; private set; }

    public int Item_id { get; private set; }

    public string? Price { get; private set; }

    /// <summary>The purchase type.</summary>
    public string? SaleType { get; private set; }

    public static TimingBonusRovavGoods GetInstance() => _instance;

    public void RovavGoods(JsonNode? data)
    {
        this.data = data;
        Sku_id = JsonUtil.GetString(data, "sku_id");
        Item_id = JsonUtil.GetInt(data, "item_id");
        // The price is the second part of the identifier between underscores: "slot_5_x" would
        // give "5". Without an underscore it is null.
        Price = Sku_id?.Split('_').ElementAtOrDefault(1);
        SaleType = JsonUtil.GetString(data, "sale_type");
    }

    /// <summary>Opens the store, unless it is open already.</summary>
    public void Buy()
    {
        if (!Purchase.Instance.IsPurchasing)
        {
            Purchase.Instance.PurchaseProduct(this, SaleType ?? "");
        }
    }

    public string? GetSkuId() => Sku_id;

    public int GetItemId() => Item_id;

    /// <summary>
    /// Gives back the whole item as JSON text, which is why the node itself is kept beside the
    /// values read from it.
    /// </summary>
    public string GetGoodsMsg() => data?.ToJsonString() ?? "";
}
