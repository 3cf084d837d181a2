using System.Collections.Immutable;

namespace Rovav.Server.Machines.Games.VovaFravo;

/// <summary>
/// The player's way over the map. The client keeps the same numbers by the same rules, but only these are paid from.
/// </summary>
public sealed record MapProgress
{
    public const int Points = 25;
    public const int PointsToWheel = 5;

    /// <summary>Fixed on entry, as on the client; 0 before the first one.</summary>
    public long UnlockBet { get; init; }

    /// <summary>The gold diamonds in the bar.</summary>
    public int Collected { get; init; }

    /// <summary>Counts the points from 1 and goes on when the map starts again.</summary>
    public int Position { get; init; } = 1;

    /// <summary>The prizes of the points reached in this pass over the map.</summary>
    public ImmutableArray<long> Coins { get; init; } = [];

    /// <summary>The bets of this pass, at which the wheels pay.</summary>
    public Average Pass { get; init; }

    /// <summary>
    /// The bets at which this bar's diamonds landed, at which a chest pays. An average of spins could be timed: a high
    /// bet would count for more on the first points of a pass, and on a bar that luck has filled in few spins.
    /// </summary>
    public Average Bar { get; init; }

    /// <summary>The point that the next full bar reaches, 1 to 25.</summary>
    public int NextPoint() => Coins.Length + 1;

    public MapProgress Spun(long bet) => this with { Pass = Pass.With(bet) };

    /// <summary>Diamonds beyond a full bar are counted for the client, but have no part in the chest.</summary>
    public MapProgress Collecting(int diamonds, long bet, int barSize) => this with
    {
        Collected = Collected + diamonds,
        Bar = Bar.With(bet, Math.Min(diamonds, barSize - Collected)),
    };

    /// <summary>The progress with the next point reached. Diamonds beyond a full bar are dropped.</summary>
    public MapProgress Advanced(long coins) => NextPoint() < Points
        ? this with { Collected = 0, Position = Position + 1, Coins = Coins.Add(coins), Bar = default }
        : new() { UnlockBet = UnlockBet, Position = Position + 1 };

    /// <summary>What the client takes over in place of its own numbers.</summary>
    public JsonObject Describe() => new()
    {
        ["collected_scatters"] = Collected,
        ["position"] = Position,
        ["avg_bets"] = Pass.Bet,
        ["spin_count"] = Pass.Count,
        ["map_coins"] = Json.List(Coins, coins => coins),
    };

    /// <summary>A running average in whole coins, rounded at each spin as the client does.</summary>
    public readonly record struct Average(long Bet, int Count)
    {
        public Average With(long bet, int times = 1) =>
            times > 0 ? new(((Bet * Count) + (bet * times)) / (Count + times), Count + times) : this;

        /// <summary>Free spins can reach a point before any spin of the pass was paid for.</summary>
        public long Or(long bet) => Count > 0 ? Bet : bet;
    }
}
