/*
 * Plays the opening of a series: the triggering diamonds start their win animation and move from
 * the reels to the bar's bonus layer. There VazovevuDizurRespinChangePlayer finds them by name,
 * and their figures wait in HitBonusList for the common beat.
 */
using System.Collections;

namespace VELKRovav.vazovevudizur;

/// <summary>The diamonds of the row beat like a heart and leave their reels.</summary>
public class VazovevuDizurRespinHitPlayer : RespinHitPlayer
{
    public override bool IsReady() => Session.IsHitRespin();

    public override float GetMinimumPlayingTime() => 0;

    public override float GetMaximumPlayingTime() => 0;

    public override string GetSoundName() => "";

    public override IEnumerator WaitForSecond()
    {
        yield break;
    }

    public override IEnumerator PlayAnimationCoroutines()
    {
        yield return Wait.Seconds(.5f);
        var diamonds = VazovevuDizur.Instance!;
        // Kept for the end of the series, when the settlement player brings the columns back with
        // this result.
        diamonds.respin_hit_result = spinResult;
        foreach (var feature in ((VazovevuDizurSpinResult)spinResult!).BonusFeatures)
        {
            var symbol = RotationController.Instance?.GetItemImage(feature.position)?.Image.GameObject;
            if (symbol?.Find(VazovevuDizur.NameOf(feature.position)) is not { } bonus)
            {
                // A feature without a reel picture of that name is passed over; the others still
                // play.
                continue;
            }
            if (VazovevuDizur.Act(bonus, "respin_win_" + VazovevuDizur.ColorOf(feature)) is { } figure)
            {
                diamonds.HitBonusList.Add(figure);
            }
            bonus.SetParent(VazovevuDizurPlayBarUIController.Instance?.bonus_parent, keepWorldPlace: true);
        }
        RovavMusicPlayer.Instance?.Stop();
        RovavSoundPlayer.Instance?.Play("heart_jump");
        yield return Wait.Seconds(3);
    }
}
