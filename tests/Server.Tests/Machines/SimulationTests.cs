using Rovav.Server.Machines;

namespace Rovav.Server.Tests.Machines;

/// <summary>Runs alone: it takes every core.</summary>
[CollectionDefinition(nameof(SimulationTests), DisableParallelization = true)]
[Collection(nameof(SimulationTests))]
public class SimulationTests
{
    /// <summary>So short a play is off by up to this much. The command line's long one is the measure.</summary>
    private const double Slack = 0.01;

    public static TheoryData<string> Machines => [.. TestMachines.Names];

    /// <summary>The lowest bet is played with every jackpot at its lowest, the others with all of them full.</summary>
    [Theory]
    [MemberData(nameof(Machines))]
    public void MachinesReturnWhatTheirDataExpects(string name)
    {
        var machine = TestMachines.Find(name);
        var expected = machine.Data.Expected;
        var faults = from bet in expected.Bets
                     let tally = Simulation.Play(machine, expected.Spins, bet, meter: bet == expected.Bets[0] ? 0 : 1)
                     from fault in expected.FindFaults(tally, Slack)
                     select $"At a bet of {bet}: {fault}";
        Assert.Equal("", string.Join('\n', faults));
    }
}
