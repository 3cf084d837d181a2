using System.Globalization;
using System.Text.Json.Nodes;

namespace VELKRovav.rarariduv;

/// <summary>A pick game as the server has dealt it, and how far the player has come in it.</summary>
public sealed class RararIduvPicks(JsonNode? answer)
{
    private readonly List<long> pick_bonuses = JsonUtil.ParseList(
        JsonUtil.GetJsonData(answer, "pick_bonuses"),
        (_, bonus) => long.TryParse(bonus?.ToString(), CultureInfo.InvariantCulture, out long coins) ? coins : 0) ?? [];

    private int record_pick_times;

    public long totalwins { get; } = JsonUtil.GetLong(answer, "total_wins");

    public int pick_times { get; } = JsonUtil.GetInt(answer, "pick_times");

    /// <summary>What the picks so far have shown.</summary>
    public long pick_coins { get; private set; }

    public int Left => pick_times - record_pick_times;

    /// <returns>The coins of the next pick; 0 where the server has listed too few.</returns>
    public long Take()
    {
        long coins = pick_bonuses.ElementAtOrDefault(record_pick_times++);
        pick_coins += coins;
        return coins;
    }
}
