/*
 * Adds the family's bonus symbols to a reel column in three steps. CreateSymbolGroup decorates
 * bonus symbols as they are made, DoSomeThingWithResultSymbols puts the result's features on this
 * column's symbols, and OnStoped hands the stopped bonus symbols to the family's UI for their
 * frames. Each step also runs the base class's own work.
 */
using System.Collections;
using System.Numerics;

namespace VELKRovav;

/// <summary>A column whose bonus symbols carry values and stop in frames of lightning.</summary>
public class RaraderirUzavClassicRotationUnit : HoldClassicRotationUnit
{
    public override void CalculateX2SpeedFrameScale() => x2SpeedFrameScale = new Vector2(1, .925f);

    public override IEnumerator PlaySpeedUpAnimation() => MirroredSpeedUp.Play(this);

    public override List<ItemImage> CreateSymbolGroup(GameObject panel, List<Item> itemList)
    {
        var symbols = base.CreateSymbolGroup(panel, itemList);
        foreach (var symbol in symbols)
        {
            if (RaraderirUzavSymbols.IsBonus(symbol.Item))
            {
                // No feature is passed here; the values follow with the result.
                RaraderirUzavSymbols.DrawBonusFeature(symbol.Image.GameObject);
            }
        }
        return symbols;
    }

    public override void DoSomeThingWithResultSymbols(SpinResult? spinResult, List<ItemImage> symbolList)
    {
        if (spinResult is HoldSpinResult { Bonus_Count: not 0 } result)
        {
            foreach (var feature in result.GetColumnBonusFeature(GetColumn()))
            {
                // The feature's row is the index into the list; a row outside it is skipped.
                if (symbolList.ElementAtOrDefault(feature.position.Row) is { } symbol)
                {
                    RaraderirUzavSymbols.CreateBuonus_Up(symbol.Image.GameObject, feature);
                }
            }
        }
        base.DoSomeThingWithResultSymbols(spinResult, symbolList);
    }

    public override void OnStoped(SpinResult? result)
    {
        base.OnStoped(result);
        if (FindItemImageList(BonusId) is { Count: > 0 } bonuses)
        {
            // Runs before the frames are requested, and only when the column holds a bonus symbol.
            OnFramed();
            RaraderirUzavUI.Instance?.FixedElectrc(bonuses);
        }
    }

    /// <summary>The column has stopped with bonus symbols.</summary>
    protected virtual void OnFramed()
    {
    }
}
