/*
 * Dresses a single cell while it spins and when it stops. Dress hangs a random amount or a dimming
 * mask on passing pictures; DoSomeThingWithResultSymbols replaces that with the real feature, if
 * the result has one for this cell.
 */
namespace VELKRovav.zedazazovar;

/// <summary>One cell of a series. What can't be held is dimmed.</summary>
public class ZedaZazovarGridRotationUnit : GridRotationUnit
{
    private const string Mask = "ItemMask";

    public override ItemImage CreateRandomSymbolGroup()
    {
        var symbol = base.CreateRandomSymbolGroup();
        Dress(symbol.Image, symbol.Item);
        return symbol;
    }

    public override void ResetSymbol(Image image, Item item)
    {
        base.ResetSymbol(image, item);
        Dress(image, item);
    }

    public override void DoSomeThingWithResultSymbols(SpinResult? spinResult, ItemImage symbol)
    {
        if ((spinResult as ZedaZazovarSpinResult)?.FindFeature(current_pos.Column, current_pos.Row) is { } feature)
        {
            // Clears the amount or mask that Dress has added, before the feature's own picture or
            // label comes.
            DestroyChildrenInItemImage(symbol);
            if (feature.IsNotMoney())
            {
                RePlaceItemImage(current_pos.Row, feature.ItemID);
            }
            else
            {
                HeldSymbols.CreatBonusLabel(symbol.Image.GameObject, feature.Value);
            }
        }
        base.DoSomeThingWithResultSymbols(spinResult, symbol);
    }

    /// <summary>
    /// Looks at the column only: a feature at column 1, row 2 gives the cell at column 1, row 0 the
    /// sound too.
    /// </summary>
    public override string? GetLandSound(SpinResult spinResult) =>
        (spinResult as ZedaZazovarSpinResult)?.currentFeatureList.Exists(
            feature => feature.Pos.Column == current_pos.Column) == true
            ? "feature_lands"
            : null;

    public override void PlayAppearAnimation()
    {
        // Dimmed symbols stop without an animation.
        if (ResultItemImage is { } symbol && HeldSymbols.IsHeld(symbol.Item.symbol.ItemID))
        {
            base.PlayAppearAnimation();
        }
    }

    private static void Dress(Image image, Item item)
    {
        int id = item.symbol.ItemID;
        // Ids 5 and 6 get an amount, 7 to 20 stay bare, and the rest are dimmed.
        if (HeldSymbols.HasAmount(id))
        {
            HeldSymbols.CreatBonusLabelRandom(image.GameObject);
        }
        else if (!HeldSymbols.IsHeld(id))
        {
            ZedaZazovarAssets.FindPassing("mask")?.Instantiate(image.GameObject).Name = Mask;
        }
    }
}
