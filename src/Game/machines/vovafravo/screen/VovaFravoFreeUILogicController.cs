/*
 * Runs the free-spin screen with two additions of its own: a rain of money before the first spin,
 * and the letter game, which can interrupt the series. JackpotGame sees a finished spin first; if
 * it takes the result, the base handling is skipped and AfterJackpotGame carries the flow on, by
 * settling the series or by spinning again. The count bar is made on start and removed before the
 * base class tears the controller down.
 */
using System.Collections;

namespace VELKRovav.vovafravo;

/// <summary>The free game begins on fresh reels with a rain of banknotes, and ends under a transition.</summary>
public class VovaFravoFreeUILogicController : FreeUILogicController
{
    /// <summary>
    /// Built on first use, since an initializer could not pass this object and its callback. Later
    /// results meet the same frame.
    /// </summary>
    private VovaFravoJackpotGameFrame JackpotGame => field ??= new VovaFravoJackpotGameFrame(this, AfterJackpotGame);

    protected override void OnEnable()
    {
        base.OnEnable();
        // The containers are destroyed first, so that Initialize doesn't begin with those of the
        // game before.
        RotationController.Instance?.DestroyContainers();
        RotationController.Instance?.Initialize();
    }

    protected override void OnStart()
    {
        base.OnStart();
        VovaFravoHelper.Instance?.free_times_bar.CreateFreeTimeBar();
    }

    protected override void OnDestroy()
    {
        VovaFravoHelper.Instance?.free_times_bar.DestroyFreeTimeBar();
        base.OnDestroy();
    }

    public override IEnumerator ActionChain()
    {
        SetActionState(false);
        yield return Wait.Seconds(.5f);
        // With 10 of 10 spins left the money falls; with 9 of 10 the chain goes straight on to the
        // base.
        if (Session.FreeSpinCount() == Session.FreeSpinLeft())
        {
            yield return PlayDropMoney();
        }
        yield return base.ActionChain();
    }

    public override void OnResultAnimationFinished(SpinResult? result)
    {
        if (!JackpotGame.Takes(result))
        {
            base.OnResultAnimationFinished(result);
        }
    }

    /// <summary>The letter game starts its respins itself.</summary>
    public override void SwitchReSpin(SpinResult? spinResult) => PlayBar?.SwitchReSpin(spinResult);

    public override IEnumerator CheckChooseRetrigger()
    {
        // The transition plays only while no retrigger is counted. The base check follows in both
        // cases, so it must stay outside the condition.
        if (Session.RetriggerCount() < 1)
        {
            SetActionState(false);
            yield return VovaFravoHelper.FreeSwitchScene();
        }
        yield return base.CheckChooseRetrigger();
    }

    private static IEnumerator PlayDropMoney()
    {
        VovaFravoAssets.Play(
            "freespin_start_add_money", VovaFravoAssets.AddEffect("meijin_jiachaopiao", VovaFravoAssets.TopView, 3));
        yield return Wait.Seconds(2);
    }

    private void AfterJackpotGame(SpinResult trigger)
    {
        if (Session.FreeSpinLeft() < 1)
        {
            StartRoutine(SettlementFreeSpinVovaPombar());
        }
        else
        {
            // The condition is passed as a function, not as a value, so it reads the spins left at
            // the moment it is called.
            SpinWhenReady(() => Session.FreeSpinLeft() > 0);
        }
    }
}
