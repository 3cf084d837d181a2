namespace VELKRovav;

/// <summary>Shows the winning lines on the newer framework, where the display can be held.</summary>
public class LineAnimationPlayerV2 : HitLinePlayer
{
    protected override ReelController? Reels => ThemeControllerV2.Instance?.rotationController.OrNull();

    protected override bool IsAutoSpin => BottomBarUIControllerV2.Instance?.InAutoTimes() == true;

    // The game doesn't use what follows; the names are given.

    public override void Pause() => SetPaused(true);

    public override void Resume() => SetPaused(false);
}
