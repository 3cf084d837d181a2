namespace VELKRovav.rorevudodid;

/// <summary>The bet locks and unlocks the pig bar.</summary>
public class RorevUdodidBottomBarUIController : BottomBarUIController
{
    private static RorevUdodidHelper? Helper => RorevUdodidHelper.Instance;

    public override void ChangeTotalBet(int index)
    {
        long old = Session.TotalBets;
        base.ChangeTotalBet(index);
        OnTotalBetChange(old, Session.TotalBets);
    }

    public override void EnterFreeGame()
    {
        base.EnterFreeGame();
        if (Helper is { isSuperFreeSpin: true })
        {
            label_total_Bet.Value = "Average Bet";
        }
    }

    public override void EnterNormalGame()
    {
        base.EnterNormalGame();
        SetAutoSpin(false);
    }

    /// <summary>The level that brings new bets may also raise the bet that the pig bar asks for.</summary>
    public override void UnLockMaxBet_RefreshBtnState()
    {
        base.UnLockMaxBet_RefreshBtnState();
        Helper?.UpdataMapLock(RorevUdodidHelper.IsMapLocked);
    }

    /// <summary>The pig has reached a bank, and its super game follows.</summary>
    protected override bool GoesOnByItself(SpinResult? result) =>
        base.GoesOnByItself(result) || Helper?.IsMatchSuperFreeCondition() == true;

    private static void OnTotalBetChange(long oldTotalBet, long newTotalBet)
    {
        long unlockBet = RorevUdodidHelper.GetMapUnlockBet();
        if (oldTotalBet < unlockBet != newTotalBet < unlockBet)
        {
            Helper?.UpdataMapLock(newTotalBet < unlockBet);
        }
    }
}
