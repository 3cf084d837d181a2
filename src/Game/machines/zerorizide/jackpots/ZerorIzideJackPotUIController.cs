/*
 * Finds frames and labels by names built from the tier, so "mini" leads to "mini_kuang"; a missing
 * object gives null, and a jackpot's light then has no target.
 */
namespace VELKRovav.zerorizide;

/// <summary>The jackpots above the reels.</summary>
public class ZerorIzideJackPotUIController : JackpotMeterBar
{
    /// <summary>Where a won jackpot is shown.</summary>
    public static GameObject? FindFrame(string tier) => GetInstance()?.GameObject.Find(tier + "_kuang");

    public override void InitJackpotBarValue()
    {
        base.InitJackpotBarValue();
        Fit(grand_text, 1, 14);
        Fit(major_text, 1, 14);
        Fit(minor_text, 1, 13);
        Fit(mini_text, 1, 13);
    }

    protected override Text? FindLabel(JackpotTier tier) => GameObject.Find(tier.Name + "_shuzi")?.Get<Text>();
}
