using System.Collections;
using Rovav.Engine;

namespace VELKRovav.vodurudidariz;

/// <summary>Announces the free game, whose reels stand behind it already, and waits for the player.</summary>
public class VodurudIdarizFreeStartPanel : TriggerFreeSpinManager
{
    private PopupBody _body = null!;

    public override void Init()
    {
        base.Init();

        // The tractor is still on its way.
        GameObject.SetAsFirstSibling();
        _body = new PopupBody(GameObject, "bg", ("button_5", () => StartRoutine(CloseAnimation())));
        _body.SetText("text_3", $"{Session.FreeSpinCount()}");
        StartRoutine(_body.Open("free_spin_start"));
        Painter.FadeOutSelf(GameObject, 0);
        Painter.FadeToSelf(GameObject, 1, .5f);
    }

    public override void Close()
    {
        isEnd = true;
        GameObject.Destroy();
    }

    private IEnumerator CloseAnimation()
    {
        yield return _body.Close(isClick: true);
        Close();
    }
}
