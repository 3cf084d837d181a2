/*
 * Passes on the common steps of a win and slips a pause in before the win animation if the result
 * has wilds to merge.
 */
namespace VELKRovav.zovarededuruzeruri;

/// <summary>A win is counted once the wilds have grown together.</summary>
public class ZovarededUruzeruriAnimationChain : AnimationChain
{
    public const float WildSeconds = .9f;

    protected override IEnumerable<ChainStep> GetSteps(SpinResult spinResult)
    {
        // A result of another type gives null here, which compares as false, so its steps stay
        // unchanged.
        bool hasWilds = (spinResult as ZovarededUruzeruriSpinResult)?.GetWildList().Count > 0;
        foreach (var step in base.GetSteps(spinResult))
        {
            if (hasWilds && step.Step == Ani_RovavWinAnimation)
            {
                yield return (_ => WaitForLines(WildSeconds), null);
            }
            yield return step;
        }
    }
}
