using System.Numerics;

namespace VELKRovav.redevidurozud;

/// <summary>The four jackpots above the mermaid. Their digits are narrow, so that long amounts fit.</summary>
public class RedevidUrozudJackpotUIController : JackpotMeterBar
{
    /// <summary>For the bar on the bubbles' board, too, which takes this one's place.</summary>
    public static void Narrow(Text label, JackpotType type) => LabelScale.SetForAmount(label, type switch
    {
        JackpotType.GRAND => new Vector2(.8f, 1),
        JackpotType.MAJOR => new Vector2(.72f, .87f),
        _ => new Vector2(.4f, .5f),
    });

    protected override Text? FindLabel(JackpotTier tier)
    {
        var label = base.FindLabel(tier);
        if (label is not null)
        {
            Narrow(label, tier.Type);
        }
        return label;
    }
}
