namespace VELKRovav.vozaviru;

/// <summary>What the free game has won. The base game comes back in the light of the eruption.</summary>
public class VozaViruFreeStatement : FreeEndPopup
{
    private const float FadeSeconds = .5f;

    public override void Init()
    {
        base.Init();
        AddPopupEffect(bg!);
    }

    public override void Open()
    {
        RovavMusicPlayer.Instance?.Stop();
        RovavSoundPlayer.Instance?.PlayCollectFreeSpin();
        popupEffect!.Popup(null);
        RovavSoundPlayer.Instance?.Play("popup_open", GameObject);
    }

    public override void ClosePopup(bool IsClick)
    {
        base.ClosePopup(IsClick);
        if (IsClick)
        {
            RovavSoundPlayer.Instance?.Play("btn_click", GameObject);
        }
        Painter.FadeOut(GameObject, FadeSeconds, true);
        StartRoutine(
            VozaViruPlayBarUIController.Instance!.Erupt(2, ChangeThemeState, VozaViruPlayBarUIController.Glow));
    }

    private void ChangeThemeState()
    {
        ThemeControllerV2.Instance?.EndFreeGame();
        // The faded popup keeps the player from spinning before he sees the reels.
        GameObject.Destroy(FadeSeconds);
    }
}
