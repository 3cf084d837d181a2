/*
 * Builds a reel area in which each cell holds its own turning unit, on top of the spin logic of
 * the shared base controllers. Initialize hands DrawGridPanelContainers to MakeCells, which draws
 * the cells and then calls Grouping to join their units into groups. Grouping finds the cells by
 * their object names, so drawing has to come first.
 */
using System.Numerics;

namespace VELKRovav;

/// <summary>Every cell turns by itself; builds the cells from templates.</summary>
public class GridRotationController : RotationController
{
    public GameObject? symbol_rotation_parent { get; protected set; }

    protected override void OnCreate()
    {
        base.OnCreate();
        Instance = this;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        AddSuccessor(RovavClasses.GetDefault()!.GetClassicRotationController());
    }

    public override void Initialize() => MakeCells(DrawGridPanelContainers);

    public override void Grouping() => GroupCells();

    public override RotationMode GetRotationMode() => RotationMode.Grid;

    public override RotationUnit? GetRotationUnit(int column, int row) => FindCell(column, row);

    public override void StartRotation()
    {
        // Emptied before the base start, so that no cell noted in the last spin carries over.
        stop_position = [];
        base.StartRotation();
    }

    public override bool IsSpeedUp(int groupId, SpinResult? result) => IsGroupSpeedUp(groupId);

    public virtual void DrawGridPanelContainers(int colNum, int rows)
    {
        GameObject.Size = new Vector2(GetViewPortWidth(), GetViewPortHeight());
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

    public virtual GameObject? CreateSymbolCell(int col, int row)
    {
        // FindCell looks the cell up by this very name; change both together.
        var cell = BasePrefabs.New(BasePrefabs.Viewport, symbol_rotation_parent!, $"col_{col}_row_{row}");
        cell.Size = GetCellSize(col);
        cell.Position = GetItemCenterPosition(col, row);
        // Comes after the size is set, because the unit reads its object's height when it is
        // created.
        GridRotationUnit.AddTo(cell, new Position(col, row));
        return cell;
    }

    protected virtual Vector2 GetCellSize(int column) => new(sy_view_width, sy_view_hight);
}
