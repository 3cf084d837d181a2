namespace Rovav.Server.Economy;

/// <summary>The total bets on offer from a level on, ascending.</summary>
public sealed record BetRow(int Level, long[] Bets);
