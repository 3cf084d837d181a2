using System.Collections;
using System.Globalization;
using Rovav.Engine;

namespace VELKRovav.zerorizide;

/// <summary>What the free game has won. Then the witch brings the base game back.</summary>
public class ZerorIzideFreeSpinEnd : FreeSpinEnd
{
    public override void Init()
    {
        mBtnConllect = Require(GameObject, "button_6").Get<Button>();
        coins = Session.TotalWins;
        ZerorIzidePopups.ShowCoins(Require(GameObject, "text_3"), coins);
        SetLabelText("text_5", Session.FreeSpinCount().ToString(CultureInfo.InvariantCulture));
        ZerorIzidePopups.Open(GameObject);
        RovavSoundPlayer.Instance?.Play("freespinpopopen", GameObject);
    }

    public override void ClosePopup(bool IsClick)
    {
        ZerorIzidePopups.Close(GameObject);
        StartRoutine(CloseAnimation());
    }

    /// <summary>The base game must come back even if the popup can't be shown.</summary>
    protected override void GiveUp()
    {
        IsClosing = true;
        ClosePopup(false);
    }

    private IEnumerator CloseAnimation()
    {
        yield return Wait.Seconds(ZerorIzidePopups.FadeSeconds);
        isEnd = true;
        yield return ZerorIzideHelper.Instance!.ChangeFreeScene();
        var controller = ThemeControllerV2.Instance!;
        controller.ChangeScene(new ThemeState { spinResult = controller._themeState?.spinResult });
        Session.ClearFreeSpin();
        GameObject.Destroy();
    }
}
