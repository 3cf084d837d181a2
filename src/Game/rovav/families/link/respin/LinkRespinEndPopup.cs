/*
 * Shows an amount that was won and goes away once it is closed. OnCreate builds the body, so it
 * has to run before Init, which writes the coins and starts the opening. ClosePopup starts the
 * closing coroutine.
 */
using System.Collections;

namespace VELKRovav;

/// <summary>What a respin series has won.</summary>
public class LinkRespinEndPopup : CollectCoinsPopup
{
    protected PopupBody Body { get; private set; } = null!;

    protected virtual string OpeningSound => LinkRovavClasses.CurrentStyle.RespinOverSound;

    /// <summary>Whether a press lets coins ring.</summary>
    protected virtual bool RingsWhenCollected => true;

    protected override void OnCreate()
    {
        base.OnCreate();
        Body = LinkRovavClasses.CurrentStyle.CreatePopupBody(GameObject, "button_5", OnClick);
    }

    public void Init(long coins)
    {
        Body.SetCoins("text_3", coins);
        StartRoutine(Body.Open(OpeningSound));
    }

    public override void OnClick()
    {
        base.OnClick();
        if (RingsWhenCollected)
        {
            RovavSoundPlayer.Instance?.PlayCollectDialogClose();
        }
    }

    public override void ClosePopup(bool IsClick)
    {
        base.ClosePopup(IsClick);
        StartRoutine(CloseAnimation(IsClick));
    }

    private IEnumerator CloseAnimation(bool isClick)
    {
        // The object must outlive the fade, which takes PopupBody a second, so it is destroyed
        // only afterwards.
        yield return Body.Close(isClick);
        GameObject.Destroy();
    }
}
