using System.Globalization;

namespace Rovav.Server.Machines.Games.VovaFravo;

/// <summary>
/// The wheels of every fifth point. The big one gives a jackpot or a value, the small one a multiplier for that value
/// or a blank, after which both are turned again.
/// </summary>
public sealed class PrizeWheels(VovaFravoData data)
{
    private readonly WeightedTable<string> _big = new(data.BigWheel);

    private readonly WeightedTable<int> _small =
        new(data.SmallWheelWeights.Select((weight, place) => KeyValuePair.Create(place, weight)));

    /// <param name="wheel">1 at the fifth point, 5 at the last.</param>
    public Result Play(int wheel, Random random)
    {
        var (values, multipliers) = (new List<decimal>(), new List<int>());
        do
        {
            var segment = _big.Draw(random);
            if (Array.FindIndex(data.Jackpots, tier => tier.Name == segment) is >= 0 and var tier)
            {
                // The client knows the jackpots as -1 for the mini down to -4 for the grand.
                return new([.. values, -1 - tier], multipliers, segment);
            }

            values.Add(decimal.Parse(segment, CultureInfo.InvariantCulture) * wheel);
            multipliers.Add(data.SmallWheels[wheel - 1].ElementAtOrDefault(_small.Draw(random)));
        }
        while (multipliers[^1] == 0);
        return new(values, multipliers, null);
    }

    /// <param name="Values">Where the big wheel stops each time, in average bets.</param>
    /// <param name="Multipliers">Where the small wheel stops each time; 0 is its blank.</param>
    public sealed record Result(IReadOnlyList<decimal> Values, IReadOnlyList<int> Multipliers, string? Jackpot)
    {
        public JsonObject Describe(long coins) => new()
        {
            ["total_wins"] = coins,
            ["big_wheel"] = Json.List(Values, value => (double)value),
            ["small_wheel"] = Json.Numbers(Multipliers),
        };
    }
}
