/*
 * Runs a popup that needs no click: Init fills in the count and starts a routine that plays the
 * board's loop once, then its end, and destroys the popup.
 */
using System.Collections;

namespace VELKRovav.zevi;

/// <summary>Tells how many free spins have been added, and leaves by itself.</summary>
public class ZeviReTriggerFreeSpinManager : FreeSpinPanelManager
{
    public override void Init()
    {
        var body = new ZeviPopupBody(GameObject, "retrigger", button: null);
        body.SetCount(Session.SpinResult?.FreeSpinCount ?? 0);
        StartRoutine(OpenAnimation(body));
    }

    private IEnumerator OpenAnimation(ZeviPopupBody body)
    {
        body.Play("freeopen");
        body.FadeIn();
        yield return Wait.Seconds(1);
        yield return Wait.Seconds(body.Board?.SetAnimation(0, "retrigger_loop", false).Duration ?? 0);

        body.Play("freeclose");
        // Not waited for: the number starts to fade a third of a second into the end animation and
        // is gone at half a second.
        body.Bg.Find("freecount")?.Get<Text>()?.FadeTo(0, 1 / 6f).SetDelay(1 / 3f);
        yield return Wait.Seconds(body.Board?.SetAnimation(0, "retrigger_end", false).Duration ?? 0);
        GameObject.Destroy();
    }
}
