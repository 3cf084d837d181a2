/*
 * Shows the coins and the spin count of a finished free game, and leads back to the base game when
 * it is closed. Init fills in the labels, Open plays the sounds and the panel's animation, and
 * ClosePopup starts the fade and the fire side by side. The theme changes inside the fire, not
 * when the popup is pressed.
 */
using System.Collections;
using System.Globalization;

namespace VELKRovav.dederavere;

/// <summary>What the free game has won. Then fire brings the base game back.</summary>
public class DederaVereFreeStatement : FreeEndPopup
{
    private const float ClosingSeconds = .5f;

    private static DederaVereHelper Helper => DederaVereHelper.Instance!;

    public override void Init()
    {
        base.Init();
        SetLabelText("value_text", coins.ToString("N0", CultureInfo.InvariantCulture));
        SetLabelText("time_value", Session.FreeSpinCount().ToString(CultureInfo.InvariantCulture));
    }

    public override void Open()
    {
        RovavMusicPlayer.Instance?.Stop();
        RovavSoundPlayer.Instance?.PlayCollectFreeSpin();
        RovavSoundPlayer.Instance?.Play("popup_open", GameObject);
        StartRoutine(DederaVerePanel.Open(GameObject, "win_fg_end", .4f, "value_bg", "time_value", "collect"));
    }

    public override void ClosePopup(bool IsClick)
    {
        base.ClosePopup(IsClick);
        Helper.PopupClose(GameObject, ClosingSeconds, isJP: false);
        if (IsClick)
        {
            RovavSoundPlayer.Instance?.Play("click_btn", GameObject);
        }
        Painter.FadeOut(GameObject, ClosingSeconds, true);
        StartRoutine(ChangeScene_1());
    }

    private IEnumerator ChangeScene_1()
    {
        // Close waits for the whole fire routine, so that it doesn't come before EndFreeGame.
        yield return Helper.Fire_ZC(ChangeThemeState);
        Close();
    }

    private static void ChangeThemeState() => ThemeControllerV2.Instance?.EndFreeGame();
}
