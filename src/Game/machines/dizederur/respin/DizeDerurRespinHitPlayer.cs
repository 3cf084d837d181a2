/*
 * Announces a won series: the music stops, and the figures that the columns gave their bombs on
 * landing switch to a looping win animation for three seconds. Ready only when the session reports
 * a respin hit.
 */
using System.Collections;

namespace VELKRovav.dizederur;

/// <summary>The bombs on the columns flash.</summary>
public class DizeDerurRespinHitPlayer : RespinHitPlayer
{
    private const float FlashSeconds = 3;

    public override bool IsReady() => Session.IsHitRespin();

    public override float GetMinimumPlayingTime() => 0;

    public override float GetMaximumPlayingTime() => 0;

    public override string GetSoundName() => "respin_hit";

    public override void PlayAnimation() => RovavMusicPlayer.Instance?.Stop();

    public override IEnumerator PlayAnimationCoroutines()
    {
        foreach (var bomb in GetAllBonusSpine())
        {
            bomb.SetAnimation(0, "zhadan_1x1_win", true);
        }
        yield return Wait.Seconds(FlashSeconds);
    }

    /// <summary>
    /// A bomb cell without an item image or a figure adds nothing, so it just doesn't flash.
    /// </summary>
    public IEnumerable<Figure> GetAllBonusSpine() => spinResult!.FindItemPositions(DizeDerur.Bonus)
        .SelectMany(
            cell => RotationController.Instance?.GetItemImage(cell)?.Image.GameObject.GetInChildren<Figure>() ?? []);
}
