namespace VELKRovav;

/// <summary>A feature that a family of machines shares. Never due by itself.</summary>
public class BaseSeriesFeaturePlayer : BaseFeaturePlayer
{
    public override bool IsReady() => false;

    public override float GetAnimationTime() => MIN_PLAYING_TIME;

    public override AnimationState GetAnimationState() => AnimationState.BaseSeriesFeaturePlayer;

    public override string GetSoundName() => "";

    public override void PlayAnimation()
    {
    }
}
