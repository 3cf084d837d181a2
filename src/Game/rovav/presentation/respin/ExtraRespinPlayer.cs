namespace VELKRovav;

/// <summary>More respins within a series. Never due by itself.</summary>
public class ExtraRespinPlayer : BaseFeaturePlayer
{
    public override bool IsReady() => false;

    public override AnimationState GetAnimationState() => AnimationState.ExtraRespin;

    public override string GetSoundName() => "";

    public override void PlayAnimation()
    {
    }

    // The game doesn't use what follows; the names are given.

    protected List<ISymbolAnimation> symbolPlayerList { get; } = [];
}
