using VELKMod;

namespace VELKFunction.Shop;

/// <summary>The coin packages on sale.</summary>
public static class ShopData
{
    public static IReadOnlyList<Goods> GoodsList { get; set; } = [];
}
