using System.Collections;

namespace VELKRovav;

/// <summary>
/// Leaves the special feature on the screen until the chain stops, and ends the lines before a series.
/// </summary>
public class RaviduDudiAnimationChain : AnimationChain
{
    private IAnimationPlayer? player;

    public override IEnumerator Ani_SpecialFeature(SpinResult spinResult)
    {
        player = (IAnimationPlayer)GameObject.Add(Classes.GetSpecialFeaturePlayer());
        player.SetSpinResult(spinResult);
        yield return StartRoutine(player.Play());
    }

    public override IEnumerator Ani_RespinChangeAnimation(SpinResult spinResult)
    {
        if (Session.IsHitRespin())
        {
            LinePlayer?.Stop();
            LinePlayer = null;
        }
        return base.Ani_RespinChangeAnimation(spinResult);
    }

    public override void Stop()
    {
        base.Stop();
        player?.Stop();
        player = null;
    }
}
