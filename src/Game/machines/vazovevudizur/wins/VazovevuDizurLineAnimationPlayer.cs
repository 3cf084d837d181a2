/*
 * Makes winning symbols pulse together by moving them onto one layer and scaling that layer
 * instead of each symbol. ShowHitLinesForever lifts the symbols and then repeats the pulse while
 * forever is set. Lift notes each former parent in ani_Item, and ClearAni uses these notes to put
 * the symbols back. Symbols in wild columns play their animation but don't join the layer.
 */
using System.Collections;
using System.Numerics;
using VELKCom;

namespace VELKRovav.vazovevudizur;

/// <summary>Lifts all winning symbols out of their reels and lets them pulse together.</summary>
public class VazovevuDizurLineAnimationPlayer : LineAnimationPlayer
{
    private const int Scatter = 0;
    private const int Wild = 1;

    /// <summary>
    /// The parent each lifted symbol had before. Symbols in wild columns are not entered, so
    /// ClearAni doesn't move them.
    /// </summary>
    private readonly Dictionary<ItemImage, GameObject?> ani_Item = [];
    private GameObject? ani_parent;

    public override IEnumerator ShowHitLinesForever(SpinResult spinResult)
    {
        SetScatterAndWildParent();
        forever = true;
        ani_parent = PlayBarUIController.Instance!.view_2!;
        // The layer gets its plain size before symbols join it, because they keep their world
        // place when their parent changes.
        ani_parent.Scale = Vector2.One;
        foreach (var cell in AdjacentHitLine.DuplicateRemoval(GetAllItemPosition()))
        {
            // A symbol that is already noted must not be lifted again: its noted parent would
            // become the pulsing layer, and ClearAni could no longer return it to its reel.
            if (Reels?.GetItemImage(cell) is { } symbol && !ani_Item.ContainsKey(symbol))
            {
                Lift(symbol);
            }
        }
        while (forever)
        {
            // One round takes 2 seconds: the layer grows for 0.75, rests until 1, shrinks for
            // about 0.67 and rests again until the next round.
            ani_parent.ScaleTo(new Vector2(1.12f, 1.08f), .75f);
            ani_parent.ScaleTo(1, 2 / 3f).SetDelay(1);
            yield return Wait.Seconds(2);
        }
    }

    public override void ClearAni()
    {
        // Tweens are stopped first, or they would change the scale again after the reset. The
        // layer is null if no lines were shown yet.
        if (ani_parent.OrNull() is { } layer)
        {
            layer.KillTweens();
            layer.Scale = Vector2.One;
        }
        base.ClearAni();
        foreach (var (symbol, parent) in ani_Item)
        {
            // Symbols whose image or former parent is gone are passed over.
            if (symbol.Image != null && parent != null)
            {
                symbol.Image.GameObject.SetParent(parent, keepWorldPlace: true);
                symbol.Image.GameObject.Scale = Vector2.One;
            }
        }
        ani_Item.Clear();
    }

    private bool IsInWildColumn(ItemImage symbol) =>
        ((VazovevuDizurSpinResult)spinResult!).wildCol.Contains(symbol.Column);

    /// <summary>Lifts scatters and wilds above the others, where they stand still.</summary>
    private void SetScatterAndWildParent()
    {
        var layer = Scenes.FindComponent<TopViewPort>();
        // The array is complete before the first symbol changes its parent, so moving symbols
        // can't disturb the two searches.
        foreach (var symbol in (ItemImage[])[.. Reels!.FindItemImageList(Scatter), .. Reels.FindItemImageList(Wild)
            .Where(IsInWildColumn)])
        {
            // The layer gives it back to its reel at the next spin.
            layer?.PopIntoFrontEnd(symbol);
            symbol.Image.GameObject.SetParent(PlayBarUIController.Instance!.basePanel, keepWorldPlace: true);
        }
    }

    private void Lift(ItemImage symbol)
    {
        // A symbol without an animation skips this part but is still lifted and pulses with the
        // rest.
        if (!string.IsNullOrEmpty(symbol.Item.symbol.AnimationName)
            && SymbolAnimationBuilder.BuildSymbolAnimation(symbol) is { } animation)
        {
            symbolAnimations.Add(animation);
            animation.Play(Constants.HIT_LINE_PLAYING_TIME, 0, 100);
        }
        if (!IsInWildColumn(symbol))
        {
            ani_Item[symbol] = symbol.Image.GameObject.Parent;
            symbol.Image.GameObject.SetParent(ani_parent, keepWorldPlace: true);
        }
    }
}
