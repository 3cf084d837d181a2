/*
 * A step without picture or sound that only reports a length, half a second unless
 * SetMaxWaitingTime changes it.
 */
namespace VELKRovav;

/// <summary>A pause between two steps.</summary>
public class IntervalWaitingPlayer : BaseFeaturePlayer
{
    private float maxWaitingTime = .5f;

    public override float MAX_PLAYING_TIME => maxWaitingTime;

    public void SetMaxWaitingTime(float seconds) => maxWaitingTime = seconds;

    public override AnimationState GetAnimationState() => AnimationState.IntervalWaiting;

    public override string GetSoundName() => "";

    public override void PlayAnimation()
    {
    }
}
