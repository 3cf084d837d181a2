namespace Rovav.Server.Machines.Games.DizeDerur;

public sealed class BombRun(int[][] grid, Round round) : SeriesRun(grid, round)
{
    /// <summary>All bombs, as they have merged so far.</summary>
    public IReadOnlyList<BombBlock> Blocks { get; set; } = [];

    public bool IsRich { get; init; }
}
