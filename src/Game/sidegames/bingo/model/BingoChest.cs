using System.Text.Json.Nodes;

namespace VELKPS.bingogame;

public sealed class BingoChest
{
    /// <summary>The position of its cell.</summary>
    public int id { get; private init; }

    public long coins { get; private set; }

    public int bingo_balls { get; private set; }

    /// <summary>Percent on top of the level's prize.</summary>
    public int extra_coins { get; private set; }

    /// <summary>Reads [position, letter, value]; none for an unknown letter or a position beside the card.</summary>
    public static BingoChest? Parse(JsonNode? data)
    {
        if (data is not JsonArray { Count: >= 3 } parts
            || JsonUtil.ParseInt(parts[0], -1) is not (>= 0 and < BingoLines.Cells and var position))
        {
            return null;
        }
        long value = JsonUtil.ParseLong(parts[2]);
        return parts[1]?.ToString() switch
        {
            "C" => new BingoChest { id = position, coins = value },
            "B" => new BingoChest { id = position, bingo_balls = (int)value },
            "E" => new BingoChest { id = position, extra_coins = (int)value },
            _ => null,
        };
    }

    public bool IsNoReward() => coins == 0 && bingo_balls == 0 && extra_coins == 0;

    /// <summary>The reply to its opening decides what it holds.</summary>
    public void UpdateData(JsonNode? data)
    {
        coins = JsonUtil.GetLong(data, "coins");
        bingo_balls = JsonUtil.GetInt(data, "bingo_balls");
        extra_coins = JsonUtil.GetInt(data, "extra_coins");
    }
}
