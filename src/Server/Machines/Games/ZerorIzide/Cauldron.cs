using System.Collections.Immutable;

namespace Rovav.Server.Machines.Games.ZerorIzide;

/// <summary>
/// The server's own copy of the bubbles. Each bet has two lists, so none can be gathered at a low bet and used at a
/// high one. That of the free spins waits for the next free game.
/// </summary>
public sealed record Cauldron
{
    public ImmutableDictionary<long, Bubble[]> Base { get; init; } = [];

    public ImmutableDictionary<long, Bubble[]> Free { get; init; } = [];

    public Bubble[] At(long bet, bool isFree) => (isFree ? Free : Base).GetValueOrDefault(bet) ?? [];

    public Cauldron With(long bet, bool isFree, Bubble[] bubbles) =>
        isFree ? this with { Free = Free.SetItem(bet, bubbles) } : this with { Base = Base.SetItem(bet, bubbles) };
}
