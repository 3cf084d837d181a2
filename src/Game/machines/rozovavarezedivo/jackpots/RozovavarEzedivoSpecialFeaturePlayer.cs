/*
 * Plays the flames' feature after a spin that hit the jackpot feature. PlayAni runs the base's
 * part first, shows the bar's light, the jackpot moment and the popup if there are enough flames,
 * and then sets the flames burning in a loop. The music is muted meanwhile.
 */
using System.Collections;

namespace VELKRovav.rozovavarezedivo;

/// <summary>Three flames or more burn on; five or more first show the jackpot that they have won.</summary>
public class RozovavarEzedivoSpecialFeaturePlayer : FeaturePlayer
{
    public override FeatureType GetFeatureType() => FeatureType.ThemeSpecial;

    public override bool IsNeedWait() => IsReadyEnd();

    public override bool IsReadyEnd() => (spinResult as RozovavarEzedivoSpinResult)?.IsHitJackpot() == true;

    public override IEnumerator PlayAni(SpinResult? spinResult, Type? type)
    {
        yield return base.PlayAni(spinResult, type);
        // The base decides whether the feature has run to its end; otherwise nothing is shown and
        // the music stays untouched.
        if (featurePlayProcess != FeaturePlayProcess.End || spinResult is not RozovavarEzedivoSpinResult result)
        {
            yield break;
        }
        var helper = RozovavarEzedivoHelper.Instance!;
        RovavMusicPlayer.Instance?.SetMute(true);
        if (result.jackpot_count >= RozovavarEzedivoJackpotInfo.LeastSymbols)
        {
            RozovavarEzedivoJackpotUIController.Instance?.PlayHitJackpotAnimator(result.jackpot_count);
            // As long as the light on the jackpot row lasts.
            yield return Wait.Seconds(1);
            yield return JackpotMoment.Show(
                RozovavarEzedivoPop.GetJackpotType(result.jackpot_count), result.jackpot_wins);
            var popup = helper.Show("rapidcash_end");
            popup.Add<RozovavarEzedivoPop>().Init(result.jackpot_wins, result.jackpot_count);
            // ClosePopup destroys the popup half a second after the close, and only then does the
            // feature go on.
            yield return Wait.While(() => popup != null);
        }
        // Ids 1 and 2 are the two flame symbols.
        helper.PlayItemAnimaton(1, 2, isloop: true, isclass: false);
        RovavMusicPlayer.Instance?.SetMute(false);
        if (!ThemeSession.Instance.IsFreeSpin())
        {
            RovavMusicPlayer.Instance?.SetMusicVolumn();
        }
    }
}
