using System.Text.Json.Nodes;

namespace VELKRovav.duvidazodor;

/// <summary>A spin whose fish are listed in the order in which they are paid.</summary>
public class DuvidazOdorSpinResult : HoldSpinResult
{
    public DuvidazOdorSpinResult(JsonNode data)
        : base(data)
    {
    }

    public DuvidazOdorSpinResult(List<List<Item>> itemList)
        : base(itemList)
    {
    }

    public override List<BonusFeature> GetBonus_Feature(JsonNode? json) => base.GetBonus_Feature(json).InPayingOrder();
}
