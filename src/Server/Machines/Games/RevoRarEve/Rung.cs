namespace Rovav.Server.Machines.Games.RevoRarEve;

/// <summary>What a number of fire or ice symbols pays.</summary>
/// <param name="Bets">Its base value, in total bets.</param>
/// <param name="Growth">The share of its bet that every spin adds.</param>
/// <param name="OpenFrom">Below this bet it pays its base value only, and no wheel stops on it.</param>
public sealed record Rung(int Bets, double Growth = 0, long OpenFrom = 0);
