namespace Rovav.Server.Machines.Games.ZorerAvarAdaru;

/// <summary>The free spins that can be chosen in place of a series.</summary>
/// <param name="Trigger">So many gold coins at once add more spins.</param>
public sealed record GoldGame(int Spins, int Trigger, int MoreSpins);
