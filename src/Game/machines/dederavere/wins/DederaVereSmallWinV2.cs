namespace VELKRovav.dederavere;

/// <inheritdoc cref="DederaVereBigWinV2"/>
public class DederaVereSmallWinV2 : SmallWinAnimationPlayerV22
{
    public override long GetWinCoins() =>
        base.GetWinCoins() - (spinResult is DederavereSpinResult result && result.isHaveWheel() ? result.wheel_jp_wins : 0);
}
