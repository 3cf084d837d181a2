namespace Rovav.Server.Machines.Games.RararIduv;

/// <summary>
/// Deals the pick game. It pays a share of all that was staked on the board, not a multiple of the average bet: a
/// player could raise an average cheaply whenever a young board was nearly clear.
/// </summary>
public sealed class CandyPicks(RararIduvData data)
{
    private const long Rounding = 100;

    private readonly WeightedTable<int> _counts = new(data.Picks);
    private readonly WeightedTable<int> _sizes = new(data.PickSizes);
    private readonly double _sharePerSize = data.PickShare / (Mean(data.Picks) * Mean(data.PickSizes));

    /// <returns>The coins of each pick.</returns>
    public long[] Deal(long staked, Random random) =>
    [
        .. Enumerable.Range(0, _counts.Draw(random)).Select(_ =>
            Rounding * Math.Max(1, (long)Math.Round(staked * _sharePerSize * _sizes.Draw(random) / Rounding))),
    ];

    private static double Mean(Dictionary<int, int> weights) =>
        (double)weights.Sum(entry => entry.Key * entry.Value) / weights.Values.Sum();
}
