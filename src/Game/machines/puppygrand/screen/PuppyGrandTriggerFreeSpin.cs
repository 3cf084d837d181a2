/*
 * Readies the popup on start with its button, music volume, sound and opening effect, then does
 * nothing until the press, which plays the click and calls SwitchFreeScene.
 */
namespace VELKRovav.puppygrand;

/// <summary>Announces the free spins and waits for the player.</summary>
public class PuppyGrandTriggerFreeSpin : TriggerFreeSpin
{
    public override void Init()
    {
        MachinePanel.OnPress(GameObject, "start", OnStartClick);
        RovavMusicPlayer.Instance?.ChangeMusicVolumn();
        RovavSoundPlayer.Instance?.PlayFreespinStart();
        GameObject.AddPopupEffect().Popup(null);
    }

    public void OnStartClick()
    {
        RovavSoundPlayer.Instance?.PlayButtonClick();
        SwitchFreeScene();
    }

    protected override void OnStart()
    {
        base.OnStart();
        Init();
    }
}
