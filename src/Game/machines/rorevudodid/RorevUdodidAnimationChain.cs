/*
 * Takes the base class's steps in their order, puts four players of the machine just ahead of
 * Ani_BaseSeriesFeaturePlayer and leaves some base steps out. The list is built lazily, so
 * Session.IsFreeSpin() is asked when its step is reached, not when the chain begins. Each added
 * step hands a player type to PlayStep.
 */
using System.Collections;

namespace VELKRovav.rorevudodid;

/// <summary>Puts the jackpot, the collecting, the wheel and the cracking of pigs before the lines.</summary>
public class RorevUdodidAnimationChain : AnimationChain
{
    protected override IEnumerable<ChainStep> GetSteps(SpinResult spinResult)
    {
        foreach (var step in base.GetSteps(spinResult))
        {
            if (step.Step == Ani_BaseSeriesFeaturePlayer)
            {
                yield return (Ani_JackpotWinPlayer, AC_OnThemeJackpotFinished);
                yield return (Ani_CollectBonusPlayer, null);
                yield return (Ani_WheelPlayer, null);
                yield return (Ani_EchoFreePlayer, null);
            }
            if (step.Step != Ani_Repsinend_V2 && !(step.Step == Ani_FreeSpinNontification && Session.IsFreeSpin()))
            {
                // The jackpot step goes on with null as its second part; here
                // AC_OnThemeJackpotFinished goes with Ani_JackpotWinPlayer instead.
                yield return step.Step == Ani_ThemeJackPotWins ? (step.Step, null) : step;
            }
        }
        // Runs only once the caller asks for a step beyond the last, and so ends the lock that
        // StartSpin put on the map button.
        RorevUdodidHelper.Instance?.SetOpenMapBtnState(true);
    }

    public IEnumerator Ani_JackpotWinPlayer(SpinResult spinResult) =>
        PlayStep(typeof(RorevUdodidJackpotWinPlayer), spinResult);

    public IEnumerator Ani_CollectBonusPlayer(SpinResult spinResult) =>
        PlayStep(typeof(RorevUdodidCollectBonusPlayer), spinResult);

    public IEnumerator Ani_WheelPlayer(SpinResult spinResult) => PlayStep(typeof(RorevUdodidWheelPlayer), spinResult);

    public IEnumerator Ani_EchoFreePlayer(SpinResult spinResult) =>
        PlayStep(typeof(RorevUdodidEchoFreePlayer), spinResult);
}
