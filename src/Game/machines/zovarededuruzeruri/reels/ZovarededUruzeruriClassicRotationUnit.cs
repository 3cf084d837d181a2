/*
 * Turns one column and labels its headlamps. Symbols get random values when they are created, and
 * those that land get the values of the result's features instead. The unit also decides whether a
 * landing headlamp is heard, from the headlamps and scatters of the columns before the last.
 */
using System.Collections;
using System.Numerics;
using VELKCom;
using static VELKRovav.zovarededuruzeruri.ZovarededUruzeruriSymbols;

namespace VELKRovav.zovarededuruzeruri;

/// <summary>
/// A column whose headlamps carry values. They are heard landing for as long as they can still start a series.
/// </summary>
public class ZovarededUruzeruriClassicRotationUnit : HoldClassicRotationUnit
{
    private const float SpeedUpSeconds = 2.7f;

    /// <summary>
    /// So many headlamps before the last column keep the hope alive; a giant one counts for its three columns.
    /// </summary>
    private const int HopefulCount = 3;

    private static ZovarededUruzeruriLabels Labels => ZovarededUruzeruriHelper.Instance!.Labels;

    /// <summary>
    /// Zero-based: with five columns this is 3.
    /// </summary>
    private int NextToLast => themeConfig.Columns - 2;

    public override void CalculateX2SpeedFrameScale() => x2SpeedFrameScale = Vector2.One;

    public override List<ItemImage> CreateSymbolGroup(GameObject panel, List<Item> itemList)
    {
        var symbols = base.CreateSymbolGroup(panel, itemList);
        foreach (var symbol in symbols)
        {
            if (IsBonus(symbol.Item))
            {
                Labels.DrawRandomBonus(symbol.Image.GameObject, current_column);
            }
        }
        return symbols;
    }

    public override void DoSomeThingWithResultSymbols(SpinResult? spinResult, List<ItemImage> symbolList)
    {
        // A result without headlamps, or of another type, leaves the labels as they are.
        if (spinResult is HoldSpinResult { Bonus_Count: not 0 } result)
        {
            foreach (var symbol in symbolList.Where(symbol => IsBonus(symbol.Item)))
            {
                // The random label has to go first, or it would stay beneath the real one. A
                // headlamp for which the result has no feature ends up without a label.
                BonusLabels.Clear(symbol.Image.GameObject);
                if (result.FindFeature(new Position(current_column, symbol.Row)) is { } feature)
                {
                    Labels.CreateBuonusCoinsAndJackpot(feature, symbol.Image.GameObject, current_column);
                }
            }
        }
        base.DoSomeThingWithResultSymbols(spinResult, symbolList);
    }

    public override IEnumerator PlaySpeedUpAnimation()
    {
        ZovarededUruzeruriHelper.Instance?.CreateSpeedUpDarkPanel();
        GameObject.SetAsLastSibling();
        SpeedUpFrame.ShowParticles(
            this, ZovarededUruzeruriHelper.Prefix + "particles__prefabs__speed", lift: 5, SpeedUpSeconds);
        // The routine ends at once, so waiting for it does not hold anything up for the length of
        // the particles.
        yield break;
    }

    /// <summary>Only what is heard landing makes a show of it.</summary>
    public override void PlayAppearAnimation()
    {
        string? sound = _SpinResult is null ? null : GetLandSound(_SpinResult);
        if (string.IsNullOrEmpty(sound))
        {
            return;
        }
        // The sound picks the kind of symbol: for BonusLand headlamps of both sizes play, for any
        // other sound only scatters of ordinary size.
        bool isBonus = sound == BonusLand;
        foreach (var symbol in GetItemImageList())
        {
            if (isBonus ? IsBonus(symbol.Item) : symbol.Item.symbol.ItemID == Constants.ITEM_SCATTER_ID)
            {
                SymbolAnimationBuilder.BuildSymbolApperAnimation(symbol)?.Play(.5f, 0, 1);
            }
        }
    }

    public override string? GetBonusSound(SpinResult result, int column)
    {
        // With five columns, columns 0 to 2 pass this test in any case, while 3 and 4 pass only if
        // the count for column 3 reaches 3.
        bool canStart = column < NextToLast || GetBonusCount(NextToLast, result) >= HopefulCount;
        return canStart && CountInColumn(result, column) > 0 && !HasManyScatters(result) ? BonusLand : null;
    }

    /// <summary>
    /// The giant headlamp adds 3 once, however many cells of the column hold it, and so reaches
    /// HopefulCount alone.
    /// </summary>
    protected override int CountInColumn(SpinResult result, int column) =>
        base.CountInColumn(result, column) + (result.IsHaveItemInColumn(column, BONUS_ID_2) ? HopefulCount : 0);

    /// <summary>The scatters then have the say.</summary>
    private bool HasManyScatters(SpinResult result)
    {
        // The last column is left out. One giant scatter is enough here, or two ordinary ones, in
        // the same column or in different ones.
        int[] columns = [.. Enumerable.Range(0, NextToLast + 1)];
        return columns.Any(column => result.IsHaveItemInColumn(column, SCATTER_ID_2))
            || columns.SelectMany(result.GetItemList)
                .Count(item => item.symbol.ItemID == Constants.ITEM_SCATTER_ID) > 1;
    }
}
