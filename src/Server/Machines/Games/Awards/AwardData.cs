namespace Rovav.Server.Machines.Games.Awards;

public sealed record AwardData : MachineData
{
    /// <summary>What scatters can win; <see cref="MachineData.FreeSpins"/> says what they add in free spins.</summary>
    public required FreeSpinAward[] Awards { get; init; }
}
