using System.Text.Json.Nodes;

namespace VELKMod;

/// <summary>The shop's free bonus.</summary>
public sealed class ShopBonus
{
    public ShopBonus(JsonNode? data) => UpdateShopBonus(data);

    public float dollar { get; private set; }

    /// <summary>When it can be collected.</summary>
    public long available { get; private set; }

    /// <summary>The bonus is gone until the server offers the next one.</summary>
    public void Take() => available = 0;

    public void UpdateShopBonus(JsonNode? data)
    {
        dollar = JsonUtil.GetFloat(data, "dollar");
        available = JsonUtil.GetLong(data, "available");
    }
}
