using System.Collections;

namespace VELKRovav.rudovadira;

/// <summary>The lines wait until the wilds have grown together, also where there are none.</summary>
public class RudovAdiraLineAnimationPlayer : MergedWildLinePlayer
{
    protected override float WildSeconds => 1;

    public override IEnumerator Play()
    {
        if (!IsReady())
        {
            yield break;
        }
        StartWilds();
        yield return Wait.Seconds(WildSeconds);

        // The chain runs this routine, so it goes on when the player is stopped meanwhile.
        if (forever)
        {
            WildHitLineAnimationLoop();
            yield return base.Play();
        }
    }
}
