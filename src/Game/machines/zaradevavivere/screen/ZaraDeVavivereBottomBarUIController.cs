namespace VELKRovav.zaradevavivere;

/// <summary>The bet opens and locks the jackpots, and the player may spin and stop in the mini games too.</summary>
public class ZaraDeVavivereBottomBarUIController : BottomBarUIController
{
    protected override bool IsBetFrozen => ZaraDeVavivereMiniGameController.IsOn;

    public override void ChangeTotalBet(int index)
    {
        base.ChangeTotalBet(index);
        ZaraDeVavivereJackpotUIController.Instance?.RefreshLocks(sounds: true);
        ZaraDeVavivereMiniGameBar.Instance?.UpdataLockState();
    }

    public override void OnSpinResult(SpinResult? result) => RefreshSpinBtn(SpinBtnState.STOP_ENABLE);

    public override void EnterFreeGame()
    {
        base.EnterFreeGame();
        if (ZaraDeVavivereHelper.Instance!.IsSuperFree())
        {
            label_total_Bet.Value = "Average Bet";
        }
    }

    /// <summary>The mini games open and close the buttons themselves.</summary>
    public override void OfferSpin(SpinResult? result)
    {
        if (!ZaraDeVavivereMiniGameController.IsRunning)
        {
            base.OfferSpin(result);
        }
    }

    protected override void HoldButtons()
    {
        if (!Session.IsInRespin())
        {
            if (IsRunOn)
            {
                RefreshAutoStopBtn();
                SetViewSpinButton(false);
            }
        }
        else if (!Session.IsLastRespin() || AnimationChain.GetInstance()?.animationState != AnimationState.HitLineWins)
        {
            RefreshButton(false);
            SetViewSpinButton(false);
        }
    }
}
