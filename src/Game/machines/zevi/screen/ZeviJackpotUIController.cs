/*
 * Finds the meter's labels and, after the base class has set up the bar, fits each with a scale
 * and length of its own.
 */
namespace VELKRovav.zevi;

/// <summary>A bar whose long amounts are written smaller.</summary>
public class ZeviJackpotUIController : JackpotMeterBar
{
    public override void InitJackpotBarValue()
    {
        base.InitJackpotBarValue();
        ChangeBet();
    }

    /// <summary>
    /// The grand tier's label has its own object name; a missing object gives null.
    /// </summary>
    protected override Text? FindLabel(JackpotTier tier) =>
        GameObject.Find(tier.Name)?.Find(tier.Type == JackpotType.GRAND ? "grand_shuzi" : "Text")?.Get<Text>();

    private void ChangeBet()
    {
        Fit(grand_text, 1, longest: 18);
        Fit(major_text, .7f, longest: 18);
        Fit(minor_text, .6f, longest: 13);
        Fit(mini_text, .6f, longest: 13);
    }
}
