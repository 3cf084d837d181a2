using System.Text.Json.Nodes;
using VELKCommon;

/// <summary>How far the player is with the timing bonus.</summary>
public sealed class FravoBonusInfo(JsonNode data)
{
    /// <summary>Sent back with every collection.</summary>
    public int id { get; } = JsonUtil.GetInt(data, "id");

    /// <summary>Gold collections on the way to the wheel.</summary>
    public int gold_count { get; set; } = JsonUtil.GetInt(data, "gold_count");

    /// <summary>Wheel spins on the way to the slot.</summary>
    public int wheel_count { get; set; } = JsonUtil.GetInt(data, "wheel_count");

    /// <summary>Unix seconds; 0 is ready.</summary>
    public long silver_end_seconds { get; set; } = ToEnd(JsonUtil.GetLong(data, "silver_left_seconds"));

    public long gold_end_seconds { get; set; } = ToEnd(JsonUtil.GetLong(data, "gold_left_seconds"));

    public List<WheelMultiplier> wheel_multi_list { get; private set; } = ReadWheels(data) ?? [];

    /// <summary>
    /// Takes what a reply of the wheel or the slot tells. Not every server repeats the wheels that are left.
    /// </summary>
    public void UpdateCounts(JsonNode? reply)
    {
        gold_count = JsonUtil.GetInt(reply, "gold_count");
        wheel_count = JsonUtil.GetInt(reply, "wheel_count");
        wheel_multi_list = JsonUtil.Contains(reply, "left_wheels") ? ReadWheels(reply) ?? [] : wheel_multi_list;
    }

    private static List<WheelMultiplier>? ReadWheels(JsonNode? data) =>
        JsonUtil.ParseList(JsonUtil.GetJsonData(data, "left_wheels"), WheelMultiplier.ParseWheelMultiplier);

    private static long ToEnd(long left) => left >= 1 ? TimeUtils.GetCurrentTimeUnix() + left : 0;
}
