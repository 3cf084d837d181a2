/*
 * Gives bonus steps their shared course: Play leaves at once if the step isn't ready, else sets
 * the chain's state, starts sound and symbols, waits, and runs the subclass's coroutine.
 */
using System.Collections;
using VELKCom;

namespace VELKRovav.puppygrand;

/// <summary>A step that the bonus symbols have won. It begins with their animation.</summary>
public abstract class PuppyGrandBonusStep : SpecialFeaturePlayer
{
    protected static PuppyGrandJackpotBackController Ring => PuppyGrandJackpotBackController.Instance!;

    /// <summary>
    /// The cast relies on IsReady, where the raise and the feature both match this type before Play
    /// goes on.
    /// </summary>
    protected PuppyGrandSpinResult puppyGrandSpinResult => (PuppyGrandSpinResult)spinResult!;

    public override float GetAnimationTime() => Constants.HIT_LINE_PLAYING_TIME;

    public override List<ItemImage> GetAnimationImages() =>
        RotationController.Instance?.FindItemImageList(PuppyGrandHelper.BonusSymbol) ?? [];

    public override IEnumerator Play()
    {
        if (!IsReady())
        {
            yield break;
        }
        AnimationChain.GetInstance()?.SetAnimationState(GetAnimationState());
        PuppyGrandAssets.Play(GetSoundName());
        PlayAnimation();
        yield return Wait.Seconds(GetAnimationTime());
        yield return PlayAnimationCoroutines();
    }
}
