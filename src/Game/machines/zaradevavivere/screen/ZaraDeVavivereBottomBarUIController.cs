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

    protected override bool GoesOnByItself(SpinResult? result) => ZaraDeVavivereMiniGameController.IsRunning
        ? !ZaraDeVavivereMiniGameController.Instance!.AwaitsPlayer
        : base.GoesOnByItself(result);

    /// <summary>Unlike other respins, the mini games' spins may be started and stopped by the player.</summary>
    protected override void HoldButtons()
    {
        if (!Session.IsInRespin())
        {
            base.HoldButtons();
        }
    }
}
