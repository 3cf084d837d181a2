using Rovav.Engine;

namespace VELKRovav;

/// <summary>A cell of a series, which dresses its bonus symbols and records those that land.</summary>
public class RaviduDudiGridRotationUnit : HoldGridRotationUnit
{
    public override Item ColumnItems => Replaced(base.ColumnItems);

    protected override int CellCount => 15;

    protected override float SpeedUpSeconds => 15;

    private static RaviduDudi Family => RaviduDudi.Instance!;

    public override ItemImage CreateRandomSymbolGroup()
    {
        var symbol = base.CreateRandomSymbolGroup();
        ResetSymbol(symbol.Image, symbol.Item);
        return symbol;
    }

    public override void ResetSymbol(Image image, Item item)
    {
        ReplaceItem(ref item);
        base.ResetSymbol(image, item);
        Family.ReplaceBonus(image, item);
        Family.CreateSymbolUp(image, item.symbol.ItemID);
    }

    public override void DoSomeThingWithResultSymbols(SpinResult? spinResult, ItemImage symbol)
    {
        if (spinResult is RaviduDudiSpinResult { Bonus_Count: not 0 } result && result.FindFeature(current_pos) is { } feature)
        {
            Family.CreateBuonus_Up(symbol, feature, questionmark: false);
            Family.AddbonusFeature(feature);
        }
        base.DoSomeThingWithResultSymbols(spinResult, symbol);
    }

    private Item Replaced(Item item)
    {
        ReplaceItem(ref item);
        return item;
    }
}
