namespace Rovav.Server.Machines.Games.DizeDerur;

/// <summary>A rectangle of bombs that have become one. Row 0 is the lowest one.</summary>
/// <param name="Column">Of the lower left corner.</param>
/// <param name="Row">Of the same.</param>
public readonly record struct BombBlock(int Column, int Row, int Height, int Width)
{
    /// <summary>The number of cells from which on a block hides its prize behind a strip.</summary>
    public const int LeastStripArea = 4;

    public int Area => Height * Width;

    public bool Contains((int Column, int Row) cell) =>
        cell.Column >= Column && cell.Column < Column + Width && cell.Row >= Row && cell.Row < Row + Height;

    public bool Contains(BombBlock other) =>
        Contains((other.Column, other.Row)) && Contains((other.Column + other.Width - 1, other.Row + other.Height - 1));
}
