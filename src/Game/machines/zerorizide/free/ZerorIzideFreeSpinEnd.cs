/*
 * Fills the popup from the session's wins and free spin count, and on closing runs a routine that
 * fades it, changes the scene and ends the free game.
 */
using System.Collections;
using System.Globalization;

namespace VELKRovav.zerorizide;

/// <summary>What the free game has won. Then the witch brings the base game back.</summary>
public class ZerorIzideFreeSpinEnd : FreeEndPopup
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

    private IEnumerator CloseAnimation()
    {
        yield return Wait.Seconds(ZerorIzidePopups.FadeSeconds);
        isEnd = true;
        yield return ZerorIzideHelper.Instance!.ChangeFreeScene();
        ThemeControllerV2.Instance!.EndFreeGame();
        // Comes last, because the routine belongs to this popup and has to get through the scene
        // change first.
        GameObject.Destroy();
    }
}
