using VELKMod;

namespace VELKFunction.Shop;

/// <summary>The coin packages on sale.</summary>
public static class ShopData
{
    public static IReadOnlyList<Goods> GoodsList { get; set; } = [];

    /// <summary>The same package as the server tells it now.</summary>
    public static Goods Renew(Goods goods) =>
        GoodsList.FirstOrDefault(present => present.Sku_Id == goods.Sku_Id) ?? goods;
}
