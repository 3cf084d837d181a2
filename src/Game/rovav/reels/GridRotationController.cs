using System.Numerics;
using Rovav.Engine;

namespace VELKRovav;

/// <summary>Every cell turns by itself; builds the cells from templates.</summary>
public class GridRotationController : RotationController
{
    public float symbolView_BottomPosY { get; protected set; }

    public GameObject? symbol_rotation_parent { get; protected set; }

    /// <summary>For machines.</summary>
    public List<Position> stop_position { get; set; } = [];

    private static SymbolRotationConfig Cells => ThemeConfigPool.GetCurrentConfig()!.symbolRotationConfig!;

    protected float sy_view_width => Cells.view_ports.Width;

    protected float sy_view_hight => Cells.view_ports.Height;

    protected float sy_col_separator => Cells.spin_bg.Column_separator_width;

    protected float sy_row_separator => Cells.spin_bg.Row_separator_hight;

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

    public override void Initialize()
    {
        Status = SpinState.STATUS_IDLE;
        symbolView_BottomPosY = GameObject.Size.Y / -2;
        DrawGridPanelContainers(GetColumns(), GetRows());
        Grouping();
    }

    public override void Grouping() => rotationGroupList = BuildGroups(
        Cells.rotation.unit_groups ?? [],
        cells => cells.Select(cell => (GridRotationUnit)GetRotationUnit(cell.Column, cell.Row)!));

    public override RotationMode GetRotationMode() => RotationMode.Grid;

    public override RotationUnit? GetRotationUnit(int column, int row) =>
        GameObject.Find($"col_{column}_row_{row}")?.Get<RotationUnit>();

    public override void StartRotation()
    {
        stop_position = [];
        base.StartRotation();
    }

    public override bool IsSpeedUp(int groupId, SpinResult? result) =>
        rotationGroupList.Find(group => group.group_id == groupId)?.GetIsSpeedUp() == true;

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
        var cell = BasePrefabs.New(BasePrefabs.Viewport, symbol_rotation_parent!, $"col_{col}_row_{row}");
        cell.Size = GetCellSize(col);
        cell.Position = GetItemCenterPosition(col, row);
        GridRotationUnit.AddTo(cell, new Position(col, row));
        return cell;
    }

    protected virtual Vector2 GetCellSize(int column) => new(sy_view_width, sy_view_hight);
}
