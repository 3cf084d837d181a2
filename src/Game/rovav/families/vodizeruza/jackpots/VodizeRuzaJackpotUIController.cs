namespace VELKRovav;

/// <summary>The four jackpots, of which the two greatest lock at low bets.</summary>
public class VodizeRuzaJackpotUIController : LockingJackpotBar
{
    protected override Ease BannerEase => Ease.InBack;

    /// <summary>The bet's buttons announce it.</summary>
    protected override void OnLockChanged(JackpotTier tier, bool isLocked)
    {
    }
}
