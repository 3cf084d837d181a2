using System.Collections;
using Rovav.Engine;

namespace VELKRovav;

/// <summary>Announces a respin series and waits for the player.</summary>
public class LinkRespinStartPopup : Component
{
    private PopupBody _body = null!;

    /// <summary>The player has pressed start.</summary>
    public bool IsEnd { get; private set; }

    protected override void OnCreate()
    {
        _body = new PopupBody(GameObject, "button_4", OnStartClick);
        StartRoutine(_body.Open("popup_open"));
    }

    public void OnStartClick()
    {
        IsEnd = true;
        StartRoutine(CloseAnimation());
    }

    private IEnumerator CloseAnimation()
    {
        yield return _body.Close(isClick: true);
        GameObject.Destroy();
    }
}
