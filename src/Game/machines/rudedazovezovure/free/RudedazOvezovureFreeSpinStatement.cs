/*
 * Shows the free game's total and leads back to the base game. Init fills the labels and finds the
 * button, and ClosePopup starts the routine that fades the popup, ends the free game and closes.
 * The free game ends one second into that routine, while the popup itself stays half a second
 * longer.
 */
using System.Collections;
using System.Globalization;

namespace VELKRovav.rudedazovezovure;

/// <summary>What the free game has won. Then the cat turns back, and the base game fades in.</summary>
public class RudedazOvezovureFreeSpinStatement : FreeEndPopup
{
    private const float FadeSeconds = 1;
    private const float LingerSeconds = .5f;

    public override void Init()
    {
        RovavMusicPlayer.Instance?.SetMusicVolumn();
        RovavSoundPlayer.Instance?.Play("freeopen");
        base.Init();
        // This and the labels come after base.Init, as they read bg and coins, which belong to the
        // base class.
        bg!.Scale = DynamicAdaptation.GetScaleUniform(bg, false);
        SetLabelText("text_4", Session.FreeSpinCount().ToString(CultureInfo.InvariantCulture));
        // The invariant culture gives 1,234,567 with commas on every device.
        SetLabelText("text_3", coins.ToString("N0", CultureInfo.InvariantCulture));
        mBtnConllect = Require(Require(bg, "bg_frame"), "Button").Get<Button>();
    }

    /// <summary>
    /// IsClick isn't looked at, so a click and a close without one take the same way.
    /// </summary>
    public override void ClosePopup(bool IsClick)
    {
        GameObject.GetInChildren<Animator>().FirstOrDefault()?.SetInteger("popup", 1);
        StartRoutine(CloseAnimation());
    }

    private IEnumerator CloseAnimation()
    {
        RovavSoundPlayer.Instance?.Play("freeopen");
        Painter.FadeOutSelf(GameObject, FadeSeconds);
        yield return Wait.Seconds(FadeSeconds);
        var playBar = RudedazOvezovurePlayBarUIController.Instance!;
        playBar.FadeOutCurPanel();
        RudedazOvezovureCatRoleController.Instance?.SwitchAnimation(CatAnimationState.FREE_EXIT);
        // Stands between the two fades, so that the first acts on the screen being left and the
        // second on the one that is current after the free game.
        ThemeControllerV2.Instance!.EndFreeGame();
        playBar.FadeInCurPanel();
        yield return Wait.Seconds(LingerSeconds);
        Close();
    }
}
