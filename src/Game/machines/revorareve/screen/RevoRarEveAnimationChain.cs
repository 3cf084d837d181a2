/*
 * Plays a spin's jackpot wins strictly in turn: each win gets a player of its own, which is given
 * the result and that win, run to its end and stopped before the next is added. Without wins the
 * routine ends at once.
 */
using System.Collections;

namespace VELKRovav.revorareve;

/// <summary>Presents a spin's jackpots one after the other, before its lines.</summary>
public class RevoRarEveAnimationChain : AnimationChain
{
    public override IEnumerator Ani_ThemeJackPotWins(SpinResult spinResult)
    {
        if (spinResult is not RevoRarEveSpinResult { jackpotListWins: { Count: > 0 } wins })
        {
            yield break;
        }
        LumexDebug.Log("jackpot个数---" + wins.Count);
        foreach (var win in wins)
        {
            LumexDebug.Log("jackpotwin---------------");
            var player = (RevoRarEveThemeJackpotPlayer)GameObject.Add(Classes.GetThemeJackpotPlayer());
            player.SetSpinResult(spinResult);
            player.SetOneJackpotWin(win);
            CurrentPlayer = player;
            yield return StartRoutine(player.Play());
            player.Stop();
        }
    }
}
