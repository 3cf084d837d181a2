/*
 * Builds the symbols of one reel column and gives coins their look, first at random while the reel
 * turns and then from the result. CreateSymbolGroup swaps ids before the images are made, and
 * DoSomeThingWithResultSymbols draws the real values on them. When the column stops, its wilds are
 * sent to the play bar, and the landing sounds are chosen by how many columns hold coins.
 */
using static VELKRovav.zoreravaradaru.ZorerAvarAdaru;

namespace VELKRovav.zoreravaradaru;

/// <summary>A column whose coins have values, and whose wilds go into the bowl.</summary>
public class ZorerAvarAdaruClassicRotationUnit : ClassicRotationUnit
{
    private const int Wild = 1;

    /// <summary>What a symbol's id and that of its dimmed form differ by.</summary>
    private const int Dimming = 8;

    private static ZorerAvarAdaru Machine => Instance!;

    /// <summary>
    /// For a result the list is the result's own column, which then tells gold coins from red ones.
    /// </summary>
    public override List<ItemImage> CreateSymbolGroup(GameObject panel, List<Item> itemList)
    {
        // Has to come before the base call, which makes the images from this list.
        ReplaceItemList(itemList);
        var symbols = base.CreateSymbolGroup(panel, itemList);
        foreach (var symbol in symbols)
        {
            switch (symbol.Item.symbol.ItemID)
            {
                case CoinId:
                    Machine.DrawRandomFeature(symbol.Image);
                    break;
                case GoldCoinId:
                    Machine.DrawGoldCoinsFeature(symbol.Image);
                    break;
            }
        }
        return symbols;
    }

    public override void DoSomeThingWithResultSymbols(SpinResult? spinResult, List<ItemImage> symbolList)
    {
        base.DoSomeThingWithResultSymbols(spinResult, symbolList);
        if (spinResult is ZorerAvarAdaruSpinResult result)
        {
            foreach (var feature in result.GetColumnBonusFeature(GetColumn()))
            {
                // The row serves as index, so symbolList has to hold the column's symbols in row
                // order from 0.
                Machine.DrawResultFeature(symbolList[feature.position.Row], feature);
            }
        }
    }

    public override void OnStoped(SpinResult? result)
    {
        base.OnStoped(result);
        foreach (var wild in result is null ? [] : FindItemImageList(Wild))
        {
            ZorerAvarAdaruPlayBarUIController.Instance?.PlayAgateCollectAni(wild.Row * themeConfig.Columns
                + GetColumn() + 1);
        }
    }

    /// <summary>
    /// The base sound goes first, and an empty one counts as none. A column with neither that nor a
    /// coin returns null.
    /// </summary>
    public override string? GetLandSound(SpinResult spinResult) =>
        base.GetLandSound(spinResult) is { Length: > 0 } scatter ? scatter
        : HoldsCoin(spinResult, GetColumn()) ? GetCoinSound(spinResult)
        : null;

    public override string? GetFastStopLandSound(SpinResult spinResult) =>
        CountColumns(spinResult, themeConfig.Columns) > 0
            ? GetCoinSound(spinResult)
            : base.GetFastStopLandSound(spinResult);

    private static void ReplaceItemList(List<Item> itemList)
    {
        var dimmed = GetCurrentNormalItemList();
        for (int row = 0; row < itemList.Count; row++)
        {
            int id = itemList[row].symbol.ItemID;
            // The coin test comes first, so in free spins a coin turns gold whatever the dimmed
            // list holds. Otherwise a listed id moves up by 8, such as 3 to 11, and the rest stay.
            int shown = id == CoinId && IsPlayingFree ? GoldCoinId : dimmed.Contains(id) ? id + Dimming : id;
            if (shown != id)
            {
                // Puts a new item into the caller's list, which is how the change reaches the
                // result.
                itemList[row] = new Item(RovavResourcesLoader.GetSymbol(shown));
            }
        }
    }

    /// <summary>
    /// Both ids are tested because ReplaceItemList may already have turned the result's coins to
    /// gold.
    /// </summary>
    private static bool HoldsCoin(SpinResult result, int column) =>
        result.IsHaveItemInColumn(column, CoinId) || result.IsHaveItemInColumn(column, GoldCoinId);

    private static int CountColumns(SpinResult result, int columns) =>
        Enumerable.Range(0, columns).Count(column => HoldsCoin(result, column));

    /// <summary>It rises from column to column.</summary>
    private string GetCoinSound(SpinResult result) =>
        (IsPlayingFree ? "free_gold_land_" : "red_land_") + CountColumns(result, GetColumn() + 1);
}
