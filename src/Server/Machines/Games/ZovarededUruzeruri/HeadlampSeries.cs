namespace Rovav.Server.Machines.Games.ZovarededUruzeruri;

/// <summary>In a free spin the series plays on seven cells: three on each outer reel, and the giant symbol's.</summary>
public sealed class HeadlampSeries(ZovarededUruzeruriData data) : HoldAndSpin(data)
{
    private const int FreeCells = 7;

    /// <summary>The one of the giant symbol's nine cells that stands for all.</summary>
    private static readonly (int Column, int Row) Giant = (2, 1);

    private readonly PrizeTable _giantPrizes = new(data.GiantValues, data.GiantJackpots);

    public override bool Starts(int[][] grid, Round round) =>
        round.Game is null ? base.Starts(grid, round) : grid[Giant.Column][Giant.Row] == Data.Bonus;

    public override List<BonusSymbol> Land(int[][] grid, int[][]? before, Round round) => round.Game is null
        ? base.Land(grid, before, round)
        :
        [
            .. from cell in grid.Cells(symbol => symbol == Data.Bonus)
               where (cell.Column is 0 or 4 || cell == Giant) && before?[cell.Column][cell.Row] != Data.Bonus
               select DrawPrize(cell.Column, cell.Row, round),
        ];

    protected override SeriesRun Begin(int[][] grid, Round round) =>
        round.Game is null ? base.Begin(grid, round) : new SevenCells(grid, round);

    protected override BonusSymbol DrawPrize(int column, int row, Round round) =>
        round.Game is not null && column == Giant.Column
            ? DrawPrize(_giantPrizes, column, row, round)
            : base.DrawPrize(column, row, round);

    private sealed class SevenCells(int[][] grid, Round round) : SeriesRun(grid, round)
    {
        public override bool IsFull => Held.Count == FreeCells;
    }
}
