namespace VELKRovav.zividazarezez;

/// <summary>The common order, with the burning chillies and the dial before the lines.</summary>
public class ZividazArezezAnimationChain : AnimationChain
{
    protected override IEnumerable<ChainStep> GetSteps(SpinResult spinResult)
    {
        foreach (var common in base.GetSteps(spinResult))
        {
            yield return common;
            if (common.Step == Ani_SpecialHitLineItems)
            {
                yield return (result => PlayStep(typeof(ZividazArezezJackpotPlayer), result), null);
                yield return (result => PlayStep(typeof(ZividazArezezSuperBonusFeature), result), null);
            }
        }
    }
}
