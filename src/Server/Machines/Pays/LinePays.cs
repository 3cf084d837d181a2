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
        var length = 0;
        var column = start;
        for (; length < line.Length && table.IsWild(grid[column][line[column]]); column += step)
        {
            length++;
        }

        var best = (Symbol: table.Wild, Length: length, Reward: table.Pay(table.Wild, length));
        if (length < line.Length)
        {
            var symbol = grid[column][line[column]];
            do
            {
                length++;
                column += step;
            }
            while (length < line.Length
                && grid[column][line[column]] is var next && (next == symbol || table.IsWild(next)));

            if (table.Pay(symbol, length) is var reward && reward > best.Reward)
            {
                best = (symbol, length, reward);
            }
        }

        if (best.Reward == 0)
        {
            return 0;
        }

        var cells = new (int, int)[best.Length];
        for (var index = 0; index < cells.Length; index++)
        {
            column = start + (index * step);
            cells[index] = (column, line[column]);
        }

        wins.Add(new(number, best.Symbol, best.Length, best.Reward, cells) { IsFromRight = step < 0 });
        return best.Length;
    }
}
