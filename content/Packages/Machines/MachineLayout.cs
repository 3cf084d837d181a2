namespace Rovav.Content.Packages.Machines;

/// <summary>Where a machine's reels stand and how large their cells are, in canvas units.</summary>
public sealed record MachineLayout
{
    /// <summary>What reels and jackpots share; the game makes both smaller in a narrower window.</summary>
    public const float LandscapeWidth = 1264;

    public const float PortraitWidth = 720;

    public bool IsPortrait { get; init; }

    public int Columns { get; init; } = 5;

    public int Rows { get; init; } = 3;

    public float CellWidth { get; init; } = 172;

    public float CellHeight { get; init; } = 144;

    /// <summary>Between columns.</summary>
    public float Gap { get; init; } = 3;

    /// <summary>Middle of the reels above the middle of the screen. Between bar and reels is place for the title.</summary>
    public float Y { get; init; } = 12;

    /// <summary>Middle of the machine's name above that of the reels: on the upper edge of the frame or, in portrait, above the jackpots.</summary>
    public float TitleY => Height / 2 + (IsPortrait ? 180 : 30);

    /// <summary>Middle of a counter from that of the reels: beside the reels or, in portrait, below them.</summary>
    public (float X, float Y) Counter => IsPortrait ? (0, -Height / 2 - 100) : (LandscapeWidth / 2 - 80, 0);

    public float Width => Columns * CellWidth + (Columns - 1) * Gap;

    public float Height => Rows * CellHeight;

    public float ColumnX(int column) => (column + .5f) * CellWidth + column * Gap - Width / 2;

    public float RowY(int row) => Height / 2 - (row + .5f) * CellHeight;
}
