/*
 * Dresses the fish of a column in two steps: symbols get a random value when they are created, and
 * those of the result then get the one from the spin result. When the spin has hit a respin, the
 * same features are also handed to DuvidazOdorHelper for the series. The class also adds the
 * landing of the fish, their sound and the flame of a faster turn.
 */
using System.Collections;
using System.Numerics;
using VELKCom;

namespace VELKRovav.duvidazodor;

/// <summary>A column, under which a flame burns while it turns faster.</summary>
public class DuvidazOdorClassicRotationUnit : ClassicRotationUnit
{
    private const string BonusDrop = "bonus_drop";

    public override List<ItemImage> CreateSymbolGroup(GameObject panel, List<Item> itemList)
    {
        var symbols = base.CreateSymbolGroup(panel, itemList);
        symbols.ForEach(symbol => TwinFish.CreateRandomBonusText(symbol.Image, symbol.Item));
        return symbols;
    }

    public override void DoSomeThingWithResultSymbols(SpinResult? spinResult, List<ItemImage> symbolList)
    {
        // A result that is not a HoldSpinResult, or has no features for this column, gives an
        // empty list.
        foreach (var feature in (spinResult as HoldSpinResult)?.GetColumnBonusFeature(current_column) ?? [])
        {
            // A row outside the list draws nothing, but its feature can still reach the helper
            // below.
            if (symbolList.ElementAtOrDefault(feature.position.Row) is { } fish)
            {
                TwinFish.CreateBonusGroup(fish, feature);
            }
            if (ThemeSession.Instance.IsHitRespin())
            {
                DuvidazOdorHelper.Instance?.AddbonusFeature(feature);
            }
        }
        base.DoSomeThingWithResultSymbols(spinResult, symbolList);
    }

    public override void PlayAppearAnimation()
    {
        base.PlayAppearAnimation();
        FindItemImageList(Constants.ITEM_BONUS_ID).ForEach(TwinFish.Land);
    }

    /// <summary>
    /// The base's sound goes first, so the fish are heard only when it has none for this column.
    /// </summary>
    public override string? GetLandSound(SpinResult spinResult) =>
        base.GetLandSound(spinResult)
            ?? (spinResult.GetItemList(current_column).Exists(TwinFish.IsFish) ? BonusDrop : null);

    /// <summary>
    /// Looks through all columns and not just this one, as they land together on a fast stop.
    /// </summary>
    public override string? GetFastStopLandSound(SpinResult spinResult) =>
        base.GetFastStopLandSound(spinResult)
        ?? (spinResult.ItemList.Exists(column => column.Exists(TwinFish.IsFish)) ? BonusDrop : null);

    public override IEnumerator PlaySpeedUpAnimation()
    {
        const float seconds = 2;
        float drop = themeConfig.UI.view_ports.Height - 15;
        // The effect hangs on the column's parent, so its place starts from the column's own: with
        // a view port 400 high it lies 385 lower. It lives as long as the wait below.
        DuvidazOdorAssets.AddEffect("jiasuzhuan", GameObject.Parent, seconds,
            GameObject.Position - new Vector2(0, drop));
        yield return Wait.Seconds(seconds);
    }
}
