using System.Numerics;

namespace VELKRovav.vorozavada;

public class VoroZavadaPlayingScene : PlayingScene
{
    public override Type ThemeUI => typeof(VoroZavadaUI);

    /// <summary>What places on the screen are stretched by in a higher or lower window.</summary>
    public static float TargetScale() => DynamicAdaptation.GetScalePercentageY();

    public override void ScreenAdaptation(ThemeConfig themeConfig, GameObject playTF)
    {
        base.ScreenAdaptation(themeConfig, playTF);
        if (!IsNeedAdapterToIphoneX() && DynamicAdaptation.IsWiderThanStandard())
        {
            playTF.Scale = new Vector2(TargetScale());
        }
    }
}
