namespace Rovav.Server.Machines;

/// <summary>Finds the lines that pay: equal symbols from one end, wilds standing for any that pays.</summary>
public sealed class LinePays(int[][] lines, PayTable table, bool paysBothSides = false)
{
    public List<LineWin> Evaluate(int[][] grid)
    {
        var wins = new List<LineWin>();
        for (var number = 1; number <= lines.Length; number++)
        {
            var left = Follow(grid, number, 0, 1, wins);
            if (paysBothSides && left < lines[number - 1].Length)
            {
                Follow(grid, number, lines[number - 1].Length - 1, -1, wins);
            }
        }

        return wins;
    }

    /// <summary>Adds what a line wins from one of its ends, and returns the length of that win.</summary>
    private int Follow(int[][] grid, int number, int start, int step, List<LineWin> wins)
    {
        var line = lines[number - 1];
        var (symbol, wilds, length) = (table.Wild, 0, 0);
        for (var column = start; length < line.Length; length++, column += step)
        {
            var shown = grid[column][line[column]];
            if (wilds == length)
            {
                // Until another symbol comes, the wilds are a run of their own.
                (symbol, wilds) = table.IsWild(shown) ? (symbol, wilds + 1) : (shown, wilds);
            }
            else if (shown != symbol && !table.IsWild(shown))
            {
                break;
            }
        }

        if (length < table.ShortestWin)
        {
            return 0;
        }

        var best = (Symbol: table.Wild, Length: wilds, Reward: table.Pay(table.Wild, wilds));
        if (table.Pay(symbol, length) is var reward && reward > best.Reward)
        {
            best = (symbol, length, reward);
        }

        if (best.Reward == 0)
        {
            return 0;
        }

        var cells = new (int, int)[best.Length];
        for (var index = 0; index < cells.Length; index++)
        {
            var column = start + (index * step);
            cells[index] = (column, line[column]);
        }

        wins.Add(new(number, best.Symbol, best.Length, best.Reward, cells) { IsFromRight = step < 0 });
        return best.Length;
    }
}
