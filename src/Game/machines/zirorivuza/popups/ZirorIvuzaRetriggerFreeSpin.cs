using System.Collections;

namespace VELKRovav.zirorivuza;

/// <summary>Tells for a moment how many spins the free game has gained.</summary>
public class ZirorIvuzaRetriggerFreeSpin : ExtraFreeSpinManagerV2
{
    private const float ShownSeconds = 3;

    public override void Init()
    {
        RovavMusicPlayer.Instance?.ChangeMusicVolumn();
        ZirorIvuzaPopup.Open(GameObject);
        SetLabelText("text_3", ZirorIvuzaPopup.SpinsWon);
        StartRoutine(ChangeThemeState());
    }

    /// <summary>Its own animator lets it pop up.</summary>
    public override void Open() => RovavSoundPlayer.Instance?.PlayReTriggerSound();

    private IEnumerator ChangeThemeState()
    {
        yield return Wait.Seconds(ShownSeconds);
        ZirorIvuzaPopup.Close(GameObject);
        yield return Wait.Seconds(ZirorIvuzaPopup.FadeSeconds);
        RovavMusicPlayer.Instance?.ResumeMusicVolumn();
        GameObject.Destroy();
    }
}
