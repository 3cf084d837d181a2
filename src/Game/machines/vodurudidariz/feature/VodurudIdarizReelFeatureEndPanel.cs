/*
 * Shows the amount given to Init in a popup, and destroys itself once the closing animation has
 * ended. Init must come before ClosePopup, which uses the body that Init builds.
 */
using System.Collections;

namespace VELKRovav.vodurudidariz;

/// <summary>What the bonus reels and the wheel have won together.</summary>
public class VodurudIdarizReelFeatureEndPanel : CollectCoinsPopup
{
    private PopupBody _body = null!;

    public void Init(long coins)
    {
        _body = new PopupBody(GameObject, "bg", ("button_4", OnClick));
        _body.SetCoins("text_3", coins);
        StartRoutine(_body.Open("popup_open_1"));
    }

    public override void ClosePopup(bool IsClick) => StartRoutine(CloseAnimation(IsClick));

    private IEnumerator CloseAnimation(bool isClick)
    {
        yield return _body.Close(isClick);
        GameObject.Destroy();
    }
}
