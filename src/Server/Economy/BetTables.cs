using System.Text.Json;

namespace Rovav.Server.Economy;

/// <summary>The total bets that most machines offer, by the player's level.</summary>
public static class BetTables
{
    private static readonly Dictionary<string, BetRow[]> Tables =
        JsonSerializer.Deserialize<Dictionary<string, BetRow[]>>(
            DataFile.ReadText("Data/bets.json"), JsonSerializerOptions.Web)!;

    /// <summary>The rows of all tables.</summary>
    public static IReadOnlyList<BetRow> Rows { get; } = [.. Tables.Values.SelectMany(rows => rows)];

    public static IReadOnlyList<BetRow> Named(string table) => Tables[table];

    public static long Highest(int level) => Rows.Where(row => row.Level <= level).Max(row => row.Bets[^1]);
}
