namespace VELKRovav;

/// <summary>Holds the cells that show the family's bonus symbol.</summary>
public class RaviduDudiController : HoldThemeController
{
    private const int FIXED_ID = 1;

    protected override IEnumerable<Position> FindHeldCells(SpinResult result) => result.FindItemPositions(FIXED_ID);
}
