/*
 * Plays the pyramids of a spin in two stages. PlayAnimationCoroutines first opens the covers one
 * by one, then brings up the symbols beneath while their multiplier badges shrink into the corner.
 * The cells come from the spin result but the covers from the reel controller, so both have to
 * belong to the same spin. Stop takes the covers off the reels.
 */
using System.Collections;
using System.Numerics;

namespace VELKRovav.zarudarevov;

/// <summary>
/// A pyramid opens; its multiplier moves into a corner of the cell, and the symbol under it comes back.
/// </summary>
public class ZarudArevovSpecialFeaturePlayer : ThunderStormSpecialFeaturePlayer
{
    private const float OpenSeconds = 1;
    private const float Beat = .5f;
    private const float BadgeScale = .4f;

    private static readonly Vector2 Corner = new(55, 40);

    /// <summary>
    /// A missing result, or one of another type, gives an empty list, and IsReady is then false.
    /// </summary>
    private List<Position> Cells => (spinResult as ZarudArevovSpinResult)?.GetPyramidPos() ?? [];

    public override bool IsReady() => Cells.Count > 0;

    public override string GetSoundName() => "pyramid_open";

    public override IEnumerator PlayAnimationCoroutines()
    {
        yield return PlayPyramidAnimation();
        yield return PlayMultiplierAnimation();
    }

    public override void Stop()
    {
        ZarudArevovClassicRotationController.Current?.DestroyPyramidImageList();
        base.Stop();
    }

    private static IEnumerator PlayPyramidAnimation()
    {
        foreach (var cover in ZarudArevovClassicRotationController.Current?.GetPyramidImageList() ?? [])
        {
            if (SymbolAnimationBuilder.BuildFrameAnimation(cover) is { } opening)
            {
                opening.SetRecover(false);
                // Each cover is waited for before the next begins, so three pyramids take about 3
                // seconds.
                yield return opening.Play2(OpenSeconds, 0, 1);
            }
        }
    }

    private IEnumerator PlayMultiplierAnimation()
    {
        yield return Wait.Seconds(Beat);
        // Nothing waits inside the loop, so all cells change together; the wait after it lasts as
        // long as their movements.
        foreach (var cell in Cells)
        {
            if (RotationController.Instance?.GetItemImage(cell)?.Image.GameObject is { } symbol)
            {
                Painter.FadeToSelf(symbol, 1, Beat);
                var badge = symbol.FindChild(ZarudArevovClassicRotationUnit.BadgeName);
                badge?.ScaleTo(BadgeScale, Beat);
                badge?.MoveTo(Corner, Beat);
            }
        }
        yield return Wait.Seconds(Beat);
    }
}
