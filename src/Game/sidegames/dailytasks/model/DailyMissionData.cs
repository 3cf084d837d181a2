using System.Text.Json.Nodes;

namespace VELKPS.dailytasks;

/// <summary>The season of daily tasks, from one "mission_info" reply to the next.</summary>
public sealed class DailyMissionData
{
    public DailyMissionData(JsonNode data)
    {
        Mission_id = JsonUtil.GetInt(data, "mission_id");
        Spin_stars = JsonUtil.GetInt(data, "spin_stars");
        spin_dash = new SpinDashMission(JsonUtil.GetJsonData(data, "spin_dash"), Mission_id);
        spin_pass = new SpinPassMission(JsonUtil.GetJsonData(data, "spin_pass"));
    }

    public int Mission_id { get; }

    public int Spin_stars { get; private set; }

    public SpinDashMission spin_dash { get; }

    public SpinPassMission spin_pass { get; }

    /// <summary>The share of the season's stars that the player has, from 0 to 1.</summary>
    public float GetProgramBar() => Math.Min(1, (float)Spin_stars / Math.Max(1, spin_dash.dash_mission_stars));

    public string GetProgramText() => $"{Spin_stars}/{spin_dash.dash_mission_stars}";

    public void UpdataStateAndStars(JsonNode data)
    {
        Spin_stars = JsonUtil.GetInt(data, "spin_stars");
        spin_dash.UpdateTask(data, Mission_id);
    }

    public void UpdataSuperTask(JsonNode data)
    {
        Spin_stars = JsonUtil.GetInt(data, "spin_stars");
        spin_dash.UpdateSuperTask(data, Mission_id);
    }
}
