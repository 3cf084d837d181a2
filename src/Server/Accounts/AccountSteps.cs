using System.Text.Json.Nodes;

namespace Rovav.Server.Accounts;

/// <summary>
/// Brings a file of accounts up to date, whichever version of the game has written it. Whoever renames or moves what is
/// stored adds a step.
/// </summary>
internal static class AccountSteps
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
    ];

    /// <exception cref="IOException">A later version of the game has written the file.</exception>
    public static void Take(AccountStore accounts)
    {
        if (accounts.Version > All.Length)
        {
            throw new IOException("Your coins were kept by a newer version of the game. Please play with that one.");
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

    private static void Move(JsonObject from, string name, JsonObject to, string newName)
    {
        if (from.Remove(name, out var value))
        {
            to[newName] = value;
        }
    }
}
