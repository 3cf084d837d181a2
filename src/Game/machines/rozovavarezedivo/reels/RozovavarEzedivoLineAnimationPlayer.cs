namespace VELKRovav.rozovavarezedivo;

/// <summary>All winning symbols start to play together and go on, while frames show line after line.</summary>
public class RozovavarEzedivoLineAnimationPlayer : FramedLinePlayer
{
    private const float FrameScale = 1.8f;

    protected override string HitFrame => "zhongxian";

    protected override bool PlaysInLines => false;

    protected override float TogetherSeconds => 2;

    protected override int TogetherLoops => int.MaxValue;

    protected override HitFrames CreateFrames(GameObject basePanel) =>
        HitFrames.OfAnimation(PlayBarUIControllerV2.Instance!.view_2!.Parent!, HitFrame, scale: FrameScale);

    /// <summary>Flames that have won by their number are playing already.</summary>
    protected override bool IsPlaying(ItemImage symbol) =>
        !(symbol.Item.symbol.ItemID is 1 or 2 && (spinResult as RozovavarEzedivoSpinResult)?.IsHitJackpot() == true);
}
