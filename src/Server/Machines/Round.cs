namespace Rovav.Server.Machines;

/// <summary>The terms on which a spin is played.</summary>
/// <param name="Game">The free game it belongs to, or null when it is paid for.</param>
/// <param name="Meters">What each jackpot pays now, mini to grand; 0 for one that this bet cannot win.</param>
public sealed record Round(long Bet, FreeGame? Game, long[] Meters, Random Random);
