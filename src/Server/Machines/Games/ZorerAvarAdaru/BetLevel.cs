using Rovav.Server.Machines.Games.Bowl;

namespace Rovav.Server.Machines.Games.ZorerAvarAdaru;

/// <summary>What a bet opens.</summary>
/// <param name="From">The lowest bet of the level.</param>
/// <param name="Values">What a coin is worth in line bets → how often.</param>
/// <param name="FullBoard">The jackpot of a series that fills the grid.</param>
public sealed record BetLevel(long From, Dictionary<int, int> Values, BowlChance Bowl, string FullBoard = "minor");
