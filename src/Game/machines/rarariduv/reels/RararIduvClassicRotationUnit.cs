/*
 * Dresses the symbols of one reel. Each new group gets passing labels on its bonus symbols and a
 * badge on giant scatters; when the result symbols are known, the real prizes replace the passing
 * labels. On landing, bonus symbols either play an appearance with sound or go straight into their
 * loop.
 */
using System.Collections;
using System.Numerics;
using static VELKRovav.rarariduv.RararIduvSymbols;

namespace VELKRovav.rarariduv;

public class RararIduvClassicRotationUnit : ClassicRotationUnit
{
    /// <summary>The name of the badge on a giant scatter.</summary>
    public const string ExtraSpins = "ADD_3_TIMES";

    private const int LastColumn = 4;

    private static RararIduvBonusLabels Labels => RararIduvHelper.Instance!.Labels;

    public override List<ItemImage> CreateSymbolGroup(GameObject panel, List<Item> itemList)
    {
        // A giant column shows one symbol per group, so only the first item is kept when more are
        // given.
        bool hasTooMany = IsGiantColumn(current_column) && itemList.Count > 1;
        var images = base.CreateSymbolGroup(panel, hasTooMany ? itemList[..1] : itemList);
        foreach (var symbol in images)
        {
            if (IsBonus(symbol))
            {
                Labels.CreateRandomFeature(symbol.Image, current_column);
            }
            else if (symbol.Item.symbol.ItemID == GiantScatterId)
            {
                RararIduvBonusLabels.AddPicture(
                    symbol.Image.GameObject, ExtraSpins, "rovav__rarariduv__symbol__free_add_3")
                    .Position = new Vector2(0, -56);
            }
        }
        return images;
    }

    public override void DoSomeThingWithResultSymbols(SpinResult? spinResult, List<ItemImage> symbolList)
    {
        foreach (var bonus in (spinResult as RararIduvSpinResult)?.bonus_feature ?? [])
        {
            // The row is used as an index into this reel's symbols; a prize whose row lies outside
            // the list is passed over. A result of another type has no prizes to draw.
            if (bonus.position.Column == current_column
                && symbolList.ElementAtOrDefault(bonus.position.Row) is { } symbol)
            {
                Labels.CreateResultFeature(bonus, symbol);
            }
        }
        base.DoSomeThingWithResultSymbols(spinResult, symbolList);
    }

    public override IEnumerator PlaySpeedUpAnimation()
    {
        SpeedUpFrame.Show(this, "jiasu", GameObject.Parent);
        // Ends at once, so a caller that waits for this routine isn't held up by the frame.
        yield break;
    }

    public override void PlayAppearAnimation()
    {
        base.PlayAppearAnimation();
        // In a free spin the landing is always shown; otherwise IsPlayAppear decides for the whole
        // reel.
        bool isHeard = ThemeSession.Instance.IsFreeSpin() || IsPlayAppear(_SpinResult);
        foreach (var symbol in GetItemImageList().Where(IsBonus))
        {
            var bonus = symbol.Image.GameObject;
            string size = symbol.Item.symbol.ItemID == GiantBonusId ? "2" : "";
            if (isHeard)
            {
                bonus.Animate("bonus_appear" + size, "bonus_loop" + size);
                RovavSoundPlayer.Instance?.Play("bonus_drop", GameObject.Parent);
            }
            else
            {
                SpineAnimation.CreateSpineItem("bonus_loop", bonus, loop: true, removeMask: true);
            }
        }
    }

    private static bool IsBonus(ItemImage symbol) => symbol.Item.symbol.ItemID is BonusId or GiantBonusId;

    /// <summary>On the last reel a few bonus symbols no longer make a show of landing.</summary>
    private bool IsPlayAppear(SpinResult? spinResult) =>
        current_column != LastColumn || spinResult?.FindItemPositions(BonusId).Count > 3;
}
