namespace Rovav.Server.Machines;

/// <summary>Plays a whole hold-and-spin series at once.</summary>
public sealed class HoldAndSpin
{
    private const int EmptyRespinsToEnd = 3;

    private readonly SeriesData data;
    private readonly JackpotData jackpots;
    private readonly int[] fillers;
    private readonly WeightedTable<Prize> prizes;

    /// <param name="fillers">The symbols that the cells without a bonus may show.</param>
    public HoldAndSpin(SeriesData data, JackpotData jackpots, int[] fillers)
    {
        this.data = data;
        this.jackpots = jackpots;
        this.fillers = fillers;
        prizes = new WeightedTable<Prize>(
        [
            .. data.Values.Select(value => KeyValuePair.Create(new Prize(value.Key, null), value.Value)),
            .. data.Jackpots.Select(tier => KeyValuePair.Create(new Prize(0, JackpotData.TierOf(tier.Key)), tier.Value)),
        ]);
    }

    /// <param name="grid">The screen that starts the series, with its bonus symbols.</param>
    public Series Play(int[][] grid, Round round)
    {
        var meters = jackpots.Read(round.ShownJackpots, round.Bet);
        var landed = Land(grid, null, meters, round);
        var steps = new List<SeriesStep> { new(grid, landed) };
        var free = (grid.Length * grid[0].Length) - landed.Count;
        var empty = 0;

        // The client takes a series of a single step for none, so at least one respin follows.
        do
        {
            var next = Respin(grid, Math.Max(data.Landing, round.Landing), round.Random);
            landed = Land(next, grid, meters, round);
            steps.Add(new(next, landed));
            free -= landed.Count;
            empty = landed.Count > 0 ? 0 : empty + 1;
            grid = next;
        }
        while (empty < EmptyRespinsToEnd && free > 0);

        var bonuses = steps.SelectMany(step => step.Landed).ToList();
        var coins = bonuses.Where(bonus => bonus.Jackpot is null).Sum(bonus => bonus.Coins);
        var wins = bonuses.Where(bonus => bonus.Jackpot is not null)
            .Select(bonus => new JackpotWin(bonus.Jackpot!, bonus.Coins))
            .ToList();

        // A full screen wins the grand jackpot; no single cell ever carries it, or it would count twice.
        if (free == 0 && meters[^1] > 0)
        {
            wins.Add(new(JackpotData.Tiers[^1], meters[^1]));
        }

        return new(steps, coins, wins);
    }

    /// <summary>A screen that starts a series without reels: just enough bonus symbols, anywhere.</summary>
    public int[][] Open(int columns, int rows, Random random)
    {
        var cells = new int[columns * rows];
        for (var cell = 0; cell < cells.Length; cell++)
        {
            cells[cell] = cell < data.Trigger ? data.Bonus : Filler(random);
        }

        random.Shuffle(cells);
        return [.. cells.Chunk(rows)];
    }

    private int Filler(Random random) => fillers[random.Next(fillers.Length)];

    private int[][] Respin(int[][] grid, double landing, Random random) => Array.ConvertAll(grid, column => Array.ConvertAll(
        column, symbol => symbol == data.Bonus || random.NextDouble() < landing ? data.Bonus : Filler(random)));

    /// <summary>Gives every bonus symbol that wasn't there before its prize.</summary>
    private List<BonusSymbol> Land(int[][] grid, int[][]? before, long[] meters, Round round)
    {
        var landed = new List<BonusSymbol>();
        for (var column = 0; column < grid.Length; column++)
        {
            for (var row = 0; row < grid[column].Length; row++)
            {
                if (grid[column][row] == data.Bonus && before?[column][row] != data.Bonus)
                {
                    landed.Add(DrawPrize(column, row, meters, round));
                }
            }
        }

        return landed;
    }

    private BonusSymbol DrawPrize(int column, int row, long[] meters, Round round)
    {
        while (true)
        {
            var prize = prizes.Draw(round.Random);
            if (prize.Tier is not { } tier)
            {
                return new(column, row, round.Bet * prize.Tenths / 10, null);
            }

            // A tier that this bet can't win is drawn again.
            if (meters[tier] > 0)
            {
                return new(column, row, meters[tier], JackpotData.Tiers[tier]);
            }
        }
    }

    private readonly record struct Prize(int Tenths, int? Tier);
}
