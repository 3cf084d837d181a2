using System.Collections;
using System.Globalization;

namespace VELKRovav.redevidurozud;

/// <summary>Announces a free game, which stands behind it already, and waits for the player.</summary>
public class RedevidUrozudFreeSpinStart : TriggerFreeSpinManager
{
    private PopupBody _body = null!;

    public override void Init()
    {
        base.Init();

        // The transition is still going on.
        GameObject.SetAsFirstSibling();
        _body = new PopupBody(GameObject, "bg", ("button_4", () => StartRoutine(CloseAnimation())));
        _body.SetText("text_2", Session.FreeSpinCount().ToString(CultureInfo.InvariantCulture));
        MermaidOnPopup.Show(_body);
        StartRoutine(_body.Open("free_spin_start"));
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
