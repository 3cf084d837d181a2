namespace Rovav.Server.Machines;

/// <summary>
/// Plays a whole hold-and-spin series at once. Each rule is a method that a machine may replace: what starts it, its
/// first step, a respin, the count of respins, a symbol's prize, and what it pays in the end.
/// </summary>
public class HoldAndSpin
{
    /// <summary>Jackpots are rare; with so many bonus symbols in the respins a wish gets them in time.</summary>
    public const double LuckyLanding = .4;

    private readonly int[] _fillers;
    private readonly PrizeTable _prizes;

    public HoldAndSpin(MachineData machine)
    {
        Data = machine.Series ?? throw new ArgumentException($"{machine.Name} describes no series.");
        Jackpots = new JackpotTable(machine.Jackpots);
        _fillers = [.. machine.Pays.Keys.Except([.. machine.Wilds, .. machine.Scatters, Data.Bonus])];
        _prizes = new(Data.Values, Data.Jackpots);
    }

    protected SeriesData Data { get; }

    protected JackpotTable Jackpots { get; }

    public virtual bool Starts(int[][] grid, Round round) => grid.CountOf(Data.Bonus) >= Data.Trigger;

    /// <param name="grid">The screen that starts the series, with its bonus symbols.</param>
    public Series Play(int[][] grid, Round round)
    {
        var run = Begin(grid, round);
        run.Add(FirstStep(run));
        run.RespinsLeft = FirstRespins(run);

        // The client takes a series of a single step for none, so at least one respin follows.
        do
        {
            run.Add(Respin(run));
            run.RespinsLeft = RespinsAfter(run);
        }
        while (run.RespinsLeft > 0 && !run.IsFull);

        return Finish(run);
    }

    /// <summary>A screen that starts a series without reels: so many bonus symbols, anywhere.</summary>
    public int[][] Open(int columns, int rows, int bonuses, Random random)
    {
        var cells = new int[columns * rows];
        for (var cell = 0; cell < cells.Length; cell++)
        {
            cells[cell] = cell < bonuses ? Data.Bonus : Filler(random);
        }

        random.Shuffle(cells);
        return [.. cells.Chunk(rows)];
    }

    /// <summary>Gives every bonus symbol that wasn't there before its prize.</summary>
    public virtual List<BonusSymbol> Land(int[][] grid, int[][]? before, Round round) =>
    [
        .. from cell in grid.Cells(symbol => symbol == Data.Bonus)
           where before?[cell.Column][cell.Row] != Data.Bonus
           select DrawPrize(cell.Column, cell.Row, round),
    ];

    protected virtual SeriesRun Begin(int[][] grid, Round round) => new(grid, round);

    protected virtual SeriesStep FirstStep(SeriesRun run) => new(run.Grid, Land(run.Grid, null, run.Round));

    protected virtual int FirstRespins(SeriesRun run) => Data.Respins;

    protected virtual SeriesStep Respin(SeriesRun run)
    {
        var random = run.Round.Random;
        var landing = LandingIn(run);
        var grid = run.Grid.Map(
            (_, _, symbol) => symbol == Data.Bonus || random.NextDouble() < landing ? Data.Bonus : Filler(random));
        return new(grid, Land(grid, run.Grid, run.Round));
    }

    /// <summary>How many respins are left after the latest one.</summary>
    protected virtual int RespinsAfter(SeriesRun run) =>
        Data.Resets && run.Steps[^1].Landed.Count > 0 ? Data.Respins : run.RespinsLeft - 1;

    protected virtual double LandingIn(SeriesRun run) => run.Round.Wish?.IsLucky == true ? LuckyLanding : Data.Landing;

    protected virtual int Filler(Random random) => _fillers[random.Next(_fillers.Length)];

    protected virtual BonusSymbol DrawPrize(int column, int row, Round round) => DrawPrize(_prizes, column, row, round);

    protected BonusSymbol DrawPrize(PrizeTable table, int column, int row, Round round)
    {
        while (true)
        {
            var (tenths, tier) = table.Draw(round.Random);
            if (tier is null)
            {
                return new(column, row, round.Bet * tenths / 10);
            }

            // A tier that this bet can't win is drawn again.
            if (Jackpots.IsOpen(tier, round.SelectedBet))
            {
                return new(column, row, Jackpots.Win(tier, round).Coins, tier);
            }
        }
    }

    protected virtual Series Finish(SeriesRun run)
    {
        var wins = run.Held.Where(bonus => bonus.Jackpot is not null)
            .Select(bonus => new JackpotWin(bonus.Jackpot!, bonus.Coins))
            .ToList();
        if (run.IsFull && Data.FullBoard is { } tier && Jackpots.IsOpen(tier, run.Round.SelectedBet))
        {
            wins.Add(Jackpots.Win(tier, run.Round));
        }

        return new(run.Steps, run.Held.Where(bonus => bonus.Jackpot is null).Sum(bonus => bonus.Coins), wins);
    }
}
