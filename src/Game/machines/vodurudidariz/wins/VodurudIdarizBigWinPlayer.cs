using System.Collections;

namespace VELKRovav.vodurudidariz;

/// <inheritdoc cref="VodurudIdarizSmallWinPlayer"/>
public class VodurudIdarizBigWinPlayer : BigWinAnimationPlayerV22
{
    protected override IEnumerator DisappearAnimation()
    {
        yield return base.DisappearAnimation();

        // Only a result of this version is counted into the total after its celebration.
        if (spinResult!.api_version == 1)
        {
            FeatureCoins.TakeBack(spinResult);
        }
    }
}
