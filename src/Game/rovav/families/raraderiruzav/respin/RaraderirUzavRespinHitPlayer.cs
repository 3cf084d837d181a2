/*
 * Announces a won series in the bottom bar and pauses the music, which the settlement starts
 * again; a series played as a one-spin free game is left out.
 */
namespace VELKRovav;

/// <summary>The music holds its breath for a series.</summary>
public class RaraderirUzavRespinHitPlayer : RespinHitPlayer
{
    public override bool IsReady() => Session.IsHitRespin() && !RaraderirUzavUI.IsFeatureGame;

    public override void PlayAnimation()
    {
        PlayBarUIController.Instance?.SetBottomText("THUNDER RESPIN FEATURE WON!");
        base.PlayAnimation();
        RovavMusicPlayer.Instance?.PausePlay();
    }
}
