using System.Collections;
using System.Globalization;

namespace VELKRovav;

/// <summary>Announces the free game and waits for the player.</summary>
public class LinkTriggerFreeSpin : TriggerFreeSpinManager
{
    private PopupBody _body = null!;

    protected virtual string ButtonName => "button_4";

    /// <summary>Shows the number of free spins.</summary>
    protected virtual string CountName => "text_2";

    public override void Init()
    {
        base.Init();
        // The transition may still be going on.
        GameObject.SetAsFirstSibling();
        _body = new PopupBody(GameObject, LinkRovavClasses.CurrentStyle.PopupBody, (ButtonName, OnStartClick));
        _body.SetText(CountName, Session.FreeSpinCount().ToString(CultureInfo.InvariantCulture));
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
