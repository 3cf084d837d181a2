namespace VELKRovav;

/// <summary>More respins within a series. Never due by itself.</summary>
public class ExtraRespinPlayer : BaseFeaturePlayer
{
    protected List<ISymbolAnimation> symbolPlayerList { get; } = [];

    public override bool IsReady() => false;

    public override AnimationState GetAnimationState() => AnimationState.ExtraRespin;

    public override string GetSoundName() => "";

    public override void PlayAnimation()
    {
    }
}
