/*
 * Carries one jackpot win as a value, equal when tier and coins match.
 */
namespace Rovav.Server.Machines;

public readonly record struct JackpotWin(string Tier, long Coins);
