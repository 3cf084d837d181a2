namespace Rovav.Server.Machines.Games.ZedaZazovar;

/// <summary>
/// Reels as on a mechanical machine. One that stops on a symbol shows it in the middle, between the halves of its
/// neighbours; one that stops between two symbols shows both of them whole, and nothing in the middle.
/// </summary>
internal static class HalfStops
{
    public const int Blank = -1;

    private const int Middle = 1;

    public static int[][] Rest(int[][] grid, double share, Random random) => Array.ConvertAll(
        grid, column => random.NextDouble() < share ? [column[0], Blank, column[1]] : column);

    /// <summary>Only what stands whole in the window; the rest is blank, and neither pays nor is held.</summary>
    public static int[][] WholeSymbols(int[][] grid) =>
        grid.Map((column, row, symbol) => row == Middle || grid[column][Middle] == Blank ? symbol : Blank);
}
