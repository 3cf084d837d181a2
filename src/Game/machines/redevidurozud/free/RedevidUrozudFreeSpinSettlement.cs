using System.Collections;

namespace VELKRovav.redevidurozud;

/// <summary>What a free game has won. Then a wave brings the base game back.</summary>
public class RedevidUrozudFreeSpinSettlement : FreeEndPopup
{
    /// <summary>None if the popup couldn't be shown: the base game must come back all the same.</summary>
    private PopupBody? _body;

    public override void Init()
    {
        base.Init();
        _body = new PopupBody(GameObject, "bg", ("button_4", OnClick));

        // The super game's popup has another label.
        _body.SetCoins("text_2", coins);
        _body.SetCoins("text_3", coins);
        MermaidOnPopup.Show(_body);
        StartRoutine(_body.Open("free_spin_end"));
        RovavMusicPlayer.Instance?.Stop();
    }

    public override void ClosePopup(bool IsClick) => StartRoutine(CloseAnimation(IsClick));

    private IEnumerator CloseAnimation(bool isClick)
    {
        yield return _body?.Close(isClick);
        isEnd = true;
        var helper = RedevidUrozudHelper.Instance!;
        yield return helper.TransitionOut();
        helper.DestroyFreeTimesBar();
        ThemeControllerV2.Instance!.EndFreeGame();
        Close();
    }
}
