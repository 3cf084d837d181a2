/*
 * Subtracts wheel_jp_wins from the base's amount if the result has wheel stops, and otherwise
 * passes that amount on.
 */
namespace VELKRovav.dederavere;

/// <inheritdoc cref="DederaVereBigWinV2"/>
public class DederaVereSmallWinV2 : SmallWinAnimationPlayerV22
{
    public override long GetWinCoins() => spinResult is DederavereSpinResult result && result.isHaveWheel()
        ? base.GetWinCoins() - result.wheel_jp_wins
        : base.GetWinCoins();
}
