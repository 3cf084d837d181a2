using System.Collections;

namespace VELKRovav.vovafravo;

/// <summary>
/// Collects the gold diamonds before any win is shown, and counts the free spins after their symbols have played.
/// </summary>
public class VovaFravoAnimationChain : AnimationChain
{
    public IEnumerator Ani_CollectFeature(SpinResult spinResult) =>
        PlayStep(typeof(VovaFravoCollectFeature), spinResult);

    public IEnumerator Ani_FreeTimes(SpinResult spinResult)
    {
        if (spinResult.HasFreeSpin())
        {
            yield return PlayStep(typeof(VovaFravoFreeTimesRovavPlayer), spinResult);
        }
    }

    protected override IEnumerable<ChainStep> GetSteps(SpinResult spinResult)
    {
        foreach (var (step, finished) in base.GetSteps(spinResult))
        {
            if (step == Ani_FreeSpinNontification)
            {
                yield return (step, null);
                yield return (Ani_FreeTimes, finished);
                continue;
            }
            yield return (step, finished);
            if (step == Ani_LevelUp)
            {
                yield return (Ani_CollectFeature, null);
            }
        }
    }
}
