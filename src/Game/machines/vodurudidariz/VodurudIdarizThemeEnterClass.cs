namespace VELKRovav.vodurudidariz;

/// <summary>Keeps the play bar that fits the screen best. A narrow window makes it smaller.</summary>
public class VodurudIdarizThemeEnterClass : ThemeEnterClassV2
{
    protected override void OnStart()
    {
        ScreenShape.ChoosePlayBar(GameObject, "PlayBar_1024", "PlayBar_1228", "PlayBar", "PlayBar_1660");
        base.OnStart();
    }
}
