using VELKCom;

namespace VELKRovav;

/// <summary>
/// Spins a hold-and-spin machine of the older framework: in a series, cells with a bonus symbol stand still.
/// </summary>
public class HoldThemeController : ThemeController
{
    public override List<int> GetFixedUnitId(SpinResult result) =>
        Session.IsInRespin() || Session.IsHitRespin() ? PositionToUnitID(FindHeldCells(result)) : [];

    protected virtual IEnumerable<Position> FindHeldCells(SpinResult result) =>
        result.FindItemPositions(Constants.ITEM_BONUS_ID);
}
