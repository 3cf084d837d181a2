/*
 * Drives the base game and its passage into a respin series, into free spins and back.
 * SwitchToGridRotation brings up the grid, SpinOnClick delays the first respin,
 * OnResultAnimationFinished restores the respin count, and SwitchToClassicRotation puts the
 * columns back. The play bar does the visible work, while this class keeps the order of the steps.
 */
using System.Collections;

namespace VELKRovav.zarudarevov2;

/// <summary>The base game, and the change to the grid of a series and back.</summary>
public class ZarudArevov2NormalUILogicController : NormalUILogicController
{
    /// <summary>
    /// The pending start of the first respin, kept so that SpinOnClick can tell whether one is
    /// already under way.
    /// </summary>
    private Routine? _firstRespin;

    private static ZarudArevov2PlayBarUIController? Bar => ZarudArevov2PlayBarUIController.Instance;

    protected override void OnStart()
    {
        base.OnStart();
        Bar?.InitNormalUI();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        Bar?.NormalUIDestory();
    }

    /// <summary>The first respin leaves time to look at the grid.</summary>
    public override void SpinOnClick()
    {
        if (!Const.IsFirstRespin || !IsReadyForSpin())
        {
            base.SpinOnClick();
        }
        else if (_firstRespin is null or { IsDone: true })
        {
            // Reached only if no start is pending, so more clicks within the two seconds don't
            // start a second spin.
            _firstRespin = StartRoutine(FistStartRespin());
        }
    }

    /// <summary>A new pearl in an open row brings the three respins back.</summary>
    public override void OnResultAnimationFinished(SpinResult? result)
    {
        // Both must hold: with no respin left, or with pearls only in locked rows, the count isn't
        // reset.
        if (Session.HasReSpinLeft() && (result as ZarudArevov2SpinResult)?.ReachResetRespinRemain() == true)
        {
            CallLater(DealyResetRespin, .5f);
        }
        base.OnResultAnimationFinished(result);
    }

    public override void SwitchToGridRotation(SpinResult result)
    {
        // A second call while the grid is up would build it and play its sound again.
        if (RotationController.Instance?.GetRotationMode() == RotationMode.Grid)
        {
            return;
        }
        base.SwitchToGridRotation(result);
        PlayingScene.Instance?.SetStaticUI();
        CallLater(DelayPlayGrid, .6f);
        Bar?.UnlockCount(result);
        Bar?.InitRespinUI(true);
        RovavSoundPlayer.Instance?.Play("respin_showGrid");
    }

    /// <summary>The columns still show what started the series.</summary>
    public override void SwitchToClassicRotation(SpinResult result)
    {
        ThemeConfigPool.Instance.LoadThemeConfig();
        Session.ClearReSpinData();
        Bar?.InitRespinUI(false);
        PlayingScene.Instance?.SetStaticUI();
        JackPotUIController.instance?.InitJackpotBar();
        Bar?.InitNormalUI();
        // Runs while the grid's controller is still the current one; the columns' controller takes
        // its place two steps further down.
        RotationController.Instance?.PushAllResultIntoBackend();
        Bar?.SwitchToClassicRotation(result);
        // Needs the play bar and its columns. Reburning comes after it, once the columns are
        // current again.
        ThemeController.Instance?.SetRotationController(Bar!.GetClassicRotationController()!);
        Bar?.Reburning();
    }

    public override void SwitchFreeScene()
    {
        // Set before the rebuild, so that the new reels are made with the session already in free
        // spins; the way back clears it first likewise.
        Session._IsFreeSpin = true;
        RebuildReels();
        base.SwitchFreeScene();
    }

    /// <summary>
    /// Both scene switches use this; the old containers go before Initialize makes new ones.
    /// </summary>
    internal static void RebuildReels()
    {
        RotationController.Instance?.DestroyContainers();
        RotationController.Instance?.Initialize();
    }

    private IEnumerator FistStartRespin()
    {
        yield return Wait.Seconds(2);
        StartNextSpin();
    }

    private void DealyResetRespin() => Bar?.ResetRespin();

    private void DelayPlayGrid() => Bar?.PlayGridLine();
}
