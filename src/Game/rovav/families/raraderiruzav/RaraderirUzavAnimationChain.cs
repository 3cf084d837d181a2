/*
 * Plays the jackpot wins through the base chain and logs each one's type afterwards, but ends at
 * once during a respin or when the spin won none.
 */
using System.Collections;

namespace VELKRovav;

/// <summary>Leaves the jackpots of a series to its settlement.</summary>
public class RaraderirUzavAnimationChain : AnimationChain
{
    public override IEnumerator Ani_ThemeJackPotWins(SpinResult spinResult)
    {
        if (Session.IsInRespin() || spinResult.JackpotWinList.Count == 0)
        {
            yield break;
        }
        yield return base.Ani_ThemeJackPotWins(spinResult);
        spinResult.JackpotWinList.ForEach(win => LumexDebug.Log("Reset ------------ Jackpot" + win.jackpotType));
    }
}
