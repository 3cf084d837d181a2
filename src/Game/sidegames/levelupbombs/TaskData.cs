using System.Text.Json.Nodes;

namespace VELKRovav.levelupbombs;

/// <summary>A gift for reaching a level.</summary>
public sealed class TaskData(JsonNode data)
{
    public int target_level { get; } = JsonUtil.GetInt(data, "target_level");

    /// <summary>1 once it was collected.</summary>
    public int state { get; set; } = JsonUtil.GetInt(data, "state");

    public float dollar { get; } = JsonUtil.GetFloat(data, "dollar");

    /// <summary>In hours.</summary>
    public float xp_boost { get; } = JsonUtil.GetFloat(data, "xp_boost");

    public int vip_points { get; } = JsonUtil.GetInt(data, "vip_points");
}
