/*
 * Runs one cell of the respin grid, from the symbols that pass to the one that lands. New and
 * recycled symbols both go through ResetSymbol, which gives a bonus symbol a random label and dims
 * the others. When the result arrives, the label of the real feature is drawn and the feature is
 * handed to the controller. The landing animation and the ring of fire then depend on whether the
 * result symbol is a bonus.
 */
using VELKCom;

namespace VELKRovav.vorozavada;

/// <summary>A cell of a series: all but bonus symbols are dim, and one that lands gets a ring of fire.</summary>
public class VoroZavadaGridRotationUnit : GridRotationUnit
{
    /// <summary>Passing bonus symbols are worth up to so many bets.</summary>
    private const int MostBets = 4;

    private static readonly Color Dim = new(.3f, .3f, .3f);

    private ItemImage? LandedBonus =>
        ResultItemImage is { Item.symbol.ItemID: Constants.ITEM_BONUS_ID } bonus ? bonus : null;

    public override ItemImage CreateRandomSymbolGroup()
    {
        var created = base.CreateRandomSymbolGroup();
        // Sends a fresh symbol through the same step as a recycled one, or it would start undimmed
        // and without a label.
        ResetSymbol(created.Image, created.Item);
        return created;
    }

    public override void ResetSymbol(Image image, Item item)
    {
        base.ResetSymbol(image, item);
        if (item.symbol.ItemID == Constants.ITEM_BONUS_ID)
        {
            VoroZavadaLabels.DrawBonusFeatureRandom(image.GameObject, MostBets);
        }
        else
        {
            image.Color = Dim;
        }
    }

    public override void DoSomeThingWithResultSymbols(SpinResult? spinResult, ItemImage symbol)
    {
        // FindFeature gives null for a cell that won nothing in this result, so only the base step
        // runs there.
        if (spinResult is HoldSpinResult { Bonus_Count: > 0 } result && result.FindFeature(current_pos) is { } feature)
        {
            VoroZavadaController.Instance?.AddbonusFeature(feature);
            VoroZavadaLabels.CreateBuonus_Up(feature, symbol.Image.GameObject);
        }
        base.DoSomeThingWithResultSymbols(spinResult, symbol);
    }

    public override void PlayAppearAnimation()
    {
        if (LandedBonus is { } bonus)
        {
            base.PlayAppearAnimation();
            VoroZavadaLabels.ShowLanding(bonus);
        }
    }

    /// <summary>Every group sounds after a fast stop, not only the last.</summary>
    public override void PlayStopSound()
    {
        if (_SpinResult is { } result)
        {
            bool isFast = rotationRules.stopMode == StopMode.FastStop;
            PlayLanding(isFast ? GetFastStopLandSound(result) : GetLandSound(result));
        }
    }

    public override void OnStoped(SpinResult? result)
    {
        if (LandedBonus is { } bonus)
        {
            // The ring stays until the settlement removes it by the cell's position.
            VoroZavadaAssets.PlaySound("lightning_frame", GameObject);
            VoroZavadaUI.Instance?.BonusFire(bonus);
        }
        base.OnStoped(result);
    }
}
