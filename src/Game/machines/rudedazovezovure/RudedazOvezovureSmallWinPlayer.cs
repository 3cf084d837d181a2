namespace VELKRovav.rudedazovezovure;

/// <summary>Counts a spin's win without that of its respin.</summary>
public class RudedazOvezovureSmallWinPlayer : SmallWinAnimationPlayerV22
{
    public override long GetWinCoins() => spinResult!.WinsWithoutBonus;
}
