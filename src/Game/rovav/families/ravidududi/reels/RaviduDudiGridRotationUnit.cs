/*
 * Handles a single cell, where a column unit handles a list. Passing symbols go through Dress,
 * while a landed one gets the feature that the result holds for this cell's position.
 */
namespace VELKRovav;

/// <summary>A cell of a series, which dresses its bonus symbols and records those that land.</summary>
public class RaviduDudiGridRotationUnit : ReplacingGridRotationUnit
{
    protected override int CellCount => 15;

    protected override float SpeedUpSeconds => 15;

    private static RaviduDudi Family => RaviduDudi.Instance!;

    public override void DoSomeThingWithResultSymbols(SpinResult? spinResult, ItemImage symbol)
    {
        // A cell without a feature goes straight to the base. Unlike in the columns, a feature is
        // recorded here whatever the number of respins left.
        if (spinResult is RaviduDudiSpinResult { Bonus_Count: not 0 } result
            && result.FindFeature(current_pos) is { } feature)
        {
            Family.CreateBuonus_Up(symbol, feature, questionmark: false);
            Family.AddbonusFeature(feature);
        }
        base.DoSomeThingWithResultSymbols(spinResult, symbol);
    }

    protected override void Dress(Image image, Item item)
    {
        Family.ReplaceBonus(image, item);
        Family.CreateSymbolUp(image, item.symbol.ItemID);
    }
}
