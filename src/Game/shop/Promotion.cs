using System.Text.Json.Nodes;
using VELKModel;

namespace VELKRovav.Lobby.Promotions;

/// <summary>An offer: a named set of discounted coin packages.</summary>
public sealed class Promotion(JsonNode data)
{
    public string? name { get; } = JsonUtil.GetString(data, "name");

    public List<SaleItem> saleitem_list { get; } =
        JsonUtil.ParseList(JsonUtil.GetJsonData(data, "sale_items"), (_, item) => new SaleItem(item!)) ?? [];
}
