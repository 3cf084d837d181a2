/*
 * Dresses the bonus symbols of one column at three moments: when a group of symbols is created,
 * when the rotation starts, and when the server's result lands. The pictures and the record of
 * landed features are kept by the shared RaviduDudi instance, so all columns work on the same
 * state.
 */
namespace VELKRovav;

/// <summary>A column whose bonus symbols pass by with sample values, and land with the server's.</summary>
public class RaviduDudiClassicRotationUnit : HoldClassicRotationUnit
{
    protected static RaviduDudi Family => RaviduDudi.Instance!;

    protected override int BonusId => Family.GetCurrentBonusId();

    public override List<ItemImage> CreateSymbolGroup(GameObject panel, List<Item> itemList)
    {
        var symbols = base.CreateSymbolGroup(panel, itemList);
        foreach (var symbol in symbols)
        {
            Family.ReplaceBonus(symbol.Image, symbol.Item);
            Family.CreateSymbolUp(symbol.Image, symbol.Item.symbol.ItemID);
        }
        return symbols;
    }

    /// <summary>The bonus id may have changed since the symbols were drawn.</summary>
    public override void OnRotationStarted()
    {
        base.OnRotationStarted();
        // A panel that has no symbols yet may be null and is skipped.
        foreach (var symbol in ItemImageListArray.SelectMany(panel => panel ?? []))
        {
            Family.ReplaceBonus(symbol.Image, symbol.Item);
        }
    }

    /// <summary>
    /// The symbols get their values before the base handles them. A null result, or one of another
    /// type, goes to the base alone.
    /// </summary>
    public override void DoSomeThingWithResultSymbols(SpinResult? spinResult, List<ItemImage> symbolList)
    {
        if (spinResult is RaviduDudiSpinResult result)
        {
            CreateFeatureBonus(result, symbolList);
        }
        base.DoSomeThingWithResultSymbols(spinResult, symbolList);
    }

    /// <summary>
    /// A result without bonus symbols leaves the column as it is.
    /// </summary>
    public virtual void CreateFeatureBonus(RaviduDudiSpinResult result, List<ItemImage> symbols)
    {
        if (result.Bonus_Count != 0)
        {
            DressLanded(result, symbols);
        }
    }

    /// <summary>
    /// The feature's row is used as the index in the column's symbols; a row outside the list is
    /// ignored.
    /// </summary>
    protected static void Dress(List<ItemImage> symbols, BonusFeature feature)
    {
        if (symbols.ElementAtOrDefault(feature.position.Row) is { } symbol)
        {
            Family.CreateBuonus_Up(symbol, feature, questionmark: true);
        }
    }

    /// <summary>Those that start a series are recorded as well.</summary>
    protected void DressLanded(RaviduDudiSpinResult result, List<ItemImage> symbols)
    {
        foreach (var feature in result.GetColumnBonusFeature(GetColumn()))
        {
            Dress(symbols, feature);
            // With respins left, the feature is recorded with the family; at 0 it is only dressed.
            if (result.RespinLeft > 0)
            {
                Family.AddbonusFeature(feature);
            }
        }
    }
}
