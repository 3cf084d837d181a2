namespace VELKRovav.dederavere;

/// <summary>Leaves out the wheel's jackpots, which the wheel adds to the total itself.</summary>
public class DederaVereBigWinV2 : BigWinAnimationPlayerV22
{
    public override long GetWinCoins() => spinResult is DederavereSpinResult result && result.isHaveWheel()
        ? base.GetWinCoins() - result.wheel_jp_wins
        : spinResult!.TotalWins;
}
