using System.Collections;
using Rovav.Engine;
using VELKCom;

namespace VELKRovav;

/// <summary>
/// Shows the winning lines of a hold-and-spin machine: first all symbols, then line by line. Winning symbols are framed and
/// lifted above the reels, and wilds on top of each other become one.
/// </summary>
public class LinkLineAnimationPlayer : LineAnimationPlayerV2
{
    private readonly Dictionary<Image, RotationUnit?> _wilds = [];
    private readonly HashSet<ItemImage> _shown = [];
    private HitFrames? _frames;

    private static LinkStyle Style => LinkRovavClasses.CurrentStyle;

    private static TopViewPort? FrontLayer => PlayBarUIControllerV2.Instance?.view_2?.Get<TopViewPort>();

    private List<WildRun> Runs => (spinResult as LinkSpinResult)?.GetWildList() ?? [];

    /// <summary>How many times the length of a line all symbols are shown together.</summary>
    protected virtual int TogetherLines => 2;

    /// <summary>Whether wilds that have become one stay above the symbols that win with them.</summary>
    protected virtual bool AreWildsOnTop => false;

    public override IEnumerator Play()
    {
        if (IsReady())
        {
            yield return MergeWilds();
            yield return base.Play();
        }
    }

    public override IEnumerator ShowHitLinesForever(SpinResult spinResult)
    {
        if (PlayBarUIControllerV2.Instance?.basePanel is { } panel)
        {
            _frames = new HitFrames(panel, Style.HitFrame);
        }
        forever = true;
        yield return ShowAllHitLine(spinResult);
        while (forever)
        {
            // A win of scatters alone has no line to show.
            yield return null;
            yield return ShowHitLinesOneByOne(spinResult);
        }
    }

    /// <summary>The scatters play when they have won something of their own.</summary>
    public override List<IHitLine> AddAnyPositionHitLine(List<IHitLine> hitLines) => [.. hitLines.Order()];

    public override IEnumerator ShowAllHitLine(SpinResult spinResult)
    {
        _frames?.HideAll();
        yield return base.ShowAllHitLine(spinResult);
        for (int i = 1; i < TogetherLines; i++)
        {
            yield return WaitForLine();
        }
        PutBack();
    }

    public override IEnumerator ShowOneHitLine(IHitLine hitLine, SpinResult spinResult)
    {
        _frames?.HideAll();
        yield return base.ShowOneHitLine(hitLine, spinResult);
        PutBack();
    }

    protected override void Play(ItemImage? symbol)
    {
        if (Show(symbol))
        {
            base.Play(symbol);
        }
    }

    protected override void PlayInLine(ItemImage? symbol)
    {
        if (Show(symbol))
        {
            base.PlayInLine(symbol);
        }
    }

    /// <returns>Whether the symbol plays by itself.</returns>
    private bool Show(ItemImage? symbol)
    {
        if (symbol is null)
        {
            return false;
        }
        _shown.Add(symbol);
        if (symbol.Item.symbol.ItemID != Constants.ITEM_WILD_ID)
        {
            PlayBarUIControllerV2.Instance?.SetItemImageOrder(symbol);
            RaiseWilds();
        }
        _frames?.Show(symbol);
        return !IsMergeWild(symbol);
    }

    private void RaiseWilds()
    {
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

    /// <summary>Ordinary symbols go below the special ones again.</summary>
    private void PutBack()
    {
        foreach (var symbol in _shown)
        {
            if (symbol.Item.symbol.ItemID > Constants.ITEM_BONUS_ID)
            {
                symbol.Image.OrNull()?.GameObject.SetAsFirstSibling();
            }
        }
        _shown.Clear();
    }

    private IEnumerator MergeWilds()
    {
        var runs = Runs;
        if (runs.Count == 0)
        {
            yield break;
        }
        runs.ForEach(run => Cover(run, Style.WildAppear(run.Count), 1));
        if (Style.WildSound is { } sound)
        {
            RovavSoundPlayer.Instance?.Play(sound, PlayBarUIControllerV2.Instance?.view);
        }
        yield return Wait.Seconds(Style.WildLoopDelay);
        runs.ForEach(run => Cover(run, Style.WildLoop(run.Count), int.MaxValue));
    }

    private void Cover(WildRun run, string animation, int loops)
    {
        if (FrontLayer is not { } layer)
        {
            return;
        }
        var image = RovavPrefabs.NewImage(layer.GameObject);
        image.Color = Color.Clear;
        image.GameObject.Position = layer.GetItemCenterPosition(run.Column, run.PosId);
        _wilds[image] = Reels?.GetRotationUnit(run.Column, 0);
        SymbolAnimationBuilder.BuildSpineAnimation(image, animation, removeMask: true)?.Play(2, 0, loops);
    }

    public override void ClearAni()
    {
        base.ClearAni();
        _frames?.Destroy();
        _frames = null;
        if (_wilds.Count == 0)
        {
            return;
        }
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
