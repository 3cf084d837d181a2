/*
 * Lays out the scaled cells of a series and computes their centres. When they stop, it doesn't go
 * through the base class but reports to the respin controller, which decides what follows.
 */
using System.Numerics;

namespace VELKRovav.zedazazovar;

/// <summary>The cells of a series, which the respin controller lays over the reels.</summary>
public class ZedaZazovarGridRotationController : GridRotationController
{
    private const float CellScale = .888f;

    /// <summary>Nothing is lifted off these cells.</summary>
    public override void PushAllResultIntoBackend()
    {
    }

    public override void DrawGridPanelContainers(int colNum, int rows)
    {
        // Needs a parent that already has its size, as the cells are centred on this area.
        GameObject.Size = GameObject.Parent!.Size;
        symbol_rotation_parent = BasePrefabs.New(BasePrefabs.ColumnContainer, GameObject, "symbol_rotation");
        symbol_rotation_parent.Size = GameObject.Size;
        for (int column = 0; column < colNum; column++)
        {
            for (int row = 0; row < rows; row++)
            {
                CreateSymbolCell(column, row);
            }
        }
    }

    public override GameObject? CreateSymbolCell(int col, int row)
    {
        var cell = base.CreateSymbolCell(col, row);
        cell?.Scale = new Vector2(CellScale);
        return cell;
    }

    public override Vector2 GetItemCenterPosition(int column, int row)
    {
        // Counted from the middle of the area, with the same scale as the cells. Scaled cells of
        // 100 by 100 without separator in an area of 300 by 300 put cell (0, 0) at (-100, 100) and
        // cell (2, 2) at (100, -100).
        var cell = new Vector2(sy_view_width, sy_view_hight) * CellScale;
        var place = new Vector2(
            sy_col_separator * column + (column + .5f) * cell.X - GameObject.Size.X / 2,
            GameObject.Size.Y / 2 - (row + .5f) * cell.Y);
        LumexDebug.LogFormat("col = {0}, row = {1}, Pos = {2}", column, row, place);
        return place;
    }

    public override void OnStopedRotation(SpinResult? result)
    {
        // Idle before the report, so the controller finds the reels free.
        Status = SpinState.STATUS_IDLE;
        ZedaZazovarRespinController.Instance?.OnRotationStoped();
    }
}
