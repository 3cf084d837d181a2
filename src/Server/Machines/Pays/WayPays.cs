/*
 * Counts, for each ordinary symbol, the ways it makes from the first reel onwards, and turns those
 * that pay into wins with their cells.
 */
namespace Rovav.Server.Machines;

/// <summary>
/// Finds the symbols that stand anywhere on neighbouring reels from the left. Wilds alone make no way.
/// </summary>
public sealed class WayPays(PayTable table)
{
    public List<LineWin> Evaluate(int[][] grid)
    {
        var wins = new List<LineWin>();
        foreach (var symbol in table.Ordinary)
        {
            // Both products start at 1, so a symbol missing on the first reel gives 1 - 1 = 0 ways
            // and no win.
            var (length, ways, wildWays) = (0, 1, 1);
            for (; length < grid.Length; length++)
            {
                var (own, wilds) = (0, 0);
                foreach (var shown in grid[length])
                {
                    own += shown == symbol ? 1 : 0;
                    wilds += table.IsWild(shown) ? 1 : 0;
                }

                if (own + wilds == 0)
                {
                    break;
                }

                ways *= own + wilds;
                wildWays *= wilds;
            }

            // Ways made of wilds alone are taken off: two reels, each showing the symbol once and
            // one wild, give 2 * 2 - 1 * 1 = 3.
            if (table.Pay(symbol, length) * (ways - wildWays) is > 0 and var reward)
            {
                wins.Add(new(LineWin.Ways, symbol, length, reward, CellsOf(symbol, grid, length)));
            }
        }

        return wins;
    }

    /// <summary>
    /// Relies on cells coming column by column, since TakeWhile stops at the first one past the
    /// win.
    /// </summary>
    private (int, int)[] CellsOf(int symbol, int[][] grid, int length) =>
        [.. grid.Cells(shown => shown == symbol || table.IsWild(shown)).TakeWhile(cell => cell.Column < length)];
}
