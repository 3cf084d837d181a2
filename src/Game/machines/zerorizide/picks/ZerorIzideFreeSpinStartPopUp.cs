/*
 * Waits for the start button, then plays the closing animation and destroys its own object, which
 * is the sign that the pick board's routine waits for.
 */
using System.Collections;

namespace VELKRovav.zerorizide;

/// <summary>Explains the pick board before it begins.</summary>
public sealed class ZerorIzideFreeSpinStartPopUp : Component
{
    protected override void OnCreate()
    {
        GameObject.Part("ani_main").Position = new(0, -105);
        RovavSoundPlayer.Instance?.Play("freespinpopopen", GameObject);
        var start = GameObject.Part("button_3").Get<Button>()!;
        start.Clicked += () =>
        {
            // Switched off at once, so that a second click can't start the closing routine again.
            start.IsInteractable = false;
            StartRoutine(ChangeThemeState());
        };
    }

    private IEnumerator ChangeThemeState()
    {
        RovavSoundPlayer.Instance?.Play("freespinpopclose", GameObject);
        GameObject.Part("ani_main").GetInChildren<Animator>().First().SetInteger("popup", 1);
        Painter.FadeOutSelf(GameObject, ZerorIzidePopups.FadeSeconds);
        yield return Wait.Seconds(1);
        GameObject.Destroy();
    }
}
