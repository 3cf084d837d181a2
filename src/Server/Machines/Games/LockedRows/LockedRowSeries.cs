namespace Rovav.Server.Machines.Games.LockedRows;

/// <summary>
/// Hold and spin with locked rows above the reels, which open as bonus symbols gather. A symbol that lands under a lock
/// is held, but it counts, refills the respins and pays only once its row is open. A full grid wins nothing more.
/// All rows count from the bottom, those of the screen that starts the series too.
/// </summary>
/// <param name="unlockAt">For each locked row, the lowest first, the bonus symbols in open rows that open it.</param>
public class LockedRowSeries(MachineData machine, int[] unlockAt) : HoldAndSpin(machine)
{
    /// <summary>The feature of a series in which a respin opens a row.</summary>
    public const string Unlock = "unlock";

    private readonly int _reelRows = machine.Rows;

    protected override SeriesRun Begin(int[][] grid, Round round) =>
        new([.. grid.Select(column => (int[])[.. column, .. unlockAt.Select(_ => Filler(round.Random))])], round);

    protected override SeriesStep FirstStep(SeriesRun run) => WithLocks(base.FirstStep(run));

    protected override SeriesStep Respin(SeriesRun run) => WithLocks(base.Respin(run));

    protected override int RespinsAfter(SeriesRun run) =>
        CountOpen(run.Grid).Bonuses > CountOpen(run.Steps[^2].Grid).Bonuses ? Data.Respins : run.RespinsLeft - 1;

    protected override Series Finish(SeriesRun run)
    {
        var rows = CountOpen(run.Grid).Rows;
        var paying = run.Held.Where(bonus => bonus.Row < rows).ToLookup(bonus => bonus.Jackpot is not null);
        return new(
            run.Steps,
            paying[false].Sum(bonus => bonus.Coins),
            [.. paying[true].Select(bonus => new JackpotWin(bonus.Jackpot!, bonus.Coins))])
        {
            Features = rows > CountOpen(run.Steps[0].Grid).Rows ? [Unlock] : [],
        };
    }

    /// <summary>Writes the whole grid, also into the first element, and how much of it is open.</summary>
    protected virtual void WriteGrid(JsonObject element, int[][] grid)
    {
        var (rows, bonuses) = CountOpen(grid);
        element["item_list"] = Json.Grid(grid);
        element["unlock_rows"] = rows;
        element["unlock_bonus"] = bonuses;
    }

    private SeriesStep WithLocks(SeriesStep step) => step with { Write = element => WriteGrid(element, step.Grid) };

    /// <summary>The symbols in a row that opens count at once, so they may open the next one.</summary>
    private (int Rows, int Bonuses) CountOpen(int[][] grid)
    {
        var (rows, bonuses) = (0, 0);
        for (; rows < _reelRows || (rows < grid[0].Length && bonuses >= unlockAt[rows - _reelRows]); rows++)
        {
            foreach (var column in grid)
            {
                bonuses += column[rows] == Data.Bonus ? 1 : 0;
            }
        }
        return (rows, bonuses);
    }
}
