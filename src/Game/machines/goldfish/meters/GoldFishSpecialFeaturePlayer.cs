/*
 * Starts the meters' animation for a spin that brings points, and holds its own routine for 1.5
 * seconds meanwhile. A spin without points, or with pearls on gold reels alone, needs no wait.
 */
using System.Collections;

namespace VELKRovav.goldfish;

/// <summary>Brings a spin's pearls into the meters before its win is shown.</summary>
public class GoldFishSpecialFeaturePlayer : FeaturePlayer
{
    private const float Seconds = 1.5f;

    public override FeatureType GetFeatureType() => FeatureType.ThemeSpecial;

    public override bool IsReadyEnd() => spinResult is GoldFishSpinResult result && result.IsnNotAllZero();

    public override bool IsNeedWait() => IsReadyEnd();

    public override IEnumerator PlayAni(SpinResult? spinResult, Type? type)
    {
        yield return base.PlayAni(spinResult, type);
        // Checked only after the base routine has finished.
        if (featurePlayProcess == FeaturePlayProcess.End)
        {
            GoldFishPlayBarUIController.Instance?.PlatLastUIAnimation();
            yield return Wait.Seconds(Seconds);
        }
    }
}
