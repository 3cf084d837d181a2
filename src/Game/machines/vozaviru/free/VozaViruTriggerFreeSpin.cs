/*
 * Announces the free spins, and on a click fades out while an eruption leads to the game.
 */
using System.Collections;

namespace VELKRovav.vozaviru;

public class VozaViruTriggerFreeSpin : TriggerFreeSpinCountV2
{
    public override void Open()
    {
        base.Open();
        RovavSoundPlayer.Instance?.Play("popup_open", GameObject);
    }

    public override void OnStartClick()
    {
        RovavSoundPlayer.Instance?.Play("btn_click", GameObject);
        Painter.FadeOut(GameObject, .5f, true);
        StartRoutine(ChangeScene());
    }

    /// <summary>
    /// The base click handling is passed on as the change, so it runs only after 1 + 2 seconds.
    /// </summary>
    private IEnumerator ChangeScene() =>
        VozaViruPlayBarUIController.Instance!.Erupt(2, base.OnStartClick, VozaViruPlayBarUIController.Glow);
}
