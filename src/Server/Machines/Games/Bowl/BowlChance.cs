namespace Rovav.Server.Machines.Games.Bowl;

/// <summary>
/// A bowl that may burst into a jackpot whenever a wild has landed. It has no memory: how full the client draws it, and
/// which coins the player picks afterwards, is only for show.
/// </summary>
/// <param name="OneIn">So many screens with a wild come to one jackpot.</param>
/// <param name="Tiers">Jackpot → its weight.</param>
public sealed record BowlChance(int OneIn, Dictionary<string, int> Tiers)
{
    /// <summary>The tier that a screen with a wild wins, among those that the bet opens; mostly null.</summary>
    public string? Draw(Round round, JackpotTable jackpots)
    {
        var isWished = round.Wish?.IsLucky == true;
        if (!isWished && round.Random.Next(OneIn) != 0)
        {
            return null;
        }

        var open = Tiers.Where(tier => jackpots.IsOpen(tier.Key, round.SelectedBet));
        return new WeightedTable<string>(open).Draw(round.Random);
    }
}
