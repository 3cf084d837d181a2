namespace Rovav.Server.Machines.Games.CountedRespins;

/// <summary>A series whose length is settled when it begins.</summary>
public class CountedRun(int[][] grid, Round round) : SeriesRun(grid, round)
{
    /// <summary>The respins that the player is told of at the start.</summary>
    public int Counted { get; set; }

    /// <summary>The respins in the box, whether or not the series lasts until the pick.</summary>
    public int Extra { get; set; }

    public bool IsRich { get; set; }
}
