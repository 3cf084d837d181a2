namespace VELKRovav;

/// <summary>What the controllers of both frameworks share where every cell turns by itself.</summary>
public abstract partial class ReelController
{
    /// <summary>Kept for machines that place things below the cells.</summary>
    public float symbolView_BottomPosY { get; protected set; }

    /// <summary>Empty at every start; a machine may note here where its cells have stopped.</summary>
    public List<Position> stop_position { get; set; } = [];

    private static SymbolRotationConfig Cells => ThemeConfigPool.GetCurrentConfig()!.symbolRotationConfig!;

    protected float sy_view_width => Cells.view_ports.Width;

    protected float sy_view_hight => Cells.view_ports.Height;

    protected float sy_col_separator => Cells.spin_bg.Column_separator_width;

    protected void MakeCells(Action<int, int> draw)
    {
        Status = SpinState.STATUS_IDLE;
        symbolView_BottomPosY = GameObject.Size.Y / -2;
        draw(GetColumns(), GetRows());
        Grouping();
    }

    protected void GroupCells() => rotationGroupList = BuildGroups(
        Cells.rotation.unit_groups ?? [],
        cells => cells.Select(cell => (GridRotationUnit)GetRotationUnit(cell.Column, cell.Row)!));

    protected RotationUnit? FindCell(int column, int row) =>
        GameObject.Find($"col_{column}_row_{row}")?.Get<RotationUnit>();

    protected bool IsGroupSpeedUp(int groupId) =>
        rotationGroupList.Find(group => group.group_id == groupId)?.GetIsSpeedUp() == true;

    // The game doesn't use what follows; the names are given.

    protected float sy_row_separator => Cells.spin_bg.Row_separator_hight;
}
