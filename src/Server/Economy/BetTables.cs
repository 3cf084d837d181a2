using System.Text.Json;
using System.Text.Json.Nodes;

namespace Rovav.Server.Economy;

/// <summary>The total bets on offer by the player's level.</summary>
public static class BetTables
{
    private sealed record Row(int Level, long[] Bets);

    private static readonly Row[] Rows =
    [
        .. from table in DataFile.Read<JsonObject>("Data/bets.json")
           from row in table.Value!.AsArray()
           select row.Deserialize<Row>(JsonSerializerOptions.Web),
    ];

    /// <summary>
    /// A machine offers one list at a time, but which one depends on the machine and on the level at which it was
    /// entered or last changed lists. So every bet counts that the player has reached in any of them.
    /// </summary>
    public static bool IsOffered(long bet, int level) => Rows.Any(row => row.Level <= level && row.Bets.Contains(bet));

    public static long Highest(int level) => Rows.Where(row => row.Level <= level).Max(row => row.Bets[^1]);
}
