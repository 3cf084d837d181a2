namespace VELKRovav.zevi;

/// <summary>The scene may hold play bars for screens of different shapes.</summary>
public class ZeviThemeEnter : ThemeEnterClassV2
{
    protected override void OnStart()
    {
        ChoosePlayBar();
        base.OnStart();
    }

    private void ChoosePlayBar() =>
        ScreenShape.ChoosePlayBar(GameObject, "PlayBar1024", "PlayBar1228", "PlayBar", "PlayBar1660");
}
