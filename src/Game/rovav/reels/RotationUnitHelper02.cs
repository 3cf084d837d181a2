namespace VELKRovav;

/// <summary>Scatters count anywhere, as long as the columns left can still complete the feature.</summary>
public class RotationUnitHelper02 : IRotationUnitHelper
{
    private static int Columns => ThemeConfigPool.GetCurrentConfig()!.Columns;

    public virtual int GetLeastCount() => 3;

    public virtual bool IsAdjacent() => false;

    public virtual bool IsScatter(int itemId) => itemId == 0;

    public virtual bool IsSpeedUp(SpinResult? result, int column) =>
        result is not null
        && !IsColumnNeverSpeedUp(column)
        && CountColumns(result, column) >= GetLeastCount() - 1;

    public virtual bool IsColumnNeverSpeedUp(int column) => false;

    /// <summary>Several in one column count once.</summary>
    public virtual int CountScatter(List<Item> itemList) =>
        itemList.Exists(item => IsScatter(item.symbol.ItemID)) ? 1 : 0;

    public virtual string? GetScatterSound(SpinResult? spinResult, int column) =>
        GetScatterSound(spinResult, column, GetLeastCount());

    /// <param name="least">So many scatters must still be within reach.</param>
    protected string? GetScatterSound(SpinResult? spinResult, int column, int least)
    {
        if (spinResult is null || CountScatter(spinResult.GetItemList(column)) == 0)
        {
            return null;
        }
        int count = CountColumns(spinResult, column + 1);
        return count + (Columns - 1 - column) >= least ? $"scatter_{count}" : null;
    }

    public virtual string? GetFastStopScatterSound(SpinResult? spinResult) =>
        spinResult is not null && CountColumns(spinResult, Columns - GetLeastCount() + 1) > 0
            ? $"scatter_{CountColumns(spinResult, Columns)}"
            : null;

    /// <summary>How many of the first columns hold a scatter.</summary>
    private int CountColumns(SpinResult result, int columns)
    {
        int count = 0;
        for (int column = 0; column < columns; column++)
        {
            count += CountScatter(result.GetItemList(column)) > 0 ? 1 : 0;
        }
        return count;
    }
}
