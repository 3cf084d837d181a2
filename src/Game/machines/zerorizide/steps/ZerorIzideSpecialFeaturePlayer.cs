/*
 * Plays the bubble step in the chain of features. It counts as ready to end only while the bubble
 * data holds a bubble.
 */
using System.Collections;

namespace VELKRovav.zerorizide;

/// <summary>The bubbles turn symbols wild before anything is won with them.</summary>
public class ZerorIzideSpecialFeaturePlayer : FeaturePlayer
{
    private static ZerorIzideBubbleManager Bubbles => ZerorIzideBubbleManager.Instance!;

    public override FeatureType GetFeatureType() => FeatureType.ThemeSpecial;

    public override bool IsNeedWait() => true;

    public override bool IsReadyEnd() => Bubbles.magicBubbleData.bubbles.Count > 0;

    public override IEnumerator PlayAni(SpinResult? spinResult, Type? type)
    {
        yield return base.PlayAni(spinResult, type);
        // Read after the base routine has finished, so a change that it makes to the process
        // counts here.
        if (featurePlayProcess == FeaturePlayProcess.End)
        {
            yield return Bubbles.FallWild();
        }
    }
}
