namespace Rovav.Server.Machines.Games.VovaFravo;

/// <summary>A prize of the letter game: a multiple of the bet, or a jackpot.</summary>
/// <param name="Level">The level that reaches it.</param>
public sealed record Rung(int Level, decimal Bets = 0, string? Jackpot = null);
