namespace Rovav.Server.Machines.Games.CountedRespins;

/// <summary>What the wheel of a full board can stop on.</summary>
/// <param name="Multiplier">Of everything that the held symbols are worth.</param>
/// <param name="Jackpot">A tier that is won as well, and not multiplied.</param>
public sealed record WheelPrize(int Weight, int Multiplier, string? Jackpot = null);
