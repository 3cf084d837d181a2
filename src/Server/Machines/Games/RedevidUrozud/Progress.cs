using System.Collections.Immutable;

namespace Rovav.Server.Machines.Games.RedevidUrozud;

/// <summary>What a player keeps between spins. The bubbles of a game wait while another one is played.</summary>
public sealed record Progress
{
    /// <summary>The bubbles by the name of their game's board.</summary>
    public ImmutableDictionary<string, ImmutableArray<Bubble>> Bubbles { get; init; } = [];

    public TriggerCount Count { get; init; } = new();

    /// <summary>The bubbles that this game has left on its board.</summary>
    public ImmutableArray<Bubble> In(string game) => Bubbles.GetValueOrDefault(game, []);
}
