/*
 * Keeps the promotion's state from the server's replies, which the panel, its bars and the level
 * bar's hint read.
 */
using System.Text.Json.Nodes;
using VELKCommon;

namespace VELKRovav.levelupbombs;

/// <summary>The timed promotion that rewards level-ups.</summary>
public sealed class LevelUpBombsData
{
    /// <summary>Unix seconds; 0 when there is none.</summary>
    public long end_seconds { get; private set; }

    public bool IsRunning => end_seconds > TimeUtils.GetCurrentTimeUnix();

    public long bombs_id { get; private set; }

    public int start_level { get; private set; }

    public IReadOnlyList<TaskData> task_data_list { get; private set; } = [];

    public void UpdateData(JsonNode? data)
    {
        // A reply without this object changes nothing, while an empty object ends the promotion.
        if (JsonUtil.GetJsonData(JsonUtil.GetJsonData(data, "personal_info"), "level_up_bombs") is not JsonObject bombs)
        {
            return;
        }
        if (bombs.Count == 0)
        {
            ClearData();
            return;
        }
        start_level = JsonUtil.GetInt(bombs, "start_level");
        bombs_id = JsonUtil.GetLong(bombs, "bombs_id");
        // The reply gives a remaining time: 3600 received at 1000000 ends at 1003600.
        end_seconds = JsonUtil.GetInt(bombs, "left_seconds") + TimeUtils.GetCurrentTimeUnix();
        task_data_list = JsonUtil.ParseList(bombs["tasks"], (_, task) => new TaskData(task!)) ?? [];
    }

    /// <summary>
    /// Only the end is reset; the gifts stay readable for a panel that is still open.
    /// </summary>
    public void ClearData() => end_seconds = 0;
}
