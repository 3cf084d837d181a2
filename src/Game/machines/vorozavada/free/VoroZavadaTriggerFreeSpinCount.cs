using System.Collections;

namespace VELKRovav.vorozavada;

/// <summary>Announces free spins or a super game in silence. The game changes behind the gates.</summary>
public class VoroZavadaTriggerFreeSpinCount : CountFreeSpinPanelManager
{
    public override void InitButtonSound()
    {
    }

    public override void OnStartClick() => StartRoutine(OnButtonClick());

    protected override void OnCreate() => RovavMusicPlayer.Instance?.SetMusicVolumn();

    private IEnumerator OnButtonClick()
    {
        RovavSoundPlayer.Instance?.PlayButtonClick();
        VorozavadaMakeTransation.Play();
        yield return Wait.Seconds(VorozavadaMakeTransation.CoverSeconds);
        UILogicController.Instance?.SwitchFreeScene();
        RovavMusicPlayer.Instance?.ResumeMusicVolumn();
        GameObject.Destroy();
    }
}
