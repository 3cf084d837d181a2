/*
 * Dresses the symbols of one cell in a series and reacts when a bonus symbol lands there.
 * ResetSymbol gives a passing symbol its sample value or its shade. With a result,
 * DoSomeThingWithResultSymbols draws the server's value and adds the feature to the theme
 * utility's list, which the settlement later walks. OnStoped plays the landing sound and asks the
 * screen for a lightning frame.
 */
using System.Collections;

namespace VELKRovav;

/// <summary>A cell of a series: shaded until a bonus symbol lands in it, which it hands to the settlement.</summary>
public class RaraderirUzavGridRotationUnit : HoldGridRotationUnit
{
    /// <summary>Lies under the symbols, since a cell that starts shows its ground for a moment.</summary>
    private static readonly Color Shade = new(0, 0, 0, .7f);

    protected override void OnCreate()
    {
        base.OnCreate();
        // An Image already on the object is reused, and it ignores touches so that the shade does
        // not take the player's taps.
        var ground = GameObject.GetOrAdd<Image>();
        (ground.Color, ground.IsTouchable) = (Shade, false);
    }

    public override IEnumerator PlaySpeedUpAnimation()
    {
        yield break;
    }

    public override void PlayAppearAnimation()
    {
    }

    public override void ResetSymbol(Image image, Item item)
    {
        base.ResetSymbol(image, item);
        if (RaraderirUzavSymbols.IsBonus(item))
        {
            RaraderirUzavSymbols.DrawBonusFeature(image.GameObject);
        }
        else
        {
            RaraderirUzavSymbols.DrawEachItemMask(image, item);
        }
    }

    public override void DoSomeThingWithResultSymbols(SpinResult? spinResult, ItemImage symbol)
    {
        // Without a hold result, with a Bonus_Count of 0, or with no feature at this cell's
        // position, nothing is drawn or listed.
        if (spinResult is HoldSpinResult { Bonus_Count: not 0 } result
            && result.FindFeature(current_pos) is { } feature)
        {
            RaraderirUzavSymbols.CreateBuonus_Up(symbol.Image.GameObject, feature);
            RaraderirUzavThemeUtility.Current?.AddBonusFeatures(feature);
        }
        base.DoSomeThingWithResultSymbols(spinResult, symbol);
    }

    public override void OnStoped(SpinResult? result)
    {
        base.OnStoped(result);
        if (ResultItemImage is { } symbol && RaraderirUzavSymbols.IsBonus(symbol.Item))
        {
            RovavSoundPlayer.Instance?.Play("lightning_frame");
            RaraderirUzavUI.Instance?.FixedElectrc([symbol]);
        }
    }
}
