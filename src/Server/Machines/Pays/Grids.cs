namespace Rovav.Server.Machines;

/// <summary>A grid is what the reels show: columns from the left, symbols from the top.</summary>
public static class Grids
{
    public static int CountOf(this int[][] grid, params ReadOnlySpan<int> symbols)
    {
        var count = 0;
        foreach (var column in grid)
        {
            foreach (var symbol in symbols)
            {
                count += column.AsSpan().Count(symbol);
            }
        }

        return count;
    }

    /// <summary>Where such symbols stand, by column and then by row.</summary>
    public static IEnumerable<(int Column, int Row)> Cells(this int[][] grid, Func<int, bool> isWanted)
    {
        for (var column = 0; column < grid.Length; column++)
        {
            for (var row = 0; row < grid[column].Length; row++)
            {
                if (isWanted(grid[column][row]))
                {
                    yield return (column, row);
                }
            }
        }
    }

    /// <summary>A copy, with what the function makes of each column, row and symbol.</summary>
    public static int[][] Map(this int[][] grid, Func<int, int, int, int> change)
    {
        var copy = new int[grid.Length][];
        for (var column = 0; column < grid.Length; column++)
        {
            copy[column] = new int[grid[column].Length];
            for (var row = 0; row < grid[column].Length; row++)
            {
                copy[column][row] = change(column, row, grid[column][row]);
            }
        }

        return copy;
    }

    /// <summary>A copy whose columns begin at the bottom.</summary>
    public static int[][] Flipped(this int[][] grid) => grid.Map((column, row, _) => grid[column][^(row + 1)]);
}
