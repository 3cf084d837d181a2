using Rovav.Server.Accounts;
using Rovav.Server.Commands;
using Rovav.Server.SideGames.Collection;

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

    /// <summary>
    /// The cards that each place with a share wins too: the first place to get a pack, and what that surely holds.
    /// </summary>
    private static readonly (int From, int Cards, int Stars)[] Packs =
        [(0, 3, 4), (1, 2, 4), (2, 1, 4), (3, 2, 3), (6, 1, 3), (10, 1, 2)];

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
    /// After a period's end it sends the coins to the inbox, and the cards with the next spin, since the client has no
    /// step to claim them.
    /// </summary>
    public void Renew(Call call, long dollar)
    {
        if (call.Now < Ends)
        {
            return;
        }

        var place = Place();
        if (Stars > 0 && PrizeOf(place) is > 0 and var coins)
        {
            call.Player.Send($"BINGO LEGENDS: PLACE {place + 1}", coins);
            CardGrants.Owe(call, PackOf(place), "legends");
        }

        (Ends, Seed, Pool, Stars) = (call.Now + Period, call.Random.Next(), PoolDollars * dollar, 0);
    }

    public JsonObject Describe(Call call)
    {
        var rows = Rows(call.Now);
        if (CardGrants.IsOpen(call))
        {
            foreach (var (place, row) in rows.Take(Shares.Length).Index())
            {
                row["min_star_cards"] = new JsonArray(PackOf(place).Sure, PackOf(place).SureStars);
            }
        }

        return new JsonObject
        {
            ["left_seconds"] = OwnTime.SecondsUntil(Ends, call.Now),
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

    /// <summary>Where he stands at the end, from 0.</summary>
    private int Place() => Standings(Ends).FindIndex(row => row.Name == OwnName);

    private static CardPack PackOf(int place)
    {
        var (_, cards, stars) = Packs.Last(pack => pack.From <= place);
        return CardPack.Ordinary(cards, stars);
    }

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
