/*
 * Attaches the helper that the machine's other classes reach through VovaFravoHelper.Instance, and
 * fits the play field to the screen's proportions.
 */
using System.Numerics;

namespace VELKRovav.vovafravo;

public class VovaFravoPlayingScene : PlayingScene
{
    protected override void OnCreate()
    {
        base.OnCreate();
        Add<VovaFravoHelper>();
    }

    protected override void OnStart()
    {
        base.OnStart();
        RaiseBars();
        // Needs the helper that OnCreate has added; without it, Instance would be null here.
        VovaFravoHelper.Instance!.CreateCollectBar();
    }

    public override void ScreenAdaptation(ThemeConfig themeConfig, GameObject playTF)
    {
        const float shareOnLowScreens = .66f;
        // On wide screens this value becomes the scale before it is replaced for the offset: .8
        // gives a scale of .8, but .66 of offset_y.
        float share = DynamicAdaptation.GetScalePercentageY();
        if (IsNeedAdapterToIphoneX())
        {
            playTF.Scale = new Vector2(scaleRatio);
        }
        else if (DynamicAdaptation.IsWiderThanStandard())
        {
            (playTF.Scale, share) = (new Vector2(share), shareOnLowScreens);
        }
        else if (DynamicAdaptation.IsNarrowerThanStandard())
        {
            // Narrow screens get the full vertical offset, and their scale isn't touched.
            share = 1;
        }
        playTF.Position = new Vector2(themeConfig.UI.offset_x, share * themeConfig.UI.offset_y);
    }
}
