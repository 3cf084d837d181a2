/*
 * Sets the order in which a spin's presentation plays. GetSteps yields pairs of a routine and its
 * finishing callback, or null where there is none. The session's respin state and the size of the
 * win decide where the collecting step stands, and the machine's own steps run their players
 * through PlayStep.
 */
using System.Collections;

namespace VELKRovav.vorozavada;

/// <summary>
/// Bonus symbols are collected once for each result: before a small win, after a big one, or after a whole series. A
/// full bar gives its reward last of all.
/// </summary>
public class VoroZavadaAnimationChain : AnimationChain
{
    /// <summary>Seconds between the end of a series and the flight of its symbols.</summary>
    private const float SeriesPause = 2.5f;

    public override IEnumerator Ani_FreeSpinNontification(SpinResult spinResult)
    {
        // In the mini game, in the super game or without a controller this yields null and shows
        // no notice.
        yield return VoroZavadaController.Instance?.GameState == VoroZavadaState.Normal
            ? base.Ani_FreeSpinNontification(spinResult)
            : null;
    }

    protected override IEnumerable<ChainStep> GetSteps(SpinResult spinResult)
    {
        // Both flags are fixed when the first step is asked for, while the code between the yields
        // runs only as the chain moves on. A ratio equal to BigWinRatio counts as big.
        bool isPlain = !Session.IsLastRespin() && !Session.IsHitRespin();
        bool isBig = spinResult.WinRatio >= BigWinRatio;
        yield return (Ani_LevelUp, AC_OnLevelUpFinished);
        yield return (Ani_VipJackpotWin, null);
        yield return (Ani_SpecialFeature, AC_OnSpecialFeatureFinished);
        yield return (Ani_ThemeJackPotWins, AC_OnThemeJackpotFinished);
        yield return (Ani_SpecialHitLineItems, null);
        if (isPlain && !isBig)
        {
            yield return (Ani_CollectFeatureAnimation, null);
        }
        // Started on the side instead of yielded, so the win animation doesn't wait for the lines
        // to finish.
        StartRoutine(Ani_HitLineAnimation(spinResult));
        yield return (Ani_RovavWinAnimation, AC_OnRovavWinFinished);
        // For a plain result just one of this test and the earlier one holds; on a hit or a last
        // respin neither does.
        if (isPlain && isBig)
        {
            yield return (Ani_CollectFeatureAnimation, null);
        }
        yield return (Ani_FreeSpinNontification, AC_OnFreeHitFinished);
        yield return (Ani_RespinHitAnimation, AC_OnRespinHitFinished);
        yield return (Ani_RespinChangeAnimation, AC_OnRespinChangeFinished);
        yield return (Ani_RespinSettlementAnimation, AC_OnRespinStatementFinished);
        yield return (Ani_SettlementMiniGameAni, null);
        yield return (Ani_RespinBigWin, AC_OnRespinBigWinFinished);
        yield return (Ani_Repsinend_V2, null);
        if (Session.IsLastRespin())
        {
            yield return (Ani_CollectSeries, null);
        }
        // Stands last because the switch into the mini game stops the chain, which would cut off
        // any step after it.
        yield return (Ani_StartMiniGame, null);
    }

    private IEnumerator Ani_CollectSeries(SpinResult spinResult)
    {
        yield return Wait.Seconds(SeriesPause);
        yield return Ani_CollectFeatureAnimation(spinResult);
    }

    private IEnumerator Ani_CollectFeatureAnimation(SpinResult spinResult) =>
        PlayStep(typeof(VoroZavadaCollectFeaturePlayer), spinResult);

    private IEnumerator Ani_SettlementMiniGameAni(SpinResult spinResult) =>
        PlayStep(typeof(VoroZavadaSettlementMiniGamePlayer), spinResult);

    private IEnumerator Ani_StartMiniGame(SpinResult spinResult) =>
        PlayStep(typeof(VoroZavadaMiniGameStartPlayer), spinResult);
}
