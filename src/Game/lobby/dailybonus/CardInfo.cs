using System.Text.Json.Nodes;

namespace VELKFunction.Lobby.DailyLoginBonus;

/// <summary>A card as a reward: at least so many with so many stars.</summary>
public sealed class CardInfo(JsonNode data)
{
    public int min_count { get; } = JsonUtil.ParseInt(data[0], 0);

    public int star_count { get; } = JsonUtil.ParseInt(data[1], 0);
}
