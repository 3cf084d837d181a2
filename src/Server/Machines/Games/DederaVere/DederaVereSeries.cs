namespace Rovav.Server.Machines.Games.DederaVere;

/// <summary>
/// Hold and spin in which only the middle columns hold values. A bonus symbol in the first column raises their
/// multiplier, and one in the last gives them another row. Those of the triggering spin count too.
/// </summary>
public sealed class DederaVereSeries(MachineData machine) : HoldAndSpin(machine)
{
    public const string Row = "row";
    public const string Boost = "boost";
    public const string Full = "full";
    public const int Empty = -1;

    private const int LastColumn = 4;
    private const int OuterRows = 3;
    private const int FirstRows = 4;

    protected override SeriesRun Begin(int[][] grid, Round round) => new GrowingRun(grid, round);

    protected override SeriesStep Respin(SeriesRun run)
    {
        var (random, landing, added) = (run.Round.Random, LandingIn(run), CountIn(run, LastColumn));
        int[][] before = [.. run.Grid.Select((cells, column) => IsOuter(column)
            ? cells
            : [.. cells, .. Enumerable.Repeat(Empty, FirstRows + added - cells.Length)])];
        var grid = before.Map((column, row, symbol) =>
            IsOuter(column) && row >= OuterRows ? Empty
            : symbol == Data.Bonus || random.NextDouble() < landing ? Data.Bonus
            : Filler(random));
        return new(grid, Land(grid, before, run.Round)) { Write = element => element["rows"] = OuterRows + added };
    }

    protected override BonusSymbol DrawPrize(int column, int row, Round round) => IsOuter(column)
        ? new(column, row, 0) { Kind = column == 0 ? "BOOST" : "ROW" }
        : base.DrawPrize(column, row, round);

    /// <summary>Values and jackpots are listed as they landed. The grand of a full grid is not multiplied.</summary>
    protected override Series Finish(SeriesRun run)
    {
        var (series, boosts) = (base.Finish(run), CountIn(run, 0));
        (string Name, bool IsThere)[] features =
            [(Row, CountIn(run, LastColumn) > 0), (Boost, boosts > 0), (Full, run.IsFull)];
        return series with
        {
            BonusCoins = series.BonusCoins + (boosts * run.Held.Sum(bonus => bonus.Coins)),
            Features = [.. features.Where(feature => feature.IsThere).Select(feature => feature.Name)],
        };
    }

    private static bool IsOuter(int column) => column is 0 or LastColumn;

    private static int CountIn(SeriesRun run, int column) => run.Held.Count(bonus => bonus.Column == column);

    /// <summary>A full last column has opened every row, so there is only one full grid.</summary>
    private sealed class GrowingRun(int[][] grid, Round round) : SeriesRun(grid, round)
    {
        public override bool IsFull => Held.Count == (2 * OuterRows) + (3 * (FirstRows + OuterRows));
    }
}
