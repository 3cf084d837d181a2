/*
 * Runs when a spin has hit a respin: it stops the animations and the music, plays the transition,
 * swaps the reels for the grid, and only then brings in the frame, the panel, the locks and the
 * new music.
 */
using System.Collections;
using static VELKRovav.rarariduv.RararIduvSymbols;

namespace VELKRovav.rarariduv;

/// <summary>Turns the screen from the reels to the grid.</summary>
public class RararIduvRespinChangePlayer : RespinChangePlayer
{
    public override bool IsReady() => Session.IsHitRespin();

    public override IEnumerator PlayAnimationCoroutines()
    {
        var (helper, playBar) = (RararIduvHelper.Instance!, RararIduvPlayBarUIController.Instance!);
        AnimationChain.GetInstance()?.Stop();
        RovavMusicPlayer.Instance?.Stop();
        yield return null;
        yield return helper.RespinTransition();
        helper.SetLogoState(false);
        ThemeController.Instance!.ReSetRotation();
        playBar.SwitchToGridRotation(spinResult!);
        RotationController.Instance!.ResetResult(spinResult!);
        // Takes .5 + 3.33 seconds and adds the counter at its end, so the panel fades in with its
        // markers already there.
        yield return playBar.ShowRespinFrameAni();
        playBar.ShowGridRotationPanel();
        playBar.CreateLock(spinResult!.FindItemPositions(BonusId).Count, isRecover: false);
        RovavMusicPlayer.Instance?.PlayRespinBGM();
    }
}
