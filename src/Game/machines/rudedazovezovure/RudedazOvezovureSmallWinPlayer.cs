namespace VELKRovav.rudedazovezovure;

/// <summary>
/// Counts a spin's win without that of its respin, and keeps the bet locked while potions wait to be collected.
/// </summary>
public class RudedazOvezovureSmallWinPlayer : SmallWinAnimationPlayerV22
{
    private bool IsHaveBonusFeature => spinResult is RudedazOvezovureSpinResult { HasBonus: true };

    public override long GetWinCoins() => spinResult!.WinsWithoutBonus;

    protected override void OnMinimumTime()
    {
        base.OnMinimumTime();
        if (IsHaveBonusFeature)
        {
            BottomBarUIControllerV2.Instance?.RefreshButton(false);
        }
    }

    protected override void OnWaited()
    {
        if (!IsHaveBonusFeature)
        {
            base.OnWaited();
        }
    }
}
