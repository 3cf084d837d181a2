using System.Collections;

namespace VELKRovav.zaradevavivere;

/// <summary>A step that only waits for something of its own to be shown. It leaves the total alone.</summary>
public abstract class ZaraDeVavivereFeatureStep : BaseFeaturePlayer
{
    public override AnimationState GetAnimationState() => AnimationState.SpecialFeature;

    public override IEnumerator Play()
    {
        if (IsReady())
        {
            AnimationChain.GetInstance()?.SetAnimationState(GetAnimationState());
            yield return WaitForSecond();
            RovavSoundPlayer.Instance?.Stop();
            yield return PlayAnimationCoroutines();
        }
    }
}
