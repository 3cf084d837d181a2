using System.Text.Json.Nodes;
using Rovav.Server.Commands;

namespace Rovav.Server.SideGames.Bingo;

/// <summary>
/// A player's running contest for stars. His rivals are made up from a seed, since a local server has no others, and
/// gather their stars evenly over the period.
/// </summary>
public sealed class Ranking
{
    public const int StarsOfMark = 1;
    public const int StarsOfCard = 10;

    private const int PoolDollars = 20;
    private const string OwnName = "YOU";

    private static readonly TimeSpan Period = TimeSpan.FromDays(3);

    /// <summary>
    /// Percent of the pool, from the first place down. The ranking's rules page names the first three.
    /// </summary>
    private static readonly int[] Shares = [25, 15, 10, 7, 6, 5, 5, 4, 4, 4, 2, 2, 2, 2, 2, 1, 1, 1, 1, 1];

    private static readonly string[] Rivals =
    [
        "Lucky Lou", "Dotty", "Marble Max", "Aunt Bea", "Two Ducks", "Rosie", "Big Sam", "Clover",
        "Dauber Dan", "Mabel",
        "Nine Lives", "Pip", "Goldie", "Old Tom", "Juniper", "Hattie", "Top Row", "Biscuit", "Winnie", "Ace", "Poppy",
        "Mr Corner", "Olive", "Skipper",
    ];

    public DateTimeOffset Ends { get; set; }

    public int Seed { get; set; }

    public long Pool { get; set; }

    public int Stars { get; set; }

    /// <summary>
    /// After a period's end it sends the prize to the inbox, since the client has no step to claim it.
    /// </summary>
    public void Renew(Call call, long dollar)
    {
        if (call.Now < Ends)
        {
            return;
        }

        var place = Standings(Ends).FindIndex(row => row.Name == OwnName);
        if (Stars > 0 && PrizeOf(place) > 0)
        {
            InboxCommands.Send(call.Player, $"BINGO LEGENDS: PLACE {place + 1}", PrizeOf(place));
        }

        (Ends, Seed, Pool, Stars) = (call.Now + Period, call.Random.Next(), PoolDollars * dollar, 0);
    }

    public JsonObject Describe(DateTimeOffset now)
    {
        var rows = Rows(now);
        return new JsonObject
        {
            ["left_seconds"] = ProfileCommands.SecondsUntil(Ends, now),
            ["jackpot"] = Pool,
            ["my_legend"] = rows.Single(row => (string?)row["name"] == OwnName).DeepClone(),
            ["legends"] = new JsonArray(rows),
        };
    }

    public JsonNode[] Rows(DateTimeOffset now) => [.. Standings(now).Select((row, place) => new JsonObject
    {
        ["rank"] = place,
        ["name"] = row.Name,
        ["stars"] = row.Stars,
        ["coins"] = PrizeOf(place),
    })];

    private long PrizeOf(int place) => Pool * Shares.ElementAtOrDefault(place) / 100;

    private List<(string Name, int Stars)> Standings(DateTimeOffset now)
    {
        var random = new Random(Seed);
        string[] names = [.. Rivals];
        random.Shuffle(names);
        // They have a head start, so that the list is never empty.
        var passed = 1 - 0.85 * ((Ends - now) / Period);
        return [.. names
            .Select((name, index) =>
                (name, Stars: (int)(passed * 240 * Math.Pow(0.86, index) * (0.9 + random.NextDouble() / 5))))
            .Append((OwnName, Stars))
            .OrderByDescending(row => row.Stars)];
    }
}
