namespace Rovav.Server.Machines.Games.RevoRarEve;

/// <summary>The symbols of one element, and the prizes on its wheel.</summary>
/// <param name="Jackpots">Rung → how often the wheel stops on it.</param>
/// <param name="Multiplied">The same for the segments that start the small wheel.</param>
public sealed record Ladder(int[] Symbols, Dictionary<int, int> Jackpots, Dictionary<int, int> Multiplied);
