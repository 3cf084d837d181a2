/*
 * Announces the free game: InitPopupupEffect fades the window in, starts its figure and fills in
 * the count of free spins, and a start click runs Hide. Hide dims the figure and touch sign that
 * InitPopupupEffect stored, so that method has to run first for them to fade. At its end Hide
 * turns to the free scene, sets isEnd and destroys the panel.
 */
using System.Collections;
using System.Globalization;

namespace VELKRovav.vazovevudizur;

/// <summary>Announces the free game in a window of its own.</summary>
public class VazovevuDizurTriggerFree : CountFreeSpinPanelManager
{
    private const float FadeSeconds = .2f;

    protected Figure? popup_start_animation { get; private set; }

    protected Image? touch_sign { get; private set; }

    public override void InitPopupupEffect()
    {
        touch_sign = GameObject.Find("touch_to_start")?.Get<Image>();
        bg!.Scale = DynamicAdaptation.GetScaleUniform(bg, fixWidth: false);
        // The words come and go with the window.
        Painter.FadeIn(bg, 1, FadeSeconds);
        popup_start_animation = VazovevuDizur.ShowFigure(bg, "fg_window_start")?.GetInChildren<Figure>()
            .FirstOrDefault();
        // Queued behind the opening animation on the same track, so the loop takes over when the
        // opening has played out.
        popup_start_animation?.AddAnimation(0, "fg_window_loop", true);
        popup_start_animation?.GameObject.Parent?.SetAsFirstSibling();
        SetLabelText("times", Session.FreeSpinCount().ToString(CultureInfo.InvariantCulture));
        if (touch_sign is { } sign)
        {
            Painter.FadeInSelf(sign, 1, 1);
        }
    }

    /// <summary>The window's figure opens it.</summary>
    public override void PopupPanel()
    {
    }

    public override void OnStartClick() => StartRoutine(Hide());

    private IEnumerator Hide()
    {
        Painter.FadeOut(GameObject, FadeSeconds);
        // Runs once a frame beside the panel's own fade. With frames of 0.08 seconds the alpha
        // goes 1, 0.6, 0.2 and the loop ends before it reaches zero; destroying the panel removes
        // what is left.
        for (float timer = FadeSeconds; timer > 0; timer -= Time.Delta)
        {
            var color = Color.White with { A = timer / FadeSeconds };
            popup_start_animation?.Color = color;
            touch_sign?.Color = color;
            yield return null;
        }
        UILogicController.Instance?.SwitchFreeScene();
        isEnd = true;
        GameObject.Destroy();
    }
}
