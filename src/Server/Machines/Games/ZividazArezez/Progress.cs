using System.Collections.Immutable;

namespace Rovav.Server.Machines.Games.ZividazArezez;

/// <summary>What a player carries from spin to spin.</summary>
public sealed record Progress
{
    private const long BetUnit = 10_000;

    public TriggerCount Count { get; init; } = new();

    /// <summary>Bet → the paid spins at it.</summary>
    public ImmutableDictionary<long, long> Spins { get; init; } = [];

    /// <summary>Bet → number of chillies → how many spins had been paid when that jackpot was last won.</summary>
    public ImmutableDictionary<long, ImmutableDictionary<int, long>> WonAt { get; init; } = [];

    public Progress Spun(long bet) => this with { Spins = Spins.SetItem(bet, Spins.GetValueOrDefault(bet) + 1) };

    public Progress Won(long bet, int fires) => this with
    {
        WonAt = WonAt.SetItem(bet, WonAt.GetValueOrDefault(bet, []).SetItem(fires, Spins.GetValueOrDefault(bet))),
    };

    /// <summary>The coins by which a jackpot has grown.</summary>
    public long GrowthOf(long bet, int fires, FirePrize prize) => prize.Growth * (bet / BetUnit)
        * (Spins.GetValueOrDefault(bet) - WonAt.GetValueOrDefault(bet, []).GetValueOrDefault(fires));
}
