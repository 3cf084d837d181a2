using System.Collections;

namespace VELKRovav.puppygrand;

/// <summary>A raise is shown first, then the bonus feature, which also shows the jackpots.</summary>
public class PuppyGrandAnimationChain : AnimationChain
{
    public override IEnumerator Ani_SpecialFeature(SpinResult spinResult)
    {
        yield return PlayStep(typeof(PuppyGrandBonusIncreasePlayer), spinResult);
        yield return PlayStep(typeof(PuppyGrandBonusFeaturePlayer), spinResult);
        if (PuppyGrandJackpotBackController.Instance is { IsHeld: true } ring)
        {
            ring.IsHeld = false;
            ring.RefreshJackpotStripeOnBetChange();
        }
    }

    public override IEnumerator Ani_ThemeJackPotWins(SpinResult spinResult)
    {
        yield break;
    }
}
