namespace Rovav.Server.Machines.Games.ZazodezuViduvoz;

public sealed record ZazodezuViduvozData : MachineData
{
    /// <summary>How many paid spins with bonus symbols fill the collection.</summary>
    public required int CollectionSpins { get; init; }

    /// <summary>The collection gets what a spin's bonus symbols are worth, divided by this.</summary>
    public required int CollectionDivisor { get; init; }
}
