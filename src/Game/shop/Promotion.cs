using System.Text.Json.Nodes;
using VELKModel;

namespace VELKRovav.Lobby.Promotions;

/// <summary>An offer: a named set of discounted coin packages.</summary>
public sealed class Promotion(JsonNode data)
{
    public string? name { get; } = JsonUtil.GetString(data, "name");

    public List<SaleItem> saleitem_list { get; } =
        JsonUtil.ParseList(JsonUtil.GetJsonData(data, "sale_items"), (_, item) => new SaleItem(item!)) ?? [];

    /// <summary>Key of its popup.</summary>
    public string TemplatePath
    {
        get
        {
            string lower = (name ?? "").ToLowerInvariant();
            return $"sales__{lower}__fab_promotion_{lower}";
        }
    }

    /// <summary>The package with its popup; none for an offer whose art this build doesn't have.</summary>
    public string? Package => Assets.FindLabel(TemplatePath);
}
