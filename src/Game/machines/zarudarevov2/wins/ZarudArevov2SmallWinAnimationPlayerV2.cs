using System.Collections;

namespace VELKRovav.zarudarevov2;

/// <summary>In free spins the lines' part also goes into the win bar; the pearls' part is there already.</summary>
public class ZarudArevov2SmallWinAnimationPlayerV2 : SmallWinAnimationPlayerV2
{
    public override IEnumerator Play()
    {
        ZarudArevov2PlayBarUIController.Instance?.CountLineWins(spinResult!, GetAnimationTime());
        return base.Play();
    }

    public override void Stop()
    {
        base.Stop();
        ZarudArevov2PlayBarUIController.Instance?.EndCounting(spinResult!);
    }
}
