/*
 * Runs one column of the ordinary reels and gives its bombs their look and sound. A landed bomb
 * gets a burning figure as a child of its symbol, and DizeDerurRespinHitPlayer later finds those
 * figures there to make them flash. DizeDerurRotationUnitHelper decides whether the column passes
 * by as wilds only.
 */
using System.Collections;
using System.Numerics;

namespace VELKRovav.dizederur;

/// <summary>
/// A column whose bombs are lit as soon as they land. In a free game the middle one is full of wilds that pass by.
/// </summary>
public class DizeDerurClassicRotationUnit : ClassicRotationUnit
{
    private const int Wild = 1;
    private const string Landing = "bonus_land";

    public override void CalculateX2SpeedFrameScale() => x2SpeedFrameScale = Vector2.One;

    public override IEnumerator PlaySpeedUpAnimation()
    {
        SpeedUpFrame.ShowParticles(this, DizeDerur.Effects + "jiasuzhuan", lift: 19);
        yield break;
    }

    public override List<ItemImage> CreateRandomSymbolGroup(GameObject panel) =>
        DizeDerurRotationUnitHelper.IsWildColumn(GetColumn())
            ? CreatSymbolGroupFullColum(panel, Wild)
            : base.CreateRandomSymbolGroup(panel);

    /// <summary>
    /// Empty, so that nothing the base does with the result's symbols happens here.
    /// </summary>
    public override void DoSomeThingWithResultSymbols(SpinResult? spinResult, List<ItemImage> symbolList)
    {
    }

    public override void PlayAppearAnimation()
    {
        base.PlayAppearAnimation();
        foreach (var symbol in FindItemImageList(DizeDerur.Bonus))
        {
            // The landing plays once and the loop is queued behind it on track 0; without a figure
            // nothing is queued.
            SpineAnimation.CreateSpineItem("zhadan_1x1_appear", symbol.Image.GameObject, loop: false, removeMask: true)
                ?.AddAnimation(0, "zhadan_1x1_loop", true);
        }
    }

    /// <summary>
    /// A sound from the base wins over the bomb's; with neither, the column lands with null.
    /// </summary>
    public override string? GetLandSound(SpinResult spinResult) => base.GetLandSound(
        spinResult) is { Length: > 0 } scatter
        ? scatter
        : spinResult.IsHaveItemInColumn(GetColumn(), DizeDerur.Bonus) ? Landing : null;

    /// <summary>
    /// Looks for a bomb in the whole result, not just in this column, as all columns stop together.
    /// </summary>
    public override string? GetFastStopLandSound(SpinResult spinResult) =>
        base.GetFastStopLandSound(spinResult) is { Length: > 0 } scatter
            ? scatter
            : spinResult.IsHaveItemInResult(DizeDerur.Bonus) ? Landing : null;
}
