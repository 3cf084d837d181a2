/*
 * When a spin has hit the respins, plays the eruption, which calls TurnToRespins after 1 + 3
 * seconds.
 */
using System.Collections;

namespace VELKRovav.vozaviru;

public class VozaViruRespinChangePlayer : VozaViruStep
{
    public override bool IsReady() => Session.IsHitRespin();

    public override AnimationState GetAnimationState() => AnimationState.RespinChange;

    public override IEnumerator PlayAnimationCoroutines() =>
        PlayBar.Erupt(3, LinkThemeController.Instance!.TurnToRespins, VozaViruPlayBarUIController.Glow);
}
