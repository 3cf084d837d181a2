namespace Rovav.Server.Machines;

/// <param name="Line">Counted from 1, as the client does.</param>
/// <param name="Reward">In line bets.</param>
public readonly record struct LineWin(int Line, int Symbol, int Length, int Reward);

/// <summary>Finds the lines that pay: equal symbols from the left, wilds standing for any that pays.</summary>
public sealed class LinePays
{
    private readonly int[][] lines;
    private readonly int[][] pays;
    private readonly int wild;

    public LinePays(int[][] lines, IReadOnlyDictionary<int, int[]> pays, int wild)
    {
        this.lines = lines;
        this.wild = wild;
        this.pays = new int[Math.Max(wild, pays.Keys.Max()) + 1][];
        foreach (var (symbol, pay) in pays)
        {
            this.pays[symbol] = pay;
        }
    }

    public List<LineWin> Evaluate(int[][] grid)
    {
        var wins = new List<LineWin>();
        for (var number = 0; number < lines.Length; number++)
        {
            var line = lines[number];
            var length = 0;
            while (length < line.Length && grid[length][line[length]] == wild)
            {
                length++;
            }

            var best = new LineWin(number + 1, wild, length, Pay(wild, length));
            if (length < line.Length)
            {
                var symbol = grid[length][line[length]];
                do
                {
                    length++;
                }
                while (length < line.Length && grid[length][line[length]] is var next && (next == symbol || next == wild));

                var reward = Pay(symbol, length);
                if (reward > best.Reward)
                {
                    best = new LineWin(number + 1, symbol, length, reward);
                }
            }

            if (best.Reward > 0)
            {
                wins.Add(best);
            }
        }

        return wins;
    }

    /// <summary>
    /// The wilds that take part in wins, line by line, each cell only once: the client counts them per reel to see
    /// whether two or three make one tall wild.
    /// </summary>
    public List<List<(int Column, int Row)>> WildsInLines(int[][] grid, List<LineWin> wins)
    {
        var seen = new HashSet<(int, int)>();
        var result = new List<List<(int, int)>>();
        foreach (var win in wins)
        {
            var line = lines[win.Line - 1];
            var cells = Enumerable.Range(0, win.Length)
                .Select(column => (column, line[column]))
                .Where(cell => grid[cell.Item1][cell.Item2] == wild && seen.Add(cell))
                .ToList();
            if (cells.Count > 0)
            {
                result.Add(cells);
            }
        }

        return result;
    }

    private int Pay(int symbol, int length) =>
        length > 0 && symbol < pays.Length && pays[symbol] is { } pay && length <= pay.Length ? pay[length - 1] : 0;
}
