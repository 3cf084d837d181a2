namespace Rovav.Server.Machines.Games.ZarudArevov;

/// <summary>
/// Bonus symbols come beside the reels and cover nothing that pays. In free spins a pyramid may multiply the lines that
/// run through its cell.
/// </summary>
public sealed class ZarudArevovMachine : Machine
{
    private readonly ZarudArevovData _data;
    private readonly StormSeries _storm;
    private readonly WeightedTable<int> _bonusCounts;
    private readonly WeightedTable<int> _pyramids;

    public ZarudArevovMachine(ZarudArevovData data)
        : base(data)
    {
        _data = data;
        _storm = new(data);
        _bonusCounts = new(data.BonusCounts);
        _pyramids = new(data.Pyramids);
    }

    protected override Outcome Evaluate(int[][] grid, Round round)
    {
        var outcome = base.Evaluate(grid, round);
        var count = _bonusCounts.Draw(round.Random);

        // The client chooses the cells of bonus symbols and could put one on the pyramid, so the two never come
        // together.
        if (count == 0)
        {
            return round.Game is not null && round.Random.NextDouble() < _data.PyramidChance
                ? WithPyramid(outcome, round)
                : outcome;
        }
        var unseen = _storm.Deal(count);
        if (_storm.Starts(unseen, round))
        {
            return outcome with { Series = _storm.Play(unseen, round) };
        }
        var bonuses = _storm.Land(unseen, null, round);
        return outcome.Featuring("bonus").Writing(result => StormSeries.Write(bonuses, result));
    }

    /// <summary>The reels from the left that show a scatter or a wild.</summary>
    protected override int CountScatters(int[][] grid, Round round) =>
        grid.TakeWhile(column => column.ContainsAny(_data.Scatters) || column.ContainsAny(_data.Wilds)).Count();

    protected override IEnumerable<Wish> ListWishes() =>
    [
        .. base.ListWishes(),
        new("bonus", (outcome, _) => outcome.Has("bonus") && !outcome.WinsFreeSpins),
        Wish.Feature("double"),
        Wish.Feature("alldouble"),
        Wish.Feature("pyramid") with { After = "freespin" },
        new("retrigger", (outcome, _) => outcome.WinsFreeSpins) { After = "freespin" },
        new("freerespin", (outcome, _) => outcome is { Series: not null, Coins: > 0 }) { After = "freespin" },
    ];

    private Outcome WithPyramid(Outcome outcome, Round round)
    {
        var cells = outcome.Grid.Cells(symbol => !_data.Scatters.Contains(symbol)).ToList();
        var cell = cells[round.Random.Next(cells.Count)];
        var factor = _pyramids.Draw(round.Random);
        LineWin[] lines =
        [
            .. outcome.Lines.Select(win =>
                win.Cells.Contains(cell) ? win with { Reward = win.Reward * factor, Multiplier = factor } : win),
        ];
        outcome = outcome.Writing(result => result["pyramid"] = Json.Numbers(cell.Column, cell.Row, factor)) with
        {
            Lines = lines,
            LineCoins = lines.Sum(win => (long)win.Reward) * round.Bet / _data.LineBets,
        };
        return lines.Any(win => win.Multiplier > 1) ? outcome.Featuring("pyramid") : outcome;
    }
}
