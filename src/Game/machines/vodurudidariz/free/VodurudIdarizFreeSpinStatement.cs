using System.Collections;

namespace VELKRovav.vodurudidariz;

/// <summary>What the free game has won. Then the tractor brings the base game back.</summary>
public class VodurudIdarizFreeSpinStatement : FreeEndPopup
{
    /// <summary>None if the popup couldn't be shown: the base game must come back all the same.</summary>
    private PopupBody? _body;

    public override void Init()
    {
        base.Init();
        _body = new PopupBody(GameObject, "bg", ("button_5", OnClick));
        _body.SetCoins("text_4", coins);
        StartRoutine(_body.Open("free_spin_end"));
        RovavMusicPlayer.Instance?.Stop();
    }

    public override void ClosePopup(bool IsClick) => StartRoutine(CloseAnimation(IsClick));

    private IEnumerator CloseAnimation(bool isClick)
    {
        yield return _body?.Close(isClick);
        isEnd = true;
        yield return VodurudIdarizThemeHelper.Instance!.FreeTransition();
        VodurudIdarizPlayBarUIController.Instance!.TurnTo(
            GameType.Normal, ThemeControllerV2.Instance!._themeState?.spinResult);
        Session.ClearFreeSpin();
        GameObject.Destroy();
    }
}
