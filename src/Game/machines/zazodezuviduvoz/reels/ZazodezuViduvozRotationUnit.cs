/*
 * Fills one reel with symbols, puts values on its bonus symbols and decides what is heard and seen
 * when it lands. Bonus symbols that pass by get a random amount, while those of a result get their
 * label from the spin's bonus features. Sound and animation both ask IsHeld, and through it the
 * play bar, so that cells already covered by a held copy stay quiet.
 */
using VELKCom;

namespace VELKRovav.zazodezuviduvoz;

/// <summary>
/// A column with a value on each bonus symbol. Those that are held land without a sound and without a move.
/// </summary>
public class ZazodezuViduvozRotationUnit : ClassicRotationUnit
{
    private const int bonus = Constants.ITEM_BONUS_ID;

    /// <summary>Room beside the symbols, so that the panel doesn't cut their animations off.</summary>
    private const int Reserve = 100;

    public override List<ItemImage> CreateRandomSymbolGroup(GameObject panel) =>
        ZazodezuViduvozRotationUnitHelper.IsBonusColumn(GetColumn())
            ? CreatSymbolGroupFullColum(panel, bonus)
            : base.CreateRandomSymbolGroup(panel);

    /// <summary>Bonus symbols that pass by show the bet or its double.</summary>
    public override List<ItemImage> CreateSymbolGroup(GameObject panel, List<Item> itemList)
    {
        ReservedSize = Reserve;
        var images = base.CreateSymbolGroup(panel, itemList);
        foreach (var image in images)
        {
            if (image.Item.symbol.ItemID == bonus)
            {
                // The upper bound is exclusive, so the factor is 1 or 2: a total bet of 500 shows
                // 500 or 1000.
                ZazodezuViduvozAssets.DrawCoins(image.Image.GameObject,
                    ThemeSession.Instance.TotalBets * Chance.Next(1, 3));
            }
        }
        return images;
    }

    public override void DoSomeThingWithResultSymbols(SpinResult? spinResult, List<ItemImage> symbolList)
    {
        if (spinResult is HoldSpinResult { Bonus_Count: > 0 } result)
        {
            foreach (var feature in result.GetColumnBonusFeature(GetColumn()))
            {
                // A row beyond the list yields null, and that feature is skipped.
                if (symbolList.ElementAtOrDefault(feature.position.Row) is { } symbol)
                {
                    ZazodezuViduvozAssets.DrawLabel(symbol.Image.GameObject, feature);
                }
            }
        }
        base.DoSomeThingWithResultSymbols(spinResult, symbolList);
    }

    /// <summary>
    /// The base sound goes first, and this one is only the fallback. With bonuses in rows 0 and 2
    /// and only row 0 held it still sounds; with both held the result is null.
    /// </summary>
    public override string? GetLandSound(SpinResult spinResult) => base.GetLandSound(spinResult)
        ?? (spinResult.FindItemPositions(bonus)
            .Exists(cell => cell.Column == GetColumn() && !IsHeld(cell.Row)) ? "bonus_land" : null);

    public override void PlayAppearAnimation()
    {
        if (ThemeSession.Instance.FixedRotationGroups.Contains(GetColumn()))
        {
            return;
        }
        // Without a scatter sound for this column its scatters don't animate either, so ear and
        // eye follow one rule. Other symbols don't depend on it.
        bool scattersCount = helper.GetScatterSound(_SpinResult, GetColumn()) is not null;
        foreach (var image in GetItemImageList())
        {
            if (!IsHeld(image.Row) && (scattersCount || !helper.IsScatter(image.Item.symbol.ItemID)))
            {
                SymbolAnimationBuilder.BuildSymbolApperAnimation(image)?.Play(.5f, 0, 1);
            }
        }
    }

    /// <summary>
    /// Without this machine's play bar the comparison gives false, so no cell counts as held.
    /// </summary>
    private bool IsHeld(int row) =>
        ZazodezuViduvozPlayBarUIController.Instance?.IsHeld(new Position(GetColumn(), row)) == true;
}
