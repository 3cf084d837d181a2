using System.Text.Json;
using Rovav.Server.Accounts;

namespace Rovav.Server.Economy;

/// <summary>The total bets that most machines offer, by the player's level.</summary>
public static class BetTables
{
    /// <summary>For so many spins a bet shapes the player's usual one.</summary>
    private const int SpinsRemembered = 30;

    /// <summary>From this level on there are bets for a large purse.</summary>
    private const int LevelOfHighBets = 20;

    /// <summary>How many times his usual bet a player may find in a machine that lacks it.</summary>
    private const int MostRaise = 3;

    /// <summary>Where the client finds the middling bet of a list.</summary>
    private const int MiddlePlace = 6;

    private static readonly Dictionary<string, BetRow[]> Tables =
        JsonSerializer.Deserialize<Dictionary<string, BetRow[]>>(
            DataFile.ReadText("Data/bets.json"), JsonSerializerOptions.Web)!;

    /// <summary>The rows of all tables.</summary>
    public static IReadOnlyList<BetRow> Rows { get; } = [.. Tables.Values.SelectMany(rows => rows)];

    public static IReadOnlyList<BetRow> Named(string table) => Tables[table];

    public static long Highest(int level) => Rows.Where(row => row.Level <= level).Max(row => row.Bets[^1]);

    /// <summary>Without those of the few machines whose bets have other steps.</summary>
    public static long HighestUsual(int level) => Named("standard").Last(row => row.Level <= level).Bets[^1];

    public static void Note(Player player, long bet) => player.UsualBet += player.UsualBet == 0
        ? bet
        : (bet - player.UsualBet) / SpinsRemembered;

    /// <summary>
    /// The client's rule for a machine that doesn't have the player's own bet. "adaptive" is a twentieth of his purse.
    /// For those who bet low that would be a leap, so they begin with a middling bet. For others that one would be a
    /// fiftieth of their own. Who bets so little that even the middling one is a leap begins with the lowest.
    /// </summary>
    public static string FirstBetRule(Player player)
    {
        var affordable = Math.Min(player.Coins / 20, Highest(player.Level));
        return player.Level >= LevelOfHighBets && affordable <= MostRaise * player.UsualBet ? "adaptive"
            : player.UsualBet > 0 && Middle(player.Level) > MostRaise * player.UsualBet ? "min"
            : "middle";
    }

    private static long Middle(int level)
    {
        var bets = Named("standard").Last(row => row.Level <= level).Bets;
        return bets[Math.Min(MiddlePlace, bets.Length - 1)];
    }
}
