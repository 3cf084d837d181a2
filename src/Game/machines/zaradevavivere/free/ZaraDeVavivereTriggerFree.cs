/*
 * Shows the number of free spins won on a panel whose start button resumes the music volume
 * changed in OnStart, switches to the free scene and destroys the panel. Any other way of closing
 * it would have to resume the volume as well.
 */
using System.Globalization;

namespace VELKRovav.zaradevavivere;

/// <summary>Tells how many free spins have been won, and starts them at the player's press.</summary>
public class ZaraDeVavivereTriggerFree : TriggerFreeSpinCount
{
    protected override void OnCreate() => MachinePanel.OnPress(GameObject, "start", OnStartClick);

    protected override void OnStart()
    {
        RovavMusicPlayer.Instance?.ChangeMusicVolumn();
        ZaraDeVavivereHelper.PopUp(GameObject);
    }

    public override void SetFreeSpinCount(int freeSpinCount) =>
        GameObject.Part("label_win").Get<Text>()!.Value = freeSpinCount.ToString(CultureInfo.InvariantCulture);

    public void OnStartClick()
    {
        RovavMusicPlayer.Instance?.ResumeMusicVolumn();
        UILogicController.Instance?.SwitchFreeScene();
        GameObject.Destroy();
    }
}
