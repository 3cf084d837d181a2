/*
 * Swaps symbols by id before they are shown, and gives fish either a random value in passing or
 * the one from the result. Each feature found for a cell goes to DuvidazOdorHelper as well, here
 * without asking whether a respin was hit.
 */
namespace VELKRovav.duvidazodor;

/// <summary>A cell of a series, which shows only fish and four calm symbols.</summary>
public class DuvidazOdorGridRotationUnit : ReplacingGridRotationUnit
{
    private const int FirstCalmId = 12;
    private const int CalmSymbols = 4;

    /// <summary>A high symbol's calm twin has an id that is so much higher.</summary>
    private const int CalmOffset = 9;

    public override bool IsSpeedUp(int column, SpinResult? result) => false;

    public override void ReplaceItem(ref Item item)
    {
        int id = item.symbol.ItemID;
        // Ids 3 to 6 have a fixed twin, so 3 becomes 12 and 6 becomes 15. Ids 0, 1 and 7 to 11
        // have none and get a random calm one, counted from 12. Others, such as 2 or an id that is
        // calm already, stay.
        int shown = id switch
        {
            >= 3 and <= 6 => id + CalmOffset,
            0 or 1 or (>= 7 and <= 11) => FirstCalmId + Chance.Next(CalmSymbols),
            _ => id,
        };
        // An unchanged id keeps its Item, and only a swapped one gets a new object.
        item = shown == id ? item : new Item(GetSymbol(shown));
    }

    public override void DoSomeThingWithResultSymbols(SpinResult? spinResult, ItemImage symbol)
    {
        if ((spinResult as HoldSpinResult)?.FindFeature(current_pos) is { } feature)
        {
            TwinFish.CreateBonusGroup(symbol, feature);
            DuvidazOdorHelper.Instance?.AddbonusFeature(feature);
        }
        base.DoSomeThingWithResultSymbols(spinResult, symbol);
    }

    public override void PlayAppearAnimation()
    {
        base.PlayAppearAnimation();
        if (ResultItemImage is { } symbol && TwinFish.IsFish(symbol.Item))
        {
            TwinFish.Land(symbol);
        }
    }

    protected override void Dress(Image image, Item item) => TwinFish.CreateRandomBonusText(image, item);

    protected override string GetSoundOf(Position cell) => "bonus_drop";
}
