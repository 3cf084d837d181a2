using System.Collections.Immutable;

namespace Rovav.Server.Machines.Games.PuppyGrand;

/// <summary>The thirty stripes at one bet.</summary>
/// <param name="Raises">A stripe → the total bets that it has gained since the last board.</param>
public sealed record Ring(ImmutableDictionary<int, int> Raises)
{
    public const int Length = 30;

    public static readonly Ring Plain = new(ImmutableDictionary<int, int>.Empty);

    /// <summary>The stripes' values in total bets; the jackpots have 0.</summary>
    private static readonly int[] Table =
        [0, 100, 6, 25, 3, 10, 4, 7, 5, 15, 2, 6, 1, 50, 3, 8, 12, 0, 2, 6, 0, 6, 5, 12, 7, 1, 8, 4, 6, 4];

    /// <summary>The stripes that can be raised.</summary>
    public static ImmutableArray<int> CoinStripes { get; } =
        [.. Enumerable.Range(0, Length).Where(stripe => JackpotOf(stripe) is null)];

    public static string? JackpotOf(int stripe) => stripe switch
    {
        0 or 17 => "minor",
        20 => "major",
        _ => null,
    };

    /// <summary>In total bets.</summary>
    public int ValueOf(int stripe) => Table[stripe] + Raises.GetValueOrDefault(stripe);

    public Ring Raised(int stripe, int bets) => new(Raises.SetItem(stripe, Raises.GetValueOrDefault(stripe) + bets));

    /// <summary>The ring with no stripe higher than the client shows it, and none below the table.</summary>
    public Ring HeldTo(JsonNode? claim) => new(Raises.ToImmutableDictionary(
        raise => raise.Key,
        raise => (int)claim.Item(raise.Key).Within(Table[raise.Key], ValueOf(raise.Key)) - Table[raise.Key]));

    public bool IsShownBy(JsonNode? claim) => CoinStripes.All(stripe => claim.Item(stripe).Number() == ValueOf(stripe));

    /// <summary>The ring as a client sends it with a spin.</summary>
    public JsonArray ToClaim() =>
        [.. Enumerable.Range(0, Length).Select(stripe => (JsonNode?)JackpotOf(stripe) ?? ValueOf(stripe))];
}
