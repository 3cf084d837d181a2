using VELKCom;

namespace VELKRovav.zirorivuza;

/// <summary>Pandas stand for lotus flowers, so they sound like them and keep the hope for free spins alive.</summary>
public class ZirorIvuzaRotaionUnitHelper : RotationUnitHelper02
{
    public static bool IsLotusOrPanda(int itemId) => itemId is Constants.ITEM_SCATTER_ID or Constants.ITEM_WILD_ID;

    public override bool IsScatter(int itemId) => IsLotusOrPanda(itemId);

    /// <summary>Lines begin on the left, so only the first two columns decide.</summary>
    public override bool IsSpeedUp(SpinResult? result, int column) =>
        column >= 2
        && result is not null
        && !IsColumnNeverSpeedUp(column)
        && CountScatter(result.GetItemList(0)) > 0
        && CountScatter(result.GetItemList(1)) > 0;
}
