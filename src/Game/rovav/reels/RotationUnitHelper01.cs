/*
 * Decides from a spin's result whether a reel runs faster before it stops and which scatter sound
 * goes with its landing. Both answers rest on one count, the unbroken run of scatter columns from
 * the left, taken anew on each call.
 */
namespace VELKRovav;

/// <summary>A scatter counts while every column to its left holds one.</summary>
public class RotationUnitHelper01 : IRotationUnitHelper
{
    public virtual int GetLeastCount() => 3;

    public virtual bool IsAdjacent() => true;

    public virtual bool IsScatter(int itemId) => itemId == 0;

    public virtual int CountScatter(List<Item> itemList) => itemList.Count(item => IsScatter(item.symbol.ItemID));

    /// <summary>
    /// Column 2 needs scatters in columns 0 and 1 (2 &gt;= 2); after a gap at column 2 the count
    /// stays 2, so column 3 fails.
    /// </summary>
    public virtual bool IsSpeedUp(SpinResult? result, int column) =>
        result is not null
        && !IsColumnNeverSpeedUp(result, column)
        && column >= GetLeastCount() - 1
        && CountLeadingColumns(result) >= column;

    public virtual string? GetScatterSound(SpinResult? spinResult, int column) =>
        spinResult is not null && CountLeadingColumns(spinResult) > column ? $"scatter_{column + 1}" : null;

    public virtual string? GetFastStopScatterSound(SpinResult? spinResult)
    {
        if (spinResult is null)
        {
            return null;
        }
        int count = CountLeadingColumns(spinResult);
        // Null for no run and also for a run across all columns: of five, 1 to 4 give a name.
        return count > 0 && count < ThemeConfigPool.GetCurrentConfig()!.Columns ? $"scatter_{count}" : null;
    }

    public virtual bool IsColumnNeverSpeedUp(SpinResult result, int column) => false;

    /// <summary>How many columns from the left hold a scatter without a gap.</summary>
    private int CountLeadingColumns(SpinResult result)
    {
        int columns = ThemeConfigPool.GetCurrentConfig()!.Columns;
        int count = 0;
        // The bound is tested first, so no column past the last is requested.
        while (count < columns && CountScatter(result.GetItemList(count)) > 0)
        {
            count++;
        }
        return count;
    }
}
