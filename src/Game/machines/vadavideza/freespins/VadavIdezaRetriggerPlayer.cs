/*
 * Shows two pictures that pop up, stay a moment and fade out together when a free spin has won
 * more spins. The whole show, with its waits and its cleanup, runs in the one coroutine; the
 * base's separate play and wait steps are left empty.
 */
using System.Collections;
using System.Numerics;
using static VELKRovav.vadavideza.VadavIdezaAssets;

namespace VELKRovav.vadavideza;

/// <summary>A banner in two parts tells that a free spin has won more of them.</summary>
public class VadavIdezaRetriggerPlayer : BaseFeaturePlayer
{
    private const float MoveSeconds = .5f;

    public override bool IsReady() => spinResult!.HasFreeSpin();

    public override AnimationState GetAnimationState() => AnimationState.ExtraRespin;

    public override string GetSoundName() => "retrigger";

    public override IEnumerator WaitForSecond()
    {
        yield break;
    }

    public override void PlayAnimation() { }

    public override IEnumerator PlayAnimationCoroutines()
    {
        // The second part starts .2 seconds late, so it is full grown at .7 and stands for .8
        // before the fade at 1.5.
        GameObject[] banner = [PopUp("additional", Path_sprite_additional, 0),
            PopUp("awarded", Path_sprite_awarded, .2f)];
        yield return Wait.Seconds(1.5f);
        Array.ForEach(banner, part => Painter.FadeOut(part, MoveSeconds));
        yield return Wait.Seconds(MoveSeconds);
        Array.ForEach(banner, part => part.DestroyNow());
    }

    private static GameObject PopUp(string name, string picture, float delay)
    {
        var part = AddPicture(name, picture, PlayBarUIController.Instance?.basePanel).GameObject;
        // Zero from the start, or the part would be seen at full size during its delay.
        part.Scale = Vector2.Zero;
        part.ScaleTo(1.3f, MoveSeconds, Ease.OutBack).SetDelay(delay);
        return part;
    }
}
