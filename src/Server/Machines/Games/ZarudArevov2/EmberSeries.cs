using Rovav.Server.Machines.Games.LockedRows;

namespace Rovav.Server.Machines.Games.ZarudArevov2;

/// <summary>
/// Locked rows above the reels, as the client of this machine reads them. Its columns have twelve entries, of which the
/// last eight are the grid from the bottom up.
/// </summary>
public sealed class EmberSeries(ZarudArevov2Data machine) : LockedRowSeries(machine, machine.UnlockAt)
{
    private const int EntriesBelowGrid = 4;

    private readonly PrizeTable _freePrizes = new(machine.FreeValues, []);

    /// <summary>A free game has no grid to play a series on.</summary>
    public override bool Starts(int[][] grid, Round round) =>
        round.Game is null && grid.CountOf(Data.Bonus) >= TriggerAt(round.SelectedBet);

    public int TriggerAt(long bet) => bet >= machine.HighBet ? machine.HighTrigger : Data.Trigger;

    /// <summary>The reels count their rows from the top, and the series counts them from the bottom.</summary>
    protected override SeriesRun Begin(int[][] grid, Round round) => base.Begin(grid.Flipped(), round);

    /// <summary>In a free spin every bonus symbol carries coins.</summary>
    protected override BonusSymbol DrawPrize(int column, int row, Round round) =>
        round.Game is null ? base.DrawPrize(column, row, round) : DrawPrize(_freePrizes, column, row, round);

    protected override void WriteGrid(JsonObject element, int[][] grid)
    {
        base.WriteGrid(element, grid);
        element["item_list"] = Json.Grid([.. grid.Select(column => (int[])[.. column[..EntriesBelowGrid], .. column])]);
    }
}
