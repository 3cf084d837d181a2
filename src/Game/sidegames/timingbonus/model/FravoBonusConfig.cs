using System.Text.Json.Nodes;

/// <summary>What the steps of the timing bonus pay, in dollars.</summary>
public sealed class FravoBonusConfig(JsonNode data)
{
    public long silver_seconds { get; } = JsonUtil.GetLong(data, "silver_seconds");

    /// <summary>The interval as the panel shows it.</summary>
    public string? silver_time { get; } = JsonUtil.GetString(data, "silver_time");

    public long gold_seconds { get; } = JsonUtil.GetLong(data, "gold_seconds");

    public string? gold_time { get; } = JsonUtil.GetString(data, "gold_time");

    public float gold_max_dollar { get; } = JsonUtil.GetFloat(data, "gold_max_dollar");

    public float silver_max_dollar { get; } = JsonUtil.GetFloat(data, "silver_max_dollar");

    public float wheel_max_dollar { get; } = JsonUtil.GetFloat(data, "wheel_max_dollar");

    public float rovav_max_dollar { get; } = JsonUtil.GetFloat(data, "rovav_max_dollar");
}
