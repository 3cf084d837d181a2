/*
 * Opens the popup with the number of spins won and changes the music volume until it goes. The
 * button calls Close, which only starts the closing: ChangeThemeState fades the popup, begins the
 * free game after that second, and destroys the popup last.
 */
using System.Collections;

namespace VELKRovav.zirorivuza;

/// <summary>Tells how many free spins have been won, and starts them at the player's press.</summary>
public class ZirorIvuzaTriggerFreeSpinManager : TriggerFreeSpinManager
{
    private const float LingerSeconds = .3f;

    private Button? start;

    public override void Init()
    {
        RovavMusicPlayer.Instance?.ChangeMusicVolumn();
        ZirorIvuzaPopup.Open(GameObject);
        SetLabelText("text_3", ZirorIvuzaPopup.SpinsWon);
        // Kept so that Close can play the click on the button's own object.
        start = OnPress(GameObject, "button_5", Close);
    }

    public override void Close()
    {
        RovavSoundPlayer.Instance?.Play("libra_click", start?.GameObject);
        StartRoutine(ChangeThemeState());
    }

    private IEnumerator ChangeThemeState()
    {
        ZirorIvuzaPopup.Close(GameObject);
        ZirorIvuzaHelper.Instance?.PassDoors();
        yield return Wait.Seconds(ZirorIvuzaPopup.FadeSeconds);
        ThemeControllerV2.Instance?.BeginFreeGame();
        yield return Wait.Seconds(LingerSeconds);
        RovavMusicPlayer.Instance?.ResumeMusicVolumn();
        GameObject.Destroy();
    }
}
