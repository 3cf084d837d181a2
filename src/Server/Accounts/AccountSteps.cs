using System.Globalization;
using System.Text.RegularExpressions;

namespace Rovav.Server.Accounts;

/// <summary>
/// Brings a file of accounts up to date, whichever version of the game has written it. Whoever renames or moves what is
/// stored adds a step.
/// </summary>
internal static partial class AccountSteps
{
    /// <summary>
    /// The file counts those that it has taken, so they stay in this order, and none is changed once players have it.
    /// </summary>
    private static readonly Action<AccountStore>[] All =
    [
        // The states were stored under the names of their classes.
        accounts => accounts.ChangePlayers(player =>
        {
            Move(player, "SideGames", player, "States");
            player["States"] ??= new JsonObject();
            var states = player["States"]!.AsObject();
            Move(states, "BingoState", states, "bingo");
            Move(states, "BombsState", states, "levelupbombs");
            Move(states, "CardShelf", states, "cards");
            Move(states, "ErrandState", states, "dailytasks");
            Move(states, "Ladder", states, "timingbonus");
            Move(states, "MonthCard", states, "monthcard");
            Move(states, "QuestState", states, "quest");
            Move(states, "ShopWheel", states, "shopwheel");
        }),

        // A player's times were of the computer's zone, and his clock was five of his own fields.
        accounts => accounts.ChangePlayers(player =>
        {
            var latest = (DateTimeOffset?)player["LatestRequest"];
            foreach (var (name, value) in JsonNode.Parse(Zone().Replace(player.ToJsonString(), "+00:00"))!.AsObject())
            {
                player[name] = value?.DeepClone();
            }

            // The first accounts had no such clock, or not all of it.
            if ((DateTimeOffset?)player["LatestRequest"] is { } now)
            {
                player["Time"] = new JsonObject
                {
                    ["Now"] = now,
                    ["Clock"] = latest!.Value.AddDays(-((int?)player["DaysAhead"] ?? 0)),
                    ["BoosterTime"] = now - TimeSpan.Parse((string?)player["Leapt"] ?? "0", CultureInfo.InvariantCulture),
                    ["DaysMissed"] = (int?)player["DaysMissed"] ?? 0,
                };
            }

            foreach (var name in (string[])["LatestRequest", "Uptime", "DaysAhead", "DaysMissed", "Leapt"])
            {
                player.Remove(name);
            }
        }),

        // What gifts keep were fields of the player.
        accounts => accounts.ChangePlayers(player =>
        {
            foreach (var (key, names) in new Dictionary<string, string[]>
            {
                ["answer"] = ["HasAnswered"],
                ["checkin"] = ["LastCheckIn", "CheckIns", "CycleDays", "Milestone"],
                ["club"] = ["LastVipGift", "LastWeeklyVipGift"],
                ["codes"] = ["RedeemedCodes", "LastCodeLetter"],
                ["dailywheel"] = ["LastWheel", "PaidWheels"],
                ["piggybank"] = ["PigDollars"],
                ["shopbonus"] = ["LastShopBonus"],
                ["stampcard"] = ["Stamps", "StampCoins", "StampsEnd"],
                ["videos"] = ["LastVideo", "Videos", "IsWatching"],
            })
            {
                var state = new JsonObject();
                player["States"]![key] = state;
                foreach (var name in names)
                {
                    Move(player, name, state, name);
                }
            }
        }),

        // It held players as they were before their clock had leapt.
        accounts => accounts.Run("DROP TABLE IF EXISTS leaps"),
    ];

    /// <exception cref="AccountFileException">A later version of the game has written the file.</exception>
    public static void Take(AccountStore accounts)
    {
        if (accounts.Version > All.Length)
        {
            throw new AccountFileException(
                "Your coins were kept by a newer version of the game. Please play with that one.");
        }

        if (accounts.Version < All.Length)
        {
            // Another window of the game may be about to do the same.
            accounts.Atomically(() =>
            {
                foreach (var step in All.Skip(accounts.Version))
                {
                    step(accounts);
                }

                return accounts.Version = All.Length;
            });
        }
    }

    /// <summary>The end of a time, such as "+02:00" in "2026-12-29T18:40:00+02:00".</summary>
    [GeneratedRegex(@"(?<=""\d{4}-\d\d-\d\dT[\d:.]+)(\\u002B|[+-])\d\d:\d\d(?="")")]
    private static partial Regex Zone();

    private static void Move(JsonObject from, string name, JsonObject to, string newName)
    {
        if (from.Remove(name, out var value))
        {
            to[newName] = value;
        }
    }
}
