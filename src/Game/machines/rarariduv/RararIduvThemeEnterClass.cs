/*
 * Fits the play area to the screen's shape and shows the background of the base game or of free
 * spins.
 */
using System.Numerics;

namespace VELKRovav.rarariduv;

public class RararIduvThemeEnterClass : ThemeEnterClass
{
    public override void ScreenAdaptation(ThemeConfig themeConfig, GameObject playTF)
    {
        float factor = DynamicAdaptation.GetScalePercentageY();
        if (IsNeedAdapterToIphoneX())
        {
            playTF.Scale = new Vector2(scaleRatio);
        }
        else if (DynamicAdaptation.IsWiderThanStandard())
        {
            // A percentage of .9 becomes .88, which both shrinks the area and shortens its
            // vertical offset.
            factor -= .02f;
            playTF.Scale = new Vector2(factor);
        }
        else if (DynamicAdaptation.IsNarrowerThanStandard())
        {
            // Narrow screens keep their scale and the full offset.
            factor = 1;
        }
        playTF.Position = new Vector2(themeConfig.UI.offset_x, factor * themeConfig.UI.offset_y);
    }

    public override void SetStaticUI()
    {
        base.SetStaticUI();
        bool isFree = ThemeSession.Instance.IsFreeSpin();
        GameObject.Part("theme_bg").Active = !isFree;
        GameObject.Part("free_theme_bg").Active = isFree;
    }
}
