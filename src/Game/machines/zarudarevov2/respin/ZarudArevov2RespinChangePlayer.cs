/*
 * Covers the change from columns to grid when a respin series is hit: it starts the scene's
 * transition, waits, then has the play bar set up the count of respins.
 */
using System.Collections;

namespace VELKRovav.zarudarevov2;

/// <summary>A wall of stone hides the change to the grid, which the screen's controller makes.</summary>
public class ZarudArevov2RespinChangePlayer : RespinChangePlayer
{
    public override bool IsReady() => Session.IsHitRespin();

    public override float GetMinimumPlayingTime() => .1f;

    public override float GetMaximumPlayingTime() => .1f;

    public override float GetAnimationTime() => .1f;

    public override void PlayAnimation()
    {
        // In free spins the animation state and the music stay as they are.
        if (!Session.IsFreeSpin())
        {
            AnimationChain.GetInstance()?.ResetAnimationState();
            RovavMusicPlayer.Instance?.PlaySpecialBGM("respin");
        }
    }

    public override IEnumerator PlayAnimationCoroutines()
    {
        ZarudArevov2PlayingScene.Instance?.StartTransition();
        yield return Wait.Seconds(1.7f);
        // Needs spinResult to be set by now.
        ZarudArevov2PlayBarUIController.Instance?.CreatReMaining(spinResult!);
    }
}
