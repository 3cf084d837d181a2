namespace VELKRovav.redevidurozud;

/// <summary>Bubbles show what they are worth at the chosen bet, and low bets lock the way to the super game.</summary>
public class RedevidUrozudBottomBarUIController : BottomBarUIControllerV2
{
    public override void ChangeTotalBet(int index)
    {
        long before = Session.TotalBets;
        base.ChangeTotalBet(index);
        OnTotalBetChange(before, Session.TotalBets);
    }

    private static void OnTotalBetChange(long oldTotalBet, long newTotalBet)
    {
        const long unlock = RedevidUrozudHelper.super_free_unlock;
        if (oldTotalBet < unlock != newTotalBet < unlock)
        {
            RedevidUrozudSuperFreeBarController.Instance?.SetLock(newTotalBet < unlock);
        }
        if (oldTotalBet != newTotalBet)
        {
            AnimationChain.GetInstance()?.Stop();
            RedevidUrozudBubbleFeatureController.Instance?.ChangeBetShowCoins();
        }
    }
}
