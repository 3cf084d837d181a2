/*
 * Opens a popup showing the session's free spin count, then stays until the start button is
 * clicked. The click plays the closing animation, and only after it does Close set isEnd and
 * destroy the object.
 */
using System.Collections;
using System.Globalization;

namespace VELKRovav;

/// <summary>Announces the free game and waits for the player.</summary>
public class LinkTriggerFreeSpin : TriggerFreeSpinManager
{
    private PopupBody _body = null!;

    public override void Init()
    {
        base.Init();
        // As first sibling it is drawn behind the other children of its parent.
        GameObject.SetAsFirstSibling();
        _body = new PopupBody(GameObject, "button_4", OnStartClick);
        _body.SetText("text_2", Session.FreeSpinCount().ToString(CultureInfo.InvariantCulture));
        StartRoutine(_body.Open("popup_open"));
    }

    public void OnStartClick() => StartRoutine(CloseAnimation());

    private IEnumerator CloseAnimation()
    {
        yield return _body.Close(isClick: true);
        Close();
    }

    public override void Close()
    {
        isEnd = true;
        GameObject.Destroy();
    }
}
