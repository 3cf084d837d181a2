using System.Collections;

namespace VELKRovav.vadavideza;

/// <summary>The base game, which also offers a choice that the player left open on his last visit.</summary>
public class VadavIdezaNormalUILogicController : NormalUILogicController
{
    protected override void OnEnable()
    {
        long wins = Session.TotalWins;
        base.OnEnable();
        VadavIdezaRotationController.Rebuild();
        ShowWinningSpin();
        if (Session.RetriggerCount() > 0)
        {
            // What the triggering spin has won is paid with the free game.
            Session.UpdateTotalWins(wins);
            StartRoutine(CheckChooseRetrigger());
        }
    }

    protected override void OnDestroy()
    {
        VadavIdezaPlayBarUIController.Instance?.DestroyAgate();
        base.OnDestroy();
    }

    public override void ShowSliderBar(SpinResult? result)
    {
        if (result is not { ChooseFreeSpin: > 0 })
        {
            base.ShowSliderBar(result);
        }
    }

    public override void BackgroundMusicPauseController(SpinResult? spinResult)
    {
        if (spinResult is VadavIdezaSpinResult { jackpot_Win: not null })
        {
            StartRoutine(SetBackgroundMusicPause(0));
        }
        else
        {
            base.BackgroundMusicPauseController(spinResult);
        }
    }

    private static IEnumerator CheckChooseRetrigger()
    {
        yield return Wait.Until(() => BottomBar is not null && PlayBar is not null);
        AnimationChain.GetInstance()?.SetAnimationState(AnimationState.FreeSpinHit);
        PlayBar!.ShowChooseFreePanel();
    }
}
