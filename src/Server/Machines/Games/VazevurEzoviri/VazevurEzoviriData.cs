namespace Rovav.Server.Machines.Games.VazevurEzoviri;

public sealed record VazevurEzoviriData : MachineData
{
    /// <summary>Symbol → how often it drops into a cell that a cascade has emptied.</summary>
    public required Dictionary<int, int> Refill { get; init; }

    public required LanternBonusData Lanterns { get; init; }
}
