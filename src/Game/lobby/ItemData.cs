/*
 * Holds a feature's unlock level, badge number and end time as read from JSON, and tells whether
 * it may show now.
 */
using System.Text.Json.Nodes;
using VELKCommon;
using VELKModel;

namespace VELKFunction.Lobby;

/// <summary>Whether a feature has its entry in the lobby now.</summary>
public sealed class ItemData
{
    public ItemData(JsonNode data)
    {
        level = JsonUtil.GetInt(data, "unlock");
        tip_number = JsonUtil.GetInt(data, "tip_number");
        int left = JsonUtil.GetInt(data, "left_seconds");
        // The remaining seconds become a fixed end: 60 left gives now + 60. Zero or less gives 0,
        // which IsShow takes as over.
        end_time = left >= 1 ? TimeUtils.GetCurrentTimeUnix() + left : 0;
    }

    public int level { get; }

    public int tip_number { get; }

    /// <summary>Unix seconds.</summary>
    public long end_time { get; }

    public bool IsShow() => end_time >= TimeUtils.GetCurrentTimeUnix() && UserData.user.Level >= level;
}
