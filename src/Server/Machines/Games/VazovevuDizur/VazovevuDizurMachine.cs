namespace Rovav.Server.Machines.Games.VazovevuDizur;

/// <summary>
/// Ruby Padlock: ways, tall wilds that slide into full sight, and chained diamonds. Row 0 is the lowest one.
/// </summary>
public sealed class VazovevuDizurMachine : Machine
{
    public const string NudgeFeature = "nudge";

    private readonly int _wild;

    public VazovevuDizurMachine(MachineData data)
        : base(data)
    {
        SeriesRules = new ChainRules(data);
        _wild = data.Wilds[0];
    }

    /// <summary>A wild that takes part in a win slides into full sight, so it pays as a whole reel of wilds.</summary>
    protected override Outcome Evaluate(int[][] grid, Round round)
    {
        var outcome = base.Evaluate(grid, round);
        var length = outcome.Lines.Select(win => win.Length).DefaultIfEmpty().Max();
        if (!grid.Take(length).Any(IsPartlyWild))
        {
            return outcome;
        }

        var full = grid.Map((column, _, symbol) => column < length && grid[column].Contains(_wild) ? _wild : symbol);
        var (lines, coins) = PayLines(full, BoardFor(round), round);
        return outcome.Featuring(NudgeFeature) with
        {
            Lines = [.. lines.Select(win => win with { Cells = [.. win.Cells.Where(IsUnchanged)] })],
            LineCoins = coins,
        };

        bool IsUnchanged((int Column, int Row) cell) => full[cell.Column][cell.Row] == grid[cell.Column][cell.Row];
    }

    /// <summary>A wild may slide over any ordinary symbol, but over no diamond and no scatter.</summary>
    protected override bool MayBeDealt(Outcome outcome, Round round) => base.MayBeDealt(outcome, round)
        && !outcome.Grid.Any(column => column.Contains(_wild)
            && column.Any(symbol => symbol == Data.Series!.Bonus || Data.Scatters.Contains(symbol)));

    protected override IEnumerable<Wish> ListWishes() =>
    [
        .. base.ListWishes(),
        Wish.Feature(NudgeFeature),
        new("respin", (outcome, _) => outcome.Series is { Jackpots.Count: 0 } && !outcome.Has(ChainRules.SlideFeature)),
        Wish.Feature(ChainRules.SlideFeature),
        Wish.Feature(ChainRules.RingFeature) with { IsLucky = true },
        Wish.Feature(ChainRules.FullFeature) with { IsLucky = true },
        new("freerespin", (outcome, _) => outcome.Series is not null) { After = "freespin" },
    ];

    private bool IsPartlyWild(int[] column) => column.Contains(_wild) && column.Any(symbol => symbol != _wild);
}
