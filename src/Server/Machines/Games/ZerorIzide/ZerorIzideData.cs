namespace Rovav.Server.Machines.Games.ZerorIzide;

/// <summary>All but one of its own members are tables with weights.</summary>
public sealed record ZerorIzideData : MachineData
{
    /// <summary>What a picked bubble holds: a number of free spins, or of further picks after a P.</summary>
    public required Dictionary<string, int> Picks { get; init; }

    /// <summary>How many bubbles a spin brings.</summary>
    public required Dictionary<int, int> Blown { get; init; }

    /// <inheritdoc cref="Blown"/>
    public required Dictionary<int, int> BlownInFreeSpins { get; init; }

    public required int BigOneIn { get; init; }

    /// <summary>A jackpot's name, or <see cref="Bubble.Air"/>.</summary>
    public required Dictionary<string, int> Inside { get; init; }
}
