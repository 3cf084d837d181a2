namespace VELKRovav.dizederur;

/// <summary>A cell of a series: dark, until a bomb lands in it and stands above the others.</summary>
public class DizeDerurGridRotationUnit : ReplacingGridRotationUnit
{
    /// <summary>What a symbol's id and that of its dark picture differ by.</summary>
    private const int ToDark = 9;

    private const int Scatter = 0;
    private const int FirstPlain = 3;
    private const int LastPlain = 11;
    private const int Filler = 7;

    private static DizeDerur Mine => DizeDerur.Instance!;

    /// <summary>
    /// Scatters and wilds are shown as ranks too, and the first bombs as dark stone under their figures.
    /// </summary>
    public override void ReplaceItem(ref Item item)
    {
        int id = item.symbol.ItemID switch
        {
            >= FirstPlain and <= LastPlain and var plain => plain + ToDark,
            1 => 17,
            0 => 18,
            DizeDerur.Bonus when Session.IsHitRespin() => 19,
            var other => other,
        };
        if (id != item.symbol.ItemID)
        {
            item = new Item(GetSymbol(id));
        }
    }

    /// <summary>The last free cell turns like all others.</summary>
    public override bool IsSpeedUp(int column, SpinResult? result) => false;

    /// <summary>The cells have just been laid out: their bombs burn already.</summary>
    public override void ResetResult(SpinResult result)
    {
        base.ResetResult(result);
        ShowBomb(result, first: null);
    }

    public override void DoSomeThingWithResultSymbols(SpinResult? spinResult, ItemImage symbol)
    {
    }

    public override void OnStoped(SpinResult? result)
    {
        if (result is not null)
        {
            ShowBomb(result, "zhadan_1x1_appear");
        }
        base.OnStoped(result);
    }

    protected override void Dress(Image image, Item item)
    {
    }

    /// <summary>Nothing special passes by once the cell knows what it stops on.</summary>
    protected override Item GetPassingItem()
    {
        var item = Session.GetCurThemeResultBuilder().RandomItem(GetColumn());
        return _SpinResult is not null && item.symbol.ItemID is Scatter or DizeDerur.Bonus or FirstPlain
            ? new Item(GetSymbol(Filler))
            : item;
    }

    protected override IEnumerable<Position> FindBonusCells(SpinResult result) =>
        result.FindItemPositions(DizeDerur.Bonus);

    private void ShowBomb(SpinResult result, string? first)
    {
        var cell = new Position(GetColumn(), ResultRow);
        if (result.GetSymbol(cell).ItemID == DizeDerur.Bonus && ResultItemImage is { } symbol)
        {
            Mine.AddBonusGroup(new BonusGroup(cell), first);
            symbol.Image.Enabled = false;
        }
    }
}
