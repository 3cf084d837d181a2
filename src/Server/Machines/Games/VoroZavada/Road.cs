namespace Rovav.Server.Machines.Games.VoroZavada;

/// <summary>The bar of bonus symbols and the way over the map.</summary>
public sealed record Road
{
    /// <summary>The steps taken on this pass over the map.</summary>
    public int Step { get; init; }

    /// <summary>Collected since the last reward.</summary>
    public Haul Bar { get; init; }

    /// <summary>
    /// Collected since the last super game, which pays at this average. At that of its own bar alone, a player could
    /// bet high only while he fills that one.
    /// </summary>
    public Haul Leg { get; init; }

    /// <summary>The bet of the latest spin that collected.</summary>
    public long LastBet { get; init; }

    public Road Collecting(int count, long bet) =>
        this with { Bar = Bar.With(count, bet), Leg = Leg.With(count, bet), LastBet = bet };

    public JsonObject Describe() => new() { ["step"] = Step, ["count"] = Bar.Count, ["bet_sum"] = Bar.BetSum };

    /// <param name="BetSum">For each symbol the bet at which it landed.</param>
    public readonly record struct Haul(int Count, long BetSum)
    {
        public long GetAverage() => BetSum / Math.Max(1, Count);

        public Haul With(int count, long bet) => new(Count + count, BetSum + count * bet);
    }
}
