/*
 * Shows the free spin count of the session's current result and closes by itself, without a
 * button. Close sets isEnd and destroys the object, so PlayAnimation calls it after the closing
 * animation.
 */
using System.Collections;

namespace VELKRovav.vodurudidariz;

/// <summary>Tells for three seconds how many more free spins were won.</summary>
public class VodurudIdarizExtraFreeSpinManager : FreeSpinPanelManager
{
    public override void Init()
    {
        GameObject.SetAsFirstSibling();
        var body = new PopupBody(GameObject, "bg");
        body.SetText("text_3", $"{Session.SpinResult?.FreeSpinCount}");
        StartRoutine(PlayAnimation(body));
    }

    public override void Close()
    {
        isEnd = true;
        GameObject.Destroy();
    }

    private IEnumerator PlayAnimation(PopupBody body)
    {
        // Not waited for, so the three seconds include the opening.
        StartRoutine(body.Open("free_spin_start"));
        yield return Wait.Seconds(3);
        yield return body.Close(isClick: false);
        Close();
    }
}
