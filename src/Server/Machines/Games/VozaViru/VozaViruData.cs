/*
 * Adds to the common machine data the prop chances that VozaViruSeries reads in each respin.
 */
namespace Rovav.Server.Machines.Games.VozaViru;

public sealed record VozaViruData : MachineData
{
    public required PropData Props { get; init; }
}
