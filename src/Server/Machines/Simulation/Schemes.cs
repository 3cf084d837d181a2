namespace Rovav.Server.Machines;

/// <summary>The schemes that are worth trying on a machine. None may return more than honest play does.</summary>
public static class Schemes
{
    /// <summary>What no scheme may return.</summary>
    public const double MostReturn = .98;

    private const int PlainErrors = 3;

    /// <summary>Enough for each player to fill slow meters.</summary>
    private const int SpinsOfPlayer = 10_000;

    private const int PlayersAtOnce = 4;

    /// <summary>A verdict on fewer spins than this must be plainer, so that luck clears no scheme that wins.</summary>
    private const double FewSpins = 80_000;

    /// <summary>Whoever doesn't leave the machine while he rises in level gets to such a multiple of his bets.</summary>
    private const int Rise = 20;

    /// <summary>Plays until it is plain whether the scheme returns more than it may, but no longer than asked.</summary>
    /// <param name="certainty">How many standard errors below the limit are enough.</param>
    public static Tally Play(Machine machine, Scheme scheme, long mostSpins, int certainty = 2, int seed = 1)
    {
        var (bet, habits, total) = (machine.Data.Expected.Bets[^1], new Schemer(machine.Habits, scheme), new Tally());
        do
        {
            var spins = Math.Min(mostSpins, SpinsOfPlayer * PlayersAtOnce);
            total.Add(Simulation.Play(machine, spins, bet, seed++, habits: habits, players: PlayersAtOnce));
        }
        while (total.Spins < mostSpins && !IsHarmless() && !IsTooGood(total));
        return total;

        bool IsHarmless()
        {
            var margin = certainty * Math.Sqrt(Math.Max(1, FewSpins / total.Spins));
            return total.Return + (margin * total.Error) <= MostReturn;
        }
    }

    public static bool IsTooGood(Tally tally) => tally.Return - (PlainErrors * tally.Error) > MostReturn;

    public static IEnumerable<Scheme> For(Machine machine)
    {
        var usual = machine.Data.Expected.Bets[^1];
        var offered = machine.BetsAt(machine.LevelFor(usual));

        // Many machines collect nothing at the lowest bets, so the lowest one that collects makes schemes of its own.
        List<int> gauges =
        [
            .. offered.AsParallel().AsOrdered()
                .Select(bet => Watcher.Watch(machine, bet, bet, 4_000).FindMoments(bet).Count()),
        ];
        long[] lows = [.. new[] { offered[0], offered[gauges.IndexOf(gauges.Max())] }.Distinct()];
        return lows.SelectMany(low => For(machine, low, Rise * usual));
    }

    private static IEnumerable<Scheme> For(Machine machine, long low, long high)
    {
        var watched = Watcher.Watch(machine, low, high, 60_000);
        return
        [
            new(low, high, Raise.Never) { PutsBy = true },
            new(low, high, Raise.Seldom),
            new(low, high, Raise.Seldom) { SwitchesForFeatures = true },
            .. from moment in watched.FindMoments(low)
               from raise in new[] { Raise.Never, Raise.InMoment, Raise.OutsideMoment }
               from putsBy in raise == Raise.Never ? [true] : watched.HasActions ? new[] { false, true } : [false]
               select new Scheme(low, high, raise) { Moment = moment, PutsBy = putsBy },
        ];
    }
}
