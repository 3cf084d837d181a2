/*
 * After Open, the panel needs its win: SetOneJackpotWin for a spin, or WheelJackpotCollect, which
 * builds the win from the wheel and passes it on. The click closes the popup, resets the wheel if
 * the win came from one, and has the bar start that jackpot anew.
 */
using System.Collections;
using VELKCom;

namespace VELKRovav.revorareve;

/// <summary>One jackpot of a spin or of a wheel, until the player collects it. It moves no coins itself.</summary>
public class RevoRarEveJackpotCollect : Component
{
    public const string Prefab = "jackpot_win";

    private const float CloseSeconds = 1;

    private LitButton collect_btn = null!;
    private PopupEffect popupEffect = null!;
    private RevoRarEveJackpotWin _win = null!;
    private bool IsWheelCollect;

    public static RevoRarEveJackpotCollect Open() => Props.Open(Prefab).Add<RevoRarEveJackpotCollect>();

    protected override void OnCreate() =>
        collect_btn = LitButton.AddTo(GameObject, "collect_btn", Prefab, "collect_button", CollectJackpotWin);

    public void SetOneJackpotWin(RevoRarEveJackpotWin oneWin)
    {
        _win = oneWin;
        // The folders differ in more than the element: a count of 7 is "fire_wheel/font/7" or
        // "ice_wheel/fonts/7".
        Props.Show(
            GameObject.Find("jackpot_count"), (oneWin.IsFire ? "fire_wheel/font/" : "ice_wheel/fonts/") + oneWin.Count);
        Props.Show(GameObject.Find("infor_3"), oneWin.IsFire ? "jackpot_win/infor_3" : "jackpot_win/infor_5");
        StartRoutine(PopUp());
    }

    public void WheelJackpotCollect(BonusWheelResult wheelResult)
    {
        // Remembered for the click, which resets the wheel for such a win alone.
        IsWheelCollect = true;
        SetOneJackpotWin(new(RevoRarEveWheelController.Instance!.resultList.SelectWheelType, wheelResult));
    }

    private IEnumerator PopUp()
    {
        popupEffect = Props.PopUp(GameObject.Children[0], _win.jackpot_win);
        yield return Wait.Seconds(.5f);
        RovavSoundPlayer.Instance?.Play("jackpot_pop");
    }

    private void CollectJackpotWin()
    {
        popupEffect.CollectOnClick();
        collect_btn.StopLights();
        if (IsWheelCollect)
        {
            RevoRarEveWheelController.Instance?.ResetWheelRotation();
        }
        // A wheel's fixed prize for three or four symbols has no place on the bar, so this changes
        // nothing for it.
        RevoRarEveJackpotUIController.Instance?.ClearJackpotCoins(_win);
        GameObject.Destroy(CloseSeconds);
    }
}
