using System.Collections;

namespace VELKRovav.zarudarevov2;

/// <summary>In free spins the lines' part is counted into the win bar once the celebration is over.</summary>
public class ZarudArevov2BigWinAnimationPlayerV2 : BigWinAnimationPlayerV2
{
    public override void Stop()
    {
        base.Stop();
        ZarudArevov2PlayBarUIController.Instance?.EndCounting(spinResult!);
    }

    protected override IEnumerator DisappearAnimation()
    {
        yield return base.DisappearAnimation();
        if (spinResult!.api_version == 1)
        {
            ZarudArevov2PlayBarUIController.Instance?.CountLineWins(spinResult, GetAnimationTime());
        }
    }
}
