namespace Rovav.Server.Machines.Games.VazovevuDizur;

public sealed class ChainRun(int[][] grid, Round round) : SeriesRun(grid, round)
{
    /// <summary>The diamonds that are joined side by side to those that started the series.</summary>
    public IReadOnlyList<(int Column, int Row)> Chain { get; set; } = [];

    /// <summary>What they have gained together since then.</summary>
    public long Growth { get; set; }

    /// <summary>The chain has enclosed free cells.</summary>
    public bool HasRing { get; set; }
}
