/*
 * Fits the bonus reels and the free game into the inherited chain of steps. GetSteps refreshes the
 * free record before the free spin notification, and adds the two bonus reel steps after the
 * jackpot wins if the result has that feature. Ani_FreeSpinTrigger turns the play bar to the free
 * game while the transition covers it, and then shows the start panel.
 */
using System.Collections;

namespace VELKRovav.vodurudidariz;

/// <summary>Plays the bonus reels before the lines, and turns to the free game before its start panel opens.</summary>
public class VodurudIdarizAnimationChain : AnimationChainV2
{
    protected override IEnumerable<ChainStep> GetSteps(SpinResult spinResult)
    {
        foreach (var step in base.GetSteps(spinResult))
        {
            // The code between the yields runs only when the next step is asked for, so the record
            // is refreshed just before the notification is handed out.
            if (step.Step == Ani_FreeSpinNontification)
            {
                UpdateFreeRecord(spinResult);
            }
            yield return step;
            if (step.Step == Ani_ThemeJackPotWins && spinResult is VodurudIdarizSpinResult { HasReelFeature: true })
            {
                // A spin that cut the feature short would find the bonus reels' layout in place of its own.
                CanBreak = false;
                yield return (Ani_ReelFeatureHit, null);
                yield return (Ani_ReelFeature, null);
                // Reached when the step after the feature is asked for. This works only if steps
                // are taken one by one as they play; a list made beforehand would set CanBreak
                // back before the feature began.
                CanBreak = true;
            }
        }
    }

    public override IEnumerator Ani_FreeSpinTrigger(SpinResult spinResult)
    {
        // Free spins won within a free game don't come through here, and neither do spins that won
        // none.
        if (Session.IsFreeSpin() || !spinResult.HasFreeSpin())
        {
            yield break;
        }
        LinePlayer?.Stop();
        // The routine ends while the hay hides the screen, so the change of reels in the next line
        // goes unseen. Turning earlier would show it.
        yield return VodurudIdarizThemeHelper.Instance!.FreeTransition();
        VodurudIdarizPlayBarUIController.Instance!.TurnTo(GameType.Free, Session.SpinResult);
        yield return FreeSpinPanel.Show(topView, FreeSpinPanel.Start, Classes.GetTriggerFreeSpin());
        OnFinished(spinResult);
    }

    private IEnumerator Ani_ReelFeatureHit(SpinResult spinResult) =>
        PlayStep(typeof(VodurudIdarizReelFeatureHitPlayer), spinResult);

    private IEnumerator Ani_ReelFeature(SpinResult spinResult) =>
        PlayStep(typeof(VodurudIdarizReelFeaturePlayer), spinResult);

    /// <summary>
    /// Only the normal game's controller has the panel. With another controller, or without a
    /// panel, nothing happens.
    /// </summary>
    private static void UpdateFreeRecord(SpinResult spinResult)
    {
        if (!Session.IsFreeSpin() && spinResult.HasFreeSpin())
        {
            (UIController.Instance as VodurudIdarizNormalUIController)?.freeRecordPanel.OrNull()?.UpdateCollectBar();
        }
    }
}
