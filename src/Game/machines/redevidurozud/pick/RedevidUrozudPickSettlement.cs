/*
 * Shows the coins that the picks have won, with the music stopped from its creation on. Init needs
 * the body that OnCreate builds. ClosePopup passes on whether a click caused it, and the object
 * goes only after the body has closed.
 */
using System.Collections;

namespace VELKRovav.redevidurozud;

/// <summary>What the picks have won. It closes by itself after a while.</summary>
public class RedevidUrozudPickSettlement : CollectCoinsPopup
{
    private PopupBody _body = null!;

    protected override void OnCreate()
    {
        base.OnCreate();
        _body = new PopupBody(GameObject, "bg", ("button_5", OnClick));
        MermaidOnPopup.Show(_body);
        RovavMusicPlayer.Instance?.Stop();
    }

    public void Init(long coins)
    {
        _body.SetCoins("text_3", coins);
        StartRoutine(_body.Open("free_spin_start"));
    }

    public override void ClosePopup(bool IsClick)
    {
        base.ClosePopup(IsClick);
        StartRoutine(CloseAnimation(IsClick));
    }

    private IEnumerator CloseAnimation(bool isClick)
    {
        yield return _body.Close(isClick);
        GameObject.Destroy();
    }
}
