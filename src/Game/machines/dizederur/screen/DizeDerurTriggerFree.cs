using System.Globalization;

namespace VELKRovav.dizederur;

/// <summary>Announces the free game on a board that a figure carries.</summary>
public class DizeDerurTriggerFree : CountFreeSpinPanelManager
{
    private const float FadeSeconds = .3f;

    private Figure? spine;

    public override void InitPopupupEffect()
    {
        bg!.Scale = DynamicAdaptation.GetScaleUniform(bg, fixWidth: false);
        // The words come with their board, which the figure fades in.
        Painter.FadeIn(bg, 1, FadeSeconds);
        spine = SpineAnimation.CreateSpineItem("tanchuang3", bg, loop: false);
        spine?.AddAnimation(0, "loop", true);
        SetLabelText("times", Session.FreeSpinCount().ToString(CultureInfo.InvariantCulture));
    }

    /// <summary>The figure opens it.</summary>
    public override void PopupPanel()
    {
    }

    public override void OnStartClick()
    {
        RovavSoundPlayer.Instance?.Play("click");
        spine?.SetAnimation(0, "loop2", false);
        base.OnStartClick();
    }
}
