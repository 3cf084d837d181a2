using System.Globalization;

namespace Rovav.Server.Machines;

/// <summary>What a machine's simulation must come to. The tests hold every released machine to it.</summary>
public sealed record Expectations
{
    private const double LeastReturn = 0.92;
    private const double MostReturn = 0.96;

    /// <summary>The bets to simulate: one on either side of every bet at which something opens.</summary>
    public long[] Bets { get; init; } = [10_000, 200_000];

    /// <summary>How many spins a test needs to find the return within 0.01. Rare large wins call for more.</summary>
    public long Spins { get; init; } = 400_000;

    /// <summary>The least and the greatest share of paid spins that win something.</summary>
    public double[] Hits { get; init; } = [0.1, 0.6];

    /// <summary>A feature, as <c>simulate</c> names it → the fewest and the most paid spins to one of them.</summary>
    public Dictionary<string, double[]> OneIn { get; init; } = [];

    /// <summary>What a simulation has missed, a sentence for each.</summary>
    /// <param name="slack">How far the return may lie outside its limits.</param>
    public IEnumerable<string> FindFaults(Tally tally, double slack)
    {
        (string Name, double Value, double[] Range)[] figures =
        [
            ("The return", tally.Return, [LeastReturn - slack, MostReturn + slack]),
            ("The share of hits", tally.HitRate, Hits),
            .. OneIn.Select(each => ($"The number of spins to \"{each.Key}\"", 1 / tally.Rate(each.Key), each.Value)),
        ];
        return from figure in figures
               where !(figure.Value >= figure.Range[0] && figure.Value <= figure.Range[1])
               select string.Create(
                   CultureInfo.InvariantCulture,
                   $"{figure.Name} is {figure.Value:0.###}, not {figure.Range[0]:0.###} to {figure.Range[1]:0.###}.");
    }
}
