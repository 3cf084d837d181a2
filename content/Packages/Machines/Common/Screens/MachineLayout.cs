namespace Rovav.Content.Packages.Machines;

/// <summary>
/// Where the reels of one game stand and how large their cells are, in canvas units. It must agree with the game's
/// configuration in the client.
/// </summary>
public sealed record MachineLayout
{
    /// <summary>What reels and jackpots share; the game makes both smaller in a narrower window.</summary>
    public const float LandscapeWidth = 1264;

    public bool IsPortrait { get; init; }

    public int Columns { get; init; } = 5;

    /// <summary>The rows of the highest column.</summary>
    public int Rows { get; init; } = 3;

    /// <summary>The rows of each column where they differ, as in 3-4-4-4-3; the shorter ones are centred.</summary>
    public IReadOnlyList<int>? ColumnRows { get; init; }

    /// <summary>Row 0 is the lowest one.</summary>
    public bool RowsFromBottom { get; init; }

    public float CellWidth { get; init; } = 172;

    public float CellHeight { get; init; } = 144;

    /// <summary>The space between two columns.</summary>
    public float Gap { get; init; } = 3;

    /// <summary>
    /// Middle of the reels above the middle of the screen. On the older framework the configuration decides, and this
    /// only repeats it: "offset_y", plus 24 in landscape.
    /// </summary>
    public float Y { get; init; }

    public float Width => Columns * CellWidth + (Columns - 1) * Gap;

    public float Height => Rows * CellHeight;

    /// <summary>How far the background reaches beyond each edge, for a game that shakes its screen.</summary>
    public float Margin { get; init; }

    /// <summary>The size of a background that covers every window.</summary>
    public SKSize Screen => IsPortrait ? new SKSize(720 + 2 * Margin, 1600) : new SKSize(1600, 720 + 2 * Margin);

    public int RowsOf(int column) => ColumnRows?[column] ?? Rows;

    public float ColumnX(int column) => (column + .5f) * CellWidth + column * Gap - Width / 2;

    /// <param name="column">Only matters where columns differ in height.</param>
    public float RowY(int row, int column = 0) =>
        (RowsOf(column) / 2f - row - .5f) * CellHeight * (RowsFromBottom ? -1 : 1);
}
