namespace Rovav.Server.Machines.Games.ZerorIzide;

/// <summary>A bubble on the reels.</summary>
/// <param name="X">Its left column.</param>
/// <param name="Y">Its lower row, from the bottom.</param>
/// <param name="Size">Cells along each edge: 1 or 2.</param>
/// <param name="Inside">A jackpot that it still has to pay, or <see cref="Air"/>.</param>
public sealed record Bubble(int X, int Y, int Size, string Inside)
{
    public const string Air = "TB";
    public const int Columns = 5;
    public const int Rows = 6;

    public bool HasJackpot() => Inside != Air;

    /// <summary>The cells under it. Like those of a grid, they count from the top.</summary>
    public IEnumerable<(int Column, int Row)> Cells() => Block(X, Y, Size);

    /// <summary>What becomes wild when it bursts. The big one leaves the corners out.</summary>
    public IEnumerable<(int Column, int Row)> Splash()
    {
        var block = Block(X - 1, Y - 1, Size + 2);
        return Size == 1 ? block : block.Where(cell => !IsCorner(cell.Column, Rows - 1 - cell.Row));
    }

    private bool IsCorner(int column, int height) =>
        (column == X - 1 || column == X + Size) && (height == Y - 1 || height == Y + Size);

    private static IEnumerable<(int Column, int Row)> Block(int left, int bottom, int size) =>
        from column in Enumerable.Range(left, size)
        from height in Enumerable.Range(bottom, size)
        where column is >= 0 and < Columns && height is >= 0 and < Rows
        select (column, Rows - 1 - height);
}
