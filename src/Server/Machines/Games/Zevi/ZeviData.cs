namespace Rovav.Server.Machines.Games.Zevi;

public sealed record ZeviData : MachineData
{
    /// <summary>Number of scatters in a free spin → the spins that they add.</summary>
    public required Dictionary<int, int> MoreFreeSpins { get; init; }

    /// <summary>Bonus symbols that take the next prize of the queue.</summary>
    public required BonusKindData Lightning { get; init; }

    /// <summary>Bonus symbols whose small reel rolls to their prize at the end.</summary>
    public required BonusKindData Roller { get; init; }
}
