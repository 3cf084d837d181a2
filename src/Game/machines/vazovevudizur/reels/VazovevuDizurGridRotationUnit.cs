/*
 * Decides how one grid cell shows its symbols, through hooks that the base unit calls. Bonus items
 * are turned into the red diamond before and while they are drawn, and other symbols get a dark
 * picture over them. When a cell stops on a bonus, its picture moves to a layer of the play bar.
 * The landing sounds depend on the BonusFeatures of the result.
 */
namespace VELKRovav.vazovevudizur;

/// <summary>A cell of a series: dark until a diamond lands in it, which then stays above the others.</summary>
public class VazovevuDizurGridRotationUnit : HoldGridRotationUnit
{
    private const float SpeedRate = 1.2f;

    public override bool IsSpeedUp(int column, SpinResult? result) => false;

    public override void ReplaceItem(ref Item item)
    {
        if (VazovevuDizur.IsBonus(item))
        {
            item = new Item(GetSymbol(VazovevuDizur.RedId));
        }
    }

    public override void ResetSymbol(Image image, Item item)
    {
        base.ResetSymbol(image, item);
        if (VazovevuDizur.IsBonus(item))
        {
            ImageHelper.ReplaceSprite(image, GetSymbolSprite(VazovevuDizur.RedId));
        }
        if (item.symbol.ItemID != VazovevuDizur.RedId)
        {
            var shade = RovavPrefabs.SpareImage(image.GameObject);
            ImageHelper.ReplaceSprite(shade,
                RovavResourcesLoader.GetSprite(VazovevuDizur.Prefix + "base__respin__respin_dark"));
            shade.SetNativeSize();
        }
    }

    public override void DoSomeThingWithResultSymbols(SpinResult? spinResult, ItemImage symbol)
    {
        if (spinResult is not null)
        {
            VazovevuDizur.DrawBonus(symbol);
        }
    }

    /// <summary>
    /// The world place is kept, so the diamond doesn't jump when its parent changes from the cell
    /// to view_4.
    /// </summary>
    public override void OnStoped(SpinResult? result)
    {
        base.OnStoped(result);
        if (ResultItemImage is { } symbol && VazovevuDizur.IsBonus(symbol.Item))
        {
            symbol.Image.GameObject.SetParent(PlayBarUIController.Instance?.view_4, keepWorldPlace: true);
        }
    }

    public override string? GetFastBonusSound(SpinResult result) =>
        ((VazovevuDizurSpinResult)result).BonusFeatures.Count > 0 ? "bonus_land_in" : base.GetFastBonusSound(result);

    protected override void OnCreate()
    {
        base.OnCreate();
        // Multiplies the value in place, so it has to run once per unit: a second pass would give
        // 1.44 times the speed instead of 1.2.
        rotationRules.CONSTANT_SPEED *= SpeedRate;
    }

    /// <summary>No diamond passes by that the reels won't stop on.</summary>
    protected override Item GetPassingItem()
    {
        // While _SpinResult is null a red diamond may pass; once the result is there, the filler
        // symbol takes its place.
        var item = base.GetPassingItem();
        return _SpinResult is not null && item.symbol.ItemID == VazovevuDizur.RedId
            ? new Item(GetSymbol(VazovevuDizur.FillerId))
            : item;
    }

    protected override IEnumerable<Position> FindBonusCells(SpinResult result) => VazovevuDizur.FindBonuses(result);

    /// <summary>A diamond inside the chain sounds unlike one outside.</summary>
    protected override string GetSoundOf(Position cell) =>
        ((VazovevuDizurSpinResult)ThemeSession.Instance.SpinResult!).BonusFeatures.Exists(
            feature => feature.position == cell)
            ? "bonus_land_in"
            : "bonus_land_out";
}
