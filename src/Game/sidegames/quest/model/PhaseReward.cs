using System.Text.Json.Nodes;

/// <summary>What the box at a phase's end holds.</summary>
/// <param name="luck_cards">As the card collection takes them.</param>
public readonly record struct PhaseReward(float dollars, JsonNode? luck_cards)
{
    /// <summary>Only whole dollars count.</summary>
    public static PhaseReward Read(JsonNode? data) =>
        new(MathF.Truncate(JsonUtil.GetFloat(data, "dollars")), JsonUtil.GetJsonData(data, "lucky_cards"));
}
