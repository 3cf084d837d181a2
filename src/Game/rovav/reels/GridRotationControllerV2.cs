/*
 * Runs separately turning cells in containers taken by name rather than built here. Initialize
 * lets the base prepare itself, then MakeCells has each column and row passed to CreateSymbolCell
 * and groups the units. A spin starts, stops and reports through the inherited controller logic.
 */
namespace VELKRovav;

/// <summary>Every cell turns by itself, in the places "col_0_row_0" and so on of the machine's scene.</summary>
public class GridRotationControllerV2 : RotationControllerV2
{
    public override void Initialize()
    {
        base.Initialize();
        MakeCells(DrawGridPanelContainers);
    }

    public override void Grouping() => GroupCells();

    public override RotationMode GetRotationMode() => RotationMode.Grid;

    public override RotationUnit? GetRotationUnit(int column, int row) => FindCell(column, row);

    public override void StartRotation()
    {
        stop_position = [];
        base.StartRotation();
    }

    public override bool IsSpeedUp(int groupId, SpinResult? result) => IsGroupSpeedUp(groupId);

    public virtual void DrawGridPanelContainers(int colNum, int rows)
    {
        for (int column = 0; column < colNum; column++)
        {
            for (int row = 0; row < rows; row++)
            {
                CreateSymbolCell(column, row);
            }
        }
    }

    public virtual GameObject? CreateSymbolCell(int col, int row)
    {
        var cell = TakeContainer($"col_{col}_row_{row}");
        // A place without a container gets no unit and the rest are still made; no configured
        // group may name such a cell, as grouping uses its unit.
        if (cell is not null)
        {
            GridRotationUnit.AddTo(cell, new Position(col, row));
        }
        return cell;
    }
}
