namespace Rovav.Server.Machines.Games.Zevi;

/// <summary>A kind of bonus symbol with prizes of its own.</summary>
/// <param name="Share">Of all bonus symbols.</param>
/// <param name="Values">Tenths of the bet → how often.</param>
/// <param name="Jackpots">Tier → how often, on the same scale. The grand is for a full grid only.</param>
public sealed record BonusKindData(double Share, Dictionary<int, int> Values, Dictionary<string, int> Jackpots);
