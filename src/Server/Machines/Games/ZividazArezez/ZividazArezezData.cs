namespace Rovav.Server.Machines.Games.ZividazArezez;

public sealed record ZividazArezezData : MachineData
{
    /// <summary>Number of burning chillies → what they pay. More than the highest number are never dealt.</summary>
    public required Dictionary<int, FirePrize> Fires { get; init; }

    /// <summary>
    /// What lies under the eight chillies: more free spins, -2 for doubled wins, -1 for easy retriggers.
    /// </summary>
    public required int[] Awards { get; init; }

    /// <summary>Number of picks → how often a pick game has so many.</summary>
    public required Dictionary<int, int> Picks { get; init; }

    /// <summary>
    /// A bet → the board of the base game from that bet on. It makes up for what the jackpots that open there return.
    /// </summary>
    public required SortedDictionary<long, string> BoardsFrom { get; init; }
}
