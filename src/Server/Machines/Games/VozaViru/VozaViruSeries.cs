namespace Rovav.Server.Machines.Games.VozaViru;

/// <summary>
/// Hold and spin on a grid that grows. An arrow opens a row for the respins that follow, and a fire doubles some of the
/// values that are held. Both then stay as bonus symbols with coins.
/// </summary>
public sealed class VozaViruSeries(VozaViruData machine) : HoldAndSpin(machine)
{
    public const string Row = "row";
    public const string Fire = "fire";
    public const string AllRows = "sixrows";

    private const string ArrowKind = "ROW";
    private const string FireKind = "FIRE";
    private const int MostRows = 6;
    private const int Empty = -1;

    private readonly PrizeTable _coinsOnly = new(machine.Series!.Values, []);

    protected override SeriesRun Begin(int[][] grid, Round round) => new GrowingRun(grid, round);

    protected override SeriesStep Respin(SeriesRun series)
    {
        var run = (GrowingRun)series;
        var (random, landing) = (run.Round.Random, LandingIn(run));
        var before = Array.ConvertAll(
            run.Grid, column => (int[])[.. column, .. Enumerable.Repeat(Empty, MostRows - column.Length)]);
        var grid = before.Map((_, row, symbol) =>
            symbol == Data.Bonus || (row < run.OpenRows && random.NextDouble() < landing) ? Data.Bonus : Empty);
        var landed = Land(grid, before, run.Round);

        if (run.OpenRows < MostRows && TryProp(landed, ArrowKind, machine.Props.Arrow, run.Round))
        {
            run.OpenRows++;
        }

        // The client plays no props after the last respin, which this one is if it fills the grid.
        var isFull = run.Held.Count + landed.Count >= grid.Length * run.OpenRows;
        var targets = !isFull && TryProp(landed, FireKind, machine.Props.Fire, run.Round) ? Burn(run, landed) : null;
        var rows = run.OpenRows;
        return new(grid, landed)
        {
            Write = element =>
            {
                element["rows"] = rows;
                if (targets is not null)
                {
                    element["bonus_fires"] = Json.Cells(targets);
                }
            },
        };
    }

    /// <summary>Rewards are sent as they land, so only the total holds what fires have added.</summary>
    protected override Series Finish(SeriesRun series)
    {
        var run = (GrowingRun)series;
        (string Name, bool IsThere)[] features =
        [
            (Row, run.Held.Any(bonus => bonus.Kind == ArrowKind)),
            (Fire, run.Held.Any(bonus => bonus.Kind == FireKind)),
            (AllRows, run.OpenRows == MostRows),
        ];
        return base.Finish(run) with
        {
            BonusCoins = run.Held.Where(bonus => bonus.Jackpot is null)
                .Sum(bonus => bonus.Coins << run.Burns.Count(cell => cell == (bonus.Column, bonus.Row))),
            Features = [.. features.Where(feature => feature.IsThere).Select(feature => feature.Name)],
        };
    }

    /// <summary>Gives each of the new symbols its chance to become the prop, until one does.</summary>
    private bool TryProp(List<BonusSymbol> landed, string kind, double chance, Round round)
    {
        var index = landed.FindIndex(bonus => bonus.Kind is null && round.Random.NextDouble() < chance);
        if (index >= 0)
        {
            landed[index] = DrawPrize(_coinsOnly, landed[index].Column, landed[index].Row, round) with { Kind = kind };
        }
        return index >= 0;
    }

    /// <summary>
    /// Picks a fire's targets among the coin values in sight. The props of this respin show none yet.
    /// </summary>
    private (int Column, int Row)[] Burn(GrowingRun run, List<BonusSymbol> landed)
    {
        var random = run.Round.Random;
        (int Column, int Row)[] cells =
        [
            .. run.Held.Concat(landed.Where(bonus => bonus.Kind is null))
                .Where(bonus => bonus.Jackpot is null).Select(bonus => (bonus.Column, bonus.Row)),
        ];
        random.Shuffle(cells);
        (int, int)[] targets =
            [.. cells.Take(random.Next(machine.Props.FewestTargets, machine.Props.MostTargets + 1)).Order()];
        run.Burns.AddRange(targets);
        return targets;
    }

    private sealed class GrowingRun(int[][] grid, Round round) : SeriesRun(grid, round)
    {
        public int OpenRows { get; set; } = grid[0].Length;

        /// <summary>A cell stands here once for each fire that has hit it.</summary>
        public List<(int Column, int Row)> Burns { get; } = [];

        public override bool IsFull => Held.Count >= Grid.Length * OpenRows;
    }
}
