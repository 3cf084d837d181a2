/*
 * Plays the winning lines in two stages. Play first lets stacked wilds grow together, then builds
 * two sets of frames, normal and giant, and hands over to the base player. That player calls
 * ShowAllHitLine and ShowOneHitLine, which both go through Show to clear the old frames and put
 * new ones around the symbols. ClearAni removes the wild pictures and both sets, so a later Play
 * starts afresh.
 */
using System.Collections;
using System.Numerics;
using VELKCom;
using static VELKRovav.zovarededuruzeruri.ZovarededUruzeruriSymbols;

namespace VELKRovav.zovarededuruzeruri;

/// <summary>
/// Shows the winning lines with a frame of four rails around each symbol. Before that, wilds on top of each other grow
/// into one.
/// </summary>
public class ZovarededUruzeruriLineAnimationPlayer : LineAnimationPlayer
{
    private const float LoopSeconds = 2;

    /// <summary>A giant symbol's frame is so many times as large.</summary>
    private const float GiantScale = 3;

    /// <summary>
    /// Offsets from the middle of the frame at scale 1. They are thirds because the giant frame
    /// scales its rails too: the top one at 200 / 3 ends up 200 above the middle, the right one 260
    /// beside it.
    /// </summary>
    private static readonly (string Side, Vector2 Place)[] Rails =
    [
        ("top", new(0, 200 / 3f)), ("down", new(0, -200 / 3f)), ("left", new(-260 / 3f, 0)),
        ("right", new(260 / 3f, 0)),
    ];

    /// <summary>
    /// Holds the pictures of both wild animations until ClearAni destroys them.
    /// </summary>
    private readonly List<GameObject> wildImages = [];
    /// <summary>
    /// Null before Play has built the frames and again after ClearAni, so users have to allow for
    /// null.
    /// </summary>
    private HitFrames? _frames;
    private HitFrames? _giantFrames;

    protected override float TogetherSeconds => Constants.HIT_LINE_PLAYING_TIME;

    protected override float OneLineSeconds => Constants.HIT_LINE_PLAYING_TIME;

    /// <summary>
    /// Read afresh from the current result, and empty when that is of another type.
    /// </summary>
    private List<WildAnimationData> Wilds => (spinResult as ZovarededUruzeruriSpinResult)?.GetWildList() ?? [];

    public override IEnumerator Play()
    {
        if (!IsReady())
        {
            yield break;
        }
        // The frames come after this wait, so they don't appear around wilds that are still
        // growing.
        yield return WildHitLineAnimationStart();

        // The chain runs this routine, so it goes on when the player is stopped meanwhile.
        if (forever && PlayBarUIController.Instance?.basePanel is { } panel)
        {
            _frames = new HitFrames(panel, layer => CreateFrame(layer, 1));
            _giantFrames = new HitFrames(panel, layer => CreateFrame(layer, GiantScale));
            yield return base.Play();
        }
    }

    public override IEnumerator ShowAllHitLine(SpinResult spinResult)
    {
        // Play and PlayInLine are the only difference in how symbols move when lines are shown
        // together or singly.
        Show(GetAllItemPosition(), Play);
        SetLineText(null);
        yield return Wait.RealSeconds(TogetherSeconds);
    }

    public override IEnumerator ShowOneHitLine(IHitLine hitLine, SpinResult spinResult)
    {
        Show(hitLine.GetItems(), PlayInLine);
        SetLineText(hitLine);
        yield return Wait.RealSeconds(OneLineSeconds);
    }

    public override void ClearAni()
    {
        base.ClearAni();
        wildImages.ForEach(wild => wild.OrNull()?.Destroy());
        wildImages.Clear();
        _frames?.Destroy();
        // The fields are set to null next, so Show can't reach destroyed frames.
        _giantFrames?.Destroy();
        (_frames, _giantFrames) = (null, null);
    }

    private static GameObject CreateFrame(GameObject layer, float scale)
    {
        // The scale sits on the parent, so one table of rails serves both sizes.
        var frame = new GameObject("frame", layer) { Scale = new Vector2(scale) };
        foreach (var (side, place) in Rails)
        {
            // A rail that can't be created is left out, and the others still appear.
            if (ZovarededUruzeruriHelper.Create("hit_line_frame_" + side, frame) is { } rail)
            {
                rail.Position = place;
                SpineAnimation.CreateSpineItem("hit_line_frame_" + side, rail, loop: true);
            }
        }
        return frame;
    }

    /// <param name="cells">As the server counts them.</param>
    private void Show(IEnumerable<Position> cells, Action<ItemImage?> play)
    {
        // Both sets are cleared, since the line before may have used either.
        _frames?.DestroyHitLineFrame();
        _giantFrames?.DestroyHitLineFrame();
        // Distinct comes after ToReels, so server cells that land on the same reel cell are played
        // and framed once. Cells without an image drop out.
        foreach (var symbol in cells.Select(ToReels).Distinct().Select(cell => Reels?.GetItemImage(cell))
            .OfType<ItemImage>())
        {
            // Wilds in a merged column get neither animation nor frame, because their large
            // picture is already moving there.
            if (!IsMergeWild(symbol))
            {
                play(symbol);
                (IsGiantReel(symbol.Column) ? _giantFrames : _frames)?.CreateHitLineFrameAnimation(symbol);
            }
        }
    }

    /// <summary>A larger wild covers it.</summary>
    private bool IsMergeWild(ItemImage symbol) =>
        symbol.Item.symbol.ItemID == Constants.ITEM_WILD_ID && Wilds.Exists(wild => wild.Column == symbol.Column);

    private IEnumerator WildHitLineAnimationStart()
    {
        // One list serves both stages, even if the current result changes during the wait.
        var wilds = Wilds;
        if (wilds.Count == 0)
        {
            yield break;
        }
        // The count picks the animation: three wilds play wild_1x3_appear once, then wild_1x3 in a
        // loop.
        wilds.ForEach(wild => PlayWildAnimation(wild, $"wild_1x{wild.Count}_appear", 1));
        RovavSoundPlayer.Instance?.Play("wild_merge", PlayBarUIController.Instance?.view_1);
        // The animation chain waits by the same constant before its win step, so changing it moves
        // both.
        yield return Wait.Seconds(ZovarededUruzeruriAnimationChain.WildSeconds);
        // The player may have been stopped during the wait, and a loop started now would outlast
        // it.
        if (forever)
        {
            wilds.ForEach(wild => PlayWildAnimation(wild, $"wild_1x{wild.Count}", int.MaxValue));
        }
    }

    /// <summary>The picture hangs from the middle of its uppermost cell.</summary>
    private void PlayWildAnimation(WildAnimationData wild, string aniName, int loops)
    {
        var image = RovavPrefabs.NewImage(PlayBarUIController.Instance?.view_2);
        // The image only carries the animation, so its own picture must not show.
        image.Color = Color.Clear;
        // Reels has to be there by now; there is no fallback for the position.
        image.GameObject.Position = Reels!.GetItemCenterPosition(wild.Column, wild.PosId);
        wildImages.Add(image.GameObject);
        SymbolAnimationBuilder.BuildSpineAnimation(image, aniName, removeMask: true)?.Play(LoopSeconds, 0, loops);
    }
}
