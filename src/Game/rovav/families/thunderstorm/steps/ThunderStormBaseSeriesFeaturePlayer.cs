/*
 * Turns the symbols in the bonus cells into small badges. PlayAnimation only starts the tweens and
 * returns, while PlayAnimationCoroutines waits for the shrinking (.3 s) and not for the longer
 * fade (.5 s).
 */
using System.Collections;
using System.Numerics;

namespace VELKRovav;

/// <summary>Bonus symbols shrink into a corner of their cells and let the symbols under them be seen.</summary>
public class ThunderStormBaseSeriesFeaturePlayer : BaseSeriesFeaturePlayer
{
    private const float FadeSeconds = .5f;
    private const float ShrinkSeconds = .3f;
    private const float BadgeScale = .4f;

    private static readonly Vector2 Corner = new(66, 45);

    /// <summary>
    /// PlayAnimation uses the ThunderStorm instance without a check and relies on this test: with
    /// no instance the comparison is false.
    /// </summary>
    public override bool IsReady() => spinResult is not null && ThunderStorm.Instance?.BonusFeatureList.Count > 0;

    public override void PlayAnimation()
    {
        foreach (var cell in ThunderStorm.Instance!.GetBonusPos())
        {
            // A cell without a symbol object is passed over, and the others still play.
            if (RotationController.Instance?.GetItemImage(cell)?.Image.GameObject is not { } symbol)
            {
                continue;
            }
            Painter.FadeToSelf(symbol, 1, FadeSeconds);
            symbol.FindChild(ThunderStorm.TextName)?.Active = false;
            symbol.FindChild(ThunderStorm.FrameName)?.Active = false;
            var badge = symbol.FindChild(ThunderStorm.ImageName);
            badge?.ScaleTo(BadgeScale, ShrinkSeconds);
            badge?.MoveTo(Corner, ShrinkSeconds);
        }
    }

    public override IEnumerator PlayAnimationCoroutines()
    {
        yield return Wait.Seconds(ShrinkSeconds);
    }
}
