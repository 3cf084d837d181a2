using System.Collections;

namespace VELKRovav.rorevudodid;

/// <summary>A symbol dims at once and comes back, one time in a run of two seconds.</summary>
public class RorevUdodidBlinkAnimation : BlinkAnimation
{
    private const float FadeSeconds = .03f;

    protected override IEnumerator PlayAnimation()
    {
        Painter.FadeTo(this, BlinkAnimationConstants.HYALINE_ALPHA, FadeSeconds, true);
        yield return Wait.RealSeconds(.53f);
        Painter.FadeTo(this, BlinkAnimationConstants.ORIGIN_ALPHA, FadeSeconds, true);
        yield return Wait.RealSeconds(1.47f);
    }
}
