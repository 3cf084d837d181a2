/*
 * Finds out which of a machine's numbers a player could time his bets by. Watch sends one instance
 * through a simulated play, in which NextBet samples the state and NextAction notes actions;
 * FindMoments then turns the samples into ranges of gauges. The fixed seed gives the same random
 * numbers each time.
 */
namespace Rovav.Server.Machines;

/// <summary>Plays two bets by chance, and remembers what the machine has kept.</summary>
internal sealed class Watcher(Habits honest, long low, long high) : Imitator(honest)
{
    private const int Pause = 20;

    private readonly List<MachineState> _seen = [];
    private int _spins;

    public bool HasActions { get; private set; }

    public static Watcher Watch(Machine machine, long low, long high, int spins)
    {
        var watcher = new Watcher(machine.Habits, low, high);
        new SimulatedPlayer(machine, watcher, machine.Data.Expected.Bets[^1], meter: .5, new Random(1)).Play(spins);
        return watcher;
    }

    /// <summary>When each gauge is as low or as high as it is in one spin of twelve.</summary>
    public IEnumerable<Moment> FindMoments(long bet)
    {
        var known = new List<bool[]>();
        foreach (var moment in _seen.SelectMany(state => Gauge.NamesIn(state, bet)).Distinct()
            .SelectMany(name => FindMoments(new(name), bet)))
        {
            // Several gauges often tell much the same.
            bool[] times = [.. _seen.Select(state => moment.IsNow(state, bet))];
            // A moment is left out if it disagrees with a kept one in fewer than half as many
            // samples as it holds in: one that holds in 250 goes if they differ in 124, but stays
            // at 125.
            if (!known.Exists(other => 2 * other.Zip(times).Count(each => each.First != each.Second)
                < times.Count(isNow => isNow)))
            {
                known.Add(times);
                yield return moment;
            }
        }
    }

    public override long NextBet(MachineState state, long usual, Random random)
    {
        if (++_spins % Pause == 0)
        {
            _seen.Add(state);
        }

        return random.Next(2) == 0 ? low : high;
    }

    public override ActionRequest? NextAction(MachineState state, long bet, Random random)
    {
        var action = base.NextAction(state, bet, random);
        HasActions |= action is not null;
        return action;
    }

    private IEnumerable<Moment> FindMoments(Gauge gauge, long bet)
    {
        double[] values = [.. _seen.Select(state => gauge.Read(state, bet))];
        // This needs the samples in playing order, so it must come before the sorting. A number
        // that never fell is then read by its place in the cycle.
        if (values[^1] > 2 * SuperCycle.Cycle && values.SequenceEqual(values.Order()))
        {
            gauge = gauge with { Cycle = SuperCycle.Cycle };
            values = [.. values.Select(value => value % SuperCycle.Cycle)];
        }

        Array.Sort(values);
        // Of 3,000 samples, part is 250. The limits below keep each range off the opposite
        // extreme: if nearly all samples are 0 and a few are 1, the ranges are 0 to 0 and 1 to 1.
        var (least, most, part) = (values[0], values[^1], values.Length / 12);
        return least == most
            ? []
            : [
                new(gauge, least, Math.Min(values[part], values.Last(value => value < most))),
                new(gauge, Math.Max(values[^(part + 1)], values.First(value => value > least)), most),
            ];
    }
}
