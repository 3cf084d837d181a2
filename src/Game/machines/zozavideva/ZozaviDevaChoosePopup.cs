/*
 * Opens a popup with two horses and runs the choice to its end. A click plays the effects of the
 * chosen side, waits for the reveal, then shows the start popup that suits
 * ZozaviDevaAward.Current. Once the player has pressed start there, this popup fades and destroys
 * itself.
 */
using System.Collections;

namespace VELKRovav.zozavideva;

/// <summary>Two horses to pick from. Both bring what the server has drawn.</summary>
public class ZozaviDevaChoosePopup : Component
{
    private const float RevealSeconds = 3;
    private const float FadeSeconds = 1;
    private const float ClickSeconds = 2;
    private const float BurstSeconds = 5;

    private PopupBody _body = null!;
    private GameObject? _stage;
    private Figure? horse_sg;

    protected override void OnCreate()
    {
        _body = new PopupBody(
            GameObject,
            "bg",
            ("left_horse_btn", () => StartRoutine(OnBtnClick(0))),
            ("right_horse_btn", () => StartRoutine(OnBtnClick(1))));
        PlayHorseAnimation();
        StartRoutine(_body.Open("popup_open"));
    }

    private void PlayHorseAnimation()
    {
        _stage = _body.Root.Find("animation_horse");
        if (_stage is not null)
        {
            horse_sg = SpineAnimation.CreateSpineItem("ma_tanchuang", _stage, loop: false, removeMask: true);
            // Queued behind the entrance animation, so the idle loop begins when that one ends.
            horse_sg?.AddAnimation(0, "ma_loop", true);
        }
    }

    /// <param name="btn_index">0 for the left horse, 1 for the right one.</param>
    private IEnumerator OnBtnClick(int btn_index)
    {
        var helper = LinkHelper.Instance!;
        // The side only chooses animations. The award is read separately and is the same for both
        // horses.
        var (picked, other) = btn_index == 0 ? ("l", "r") : ("r", "l");
        RovavSoundPlayer.Instance?.Play("click_btn", _body.Root);
        RovavSoundPlayer.Instance?.Play("popup_choose", _body.Root);
        if (_body.Root.Find("3_1") is { } or)
        {
            or.Active = false;
        }
        // Replaces the idle loop at once instead of queuing behind it.
        horse_sg?.SetAnimation(0, "ma_xuanze_" + picked, false);
        helper.ShowEffect("dianji_" + other, _stage, ClickSeconds);
        helper.ShowEffect("tanchuang_zhadian_" + picked, _body.Root, BurstSeconds);
        yield return Wait.Seconds(RevealSeconds);

        // Eight spins lead to the free game's popup; a single one marks a series and leads to the
        // respin popup.
        yield return ZozaviDevaAward.Current.IsFreeGame
            ? WaitForStart("select_free_spin_start", typeof(ZozaviDevaSelectFreeStartPopup))
            : WaitForStart("select_respin_start", typeof(ZozaviDevaSelectRespinStartPopup));
        // The body vanishes at once and only the rest of the popup is left to fade.
        _body.Root.Active = false;
        Painter.FadeOutSelf(GameObject, FadeSeconds);
        yield return Wait.Seconds(FadeSeconds);
        // Comes last, after the fade has had its full time.
        GameObject.Destroy();
    }

    /// <summary>Ends with the player's press, while the start popup fades away.</summary>
    private IEnumerator WaitForStart(string name, Type type)
    {
        LinkStartPopup? popup = null;
        // Started on its own rather than awaited, so this routine can go on at IsEnd without
        // waiting for the popup to close.
        StartRoutine(LinkHelper.Instance!.ShowPopup(name, type, shown =>
        {
            shown.GameObject.SetAsLastSibling();
            popup = (LinkStartPopup)shown;
        }));
        // A null popup ends the wait too, so the callback has to have run before the first check.
        yield return Wait.While(() => popup is { IsEnd: false });
    }
}
