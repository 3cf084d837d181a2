/*
 * Overrides the sizes, places and icon key by which the shared theme utility dresses the bonus
 * symbols; the properties hold no state and give the same values on each read.
 */
using System.Numerics;

namespace VELKRovav.rudovadira;

/// <summary>How frames and values sit on the orbs.</summary>
public class RudovAdiraThemeUtility : RaraderirUzavThemeUtility
{
    public override float BonusFrameWidthScaleRate => .2f;

    public override float BonusFrameHeightScaleRate => .35f;

    public override string HoldSpinFeatureIconPath => "rovav__rudovadira__base__hold_spin_feature_icon";

    public override Vector2 BonusBadgePlace => new(0, -4);

    public override Vector2 BonusTextPlace => new(-3, -5);

    public override float BonusTextScale => .7f;

    public override float BonusTextRoom => .57f;
}
