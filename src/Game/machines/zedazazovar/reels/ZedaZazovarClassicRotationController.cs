using System.Numerics;

namespace VELKRovav.zedazazovar;

/// <summary>
/// The columns of the base game and of the performers' games. The window is two cells high: it shows a symbol between
/// two halves, or two whole ones.
/// </summary>
public class ZedaZazovarClassicRotationController : ClassicRotationController
{
    public const float VIEWPORT_HEIGHT = 342;

    private const float HalfCell = 100.5f;

    public override void DrawPanelContainers(int colNum, int rows)
    {
        base.DrawPanelContainers(colNum, rows);
        GameObject.Size = new Vector2(GetViewPortWidth(), VIEWPORT_HEIGHT);
    }

    public override Vector2 GetColumnTopLocalPosition(int col) =>
        base.GetColumnTopLocalPosition(col) with { Y = VIEWPORT_HEIGHT / 2 };

    /// <summary>Where a whole symbol stands in the performers' games.</summary>
    public override Vector2 GetItemLocalPosition(int col, int row)
    {
        var targetItem = new Vector2(GetColumnTopLocalPosition(col).X, (1 - row) * HalfCell);
        LumexDebug.LogFormat("GetItemLocalPosition targetItem = {0}", targetItem);
        return targetItem;
    }

    public override void OnStopedRotation(SpinResult? result)
    {
        if (ZedaZazovarFeatureBase.Instance is { } feature)
        {
            Status = SpinState.STATUS_IDLE;
            feature.OnStopedRotation(result);
        }
        else
        {
            base.OnStopedRotation(result);
        }
    }

    public void RePlaceItemImage(int col, int row, int targetId, Image image) =>
        ((ZedaZazovarClassicRotationUnit)GetRotationUnit(col, row)!).RePlaceItemImage(row, targetId, image);
}
