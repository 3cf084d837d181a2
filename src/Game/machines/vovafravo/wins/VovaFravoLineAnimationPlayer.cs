/*
 * Shows line wins with animated frames on the top view. For a single line, ShowOneHitLine clears
 * the old frames, raises and plays the line's symbols, sets the text and waits a fixed time before
 * it returns.
 */
using System.Collections;
using VELKCom;

namespace VELKRovav.vovafravo;

/// <summary>Frames every winning cell, and shows the lines one after the other without a pause.</summary>
public class VovaFravoLineAnimationPlayer : FramedLinePlayerV1
{
    private const int FrameOrder = 50;

    protected override GameObject? FrameParent => VovaFravoAssets.TopView;

    protected override float TogetherSeconds => Constants.HIT_LINE_PLAYING_TIME;

    /// <summary>Diamonds pay nothing by themselves.</summary>
    public override List<IHitLine> AddAnyPositionHitLine(List<IHitLine> hitLines) => hitLines;

    public override IEnumerator ShowOneHitLine(IHitLine hitLine, SpinResult spinResult)
    {
        Frames?.DestroyHitLineFrame();
        // A cell that the line holds twice is played once.
        foreach (var cell in AdjacentHitLine.DuplicateRemoval(hitLine.GetItems()))
        {
            var symbol = Reels?.GetItemImage(cell);
            // The last sibling is drawn over the others, so neighbours don't cover the symbol
            // while it moves.
            symbol?.Image.GameObject.SetAsLastSibling();
            // The symbol may be null here, when there are no reels or no image for the cell.
            PlayInLine(symbol);
        }
        SetLineText(hitLine);
        yield return Wait.RealSeconds(Constants.HIT_LINE_PLAYING_TIME);
    }

    protected override void Play(ItemImage? symbol)
    {
        // Raises the symbol before its animation starts, as ShowOneHitLine does for a single line.
        symbol?.Image.GameObject.SetAsLastSibling();
        base.Play(symbol);
    }

    protected override HitFrames CreateFrames(GameObject parent)
    {
        var frames = HitFrames.OfAnimation(parent, "meijin_zhongxiankuang");
        frames.Layer.Scale = DynamicAdaptation.GetScaleUniform(frames.Layer, false);
        frames.Layer.SetOrder(FrameOrder);
        return frames;
    }
}
