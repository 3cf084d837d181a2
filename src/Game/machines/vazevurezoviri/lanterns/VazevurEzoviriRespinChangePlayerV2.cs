/*
 * Announces the lantern bonus when the spin result carries bonus_spins. The routine shows the
 * popup, waits for its button and lets the popup leave before it hands over to the base animation.
 */
using System.Collections;

namespace VELKRovav.vazevurezoviri;

/// <summary>Announces the lantern bonus, and waits for the player however long he takes.</summary>
public class VazevurEzoviriRespinChangePlayerV2 : RespinChangePlayerV2
{
    public override bool IsReady() => spinResult is VazevurEzoviriSpinResult { bonus_spins: not null };

    /// <summary>
    /// Left empty because the routine below calls the base version itself, after the button is
    /// pressed.
    /// </summary>
    public override void PlayAnimation()
    {
    }

    public override IEnumerator PlayAnimationCoroutines()
    {
        var helper = VazevurEzoviriHelper.Instance!;
        RovavMusicPlayer.Instance?.SetMusicVolumn();
        var respin_start = helper.Show("magic_lantern_feature_start", helper.TopView!);
        var popup = new VazevurEzoviriPopup(respin_start, "freeopen");
        helper.Play("respinopen");

        var start_btn = respin_start.Part("button_3").Get<Button>()!;
        // Switching the button off blocks a second click and is also the signal that the wait
        // below looks for.
        start_btn.Clicked += () => start_btn.IsInteractable = false;
        yield return Wait.While(() => start_btn.IsInteractable);
        helper.Play("click_btn");
        yield return popup.Leave();
        base.PlayAnimation();
        respin_start.Destroy();
    }
}
