using System.Collections.Immutable;

namespace Rovav.Server.Machines.Games.GoldFish;

/// <summary>What a player carries from spin to spin.</summary>
public sealed record Progress
{
    private const int Reels = 5;

    public TriggerCount Count { get; init; } = new();

    /// <summary>Bet → its meters, from the left.</summary>
    public ImmutableDictionary<long, Meter[]> Meters { get; init; } = [];

    /// <summary>For a new player, and from the trigger of a super game until the next trigger.</summary>
    public bool HasShortMeters() => Count.Triggers % SuperCycle.Cycle == 0;

    public Meter[] MetersAt(long bet) =>
        Meters.GetValueOrDefault(bet) is { Length: Reels } meters ? meters : new Meter[Reels];
}
