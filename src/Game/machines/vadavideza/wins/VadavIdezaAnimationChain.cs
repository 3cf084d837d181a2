/*
 * Slips two steps into the base class's chain, straight after the level-up: first the bowl's
 * jackpot, then the news of more free spins. The other steps pass through in their own order.
 */
using System.Collections;

namespace VELKRovav.vadavideza;

/// <summary>The bowl's jackpot and the news of more free spins come before any win is shown.</summary>
public class VadavIdezaAnimationChain : AnimationChain
{
    public IEnumerator Ani_SpecialJackpot(SpinResult spinResult) =>
        PlayStep(typeof(VadavIdezaSpecialJackpotPlayer), spinResult);

    public IEnumerator Ani_RetriggerPlayer(SpinResult spinResult) =>
        PlayStep(Session.IsFreeSpin() ? typeof(VadavIdezaRetriggerPlayer) : null, spinResult);

    protected override IEnumerable<ChainStep> GetSteps(SpinResult spinResult)
    {
        foreach (var entry in base.GetSteps(spinResult))
        {
            yield return entry;
            // Delegates are equal when they have the same method and target, so the step is
            // recognised although a new delegate is made here.
            if (entry.Step == Ani_LevelUp)
            {
                yield return (Ani_SpecialJackpot, null);
                yield return (Ani_RetriggerPlayer, null);
            }
        }
    }
}
