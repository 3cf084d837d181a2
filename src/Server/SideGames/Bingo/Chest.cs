namespace Rovav.Server.SideGames.Bingo;

/// <summary>A chest on a cell holds one kind of reward.</summary>
/// <param name="Kind">One of the three letters.</param>
public sealed record Chest(int Position, string Kind, long Value)
{
    public const string Coins = "C";
    public const string Balls = "B";

    /// <summary>Percent on top of the level's prize.</summary>
    public const string Extra = "E";

    public static readonly IReadOnlyList<string> Kinds = [Coins, Balls, Extra];

    /// <param name="dollar">The coins that a dollar is worth.</param>
    public static Chest Fill(int position, string kind, long dollar, Random random) => new(position, kind, kind switch
    {
        Coins => dollar * random.Next(1, 5) / 100_000 * 1000,
        Balls => random.Next(1, 4),
        _ => 5 * random.Next(1, 3),
    });

    public long Of(string kind) => Kind == kind ? Value : 0;

    public JsonArray ToJson() => [Position, Kind, Value];
}
