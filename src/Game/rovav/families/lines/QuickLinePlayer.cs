/*
 * Plays winning symbols and lays an animated frame around each. ShowHitLinesForever makes the
 * layer for the frames, so it has to run before any can appear. Each display, of all lines or of
 * one, hides the frames left by the last before it shows its own. After ClearAni symbols play
 * unframed until the next ShowHitLinesForever.
 */
using System.Collections;

namespace VELKRovav;

/// <summary>
/// Shows lines or ways for two seconds each, in the frames "win". Scatters have no line of their own.
/// </summary>
public class QuickLinePlayer : LineAnimationPlayerV2
{
    private const float line_time = 2;

    private HitFrames? _frames;

    protected override float TogetherSeconds => line_time;

    /// <summary>
    /// Searched anew at each use, since frames are added while lines play; empty without a layer.
    /// </summary>
    private IEnumerable<FrameAnimation> Flames => _frames?.Layer.OrNull()?.GetInChildren<FrameAnimation>() ?? [];

    public override void SetSpinResult(SpinResult spinResult)
    {
        base.SetSpinResult(spinResult);
        // Set after the base call, so that this count stands.
        HitLineCount = spinResult.HitLines.Count;
    }

    public override List<IHitLine> AddAnyPositionHitLine(List<IHitLine> hitLines) => [.. hitLines.Order()];

    public override IEnumerator ShowHitLinesForever(SpinResult spinResult)
    {
        if (PlayBarUIControllerV2.Instance?.view_2 is { } layer)
        {
            // Made at the call itself, before the base's first step. One loop fills a line's two
            // seconds.
            _frames = HitFrames.OfAnimation(layer, "win", line_time);
        }
        return base.ShowHitLinesForever(spinResult);
    }

    public override IEnumerator ShowAllHitLine(SpinResult spinResult)
    {
        _frames?.DestroyHitLineFrame();
        return base.ShowAllHitLine(spinResult);
    }

    public override IEnumerator ShowOneHitLine(IHitLine hitLine, SpinResult spinResult)
    {
        _frames?.DestroyHitLineFrame();
        foreach (var cell in AdjacentHitLine.DuplicateRemoval(hitLine.GetItems()))
        {
            var symbol = Reels?.GetItemImage(cell);
            PlayInLine(symbol);
            // Only Play is overridden to add a frame, so PlayInLine needs this second call.
            Frame(symbol);
        }
        yield return Wait.RealSeconds(line_time);
    }

    public override void ClearAni()
    {
        base.ClearAni();
        _frames?.Destroy();
        _frames = null;
    }

    protected override void Play(ItemImage? symbol)
    {
        base.Play(symbol);
        Frame(symbol);
    }

    private void Frame(ItemImage? symbol)
    {
        if (symbol is not null)
        {
            _frames?.CreateHitLineFrameAnimation(symbol);
        }
    }

    // The game doesn't use what follows; the names are given.

    public override void Pause()
    {
        base.Pause();
        foreach (var flames in Flames)
        {
            flames.Pause();
        }
    }

    public override void Resume()
    {
        base.Resume();
        foreach (var flames in Flames)
        {
            flames.Resume();
        }
    }
}
