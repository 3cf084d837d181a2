/*
 * Shows the jackpot amounts above the reels. Outside the lantern bonus the base class updates
 * them; within it, InitJackpotBarValue writes the sent amounts over the base's values and OnUpdate
 * leaves them alone.
 */
namespace VELKRovav.vazevurezoviri;

/// <summary>
/// During the lantern bonus the amounts stand at what was sent with its spin, since that is what it pays.
/// </summary>
public class VazevurEzoviriJackPotUIController : JackpotMeterBar
{
    private Text? mega_text;

    private static bool IsInBonus => ThemeControllerV2.Instance?._themeState?.themeScene == GameType.Respin;

    public override void InitJackpotText()
    {
        base.InitJackpotText();
        mega_text = GetLabel(JackpotType.MEGA);
    }

    public override void InitJackpotBarValue()
    {
        base.InitJackpotBarValue();
        if (IsInBonus)
        {
            SetRespinJockot();
        }
        // Fitting comes last, when the labels have their final amounts.
        Fit(grand_text, 1, longest: 18);
        Fit(mega_text, 1, longest: 13);
        Fit(mini_text, 1, longest: 13);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        GameObject.Position = GameObject.Position with { Y = ScreenBand.Current.JackpotsY };
    }

    protected override void OnUpdate()
    {
        // The base update is skipped in the bonus, so that it can't touch the amounts that were
        // set.
        if (!IsInBonus)
        {
            base.OnUpdate();
        }
    }

    protected override Text? FindLabel(JackpotTier tier) => GameObject.Find(tier.Name + "_shuzi")?.Get<Text>();

    private void SetRespinJockot()
    {
        foreach (var tier in jackpotInfo!.Tiers)
        {
            // A tier whose sent amount is zero keeps what the base class wrote.
            if (JsonUtil.GetLong(VazevurEzoviriHelper.Instance!.jackpotdata, tier.Name) is > 0 and var sent)
            {
                GetLabel(tier.Type)?.Get<AddWinCoins>()?.SetLabelCoins(sent);
            }
        }
    }
}
