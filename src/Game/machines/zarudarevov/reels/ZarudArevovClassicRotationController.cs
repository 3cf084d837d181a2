namespace VELKRovav.zarudarevov;

/// <summary>The columns, with the pyramids that stand on them.</summary>
public class ZarudArevovClassicRotationController : ClassicRotationController
{
    /// <summary>None while single cells turn.</summary>
    public static ZarudArevovClassicRotationController? Current => Instance as ZarudArevovClassicRotationController;

    private IEnumerable<ZarudArevovClassicRotationUnit> Columns =>
        rotationGroupList.SelectMany(group => group.RotationUnits).Cast<ZarudArevovClassicRotationUnit>();

    /// <summary>Builds the columns anew, with the symbols of the present game.</summary>
    public void Redraw()
    {
        DestroyContainers();
        Initialize();
    }

    public List<ItemImage> GetPyramidImageList() => [.. Columns.SelectMany(column => column.pyramidImage)];

    public void DestroyPyramidImageList()
    {
        foreach (var column in Columns)
        {
            column.DestroyItemImagePyramid();
        }
    }
}
