namespace Rovav.Server.Machines.Games.RevoRarEve;

public sealed record RevoRarEveData : MachineData
{
    /// <summary>Number of fire or of ice symbols → what it pays. Both ladders have the same rungs.</summary>
    public required Dictionary<int, Rung> Rungs { get; init; }

    /// <summary>The ladders by the names "fire" and "ice".</summary>
    public required Dictionary<string, Ladder> Ladders { get; init; }

    /// <summary>
    /// The highest rung that the bet opens → how often a wheel stops on a prize before the free spins.
    /// </summary>
    public required Dictionary<int, double> PrizeChances { get; init; }

    /// <summary>Multiplier of the small wheel → how often it is drawn.</summary>
    public required Dictionary<int, int> Multipliers { get; init; }

    /// <summary>Free spins on a wheel → how often they are drawn.</summary>
    public required Dictionary<int, int> WheelSpins { get; init; }
}
