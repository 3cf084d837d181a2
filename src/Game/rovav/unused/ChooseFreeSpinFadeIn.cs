/*
 * Shows several buttons in place of the single one of the base panel. OnCreate collects and hides
 * them, and the status steps of the base lead to ButtonsFadeIn, which starts one routine for all
 * of them.
 */
using System.Collections;

namespace VELKRovav;

/// <summary>A panel with a choice of free games, whose buttons pop up one after another.</summary>
public class ChooseFreeSpinFadeIn : FreeSpinPanelFadeIn
{
    private const float PopSeconds = .35f;
    private const float NextSeconds = .25f;

    protected Button[] btns { get; private set; } = [];

    protected override void OnCreate() => ButtonsInit();

    public virtual void ButtonsInit()
    {
        btns = [.. GameObject.GetInChildren<Button>()];
        foreach (var choice in btns)
        {
            choice.GameObject.Active = false;
        }
    }

    /// <summary>There is no count to wait for.</summary>
    public override void TitleFadeIn()
    {
        base.TitleFadeIn();
        // Two steps are needed up to the buttons: this one goes from title to times, where nothing
        // happens, and ScaleStop goes on to the button once the title has settled.
        status++;
    }

    public override void ButtonFadeIn() => ButtonsFadeIn();

    public virtual void ButtonsFadeIn()
    {
        StartRoutine(ShowBtns());
        // Must follow at once, or OnUpdate would start the routine again in the next frame.
        status++;
    }

    private IEnumerator ShowBtns()
    {
        foreach (var choice in btns)
        {
            choice.IsInteractable = false;
            choice.GameObject.Active = true;
            choice.GameObject.ScaleTo(1.1f, PopSeconds, type);
            // Growing ends after .35 seconds, so the way back at .45 doesn't cut into it.
            choice.GameObject.ScaleTo(1, PopSeconds, type).SetDelay(.45f);
            yield return Wait.Seconds(NextSeconds);
            choice.IsInteractable = true;
        }
    }
}
