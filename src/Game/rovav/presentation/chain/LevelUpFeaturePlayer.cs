/*
 * Plays the chain's own level-up step as the end phase, due on a new level or a new machine.
 * PlayAni also runs once after all phases, so the phase is checked to keep the step from
 * repeating.
 */
using System.Collections;

namespace VELKRovav;

/// <summary>A new level as a feature.</summary>
public class LevelUpFeaturePlayer : FeaturePlayer
{
    public override FeatureType GetFeatureType() => FeatureType.LevelUP;

    public override bool IsNeedWait() => true;

    public override bool IsReadyEnd() => AnimationChain.HasLevelUp(spinResult) || LevelUpPlayer.HasNewMachine;

    public override IEnumerator PlayAni(SpinResult? spinResult, Type? type)
    {
        yield return base.PlayAni(spinResult, type);
        if (featurePlayProcess == FeaturePlayProcess.End && Get<AnimationChain>() is { } chain)
        {
            yield return StartRoutine(chain.Ani_LevelUp(spinResult!));
        }
    }
}
