/*
 * Base for steps that act on a spin's result. A subclass says in IsDue whether a result concerns
 * it and plays its part in Show. IsReadyEnd asks the first, and PlayAni runs the second after the
 * base routine, in the End phase only.
 */
using System.Collections;

namespace VELKRovav.rudedazovezovure;

/// <summary>A step of the machine's own that has only an end phase, and that everything else waits for.</summary>
public abstract class MonsterFeaturePlayer : FeaturePlayer
{
    protected static RudedazOvezovureHelper Helper => RudedazOvezovureHelper.Instance!;

    protected static RotationControllerV2 Reels => RudedazOvezovureHelper.Reels;

    public override FeatureType GetFeatureType() => FeatureType.ThemeSpecial;

    public override bool IsNeedWait() => true;

    public override bool IsReadyEnd() => spinResult is RudedazOvezovureSpinResult result && IsDue(result);

    public override IEnumerator PlayAni(SpinResult? spinResult, Type? type)
    {
        yield return base.PlayAni(spinResult, type);
        if (featurePlayProcess == FeaturePlayProcess.End)
        {
            // The cast holds for a result that IsReadyEnd has accepted.
            yield return Show((RudedazOvezovureSpinResult)spinResult!);
        }
    }

    protected abstract bool IsDue(RudedazOvezovureSpinResult result);

    protected abstract IEnumerator Show(RudedazOvezovureSpinResult result);
}
