using System.Collections;

namespace VELKRovav.rudedazovezovure;

/// <summary>Begins the respin that a spin has brought, and announces each of its features.</summary>
public class RespinFeaturePlayer : FeaturePlayer
{
    private const float PauseSeconds = 1;

    public override FeatureType GetFeatureType() => FeatureType.ThemeSpecial;

    public override bool IsNeedWait() => false;

    /// <summary>
    /// The chain asks this of every spin once its potions have been collected, so the lightning calms here.
    /// </summary>
    public override bool IsNeedPlay(SpinResult? spinResult)
    {
        if (spinResult is RudedazOvezovureSpinResult { HasBonus: true })
        {
            ReelLightning.Instance?.ResetBonusDorpEffect();
        }
        return base.IsNeedPlay(spinResult);
    }

    public override bool IsReadyEnter() => spinResult is RudedazOvezovureSpinResult { haveRespin: true };

    public override bool IsReadyEnd() => ThemeSession.Instance.IsLastRespin();

    /// <summary>A request for a spin must not start the respin under its panels.</summary>
    public override void StopAll()
    {
    }

    public override IEnumerator PlayAni(SpinResult? spinResult, Type? type)
    {
        yield return base.PlayAni(spinResult, type);
        if (featurePlayProcess != FeaturePlayProcess.Enter
            || spinResult is not RudedazOvezovureSpinResult { Respin.resultList: [RudedazOvezovureSpinResult respin] })
        {
            yield break;
        }
        ThemeSession.Instance._IsInRespin = true;
        yield return Wait.Seconds(PauseSeconds);
        foreach (var kind in JarKind.All.Where(respin.Has))
        {
            var panel = CollectFeatureTriggerPanel.Build(kind);
            yield return Wait.While(() => panel != null);
        }
    }
}
