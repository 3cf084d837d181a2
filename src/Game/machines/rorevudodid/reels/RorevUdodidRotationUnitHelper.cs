namespace VELKRovav.rorevudodid;

/// <summary>Five pigs win free spins, and several in one column all count.</summary>
public class RorevUdodidRotationUnitHelper : RotationUnitHelper02
{
    public override int GetLeastCount() => 5;

    public override bool IsSpeedUp(SpinResult? result, int column) => result is not null
        && !IsColumnNeverSpeedUp(column)
        && result.ItemList.Take(column).Sum(GetScatterCount) > 2;

    private int GetScatterCount(List<Item> itemList) => itemList.Count(item => IsScatter(item.symbol.ItemID));
}
