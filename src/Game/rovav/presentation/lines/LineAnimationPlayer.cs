/*
 * Looks up the reels, the auto-spin flag and the text line anew at each use; without
 * UILogicController auto-spin counts as off.
 */
namespace VELKRovav;

/// <summary>Shows the winning lines.</summary>
public class LineAnimationPlayer : HitLinePlayer
{
    protected override ReelController? Reels => RotationController.Instance;

    protected override bool IsAutoSpin => UILogicController.Instance?.IsAutoSpin == true;

    protected override void SetLineText(IHitLine? hitLine) => PlayBarUIController.Instance?.SetLineText(hitLine);
}
