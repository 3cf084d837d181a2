namespace Rovav.Server.Machines.Games.ZorerAvarAdaru;

/// <summary>A series that can still be exchanged for free spins.</summary>
/// <param name="FirstCoins">What the coins that won it are worth together.</param>
/// <param name="Respins">How many it has.</param>
/// <param name="Series">All that the client reads of it. Nobody gets to see that before he has chosen.</param>
public sealed record OpenChoice(long Bet, long FirstCoins, int Respins, JsonObject? Series = null);
