using System.Collections;

namespace VELKRovav.rarariduv;

/// <summary>
/// How the machine's six popups come and go: a figure brings the board, the words fade in on it, and after a second the
/// buttons listen.
/// </summary>
internal sealed class RararIduvPopupBody
{
    private const float FadeSeconds = .3f;

    private readonly GameObject _popup;
    private readonly string _animation;
    private readonly GameObject fade_group;
    private readonly GameObject? sweep_light;
    private Figure? enter_ani;

    /// <param name="animation">What the names of the figure's animations begin with.</param>
    public RararIduvPopupBody(GameObject popup, string animation)
    {
        (_popup, _animation) = (popup, animation);
        var bg = popup.Part("bg");
        bg.Scale = DynamicAdaptation.GetScaleUniform(bg, false);
        fade_group = bg.Part("fade_group");
        sweep_light = bg.Find("sweep_light");
        Painter.FadeOut(fade_group, 0, true);
    }

    /// <param name="isThere">The board stands there when a transition uncovers it, and doesn't pop up.</param>
    /// <param name="holder">The name of the object that gets the figure.</param>
    public IEnumerator Open(bool isThere = false, string holder = "popup_ani")
    {
        Button[] buttons = [.. _popup.GetInChildren<Button>()];
        Array.ForEach(buttons, button => button.Enabled = false);
        var place = _popup.Part(holder);
        enter_ani = isThere
            ? SpineAnimation.CreateSpineItem(_animation + "_loop", place, loop: true, removeMask: true)
            : place.Animate(_animation + "_appear", _animation + "_loop");
        yield return Wait.Seconds(.5f);
        Painter.FadeIn(fade_group, 1, FadeSeconds, true);
        yield return Wait.Seconds(.5f);
        sweep_light?.Active = true;
        Array.ForEach(buttons, button => button.Enabled = true);
    }

    /// <summary>The board leaves without a sound.</summary>
    public void Leave()
    {
        sweep_light?.Active = false;
        Painter.FadeOut(fade_group, FadeSeconds, true);
        enter_ani?.SetAnimation(0, _animation + "_dianji", false);
    }

    /// <param name="isClick">The press is heard too.</param>
    public void Close(bool isClick)
    {
        Leave();
        if (isClick)
        {
            RovavSoundPlayer.Instance?.Play("btn_click", _popup);
        }
        RovavSoundPlayer.Instance?.Play("collect_coins_and_feature_start_close", enter_ani?.GameObject);
    }
}
