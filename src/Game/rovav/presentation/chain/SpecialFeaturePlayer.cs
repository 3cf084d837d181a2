namespace VELKRovav;

/// <summary>A machine's own feature, shown on symbols. Never due by itself.</summary>
public class SpecialFeaturePlayer : BaseFeaturePlayer
{
    protected List<ISymbolAnimation> symbolPlayerList { get; } = [];

    public override bool IsReady() => false;

    public override AnimationState GetAnimationState() => AnimationState.SpecialFeature;

    public override string GetSoundName() => "";

    /// <summary>The symbols that play.</summary>
    public virtual List<ItemImage> GetAnimationImages() => [];

    public override void PlayAnimation() =>
        SymbolAnimationBuilder.PlayAll(GetAnimationImages(), symbolPlayerList, GetAnimationTime());

    public override void Stop()
    {
        symbolPlayerList.Clear();
        base.Stop();
    }
}
