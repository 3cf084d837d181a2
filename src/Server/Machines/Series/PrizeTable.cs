namespace Rovav.Server.Machines;

/// <summary>What bonus symbols may be worth, and how often.</summary>
/// <param name="values">Tenths of the bet → how often.</param>
/// <param name="jackpots">Tier → how often, on the same scale.</param>
public sealed class PrizeTable(Dictionary<int, int> values, Dictionary<string, int> jackpots)
{
    private readonly WeightedTable<(int Tenths, string? Tier)> _prizes = new(
    [
        .. values.Select(value => KeyValuePair.Create((value.Key, (string?)null), value.Value)),
        .. jackpots.Select(tier => KeyValuePair.Create((0, (string?)tier.Key), tier.Value)),
    ]);

    /// <returns>Tenths of the bet, or else a jackpot's tier.</returns>
    public (int Tenths, string? Tier) Draw(Random random) => _prizes.Draw(random);
}
