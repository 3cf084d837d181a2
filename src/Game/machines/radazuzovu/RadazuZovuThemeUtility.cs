/*
 * Supplies the shared code with fixed sizes and places for the frames, badges and texts of the
 * bonus symbols, and with the feature's icon path.
 */
using System.Numerics;

namespace VELKRovav.radazuzovu;

/// <summary>How frames and values sit on the suns.</summary>
public class RadazuZovuThemeUtility : RaraderirUzavThemeUtility
{
    public override float BonusFrameWidthScaleRate => .24f;

    public override float BonusFrameHeightScaleRate => .34f;

    public override string HoldSpinFeatureIconPath => "rovav__radazuzovu__base__hold_spin_feature";

    public override Vector2 BonusBadgePlace => new(0, 5);

    public override float BonusTextScale => .5f;
}
