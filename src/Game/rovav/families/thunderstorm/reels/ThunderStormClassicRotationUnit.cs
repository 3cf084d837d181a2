namespace VELKRovav;

/// <summary>A column that stops with bonus symbols laid over some of its own.</summary>
public class ThunderStormClassicRotationUnit : HoldClassicRotationUnit
{
    private static ThunderStorm Storm => ThunderStorm.Instance!;

    public override List<ItemImage> CreateSymbolGroup(GameObject panel, List<Item> itemList)
    {
        var symbols = base.CreateSymbolGroup(panel, itemList);
        foreach (var symbol in symbols)
        {
            Storm.CreateSymbolUp(symbol.Image, symbol.Item.symbol.ItemID);
        }
        return symbols;
    }

    public override void DoSomeThingWithResultSymbols(SpinResult? spinResult, List<ItemImage> symbolList)
    {
        base.DoSomeThingWithResultSymbols(spinResult, symbolList);
        Storm.DrawBonus(symbolList, GetColumn());
        symbolList.ForEach(Storm.CreateBuonus_Up);
    }

    public override void PlayAppearAnimation()
    {
        base.PlayAppearAnimation();

        // The figure of a covered symbol would show around the bonus symbol.
        Storm.GetPostionInColumn(GetColumn())
            .ForEach(cell => SymbolAnimationBuilder.StopSymbolAnimation(GetItemImage(cell.Row)!.Image));
    }

    protected override int CountInColumn(SpinResult result, int column) => Storm.GetPostionInColumn(column).Count;
}
