namespace VELKRovav.zevi;

/// <summary>The scene holds play bars for screens of different shapes, so nothing is scaled.</summary>
public class ZeviThemeEnter : ThemeEnterClassV2
{
    protected override void OnStart()
    {
        ChoosePlayBar();
        base.OnStart();
    }

    public override void ScreenAdaptation(ThemeConfig themeConfig)
    {
    }

    private void ChoosePlayBar() =>
        ScreenShape.ChoosePlayBar(GameObject, "PlayBar1024", "PlayBar1228", "PlayBar", "PlayBar1660");
}
