namespace VELKRovav.zevovudadur;

/// <summary>
/// Changes the board with the bet. While a board has a bingo, neither the bet nor the reels can be moved.
/// </summary>
public class ZevovuDadurBottomBarUIController : BottomBarUIController
{
    protected override bool IsBetFrozen => IsBingoDue;

    private static bool IsBingoDue =>
        ZevovuDadurBingoPanelController.Instance is { } panel
            && (panel.Bingo.IsRunning || ZevovuDadurHelper.Instance?.HasBingo() == true);

    public override void ChangeTotalBet(int index)
    {
        long oldTotalBet = Session.TotalBets;

        // A new level may raise the bet by itself, on the very spin that has filled a line.
        base.ChangeTotalBet(IsBingoDue ? FindBet() : index);
        OnTotalBetChange(oldTotalBet, Session.TotalBets);
    }

    public override void EnterFreeGame()
    {
        base.EnterFreeGame();
        if (ZevovuDadurHelper.Shared.IsSuperFree())
        {
            label_total_Bet.Value = "Average Bet";
        }
    }

    protected override bool GoesOnByItself(SpinResult? result) => base.GoesOnByItself(result) || IsBingoDue;

    private static void OnTotalBetChange(long oldTotalBet, long newTotalBet)
    {
        ZevovuDadurHelper.Shared.currentTotalBet = newTotalBet;
        if (ZevovuDadurBingoPanelController.Instance is not { Bingo.IsRunning: false } panel)
        {
            return;
        }
        panel.SwitchBingoPanelData();
        if (newTotalBet == oldTotalBet)
        {
            return;
        }
        ZevovuDadurAssets.PlaySound("random_bonus_appear");
        bool isLocked = newTotalBet < ZevovuDadurSpinRecord.LeastBet;
        if (isLocked != oldTotalBet < ZevovuDadurSpinRecord.LeastBet)
        {
            ZevovuDadurSuperFreeBarController.Instance?.ChangeLock(isLocked);
        }
        panel.Bingo.Resume();
    }
}
