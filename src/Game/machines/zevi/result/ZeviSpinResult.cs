using System.Text.Json.Nodes;
using VELKCom;

namespace VELKRovav.zevi;

/// <summary>In free spins every wild is a double one.</summary>
public class ZeviSpinResult : LinkSpinResult
{
    private const int DoubleWildId = 12;

    public ZeviSpinResult(JsonNode data)
        : base(data)
    {
        if (ThemeSession.Instance.IsFreeSpin())
        {
            ReplaceItems(Constants.ITEM_WILD_ID, DoubleWildId);
        }
    }

    public ZeviSpinResult(List<List<Item>> itemList)
        : base(itemList)
    {
    }

    /// <summary>The lightning symbols that this result brings, in the order in which they are struck.</summary>
    public List<BonusFeature> GetLkFeature() =>
        bonus_feature.FindAll(feature => feature.type == ZeviBonusKind.LightningType);
}
