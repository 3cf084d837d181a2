namespace VELKRovav.vodurudidariz;

/// <summary>The play bar is laid out for the screen already, so it is never scaled.</summary>
public class VodurudIdarizThemeEnterClass : ThemeEnterClassV2
{
    protected override void OnStart()
    {
        ScreenShape.ChoosePlayBar(GameObject, "PlayBar_1024", "PlayBar_1228", "PlayBar", "PlayBar_1660");
        base.OnStart();
    }

    public override void ScreenAdaptation(ThemeConfig themeConfig)
    {
    }
}
