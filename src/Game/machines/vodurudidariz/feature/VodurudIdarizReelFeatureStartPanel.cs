/*
 * Opens its popup as soon as it is created and stays until button_3 is pressed. The object is
 * destroyed only after the closing animation, so that can be seen.
 */
using System.Collections;

namespace VELKRovav.vodurudidariz;

/// <summary>Announces the bonus reels and waits for the player.</summary>
public class VodurudIdarizReelFeatureStartPanel : Component
{
    private PopupBody _body = null!;

    protected override void OnCreate()
    {
        _body = new PopupBody(GameObject, "bg", ("button_3", () => StartRoutine(CloseAnimation())));
        StartRoutine(_body.Open("respin_popup_open"));
    }

    private IEnumerator CloseAnimation()
    {
        yield return _body.Close(isClick: true);
        GameObject.Destroy();
    }
}
