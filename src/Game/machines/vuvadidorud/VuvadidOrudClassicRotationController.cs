/*
 * Gathers the doors of all columns from their units, for VuvadidOrudSpecialFeaturePlayer to open
 * and then destroy.
 */
namespace VELKRovav.vuvadidorud;

public class VuvadidOrudClassicRotationController : ClassicRotationControllerV2
{
    private IEnumerable<VuvadidOrudClassicRotationUnit> Units =>
        Enumerable.Range(0, GetColumns()).Select(column => (VuvadidOrudClassicRotationUnit)GetRotationUnit(column, 0)!);

    /// <summary>
    /// Null without a theme controller or when its rotation controller is of another type, so
    /// callers must check.
    /// </summary>
    public static VuvadidOrudClassicRotationController? GetInstance() =>
        ThemeControllerV2.Instance?.rotationController as VuvadidOrudClassicRotationController;

    /// <summary>All doors, from left to right.</summary>
    public List<ItemImage> GetItemImageDoor() => [.. Units.SelectMany(unit => unit.door)];

    public void DestroyItemImageDoor()
    {
        foreach (var unit in Units)
        {
            unit.DestroyItemImageDoor();
        }
    }
}
