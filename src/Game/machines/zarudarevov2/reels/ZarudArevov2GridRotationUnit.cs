/*
 * Runs one cell of the series grid, from the symbols that pass to the pearl that stays.
 * ReplaceItem swaps ordinary symbols for their dimmed pictures, and Dress scales each picture and
 * gives passing pearls a random label. When the result arrives, DoSomeThingWithResultSymbols draws
 * the true prize found by FindFeature; OnStoped and PlayAppearAnimation then show the landing.
 * Most steps act only if ResultItemImage is a pearl.
 */
using System.Numerics;
using VELKCom;

namespace VELKRovav.zarudarevov2;

/// <summary>A cell of a series. Only pearls are bright in it.</summary>
public class ZarudArevov2GridRotationUnit : ReplacingGridRotationUnit
{
    /// <summary>A symbol's dimmed picture has an id higher by so much.</summary>
    public const int DimShift = 12;

    private const int JackpotShare = 30;

    /// <summary>
    /// Only names for passing pearls; a real prize comes from the result through DrawPrize.
    /// </summary>
    private static readonly string[] PassingJackpots = ["mini", "minor", "major"];

    private static ZarudArevov2PlayBarUIController? PlayBar => ZarudArevov2PlayBarUIController.Instance;

    public override void Init()
    {
        base.Init();
        // InitBurning looks at the cell half a second later, and does nothing if there is no image
        // by then or it isn't a pearl.
        CallLater(InitBurning, .5f);
    }

    /// <summary>The last free cell turns like the others.</summary>
    public override bool IsSpeedUp(int column, SpinResult? result) => false;

    public override void ReplaceItem(ref Item item)
    {
        // Id 3 becomes 15, while 15 is past the limit and stays, so an item that is already dimmed
        // isn't shifted twice. Pearls keep their id, which the checks for ITEM_BONUS_ID elsewhere
        // in the class rely on.
        if (item.symbol.ItemID is < DimShift and not Constants.ITEM_BONUS_ID)
        {
            item = new Item(GetSymbol(item.symbol.ItemID + DimShift));
        }
    }

    public override void DoSomeThingWithResultSymbols(SpinResult? spinResult, ItemImage symbol)
    {
        // Finds something only if the result lists a pearl for this very cell; otherwise the label
        // is left alone.
        if (FindFeature(spinResult) is { } feature)
        {
            ZarudArevov2Assets.DrawPrize(symbol.Image.GameObject, feature);
        }
        base.DoSomeThingWithResultSymbols(spinResult, symbol);
        // Only a pearl in an open row gets the effect and the sound; behind a slab it lands
        // silently.
        if (symbol.Item.symbol.ItemID == Constants.ITEM_BONUS_ID && PlayBar?.IsOpen(current_pos.Row) == true)
        {
            ZarudArevov2Assets.AddEffect("chuxian", symbol.Image.GameObject);
            RovavSoundPlayer.Instance?.Play("bonus_land");
        }
    }

    /// <summary>
    /// Each pearl that lands lights the frames of all that the result brings. Once all cells stand, they only burn.
    /// </summary>
    public override void OnStoped(SpinResult? result)
    {
        if (ResultItemImage?.Item.symbol.ItemID == Constants.ITEM_BONUS_ID && result is ZarudArevov2SpinResult spin)
        {
            spin.Bonus_Feature.ForEach(LightFrame);
        }
        base.OnStoped(result);
    }

    public override void PlayAppearAnimation()
    {
        if (ResultItemImage?.Item.symbol.ItemID == Constants.ITEM_BONUS_ID)
        {
            ZarudArevov2Assets.Land(ResultItemImage);
        }
    }

    /// <summary>Cells that still turn show something else.</summary>
    private static void LightFrame(BonusFeature feature)
    {
        // The pattern also fails on a missing controller or image, so a cell that can't be read is
        // passed over.
        if (RotationController.Instance?.GetItemImage(
            feature.position) is { Item.symbol.ItemID: Constants.ITEM_BONUS_ID } pearl)
        {
            ZarudArevov2Assets.PlayOnceLanded(pearl, "item_frame");
        }
    }

    protected override void Dress(Image image, Item item)
    {
        image.GameObject.Scale = new Vector2(ZarudArevov2ClassicRotationUnit.SymbolScale);
        if (item.symbol.ItemID == Constants.ITEM_BONUS_ID)
        {
            CreatPearlLabelRandom(image.GameObject);
        }
    }

    /// <summary>
    /// The pearl the result lists at this cell's position, or null when there is none or the result
    /// is of another kind.
    /// </summary>
    private BonusFeature? FindFeature(SpinResult? result) =>
        result is ZarudArevov2SpinResult { Bonus_Count: > 0 } spin
            ? spin.Bonus_Feature.Find(feature => feature.position == current_pos)
            : null;

    private void InitBurning()
    {
        if (ResultItemImage?.Item.symbol.ItemID == Constants.ITEM_BONUS_ID)
        {
            ZarudArevov2Assets.Burn(ResultItemImage);
        }
    }

    private static void CreatPearlLabelRandom(GameObject parent)
    {
        // Roughly 30 of 100 passing pearls show a jackpot's name. The others show one to four
        // times the bet, as the upper bound is left out: with a bet of 100, that is 100 to 400.
        if (Chance.Next(100) < JackpotShare)
        {
            ZarudArevov2Assets.DrawJackpot(parent, Chance.Pick(PassingJackpots));
        }
        else
        {
            ZarudArevov2Assets.DrawCoins(parent, ThemeSession.Instance.TotalBets * Chance.Next(1, 5));
        }
    }
}
