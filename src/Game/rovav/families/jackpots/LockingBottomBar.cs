namespace VELKRovav;

/// <summary>
/// A bottom bar whose plus and minus buttons announce the jackpots that they open or close on a
/// <see cref="LockingJackpotBar"/>. A bet that changes in any other way announces nothing.
/// </summary>
public abstract class LockingBottomBar : BottomBarUIController
{
    protected static LockingJackpotBar? jackpotUIController => JackPotUIController.instance as LockingJackpotBar;

    public override void TotalBet_PlusOnClick() => Step(base.TotalBet_PlusOnClick);

    public override void TotalBet_MinusOnClick() => Step(base.TotalBet_MinusOnClick);

    /// <summary>The highest tier is announced first.</summary>
    public void OnTotalBetChange(long oldTotalBet, long newTotalBet)
    {
        if (jackpotUIController is not { jackpotInfo: { } meters } bar)
        {
            return;
        }
        foreach (var tier in meters.Tiers.Reverse())
        {
            bool isOpen = meters.IsOpen(tier.Type, newTotalBet);
            if (isOpen != meters.IsOpen(tier.Type, oldTotalBet))
            {
                bar.ShowBanner(tier, isLocked: !isOpen);
                PlayRingFireMove(isOpen ? JackpotShowState.UnLockState : JackpotShowState.LockState);
            }
        }
    }

    /// <summary>Starts the machine's own sweep across the bar.</summary>
    public abstract void PlayRingFireMove(JackpotShowState state);

    private void Step(Action changeBet)
    {
        long before = Session.TotalBets;
        changeBet();
        OnTotalBetChange(before, Session.TotalBets);
    }
}
