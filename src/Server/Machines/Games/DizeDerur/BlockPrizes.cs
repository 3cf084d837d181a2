namespace Rovav.Server.Machines.Games.DizeDerur;

/// <param name="Values">Tenths of the bet → how often.</param>
/// <param name="Jackpots">Tier → how often, on the same scale.</param>
public sealed record BlockPrizes(Dictionary<int, int> Values, Dictionary<string, int>? Jackpots = null);
