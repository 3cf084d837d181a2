namespace Rovav.Server.Machines;

/// <summary>Plays a whole hold-and-spin series at once.</summary>
public sealed class HoldAndSpin
{
    private const int EmptyRespinsToEnd = 3;

    private readonly SeriesData data;
    private readonly int[] fillers;
    private readonly WeightedTable<int> values;

    /// <param name="fillers">The symbols that the cells without a bonus may show.</param>
    public HoldAndSpin(SeriesData data, int[] fillers)
    {
        this.data = data;
        this.fillers = fillers;

        // Tiers stand in the table as negative numbers: -1 is mini, -4 grand.
        var jackpots = data.Jackpots.Select(
            entry => KeyValuePair.Create(-1 - Array.IndexOf(JackpotData.Tiers, entry.Key), entry.Value));
        values = new WeightedTable<int>(data.Values.Concat(jackpots));
    }

    /// <param name="grid">The screen that starts the series, with its bonus symbols.</param>
    public Series Play(int[][] grid, Round round)
    {
        var cells = grid.Length * grid[0].Length;
        var coins = 0L;
        var jackpots = new List<JackpotWin>();
        var landed = Read(grid, null, round);
        var steps = new List<SeriesStep> { new(grid, landed) };
        var held = landed.Count;
        var empty = 0;

        // The client takes a series of a single step for none, so at least one respin follows.
        do
        {
            var next = Respin(grid, round.Random);
            landed = Read(next, grid, round);
            held += landed.Count;
            empty = landed.Count > 0 ? 0 : empty + 1;
            steps.Add(new(next, landed));
            grid = next;
        }
        while (empty < EmptyRespinsToEnd && held < cells);

        foreach (var bonus in steps.SelectMany(step => step.Landed))
        {
            if (bonus.Jackpot is null)
            {
                coins += bonus.Coins;
            }
            else
            {
                jackpots.Add(new(bonus.Jackpot, bonus.Coins));
            }
        }

        // A full screen wins the grand jackpot; no single cell ever carries it, or it would count twice.
        if (held == cells && round.Meters[^1] > 0)
        {
            jackpots.Add(new(JackpotData.Tiers[^1], round.Meters[^1]));
        }

        return new(steps, coins, jackpots);
    }

    /// <summary>A screen that starts a series without reels: just enough bonus symbols, anywhere.</summary>
    public int[][] Open(int columns, int rows, Random random)
    {
        var cells = new int[columns * rows];
        for (var cell = 0; cell < cells.Length; cell++)
        {
            cells[cell] = cell < data.Trigger ? data.Bonus : fillers[random.Next(fillers.Length)];
        }

        random.Shuffle(cells);
        return [.. cells.Chunk(rows)];
    }

    private int[][] Respin(int[][] grid, Random random) =>
    [
        .. grid.Select(column => column.Select(
            symbol => symbol == data.Bonus || random.NextDouble() < data.Landing
                ? data.Bonus
                : fillers[random.Next(fillers.Length)]).ToArray()),
    ];

    private List<BonusSymbol> Read(int[][] grid, int[][]? before, Round round)
    {
        var landed = new List<BonusSymbol>();
        for (var column = 0; column < grid.Length; column++)
        {
            for (var row = 0; row < grid[column].Length; row++)
            {
                if (grid[column][row] == data.Bonus && before?[column][row] != data.Bonus)
                {
                    landed.Add(DrawValue(column, row, round));
                }
            }
        }

        return landed;
    }

    private BonusSymbol DrawValue(int column, int row, Round round)
    {
        while (true)
        {
            var value = values.Draw(round.Random);
            if (value > 0)
            {
                return new(column, row, round.Bet * value / 10, null);
            }

            var tier = -1 - value;
            if (round.Meters[tier] > 0)
            {
                return new(column, row, round.Meters[tier], JackpotData.Tiers[tier]);
            }
        }
    }
}
