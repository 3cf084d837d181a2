/*
 * Changes the rules while a free game runs, which is when round.Game is set: Evaluate counts
 * further spins by a table of their own, and MultiplierOf doubles lines with a wild. ZeviSeries
 * handles hold and spin.
 */
namespace Rovav.Server.Machines.Games.Zevi;

/// <summary>In free spins a line with a wild pays double, and two scatters are enough for more spins.</summary>
public sealed class ZeviMachine : Machine
{
    private readonly ZeviData _data;

    public ZeviMachine(ZeviData data)
        : base(data)
    {
        _data = data;
        SeriesRules = new ZeviSeries(data);
    }

    protected override Outcome Evaluate(int[][] grid, Round round)
    {
        var outcome = base.Evaluate(grid, round);
        // This replaces the base's count of free spins rather than adding to it.
        return round.Game is null
            ? outcome : outcome with { FreeSpins = Reached(_data.MoreFreeSpins, outcome.Scatters) };
    }

    /// <summary>
    /// One wild among the winning cells is enough, and more don't raise the factor above 2.
    /// </summary>
    protected override int MultiplierOf(LineWin win, int[][] grid, Round round) =>
        round.Game is not null && win.Cells.Any(cell => Pays.IsWild(grid[cell.Column][cell.Row])) ? 2 : 1;

    protected override IEnumerable<Wish> ListWishes() =>
    [
        .. base.ListWishes(),
        Wish.Feature(ZeviSeries.Lightning),
        Wish.Feature(ZeviSeries.Roller),
        new("retrigger", (outcome, _) => outcome.WinsFreeSpins) { After = "freespin" },
        new("freerespin", (outcome, _) => outcome.Series is not null) { After = "freespin" },
    ];
}
