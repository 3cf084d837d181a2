using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>A spin whose bonus symbols are listed in the order in which they are paid.</summary>
public class RaviduDudiSpinResult : HoldSpinResult
{
    public RaviduDudiSpinResult(JsonNode data)
        : base(data)
    {
    }

    public RaviduDudiSpinResult(List<List<Item>> itemList)
        : base(itemList)
    {
    }

    /// <summary>The respins that the pick of this result's series adds.</summary>
    public int extra_respin_times { get; set; }

    public override List<BonusFeature> GetBonus_Feature(JsonNode? json) => base.GetBonus_Feature(json).InPayingOrder();
}
