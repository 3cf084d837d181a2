namespace VELKRovav;

/// <summary>
/// A cell of a series that shows other symbols in place of the plain ones, as
/// <see cref="GridRotationUnit.ReplaceItem"/>
/// says: not only while it turns, but also when it stops.
/// </summary>
public abstract class ReplacingGridRotationUnit : HoldGridRotationUnit
{
    public override Item ColumnItems
    {
        get
        {
            var item = base.ColumnItems;
            ReplaceItem(ref item);
            return item;
        }
    }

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
        Dress(image, item);
    }

    /// <summary>Puts onto a symbol what it carries while it passes by.</summary>
    protected abstract void Dress(Image image, Item item);
}
