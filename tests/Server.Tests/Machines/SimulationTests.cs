using Rovav.Server.Machines;

namespace Rovav.Server.Tests.Machines;

/// <summary>Runs alone: it takes every core.</summary>
[CollectionDefinition(nameof(SimulationTests), DisableParallelization = true)]
[Collection(nameof(SimulationTests))]
public class SimulationTests
{
    /// <summary>So short a play is off by up to this much. The command line's long one is the measure.</summary>
    private const double Slack = 0.01;

    // A machine alone doesn't keep every core busy to its end. So all are played at once, and each test tells of one.
    private static readonly Lazy<Dictionary<string, Task<string>>> Returns = PlayAll(FindFaults);
    private static readonly Lazy<Dictionary<string, Task<string>>> WinningSchemes = PlayAll(FindSchemes);

    public static TheoryData<string> Machines => [.. TestMachines.Names];

    [Theory]
    [MemberData(nameof(Machines))]
    public async Task Machines_return_what_their_data_expects(string name) => AssertNone(await Returns.Value[name]);

    /// <summary>Whoever chooses his bets and his moments gets no more than who leaves them to chance.</summary>
    [Theory]
    [MemberData(nameof(Machines))]
    public async Task No_scheme_beats_the_house(string name) => AssertNone(await WinningSchemes.Value[name]);

    [Fact]
    public void A_scheme_finds_out_when_a_machine_can_be_beaten()
    {
        var machine = new GenerousMachine(TestMachines.Find("DuviZarov").Data);

        Assert.Contains(nameof(GenerousMachine.Count.Spins), FindSchemes(machine));
    }

    /// <summary>Other assertions would cut the text.</summary>
    private static void AssertNone(string faults) => Assert.True(faults.Length == 0, faults);

    /// <summary>
    /// Each machine waits on a thread of its own for its plays, which need all those that the pool has.
    /// </summary>
    private static Lazy<Dictionary<string, Task<string>>> PlayAll(Func<Machine, string> play) => new(
        () => TestMachines.Names.ToDictionary(name => name, name => Task.Factory.StartNew(
            () => play(TestMachines.Find(name)), TaskCreationOptions.LongRunning)));

    /// <summary>The lowest bet is played with every jackpot at its lowest, the others with all of them full.</summary>
    private static string FindFaults(Machine machine)
    {
        var expected = machine.Data.Expected;
        return string.Join(
            '\n',
            from bet in expected.Bets
            let tally = Simulation.Play(machine, expected.Spins, bet, meter: bet == expected.Bets[0] ? 0 : 1)
            from fault in expected.FindFaults(tally, Slack)
            select $"At a bet of {bet}: {fault}");
    }

    private static string FindSchemes(Machine machine) => string.Join(
        '\n',
        from scheme in Schemes.For(machine).AsParallel().AsOrdered()
        let tally = Schemes.Play(machine, scheme, mostSpins: 400_000, certainty: 1)
        where Schemes.IsTooGood(tally)
        select $"{tally.Return:0.000} ±{tally.Error:0.000} {scheme}");

    /// <summary>Gives every tenth spin five times its bet, whatever the others were.</summary>
    public sealed class GenerousMachine(MachineData data) : Machine(data)
    {
        protected override Outcome Evaluate(int[][] grid, Round round)
        {
            var count = round.State.Get<Count>();
            var outcome = base.Evaluate(grid, round) with { Own = new Count { Spins = (count.Spins + 1) % 10 } };
            return count.Spins == 9 ? outcome.Winning(null, 5 * round.Bet) : outcome;
        }

        public sealed record Count
        {
            public int Spins { get; init; }
        }
    }
}
