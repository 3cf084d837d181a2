using System.Collections;

namespace VELKRovav;

/// <summary>Holds the line wins of a spin that starts a series back until that series has been settled.</summary>
public class ThunderStormAnimationChain : AnimationChain
{
    protected override IEnumerable<ChainStep> GetSteps(SpinResult spinResult)
    {
        bool isInSeries = Session.HasReSpinLeft() || Session.IsLastRespin();
        yield return (Ani_LevelUp, AC_OnLevelUpFinished);
        yield return (Ani_VipJackpotWin, null);
        yield return (Ani_SpecialFeature, AC_OnSpecialFeatureFinished);
        if (!isInSeries)
        {
            yield return (Ani_BaseSeriesFeaturePlayer, null);
        }
        yield return (Ani_ThemeJackPotWins, AC_OnThemeJackpotFinished);
        yield return (Ani_SpecialHitLineItems, null);
        if (!isInSeries)
        {
            LumexDebug.Log("赢钱展示");
            yield return (ShowWins, AC_OnRovavWinFinished);
        }
        yield return (Ani_FreeSpinNontification, AC_OnFreeHitFinished);
        yield return (Ani_RespinHitAnimation, AC_OnRespinHitFinished);
        yield return (Ani_RespinChangeAnimation, AC_OnRespinChangeFinished);
        yield return (Ani_RespinSettlementAnimation, AC_OnRespinStatementFinished);
        yield return (Ani_ExtraReSpin, null);
        if (Session.IsLastRespin() && ThunderStorm.Instance?.respinHitResult is { } trigger)
        {
            // Within a series nothing else marks a big win as one that is still to be counted into the total.
            trigger.SetApiVersion(1);
            yield return (Ani_BaseSeriesFeaturePlayer, null);
            yield return (_ => ShowWins(trigger), AC_OnRespinBigWinFinished);
        }
    }

    private IEnumerator ShowWins(SpinResult spinResult)
    {
        StartRoutine(Ani_HitLineAnimation(spinResult));
        yield return Ani_RovavWinAnimation(spinResult);
    }
}
