/*
 * Runs the normal game's screen and offers a finished spin to the letter game first. If
 * JackpotGame takes it, the base handling is skipped and AfterJackpotGame closes the spin instead,
 * with the same result that started the letter game.
 */
using System.Collections;

namespace VELKRovav.vovafravo;

public class VovaFravoNormalUILogicController : TransitionNormalUILogicController
{
    private VovaFravoJackpotGameFrame JackpotGame => field ??= new VovaFravoJackpotGameFrame(this, AfterJackpotGame);

    public override void OnResultAnimationFinished(SpinResult? result)
    {
        if (!JackpotGame.Takes(result))
        {
            base.OnResultAnimationFinished(result);
        }
    }

    /// <summary>The letter game starts its respins itself.</summary>
    public override void SwitchReSpin(SpinResult? spinResult) => PlayBar?.SwitchReSpin(spinResult);

    protected override IEnumerator PlayTransition() => VovaFravoHelper.FreeSwitchScene();

    private void AfterJackpotGame(SpinResult trigger)
    {
        if (trigger.HasFreeSpin())
        {
            // Free spins won by the same trigger come first; the coin display, auto button and
            // rating prompt below are then left alone.
            ShowFreeTriggerPanel(trigger);
            return;
        }
        AddCoinsToUserUI();
        BottomBar?.InitAutoButton(BottomBar.autoTimes);
        if (!IsAutoSpin)
        {
            RateUsOnSpinEnd(trigger);
        }
    }
}
