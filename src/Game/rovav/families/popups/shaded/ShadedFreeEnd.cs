/*
 * Fills a board with the session's total win and free-spin count, and on closing waits for the
 * style's leaving sequence before it changes the scene, clears the free spins and destroys the
 * popup.
 */
using System.Collections;
using System.Globalization;

namespace VELKRovav;

/// <summary>Tells what the free game has won, and leads back into the base game.</summary>
public abstract class ShadedFreeEnd : FreeEndPopup
{
    protected abstract ShadedPopupStyle Style { get; }

    public override void Init()
    {
        bg = ShadedPopup.Open(GameObject);
        mBtnConllect = Require(bg, ShadedPopupStyle.Button).Get<Button>();
        label_win = Require(bg, Style.Value).Get<Text>()!;
        coins = Session.TotalWins;
        ShadedPopup.ShowCoins(label_win, coins, Style.LongAmount);
        SetLabelText(Style.Spins, Session.FreeSpinCount().ToString(CultureInfo.InvariantCulture));
        ShadedPopupStyle.Play(Style.OpenSound, GameObject);
    }

    public override void ClosePopup(bool IsClick) => StartRoutine(CloseAnimation());

    private IEnumerator CloseAnimation()
    {
        // isEnd turns true when the board has had its second to close but the transition hasn't
        // begun; the lines below wait for both.
        yield return Style.Leave(GameObject, mBtnConllect?.GameObject, () => isEnd = true);
        ThemeControllerV2.Instance?.ChangeScene(new ThemeState { themeScene = GameType.Normal });
        Session.ClearFreeSpin();
        GameObject.Destroy(Style.EndLingers);
    }
}
