/*
 * Shows the free spins won and, in a super game, the bonus number of the wheel's segment; the
 * start button then begins the free game. The wheel has to set super_free_bnus_num before it adds
 * this component, because the label is filled in only once, at the start.
 */
using System.Collections;
using System.Globalization;

namespace VELKRovav.dederavere;

/// <summary>Tells what the wheel has given, and waits for the player however long he takes.</summary>
public class DederaVereTriggerFreeSpin : TriggerFreeSpinCountV2
{
    /// <summary>It stays behind the panel until the fire covers both.</summary>
    public GameObject? Wheel { get; set; }

    private static DederaVereHelper Helper => DederaVereHelper.Instance!;

    public override void Init()
    {
        bg = Require(GameObject, "value_text");
        start = OnPress(GameObject, "start_button", OnStartClick);
        InitPopupupEffect();
    }

    public override void InitPopupupEffect()
    {
        AddPopupEffect(bg!);
        SetLabelText("value_text", Session.FreeSpinCount().ToString(CultureInfo.InvariantCulture));
        SetLabelText("add_bouns_value", Helper.super_free_bnus_num.ToString(CultureInfo.InvariantCulture));
        Require(GameObject, "add_bouns_value").Active = Helper.IsSuperFree();
    }

    public override void OnStartClick()
    {
        Painter.FadeOut(GameObject, .5f, true);
        StartRoutine(ChangeScene());
    }

    private IEnumerator ChangeScene()
    {
        yield return Helper.Fire_ZC(ChangeThemeState);
        Close();
    }

    private void ChangeThemeState()
    {
        // Destroying the wheel also ends the wait in DederaVereFreeSpinHitPlayer. The property is
        // set only after this component has been added, so Init can't use it.
        Wheel.OrNull()?.Destroy();
        ThemeControllerV2.Instance?.BeginFreeGame();
    }
}
