using System.Text.Json;
using Rovav.Server.Accounts;

namespace Rovav.Server.Economy;

/// <summary>The total bets that most machines offer, by the player's level.</summary>
public static class BetTables
{
    /// <summary>For so many spins a bet shapes the player's usual one.</summary>
    private const int SpinsRemembered = 30;

    private static readonly Dictionary<string, BetRow[]> Tables =
        JsonSerializer.Deserialize<Dictionary<string, BetRow[]>>(
            DataFile.ReadText("Data/bets.json"), JsonSerializerOptions.Web)!;

    /// <summary>The rows of all tables.</summary>
    public static IReadOnlyList<BetRow> Rows { get; } = [.. Tables.Values.SelectMany(rows => rows)];

    public static IReadOnlyList<BetRow> Named(string table) => Tables[table];

    public static long Highest(int level) => Rows.Where(row => row.Level <= level).Max(row => row.Bets[^1]);

    /// <summary>Without those of the few machines whose bets have other steps.</summary>
    public static long HighestUsual(int level) => Named("standard").Last(row => row.Level <= level).Bets[^1];

    public static void Note(Player player, long bet)
    {
        player.LastBet = bet;
        player.UsualBet += player.UsualBet == 0 ? bet : (bet - player.UsualBet) / SpinsRemembered;
    }
}
