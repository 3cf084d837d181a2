/*
 * Opens by itself on creation, with the body that the current style builds, so no further call is
 * needed. Pressing start sets IsEnd, plays the closing animation and then destroys the object.
 */
using System.Collections;

namespace VELKRovav;

/// <summary>Announces a feature and waits for the player.</summary>
public abstract class LinkStartPopup : Component
{
    /// <summary>The player has pressed start; the popup fades away.</summary>
    public bool IsEnd { get; private set; }

    protected PopupBody Body { get; private set; } = null!;

    protected virtual string ButtonName => "button_4";

    protected virtual string OpeningSound => "popup_open";

    protected override void OnCreate()
    {
        Body = LinkRovavClasses.CurrentStyle.CreatePopupBody(GameObject, ButtonName, OnStartClick);
        StartRoutine(PlayAStartAnimation());
    }

    private IEnumerator PlayAStartAnimation() => Body.Open(OpeningSound);

    public virtual void OnStartClick()
    {
        // Set before the closing animation, so whoever watches it can go on while the popup still
        // fades.
        IsEnd = true;
        StartRoutine(CloseAnimation());
    }

    private IEnumerator CloseAnimation()
    {
        yield return Body.Close(isClick: true);
        GameObject.Destroy();
    }
}
