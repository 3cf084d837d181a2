using System.Collections;
using System.Globalization;
using Rovav.Engine;

namespace VELKRovav.rudedazovezovure;

/// <summary>What the free game has won. Then the cat turns back, and the base game fades in.</summary>
public class RudedazOvezovureFreeSpinStatement : FreeSpinEnd
{
    private const float FadeSeconds = 1;
    private const float LingerSeconds = .5f;

    public override void Init()
    {
        RovavMusicPlayer.Instance?.SetMusicVolumn();
        RovavSoundPlayer.Instance?.Play("freeopen");
        base.Init();
        bg!.Scale = DynamicAdaptation.GetScaleUniform(bg, false);
        SetLabelText("text_4", Session.FreeSpinCount().ToString(CultureInfo.InvariantCulture));
        SetLabelText("text_3", coins.ToString("0,0", CultureInfo.InvariantCulture));
        mBtnConllect = Require(Require(bg, "bg_frame"), "Button").Get<Button>();
    }

    public override void ClosePopup(bool IsClick)
    {
        GameObject.GetInChildren<Animator>().FirstOrDefault()?.SetInteger("popup", 1);
        StartRoutine(CloseAnimation());
    }

    public override void Close()
    {
        isEnd = true;
        GameObject.Destroy();
    }

    /// <summary>The base game must come back even if the popup can't be shown.</summary>
    protected override void GiveUp()
    {
        IsClosing = true;
        ClosePopup(false);
    }

    private IEnumerator CloseAnimation()
    {
        RovavSoundPlayer.Instance?.Play("freeopen");
        Painter.FadeOutSelf(GameObject, FadeSeconds);
        yield return Wait.Seconds(FadeSeconds);
        var (playBar, controller) = (RudedazOvezovurePlayBarUIController.Instance!, ThemeControllerV2.Instance!);
        playBar.FadeOutCurPanel();
        RudedazOvezovureCatRoleController.Instance?.SwitchAnimation(CatAnimationState.FREE_EXIT);
        controller.ChangeScene(new ThemeState { spinResult = controller._themeState?.spinResult });
        Session.ClearFreeSpin();
        playBar.FadeInCurPanel();
        yield return Wait.Seconds(LingerSeconds);
        Close();
    }
}
