using System.Collections;

namespace VELKRovav.zaradevavivere;

/// <summary>
/// Adds the mark towards the super game and the jackpots of the mini games, and celebrates no series as a whole.
/// </summary>
public class ZaraDeVavivereAnimationChain : AnimationChain
{
    /// <summary>The player knows by itself whether the jackpot symbols have won.</summary>
    public override IEnumerator Ani_ThemeJackPotWins(SpinResult spinResult) =>
        PlayStep(Classes.GetThemeJackpotPlayer(), spinResult);

    public override IEnumerator Ani_RespinBigWin(SpinResult spinResult)
    {
        ReportSeries(spinResult);
        yield break;
    }

    protected override IEnumerable<ChainStep> GetSteps(SpinResult spinResult)
    {
        yield return (Ani_LevelUp, AC_OnLevelUpFinished);
        yield return (Ani_VipJackpotWin, null);
        yield return (Ani_SpecialFeature, AC_OnSpecialFeatureFinished);
        yield return (Ani_ThemeJackPotWins, AC_OnThemeJackpotFinished);
        yield return (SuperFreeRecordFeature, null);
        yield return (Ani_SpecialHitLineItems, null);
        yield return (ZaraDeVavivereMiniGameJackpotFeature, null);
        StartRoutine(Ani_HitLineAnimation(spinResult));
        yield return (Ani_RovavWinAnimation, AC_OnRovavWinFinished);
        yield return (Ani_FreeSpinNontification, AC_OnFreeHitFinished);
        yield return (Ani_RespinHitAnimation, AC_OnRespinHitFinished);
        yield return (Ani_RespinChangeAnimation, AC_OnRespinChangeFinished);
        yield return (Ani_RespinSettlementAnimation, AC_OnRespinStatementFinished);
        yield return (Ani_RespinBigWin, AC_OnRespinBigWinFinished);
        yield return (Ani_ExtraReSpin, null);
    }

    private IEnumerator SuperFreeRecordFeature(SpinResult result) =>
        PlayStep(typeof(ZaraDeVavivereRecordFreeCountPlayer), result);

    private IEnumerator ZaraDeVavivereMiniGameJackpotFeature(SpinResult result) =>
        PlayStep(typeof(ZaraDeVavivereMiniGameJackpotFeature), result);
}
