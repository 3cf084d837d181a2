using System.Text.Json.Nodes;
using Rovav.Server.Accounts;

namespace Rovav.Server.Economy;

/// <summary>A stamp for each purchase. The fourth within a week pays a share of what all four have brought.</summary>
public static class StampCard
{
    public const int Places = 4;

    private const int Share = 5;

    private static readonly TimeSpan Life = TimeSpan.FromDays(7);

    /// <summary>Begins a new card if the time of the last one is over.</summary>
    public static void Renew(Player player, DateTimeOffset now)
    {
        if (player.StampsEnd <= now)
        {
            if (player.Stamps is > 0 and < Places)
            {
                player.News.Add(new("YOUR STAMP CARD HAS RUN OUT", "There is a new one in the shop"));
            }

            (player.Stamps, player.StampCoins, player.StampsEnd) = (0, 0, now + Life);
        }
    }

    public static JsonObject Describe(Player player, DateTimeOffset now)
    {
        Renew(player, now);
        return Write(player, now, isFull: false);
    }

    /// <summary>Pays a full card and begins the next.</summary>
    public static JsonObject Add(Player player, long coins, DateTimeOffset now)
    {
        Renew(player, now);
        player.Stamps++;
        player.StampCoins += coins / Share;
        var isFull = player.Stamps == Places;
        var card = Write(player, now, isFull);
        if (isFull)
        {
            player.Coins += player.StampCoins;
            player.StampsEnd = now;
        }

        return card;
    }

    private static JsonObject Write(Player player, DateTimeOffset now, bool isFull) => new()
    {
        ["stamp_count"] = player.Stamps,
        ["stamp_coins"] = player.StampCoins,
        ["left_seconds"] = (long)(player.StampsEnd - now).TotalSeconds,
        ["is_stamp_ready"] = isFull ? 1 : 0,
    };
}
