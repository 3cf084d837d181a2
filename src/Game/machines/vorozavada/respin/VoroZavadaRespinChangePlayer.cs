/*
 * Starts the gate transition, then waits until the gates cover the reels before the base animation
 * and the respin bar switch, so the player doesn't see the change.
 */
using System.Collections;

namespace VELKRovav.vorozavada;

/// <summary>Behind the gates the columns give way to cells.</summary>
public class VoroZavadaRespinChangePlayer : RespinChangePlayer
{
    public override bool IsReady() => Session.IsHitRespin();

    public override void PlayAnimation() => VorozavadaMakeTransation.Play();

    public override IEnumerator PlayAnimationCoroutines()
    {
        yield return Wait.Seconds(VorozavadaMakeTransation.CoverSeconds);
        AnimationChain.GetInstance()?.Stop();
        base.PlayAnimation();
        VoroZavadaPlayBarUIController.Instance?.HitRespin((HoldSpinResult)spinResult!);
    }
}
