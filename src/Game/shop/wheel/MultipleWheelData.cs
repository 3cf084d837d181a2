/*
 * Keeps the wheel's multipliers and goods in one shared instance, empty until the shop section is
 * applied; the display reads both when it opens.
 */
using System.Text.Json.Nodes;
using VELKMod;
using VELKRovav;

namespace VELKFunction.Shop.MultipleWheel;

/// <summary>The shop's multiplier wheel: its segments and what is sold with it.</summary>
public sealed class MultipleWheelData
{
    private static readonly MultipleWheelData _instance = new();

    private IReadOnlyList<int> multiples = [];
    private IReadOnlyList<Goods> items = [];

    public static MultipleWheelData GetInstance() => _instance;

    /// <param name="data">The whole shop section.</param>
    public void SetMultipleWheelData(JsonNode data)
    {
        // With fewer than 12 entries the display's Show ends without opening anything.
        multiples = JsonUtil.TransformJArrayToIntArray(data["shop_wheel_multipler"]!);
        // Without multiple_shop_items the wheel takes ShopData's list as it stands at this call.
        items = JsonUtil.GetJsonData(data, "multiple_shop_items") is { } own
            ? MessageBuilder.BuildShopItemList(own)
            : ShopData.GoodsList;
    }

    public IReadOnlyList<int> GetWheelMultiples() => multiples;

    public IReadOnlyList<Goods> GetWheelMultipleItems() => items;
}
