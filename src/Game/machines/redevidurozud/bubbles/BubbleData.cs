using System.Text.Json.Nodes;

namespace VELKRovav.redevidurozud;

/// <summary>
/// One bubble, as replies, stored settings and requests write it: column, row, size, type and multiplier.
/// </summary>
/// <param name="type">"TB" for coins, or the name of a jackpot.</param>
/// <param name="multiplier">Its value in total bets; 0 for a jackpot.</param>
public sealed class BubbleData(int col, int row, int size, string type, float multiplier)
{
    public const string Coins = "TB";

    public int col { get; } = col;

    /// <summary>In half cells above the lowest row.</summary>
    public int row { get; set; } = row;

    /// <summary>In cells.</summary>
    public int size { get; } = size;

    public string type { get; } = type;

    public double multiplier { get; } = multiplier;

    public bool HasCoins => type == Coins;

    /// <summary>Null for anything that isn't a bubble.</summary>
    public static BubbleData? Read(JsonNode? data)
    {
        try
        {
            if (data is JsonArray { Count: >= 4 } entry && !entry.Contains(null))
            {
                string type = entry[3]!.ToString();
                return new(
                    JsonUtil.ParseInt(entry[0], 0),
                    JsonUtil.ParseInt(entry[1], 0),
                    JsonUtil.ParseInt(entry[2], 0),
                    type,
                    type == Coins ? JsonUtil.ParseFloat(entry[4], 0) : 0);
            }
        }
        catch (Exception error) when (error is FormatException or ArgumentException or OverflowException)
        {
            // Told below.
        }
        LumexDebug.LogWarning("A bubble can't be read: " + data?.ToJsonString());
        return null;
    }

    public JsonNode ToJson(int row_offset) => new JsonArray(col, row + row_offset, size, type, multiplier);
}
