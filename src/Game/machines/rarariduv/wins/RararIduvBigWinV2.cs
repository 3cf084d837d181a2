/*
 * Counts only coins that a free spin's bonus symbols haven't already credited.
 */
namespace VELKRovav.rarariduv;

public class RararIduvBigWinV2 : BigWinAnimationPlayerV2
{
    protected override long GetUncountedCoins() => RararIduvAnimationChain.GetUncollected(spinResult!);
}
