using Rovav.Server.Machines;

namespace Rovav.Server.Tests.Machines;

/// <summary>Runs alone: it takes every core, and other tests measure how fast the server answers.</summary>
[CollectionDefinition(nameof(SimulationTests), DisableParallelization = true)]
[Collection(nameof(SimulationTests))]
public class SimulationTests
{
    /// <summary>With every jackpot at its lowest and none of the big ones on offer, and with all of them full.</summary>
    [Theory]
    [InlineData("VederErud", 1_000, 0)]
    [InlineData("VederErud", 200_000, 1)]
    [InlineData("VuvadidOrud", 1_000, 0)]
    [InlineData("VuvadidOrud", 200_000, 1)]
    [InlineData("ZozaviDeva", 1_000, 0)]
    [InlineData("ZozaviDeva", 200_000, 1)]
    public void MachinesReturnWhatTheyShould(string name, long bet, double meter)
    {
        // The aim is 0.92 to 0.96; so short a play is off by up to 0.01. The simulation of the command line is exact.
        var tally = Simulation.Play(TestMachines.Find(name), 400_000, bet, seed: 1, meter);
        Assert.InRange(tally.Return, 0.91, 0.97);
        Assert.InRange(tally.HitRate, 0.25, 0.35);
        Assert.InRange(1 / tally.Rate("free spins"), 100, 150);
        Assert.InRange(1 / tally.Rate("series"), 120, 180);
    }
}
