/*
 * Starts the wilds and, 2 seconds later, the line loop, while the base's Play runs on without
 * waiting for either.
 */
using System.Collections;
using VELKCom;

namespace VELKRovav.radazuzovu;

/// <summary>The lines begin while the wilds grow together, and leave the wilds of those columns alone.</summary>
public class RadazuZovuLineAnimationPlayer : MergedWildLinePlayer
{
    protected override float WildSeconds => 2;

    public override IEnumerator Play()
    {
        if (IsReady())
        {
            StartWilds();
            CallLater(WildHitLineAnimationLoop, WildSeconds);
        }
        yield return base.Play();
    }

    /// <summary>
    /// False for null and for a wild whose column has no block, which therefore plays as usual; a
    /// match is passed to the base as null.
    /// </summary>
    public bool IsMergeWild(ItemImage? itemImage) => itemImage?.Item.symbol.ItemID == Constants.ITEM_WILD_ID
        && Blocks.Exists(block => block.Column == itemImage.Column);

    protected override void Play(ItemImage? symbol) => base.Play(IsMergeWild(symbol) ? null : symbol);

    protected override void PlayInLine(ItemImage? symbol) => base.PlayInLine(IsMergeWild(symbol) ? null : symbol);
}
