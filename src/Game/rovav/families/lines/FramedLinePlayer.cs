using System.Collections;
using VELKCom;

namespace VELKRovav;

/// <summary>
/// Shows the winning lines with frames: first all symbols together, then line by line. Winning symbols are lifted above
/// the reels.
/// </summary>
public abstract class FramedLinePlayer : LineAnimationPlayerV2
{
    /// <summary>Above lifted symbols, below the panels.</summary>
    private const int FrameOrder = 11;

    private readonly HashSet<ItemImage> _shown = [];
    private HitFrames? _frames;

    /// <summary>What lies around each winning symbol: frames or a figure of the machine.</summary>
    protected abstract string HitFrame { get; }

    /// <summary>Whether the symbols of a single line play too. Otherwise it only shows their frames.</summary>
    protected virtual bool PlaysInLines => true;

    protected override float TogetherSeconds => 2 * LineSeconds;

    public override IEnumerator ShowHitLinesForever(SpinResult spinResult)
    {
        CreateHitLineFrameParent();
        forever = true;
        yield return ShowAllHitLine(spinResult);
        while (forever)
        {
            // A win of scatters alone has no line to show.
            yield return null;
            yield return ShowHitLinesOneByOne(spinResult);
        }
    }

    private void CreateHitLineFrameParent()
    {
        if (PlayBarUIControllerV2.Instance?.basePanel is { } panel)
        {
            _frames = CreateFrames(panel);
        }
    }

    /// <summary>Machines may hang the frames elsewhere, or give them another size or pace.</summary>
    protected virtual HitFrames CreateFrames(GameObject basePanel)
    {
        var frames = HitFrames.OfAnimation(basePanel, HitFrame);
        UGUIOrder.AddUGUIOrder(frames.Layer).SetOrder(FrameOrder);
        return frames;
    }

    /// <summary>The scatters play when they have won something of their own.</summary>
    public override List<IHitLine> AddAnyPositionHitLine(List<IHitLine> hitLines) => [.. hitLines.Order()];

    public override IEnumerator ShowAllHitLine(SpinResult spinResult)
    {
        _frames?.DestroyHitLineFrame();
        yield return base.ShowAllHitLine(spinResult);
        RecoverItemImageOrder();
    }

    public override IEnumerator ShowOneHitLine(IHitLine hitLine, SpinResult spinResult)
    {
        _frames?.DestroyHitLineFrame();
        yield return base.ShowOneHitLine(hitLine, spinResult);
        RecoverItemImageOrder();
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
        if (Show(symbol) && PlaysInLines)
        {
            base.PlayInLine(symbol);
        }
    }

    /// <returns>Whether the symbol plays.</returns>
    private bool Show(ItemImage? symbol)
    {
        if (symbol is null)
        {
            return false;
        }
        _shown.Add(symbol);
        Lift(symbol);
        if (HasFrame(symbol))
        {
            _frames?.CreateHitLineFrameAnimation(symbol);
        }
        return IsPlaying(symbol);
    }

    protected virtual void Lift(ItemImage symbol) => PlayBarUIControllerV2.Instance?.SetItemImageOrder(symbol);

    /// <summary>Not where a larger picture lies over the symbol, which the frame of one cell would cross.</summary>
    protected virtual bool HasFrame(ItemImage symbol) => true;

    /// <summary>A machine may show something else in a symbol's place.</summary>
    protected virtual bool IsPlaying(ItemImage symbol) => true;

    /// <summary>Ordinary symbols go below the special ones again.</summary>
    private void RecoverItemImageOrder()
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

    public override void ClearAni()
    {
        base.ClearAni();
        _frames?.Destroy();
        _frames = null;
    }
}
