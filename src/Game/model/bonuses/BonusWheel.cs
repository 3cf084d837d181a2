/*
 * Reads the wheel's sale entry once, at construction, and keeps the node itself so that
 * GetGoodsMsg can write it out as JSON text again; absent fields become null or 0.
 */
using System.Text.Json.Nodes;

namespace VELKMod;

/// <summary>The paid bonus wheel, as the shop sells it.</summary>
public sealed class BonusWheel(JsonNode data) : IGoods
{
    public JsonNode data { get; } = data;

    public string? Sku_id { get; } = JsonUtil.GetString(data, "sku_id");

    public int Item_id { get; } = JsonUtil.GetInt(data, "item_id");

    public string? Price { get; } = JsonUtil.GetString(data, "sale_price");

    public int Spin { get; } = JsonUtil.GetInt(data, "spin");

    public string? GetSkuId() => Sku_id;

    public int GetItemId() => Item_id;

    public string GetGoodsMsg() => data.ToJsonString();
}
