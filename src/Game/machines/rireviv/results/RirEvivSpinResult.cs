using System.Text.Json.Nodes;

namespace VELKRovav.rireviv;

/// <summary>A spin with what the prize strip stops on before and after its series.</summary>
public class RirEvivSpinResult : RaviduDudiSpinResult
{
    public RirEvivSpinResult(JsonNode data)
        : base(data)
    {
        WinType = ThemeSession.Instance.IsInRespin() ? WinType.NOWIN : WinType;
        mysteryBonus = MysteryBonus.Read(data);
    }

    public RirEvivSpinResult(List<List<Item>> itemList)
        : base(itemList)
    {
    }

    public MysteryBonus? mysteryBonus { get; set; }

    /// <summary>The sum of all values of a full grid; 0 without one.</summary>
    public int wheel_result_multiplier { get; set; }

    /// <summary>The jackpot that comes with the multiplier; empty for none.</summary>
    public string wheel_result_type { get; set; } = "";
}
