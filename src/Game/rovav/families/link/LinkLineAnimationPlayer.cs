/*
 * Merges wilds before the winning lines play. Play first puts a large wild over the column of each
 * run in the spin result, lets it appear, lays a looping one over it after a delay, and only then
 * starts the base class's line animation. During that animation the single wilds in those columns
 * get no frame and don't play. The images are kept in _wilds until ClearAni hands them over to the
 * reels' result panels.
 */
using System.Collections;
using VELKCom;

namespace VELKRovav;

/// <summary>On a hold-and-spin machine, wilds on winning lines that stand on top of each other become one.</summary>
public class LinkLineAnimationPlayer : FramedLinePlayer
{
    /// <summary>
    /// The appearing image of a run and its later looping one are both kept here, with the rotation
    /// unit that ClearAni needs to find their new parent.
    /// </summary>
    private readonly Dictionary<Image, RotationUnit?> _wilds = [];

    protected override string HitFrame => Style.HitFrame;

    private static LinkStyle Style => LinkRovavClasses.CurrentStyle;

    private static TopViewPort? FrontLayer => PlayBarUIControllerV2.Instance?.view_2?.Get<TopViewPort>();

    /// <summary>
    /// Worked out anew on each read; empty when the spin result is not a LinkSpinResult, and then
    /// nothing is merged.
    /// </summary>
    private List<WildAnimationData> Runs => (spinResult as LinkSpinResult)?.GetWildList() ?? [];

    /// <summary>Whether wilds that have become one stay above the symbols that win with them.</summary>
    protected virtual bool AreWildsOnTop => false;

    public override IEnumerator Play()
    {
        if (IsReady())
        {
            yield return WildHitLineAnimationStart();
            yield return base.Play();
        }
    }

    /// <summary>Wilds stay below the large one.</summary>
    protected override void Lift(ItemImage symbol)
    {
        if (symbol.Item.symbol.ItemID != Constants.ITEM_WILD_ID)
        {
            base.Lift(symbol);
            RaiseWilds();
        }
    }

    protected override bool HasFrame(ItemImage symbol) => !IsMergeWild(symbol);

    protected override bool IsPlaying(ItemImage symbol) => !IsMergeWild(symbol);

    private void RaiseWilds()
    {
        // Moved to the end of their siblings after each lift, since the symbol just lifted could
        // otherwise cover them.
        if (AreWildsOnTop)
        {
            foreach (var wild in _wilds.Keys)
            {
                wild.OrNull()?.GameObject.SetAsLastSibling();
            }
        }
    }

    /// <summary>A larger wild covers it.</summary>
    public bool IsMergeWild(ItemImage symbol) => symbol.Item.symbol.ItemID == Constants.ITEM_WILD_ID
        && Runs.Exists(run => run.Column == symbol.Column);

    private IEnumerator WildHitLineAnimationStart()
    {
        var runs = Runs;
        if (runs.Count == 0)
        {
            yield break;
        }
        // The run's length picks the animation: by default, three wilds give a name ending in
        // "_wild_1x3_appear".
        runs.ForEach(run => PlayWildAnimation(run, Style.WildAppear(run.Count), 1));
        if (Style.WildSound is { } sound)
        {
            RovavSoundPlayer.Instance?.Play(sound, PlayBarUIControllerV2.Instance?.view);
        }
        // The line animation in Play waits for this too; without runs the routine has already
        // ended and costs no delay.
        yield return Wait.Seconds(Style.WildLoopDelay);
        WildHitLineAnimationLoop();
    }

    private void WildHitLineAnimationLoop() =>
        Runs.ForEach(run => PlayWildAnimation(run, Style.WildLoop(run.Count), int.MaxValue));

    private void PlayWildAnimation(WildAnimationData run, string aniName, int loop)
    {
        // Without a front layer nothing enters _wilds, so ClearAni has nothing to undo.
        if (FrontLayer is not { } layer)
        {
            return;
        }
        var image = RovavPrefabs.NewImage(layer.GameObject);
        image.Color = Color.Clear;
        image.GameObject.Position = layer.GetItemCenterPosition(run.Column, run.PosId);
        _wilds[image] = Reels?.GetRotationUnit(run.Column, 0);
        SymbolAnimationBuilder.BuildSpineAnimation(image, aniName, removeMask: true)?.Play(2, 0, loop);
    }

    public override void ClearAni()
    {
        base.ClearAni();
        if (_wilds.Count == 0)
        {
            return;
        }
        // Goes by column, so wilds outside the winning lines are included, just as in IsMergeWild.
        foreach (var wild in Runs.SelectMany(run => Reels?.GetItemImageList(run.Column) ?? [])
            .Where(symbol => symbol.Item.symbol.ItemID == Constants.ITEM_WILD_ID))
        {
            Reels?.PushIntoBackend(wild);
        }
        // The large wild leaves with its reel.
        foreach (var (image, unit) in _wilds)
        {
            if (image != null && unit.OrNull()?.GetResultGameObject() is { } panel)
            {
                image.GameObject.SetParent(panel, keepWorldPlace: true);
            }
        }
        _wilds.Clear();
    }
}
