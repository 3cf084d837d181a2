using System.Collections.Immutable;

namespace Rovav.Server.Machines.Games.RudedazOvezovure;

/// <summary>
/// The server's own count of the base game's jars. Each bet has its three, so no bet can fill another's.
/// </summary>
public sealed record Shelf
{
    /// <summary>Bet → the potions in each <see cref="Jar"/>.</summary>
    public ImmutableDictionary<long, int[]> Levels { get; init; } = [];

    /// <summary>A copy, which the caller may change.</summary>
    public int[] At(long bet) => Levels.GetValueOrDefault(bet) is [_, _, _] levels ? [.. levels] : [0, 0, 0];

    public Shelf With(long bet, int[] levels) => new() { Levels = Levels.SetItem(bet, levels) };
}
