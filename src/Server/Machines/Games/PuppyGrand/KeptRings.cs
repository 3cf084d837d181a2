using System.Collections.Immutable;

namespace Rovav.Server.Machines.Games.PuppyGrand;

/// <summary>What the machine keeps for a player: the ring of each bet at which a stripe is raised.</summary>
public sealed record KeptRings
{
    public ImmutableDictionary<long, Ring> ByBet { get; init; } = [];

    public Ring At(long bet) => ByBet.GetValueOrDefault(bet, Ring.Plain);

    public KeptRings With(long bet, Ring ring) =>
        new() { ByBet = ring.Raises.IsEmpty ? ByBet.Remove(bet) : ByBet.SetItem(bet, ring) };
}
