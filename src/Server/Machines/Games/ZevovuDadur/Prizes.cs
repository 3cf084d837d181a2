using System.Globalization;

namespace Rovav.Server.Machines.Games.ZevovuDadur;

/// <summary>Draws from one of the machine's tables of prizes.</summary>
internal sealed class Prizes(Dictionary<string, int> weights, JackpotTier[] tiers)
{
    private readonly WeightedTable<(decimal Bets, int Tier)> _table = new(weights.Select(entry => KeyValuePair.Create(
        (decimal.TryParse(entry.Key, CultureInfo.InvariantCulture, out var bets) ? bets : 0,
            Array.FindIndex(tiers, tier => tier.Name == entry.Key)),
        entry.Value)));

    /// <summary>
    /// Draws a prize. In place of a jackpot that the bet doesn't open comes the highest one that it does.
    /// </summary>
    /// <param name="allowsJackpot">Without it, a jackpot is drawn again.</param>
    public Prize Draw(long bet, bool allowsJackpot, Random random)
    {
        while (true)
        {
            var (bets, tier) = _table.Draw(random);
            if (tier < 0)
            {
                return new((long)(bets * bet));
            }
            if (allowsJackpot)
            {
                return new(Jackpot: tiers.Take(tier + 1).Last(each => each.OpenFrom <= bet).Name);
            }
        }
    }
}
