using System.Numerics;

namespace VELKRovav.zarudarevov2;

/// <summary>
/// The columns, and where a symbol is put that is lifted above them. With the reply that brings a series the layout has
/// eight rows, of which the columns show the lower four.
/// </summary>
public class ZarudArevov2ClassicRotationController : ClassicRotationController
{
    private const int MiddleColumn = 2;

    /// <summary>In free spins whatever is lifted from the middle column stands in its second row.</summary>
    public override Vector2 GetItemCenterPosition(int column, int row) =>
        base.GetItemCenterPosition(column, column == MiddleColumn && ThemeSession.Instance.IsFreeSpin() ? 1 : row);

    public override ItemImage CreateSymbol(int column, int row, int itemID)
    {
        var created = base.CreateSymbol(column, row, itemID);
        created.Image.GameObject.Position = GetItemCenterPosition(column, row - (Const.IsFirstRespin ? 4 : 2));
        return created;
    }

    // The game doesn't use what follows; the names are given.

    public static new ZarudArevov2ClassicRotationController? Instance =>
        RotationController.Instance as ZarudArevov2ClassicRotationController;
}
