namespace Rovav.Server.Machines.Games.ZorerAvarAdaru;

public sealed class CoinRun(int[][] grid, Round round) : SeriesRun(grid, round)
{
    /// <summary>The respins that others have brought.</summary>
    public int MoreRespins { get; set; }
}
