/*
 * Speeds a column up when the base asks for it or when the columns before it hold more than three
 * fish.
 */
namespace VELKRovav.duvidazodor;

/// <summary>Many fish build tension too, not only scatters.</summary>
public class DuvidazOdorRotationUnitHelper : RotationUnitHelper02
{
    private const int ManyFish = 3;

    /// <summary>
    /// Fish of 2, 1 and 1 in the first three columns speed up column 3, but 2, 1 and 0 don't.
    /// Without a result the comparison is false.
    /// </summary>
    public override bool IsSpeedUp(SpinResult? result, int column) =>
        base.IsSpeedUp(result, column) || result?.ItemList.Take(column).Sum(GetBonusCount) > ManyFish;

    private static int GetBonusCount(List<Item> items) => items.Count(TwinFish.IsFish);
}
