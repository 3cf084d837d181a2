using System.Collections;
using System.Globalization;

namespace VELKRovav;

/// <summary>What the free game has won. Then the base game comes back.</summary>
public class LinkFreeSpinEnd : FreeEndPopup
{
    /// <summary>None if the popup couldn't be shown: the base game must come back all the same.</summary>
    protected PopupBody? Body { get; private set; }

    public override void Init()
    {
        base.Init();
        Body = LinkRovavClasses.CurrentStyle.CreatePopupBody(GameObject, "button_5", OnClick);
        Body.SetCoins("text_3", coins);
        Body.SetText("text_4", Session.FreeSpinCount().ToString(CultureInfo.InvariantCulture));
        StartRoutine(Body.Open("free_spin_end"));
        RovavMusicPlayer.Instance?.Stop();
    }

    public override void ClosePopup(bool IsClick)
    {
        base.ClosePopup(IsClick);
        StartRoutine(CloseAnimation(IsClick));
    }

    private IEnumerator CloseAnimation(bool isClick)
    {
        yield return Body?.Close(isClick);
        if (LinkHelper.Instance is { } helper)
        {
            yield return helper.FreeTransitions();
        }
        ThemeControllerV2.Instance?.EndFreeGame();
        Close();
    }
}
