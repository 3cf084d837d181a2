using System.Globalization;
using System.Text.Json.Nodes;
using VELKMod;

namespace VELKPS.dailytasks;

/// <summary>The pass as the store sells it.</summary>
public sealed class SpinPassGoods : IGoods
{
    private static readonly SpinPassGoods _instance = new();

    private JsonNode? data;

    public string? Sku_id => JsonUtil.GetString(data, "sku_id");

    public int Item_id => JsonUtil.GetInt(data, "item_id");

    public int Dollar => JsonUtil.GetInt(data, "dollar");

    public string Price => (Dollar - .01f).ToString("G7", CultureInfo.InvariantCulture);

    /// <summary>
    /// It has a value from the start, since an old order may be confirmed before the season is known.
    /// </summary>
    public string Sale_Type => JsonUtil.GetString(data, "sale_type") ?? "spin_pass";

    public static SpinPassGoods GetInstance() => _instance;

    public void BuildSpinPassGoods(JsonNode? sale_item) => data = sale_item ?? data;

    public string? GetSkuId() => Sku_id;

    public int GetItemId() => Item_id;

    public string GetGoodsMsg() => data?.ToJsonString() ?? "";

    // The game doesn't use what follows; the names are given.

    public float Extra => JsonUtil.GetFloat(data, "extra");

    public int Vip_points => JsonUtil.GetInt(data, "vip_points");
}
