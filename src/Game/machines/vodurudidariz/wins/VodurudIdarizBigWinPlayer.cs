using System.Collections;

namespace VELKRovav.vodurudidariz;

/// <inheritdoc cref="VodurudIdarizSmallWinPlayer"/>
public class VodurudIdarizBigWinPlayer : BigWinAnimationPlayerV22
{
    /// <summary>The part of the win that the total holds already.</summary>
    private long _counted;

    public override void SetSpinResult(SpinResult spinResult)
    {
        base.SetSpinResult(spinResult);
        _counted = FeatureCoins.GetCounted(spinResult);
    }

    protected override long GetUncountedCoins() => GetWinCoins() - _counted;

    protected override IEnumerator DisappearAnimation()
    {
        yield return base.DisappearAnimation();

        // Only a result of this version is counted into the total after its celebration.
        if (spinResult!.api_version == 1)
        {
            FeatureCoins.TakeBack(spinResult);
            _counted = 0;
        }
    }
}
