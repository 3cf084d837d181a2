namespace Rovav.Server.Machines.Games.VazovevuDizur;

/// <summary>
/// Three or more diamonds in a row are chained. Whatever lands stays, but joins the chain, and counts, only where it
/// touches it. Each time that diamonds join, every diamond of the chain gains one bet.
/// </summary>
public sealed class ChainRules(MachineData machine) : HoldAndSpin(machine)
{
    public const string SlideFeature = "slide";
    public const string RingFeature = "ring";
    public const string FullFeature = "full";

    /// <summary>Bets that each diamond of a full board gains in the end.</summary>
    private const int FullBoardBets = 2;

    /// <summary>Respins bring no jackpots here, so a wish for one draws so often for each diamond of the row.</summary>
    private const int LuckyDraws = 10;

    public override bool Starts(int[][] grid, Round round) => CountInRow(grid, FindChainRow(grid)) >= Data.Trigger;

    protected override SeriesRun Begin(int[][] grid, Round round) => new ChainRun(grid, round);

    /// <summary>
    /// The diamonds of the row slide together before the respins. The others lose their hold, so the next step shows
    /// other symbols there.
    /// </summary>
    protected override SeriesStep FirstStep(SeriesRun run)
    {
        var row = FindChainRow(run.Grid);
        int[] columns = [.. Enumerable.Range(0, run.Grid.Length).Where(column => run.Grid[column][row] == Data.Bonus)];
        var first = FindFirstColumn(columns);
        var chain = columns.Select((_, index) => (first + index, row)).ToList();
        var moves = FindMoves(columns, first);
        ((ChainRun)run).Chain = chain;
        return new(
            run.Grid.Map((column, at, _) => chain.Contains((column, at)) ? Data.Bonus : Filler(run.Round.Random)),
            [.. columns.Select(column => DrawPrize(column, row, run.Round))])
        {
            Write = element =>
            {
                element["respin_row"] = row;
                if (moves.Count > 0)
                {
                    element["bonus_moves"] = Json.List(moves, move => Json.Numbers(move.From, move.To));
                }
            },
        };
    }

    /// <summary>The series begins with as many respins as the row had diamonds.</summary>
    protected override int FirstRespins(SeriesRun run) => run.Held.Count;

    protected override SeriesStep Respin(SeriesRun run)
    {
        var (chained, grid) = ((ChainRun)run, base.Respin(run).Grid);
        var chain = FindChain(grid, chained.Chain[0]);
        var joined = chain.Except(chained.Chain).ToList();
        if (joined.Count == 0)
        {
            return new(grid, []);
        }

        chained.Chain = chain;
        chained.Growth += chain.Count * run.Round.Bet;
        chained.HasRing |= HasRing(grid);
        var (column, row) = chain.OrderBy(cell => cell.Column).ThenByDescending(cell => cell.Row).First();
        return new(grid, [.. joined.Select(cell => new BonusSymbol(cell.Column, cell.Row, run.Round.Bet))])
        {
            Write = element => element["left_top_positions"] = new JsonArray(Json.Numbers(column, row)),
        };
    }

    protected override BonusSymbol DrawPrize(int column, int row, Round round)
    {
        var prize = base.DrawPrize(column, row, round);
        if (round.Wish is { IsLucky: true } wish)
        {
            for (var draws = 1; draws < LuckyDraws && prize.Jackpot != wish.Name; draws++)
            {
                prize = base.DrawPrize(column, row, round);
            }
        }

        return prize;
    }

    /// <summary>Any new diamond brings the respins back, also one outside the chain.</summary>
    protected override int RespinsAfter(SeriesRun run) =>
        run.Steps[^1].Grid.CountOf(Data.Bonus) > run.Steps[^2].Grid.CountOf(Data.Bonus)
            ? run.Steps[0].Landed.Count
            : run.RespinsLeft - 1;

    /// <summary>Gold diamonds pay their jackpots beside what they are worth in the chain.</summary>
    protected override Series Finish(SeriesRun run)
    {
        var bet = run.Round.Bet;
        var (trigger, chain) = (run.Steps[0].Landed, (ChainRun)run);
        var moved = trigger.Any(bonus => run.Steps[0].Grid[bonus.Column][bonus.Row] != Data.Bonus);
        return new(
            run.Steps,
            trigger.Sum(bonus => bonus.Jackpot is null ? bonus.Coins : bet) + chain.Growth
                + (run.IsFull ? FullBoardBets * run.Held.Count * bet : 0),
            [.. trigger.Where(bonus => bonus.Jackpot is not null)
                .Select(bonus => new JackpotWin(bonus.Jackpot!, bonus.Coins))])
        {
            Features =
            [
                .. moved ? (string[])[SlideFeature] : [],
                .. chain.HasRing ? (string[])[RingFeature] : [],
                .. run.IsFull ? (string[])[FullFeature] : [],
            ],
        };
    }

    /// <summary>Where the chain begins, so that the diamonds slide as little as possible.</summary>
    private static int FindFirstColumn(int[] columns) => Enumerable.Range(columns[0],
        columns[^1] - columns[0] - columns.Length + 2)
        .MinBy(first => columns.Select((column, index) => Math.Abs(column - first - index)).Sum());

    /// <summary>In an order in which each diamond slides to an empty cell.</summary>
    private static List<(int From, int To)> FindMoves(int[] columns, int first)
    {
        var moves = columns.Select((column, index) => (From: column, To: first + index)).ToList();
        return [.. moves.Where(move => move.To < move.From), .. moves.Where(move => move.To > move.From).Reverse()];
    }

    /// <summary>The row with the most diamonds, the lowest of several.</summary>
    private int FindChainRow(int[][] grid) => Enumerable.Range(0, grid[0].Length).MaxBy(row => CountInRow(grid, row));

    private int CountInRow(int[][] grid, int row)
    {
        var count = 0;
        foreach (var column in grid)
        {
            count += column[row] == Data.Bonus ? 1 : 0;
        }

        return count;
    }

    /// <summary>All diamonds that are joined side by side to the one at a cell.</summary>
    private List<(int Column, int Row)> FindChain(int[][] grid, (int Column, int Row) start)
    {
        var chain = new List<(int Column, int Row)> { start };
        for (var index = 0; index < chain.Count; index++)
        {
            var (column, row) = chain[index];
            foreach (var next in ((int, int)[])[(column - 1, row), (column + 1, row), (column, row - 1),
                (column, row + 1)])
            {
                if (IsDiamond(grid, next) && !chain.Contains(next))
                {
                    chain.Add(next);
                }
            }
        }

        return chain;
    }

    /// <summary>Whether diamonds enclose free cells of the middle row on all eight sides.</summary>
    private bool HasRing(int[][] grid)
    {
        for (var from = 1; from < grid.Length - 1; from++)
        {
            for (var to = from; to < grid.Length - 1; to++)
            {
                if (grid.Skip(from - 1).Take(to - from + 3)
                    .Select((column, index) => (column, IsInside: index > 0 && index <= to - from + 1))
                    .All(each => each.column.Index()
                        .All(cell => cell.Item == Data.Bonus != (each.IsInside && cell.Index == 1))))
                {
                    return true;
                }
            }
        }

        return false;
    }

    private bool IsDiamond(int[][] grid, (int Column, int Row) cell) =>
        grid.ElementAtOrDefault(cell.Column)?.ElementAtOrDefault(cell.Row) == Data.Bonus;
}
