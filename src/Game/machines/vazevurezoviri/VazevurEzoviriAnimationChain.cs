/*
 * Lists the steps that follow a spin in their order and plays the line wins and the cascade among
 * them. With a cascade outside the respin scene, the first lines are shown, the feature manager
 * runs, and the lines of the later result follow. Without one, An_NewHitLine shows the only line
 * win and the two cascade steps end at once. In the respin scene all three do nothing. Each step
 * reads the helper's flag afresh, so clearing it midway would skip those that remain.
 */
using System.Collections;

namespace VELKRovav.vazevurezoviri;

/// <summary>A spin with a cascade has two line wins, one before it and one after it.</summary>
public class VazevurEzoviriAnimationChain : AnimationChainV2
{
    private static VazevurEzoviriHelper Helper => VazevurEzoviriHelper.Instance!;

    private static bool IsInBonus => ThemeControllerV2.Instance?._themeState?.themeScene == GameType.Respin;

    private static bool IsCascading => Helper.ishadFadeFeature && !IsInBonus;

    protected override IEnumerable<ChainStep> GetSteps(SpinResult spinResult)
    {
        // As this is an iterator, a result of another type throws only when the first step is
        // asked for, not when GetSteps is called.
        var spin = (VazevurEzoviriSpinResult)spinResult;
        yield return (Ani_LevelUp, AC_OnLevelUpFinished);
        yield return (Ani_SpecialFeature, AC_OnSpecialFeatureFinished);
        yield return (Ani_BaseSeriesFeaturePlayer, null);
        yield return (Ani_ThemeJackPotWins, AC_OnThemeJackpotFinished);
        yield return (Ani_SpecialHitLineItems, null);
        yield return (_ => An_NewHitLine(spin), null);
        // Runs only when the caller asks for the step after the first line win. Reading the whole
        // list in advance would clear the flag before any step had played.
        CanBreak = false;
        yield return (_ => Ani_FadeFeature(spin), null);
        yield return (_ => AgainHitLine(spin), AC_OnRovavWinFinished);
        yield return (Ani_RespinHitAnimation, AC_OnFreeHitFinished);
        yield return (Ani_RespinChangeAnimation, AC_OnRespinChangeFinished);
        yield return (Ani_RespinSettlementAnimation, AC_OnRespinStatementFinished);
        yield return (Ani_ExtraReSpin, null);
        yield return (Ani_RespinBigWin, AC_OnRespinBigWinFinished);
        yield return (Ani_FreeSpinNontification, AC_OnFreeHitFinished);
        yield return (Ani_FreeSpinRetrigger, AC_OnRetriggerFinished);
        yield return (Ani_FreeSpinStatement, AC_OnFreeStatementFinished);
        yield return (Ani_FreeSpinTrigger, AC_OnFreeTriggerFinished);
    }

    /// <summary>The lanterns are settled after every respin.</summary>
    public override IEnumerator Ani_RespinSettlementAnimation(SpinResult spinResult) =>
        PlayStep(Session.IsInRespin() ? Classes.GetRespinSettlementPlayer() : null, spinResult);

    public override IEnumerator Ani_RespinBigWin(SpinResult spinResult)
    {
        if (Session.IsLastRespin())
        {
            yield return base.Ani_RespinBigWin(spinResult);
            // Cleared last, since the settlement step earlier in the chain still has to find the
            // session in its respin.
            Session._IsInRespin = false;
        }
    }

    protected override string GetFreeGamePanel(string name) => (name, Helper.spinRecord.IsSuperFreeSpin()) switch
    {
        (FreeSpinPanel.Start, true) => "super_free_spin_start_02",
        (FreeSpinPanel.End, true) => "super_free_spin_end",
        _ => name,
    };

    private IEnumerator An_NewHitLine(VazevurEzoviriSpinResult spin)
    {
        if (IsCascading)
        {
            // The lines run beside the win animation and only the latter is waited for, so they
            // may still be playing when this step ends.
            StartRoutine(NewHitLine(spin));
            yield return PlayAni(Ani_RovavWinAnimation(spin.GetHitLineSpinResult()));
        }
        else if (!IsInBonus)
        {
            StartRoutine(Ani_HitLineAnimation(spin));
            yield return PlayAni(Ani_RovavWinAnimation(spin.bonus_spins is null ? spin : spin.SetFirstTotalWin()));
        }
    }

    private IEnumerator NewHitLine(SpinResult spin)
    {
        if (spin.HitLines.Count > 0)
        {
            // The former player is stopped while LinePlayer still refers to it; after the next
            // assignment it could no longer be reached from there.
            LinePlayer?.Stop();
            var player = GameObject.Add<VazevurEzoviriLineAnimationPlayer2>();
            LinePlayer = player;
            player.SetSpinResult(spin);
            yield return StartRoutine(player.Play());
            player.Stop();
        }
    }

    private IEnumerator Ani_FadeFeature(VazevurEzoviriSpinResult spin)
    {
        if (IsCascading)
        {
            SetAnimationState(AnimationState.SpecialFeature);
            // The step before doesn't wait for its lines, so this one does: the cascade starts
            // only when no HitLinePlayer is left on this object.
            yield return Wait.While(() => Get<HitLinePlayer>() != null);
            var cascade = VazevurEzoviriPlayBarUiController.Instance!.move_view!.Add<VazevurEzoviriFeatureManager>();
            cascade.Init(spin);
            // The variable is never set again, so the wait ends only when the component has been
            // destroyed and then compares equal to null. A feature manager that stayed alive would
            // hold up the chain here.
            yield return Wait.While(() => cascade != null);
        }
    }

    private IEnumerator AgainHitLine(VazevurEzoviriSpinResult spin)
    {
        if (IsCascading)
        {
            StartRoutine(Ani_HitLineAnimation(spin.GetSpinResult()));
            yield return PlayAni(Ani_RovavWinAnimation(spin.GetSpinResult()));
        }
    }
}
