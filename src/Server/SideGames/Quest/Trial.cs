using Rovav.Server.Machines;

namespace Rovav.Server.SideGames.Quest;

/// <summary>
/// What a machine gives, found out by playing it for a moment. So whoever adds a machine has nothing to tell the quest.
/// </summary>
public sealed class Trial
{
    /// <summary>Few enough to be played while the machine opens.</summary>
    private const int Rounds = 2_000;

    /// <summary>The share of players who need longer.</summary>
    private const double Unlucky = 0.4;

    /// <summary>What has followed from each paid spin.</summary>
    private readonly List<List<CountedSpin>> _rounds = [];

    public Trial(Machine machine, long bet)
    {
        var player = new SimulatedPlayer(machine, machine.Habits.Begin(), bet, meter: .5, new Random(1))
        {
            Spun = (request, reply) =>
            {
                if (!request.IsFreeSpin)
                {
                    _rounds.Add([]);
                }

                var spin = HeardSpin.Of(machine.Name, request.Level, request, reply);
                _rounds[^1].Add(CountedSpin.Read(spin, machine.Data, request.IsFreeSpin));
            },
            Acted = (before, reply) => _rounds[^1].Add(CountedSpin.Read(new HeardPrize(machine.Name, bet, before, reply))),
        };
        player.Play(Rounds);
    }

    /// <summary>What most players have counted after so many paid spins.</summary>
    public long Usual(Func<CountedSpin, long> count, int spins)
    {
        long[] counts = [.. _rounds.Select(round => round.Sum(count))];
        var sum = counts.Take(spins).Sum();
        List<long> sums = [sum];
        for (var next = spins; next < counts.Length; next++)
        {
            sum += counts[next] - counts[next - spins];
            sums.Add(sum);
        }

        sums.Sort();
        return sums[(int)(sums.Count * Unlucky)];
    }
}
