/*
 * Adds two steps to the inherited chain, the base series feature just before the jackpot wins and
 * the special hit line items just before the win animation, and passes all others on in their
 * order.
 */
namespace VELKRovav.vedererud;

public class VederErudAnimationChain : LinkAnimationChain
{
    protected override IEnumerable<ChainStep> GetSteps(SpinResult spinResult)
    {
        foreach (var step in base.GetSteps(spinResult))
        {
            if (step.Step == Ani_ThemeJackPotWins)
            {
                yield return (Ani_BaseSeriesFeaturePlayer, null);
            }
            if (step.Step == Ani_RovavWinAnimation)
            {
                yield return (Ani_SpecialHitLineItems, null);
            }
            yield return step;
        }
    }
}
