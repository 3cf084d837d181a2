using System.Collections;
using System.Globalization;

namespace VELKRovav;

/// <summary>Announces the free game and waits for the player.</summary>
public class LinkTriggerFreeSpin : TriggerFreeSpinManager
{
    protected PopupBody Body { get; private set; } = null!;

    protected virtual string ButtonName => "button_4";

    /// <summary>Shows the number of free spins.</summary>
    protected virtual string CountName => "text_2";

    public override void Init()
    {
        base.Init();
        // The transition may still be going on.
        GameObject.SetAsFirstSibling();
        Body = LinkRovavClasses.CurrentStyle.CreatePopupBody(GameObject, ButtonName, OnStartClick);
        Body.SetText(CountName, Session.FreeSpinCount().ToString(CultureInfo.InvariantCulture));
        StartRoutine(Body.Open("popup_open"));
    }

    public void OnStartClick() => StartRoutine(CloseAnimation());

    private IEnumerator CloseAnimation()
    {
        yield return Body.Close(isClick: true);
        Close();
    }

    public override void Close()
    {
        isEnd = true;
        GameObject.Destroy();
    }
}
