using System.Text.Json.Nodes;
using VELKFunction.Shop;
using VELKRovav.Lobby.Promotions;

namespace VELKModel;

/// <summary>The offers that the server runs now.</summary>
public sealed class PromotionData
{
    private static readonly PromotionData _instance = new();

    /// <summary>In the server's order; null before the first update.</summary>
    public List<Promotion>? promotion_List { get; set; }

    public static PromotionData GetInstance() => _instance;

    public void UpdatePromotionData(JsonNode data)
    {
        var promotions = data["promotions"]!.AsArray();
        promotion_List = [];
        foreach (var promotion in promotions)
        {
            promotion_List.Add(new Promotion(promotion!));
        }
        LivePrices.Renew();
    }

    /// <summary>The same item as the server tells it now. It may have ended since it was shown.</summary>
    public SaleItem Renew(SaleItem item) => (promotion_List ?? []).SelectMany(promotion => promotion.saleitem_list)
        .FirstOrDefault(present => present.sku_id == item.sku_id) ?? item;

    public Promotion? FindPromotionWithName(string name) =>
        promotion_List?.Find(promotion => string.Equals(promotion.name, name, StringComparison.OrdinalIgnoreCase));
}
