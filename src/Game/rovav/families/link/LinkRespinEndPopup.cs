/*
 * Shows the coins of a finished series: OnCreate builds the body, Init writes the coins into it
 * and opens it, and ClosePopup starts the closing animation. Init needs the body, so it must come
 * after OnCreate.
 */
using System.Collections;

namespace VELKRovav;

/// <summary>What a respin series has won.</summary>
public class LinkRespinEndPopup : CollectCoinsPopup
{
    protected PopupBody Body { get; private set; } = null!;

    protected virtual string OpeningSound => LinkRovavClasses.CurrentStyle.RespinOverSound;

    protected override void OnCreate()
    {
        base.OnCreate();
        Body = new PopupBody(GameObject, LinkRovavClasses.CurrentStyle.PopupBody, ("button_5", OnClick));
    }

    public void Init(long coins)
    {
        Body.SetCoins("text_3", coins);
        StartRoutine(Body.Open(OpeningSound));
    }

    public override void OnClick()
    {
        base.OnClick();
        RovavSoundPlayer.Instance?.PlayCollectDialogClose();
    }

    public override void ClosePopup(bool IsClick)
    {
        base.ClosePopup(IsClick);
        StartRoutine(CloseAnimation(IsClick));
    }

    private IEnumerator CloseAnimation(bool isClick)
    {
        // Waits for the closing animation, which would be cut off if the object were destroyed at
        // once.
        yield return Body.Close(isClick);
        GameObject.Destroy();
    }
}
