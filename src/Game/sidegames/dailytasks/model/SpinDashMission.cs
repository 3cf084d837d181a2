using System.Text.Json.Nodes;
using VELKCommon;
using VELKRovav;

namespace VELKPS.dailytasks;

/// <summary>
/// The day's chain of tasks, the super task, and the three timers. An end of 0 is a timer that doesn't run.
/// </summary>
public sealed class SpinDashMission
{
    /// <summary>The state in which all normal tasks are done, and so the length of the longest chain.</summary>
    public const int NORMAL_TASL_FINISHED_INDEX = 3;

    private const int Hour = 3600;
    private const int Day = 24 * Hour;

    public SpinDashMission(JsonNode? data, int mission_id)
    {
        UpdateTask(data, mission_id);
        current_super_id = JsonUtil.GetInt(data, "current_super_id");
        super_mission = TaskFactory.BuildDailyTask(JsonUtil.GetJsonData(data, "super_mission"), mission_id);
        dash_mission_stars = JsonUtil.GetInt(data, "dash_mission_stars");
        season_ends_timestamp = ReadEnd("season_left_seconds");
        normal_mission_ends_timestamp = ReadEnd("normal_mission_left_seconds");
        super_mission_ends_timestamp = ReadEnd("super_mission_left_seconds");
        Half_Collected = JsonUtil.GetInt(data, "half_collected") == 1;
        Full_Collected = JsonUtil.GetInt(data, "full_collected") == 1;

        long ReadEnd(string key) =>
            JsonUtil.GetLong(data, key) is var left and > 0 ? TimeUtils.GetCurrentTimeUnix() + left : 0;
    }

    public int current_normal_id { get; private set; }

    public int current_super_id { get; private set; }

    public int dash_mission_stars { get; }

    public DailyTask? super_mission { get; private set; }

    /// <summary>Tasks of an unknown kind are left out.</summary>
    public DailyTask[] normal_missions { get; private set; } = [];

    public long season_ends_timestamp { get; }

    public long normal_mission_ends_timestamp { get; }

    public long super_mission_ends_timestamp { get; }

    public bool Half_Collected { get; set; }

    public bool Full_Collected { get; set; }

    /// <summary>The place of the current normal task in the chain, or 3 when all are done.</summary>
    public int GetState()
    {
        if (normal_missions is [var first, ..] && current_normal_id < first.taskId)
        {
            LumexDebug.LogErrorFormat("Daily Task StateError: currentID : {0} ,MinTaskID :{1}", current_normal_id,
                first.taskId);
            return NORMAL_TASL_FINISHED_INDEX;
        }
        for (int index = 0; index < normal_missions.Length; index++)
        {
            if (normal_missions[index].taskId == current_normal_id)
            {
                return index;
            }
        }
        return NORMAL_TASL_FINISHED_INDEX;
    }

    public bool IsNormalAllCompleted() => GetState() == NORMAL_TASL_FINISHED_INDEX;

    /// <summary>The current normal task.</summary>
    public DailyTask? GetNormalMissions() => normal_missions.ElementAtOrDefault(GetState());

    public void UpdataNormalTaskData(SpinResult? spinResult) =>
        Count(GetNormalMissions(), TimeType.NormalTime, spinResult);

    public void UpdataSuperTaskData(SpinResult? spinResult) => Count(super_mission, TimeType.SuperTime, spinResult);

    /// <summary>The current normal task if it is finished.</summary>
    public DailyTask? CheckNormalTasks() => Check(GetNormalMissions());

    /// <summary>The super task if it is finished.</summary>
    public DailyTask? CheckSuperTasks() => Check(super_mission);

    public void UpdateTask(JsonNode? data, int mission_id)
    {
        current_normal_id = JsonUtil.GetInt(data, "current_normal_id");
        if (JsonUtil.GetJsonData(data, "normal_missions") is JsonArray tasks)
        {
            normal_missions = [.. tasks.Take(NORMAL_TASL_FINISHED_INDEX)
                .Select(task => TaskFactory.BuildDailyTask(task, mission_id)).OfType<DailyTask>()];
        }
    }

    public void UpdateSuperTask(JsonNode data, int mission_id)
    {
        current_super_id = JsonUtil.GetInt(data, "current_super_id");
        if (JsonUtil.GetJsonData(data, "next_mission") is { } next)
        {
            super_mission = TaskFactory.BuildDailyTask(next, mission_id);
        }
    }

    /// <summary>Seconds until the first of the running timers ends; infinite if none runs.</summary>
    public float GetShortestDelayed() => Enum.GetValues<TimeType>().Select(GetEndTime).Where(end => end > 0)
        .Select(end => (float)(end - TimeUtils.GetCurrentTimeUnix())).DefaultIfEmpty(float.PositiveInfinity).Min();

    /// <summary>Unix seconds.</summary>
    public long GetEndTime(TimeType timeType) => timeType switch
    {
        TimeType.SeasonTime => season_ends_timestamp,
        TimeType.NormalTime => normal_mission_ends_timestamp,
        TimeType.SuperTime => super_mission_ends_timestamp,
        _ => 0,
    };

    /// <summary>A countdown, which is empty once the timer is over.</summary>
    public string GetLastTime(TimeType timeType)
    {
        long left = GetEndTime(timeType) - TimeUtils.GetCurrentTimeUnix();
        if (left < Day)
        {
            return left < 0 ? "" : Countdown.Format(left);
        }
        string days = $"{(timeType == TimeType.SeasonTime ? "Ends in " : "")}{left / Day}d";
        return left % Day / Hour is var hours and > 0 ? $"{days} {hours}h" : days;
    }

    private static DailyTask? Check(DailyTask? task) => task is { percentage: >= 1 } ? task : null;

    private void Count(DailyTask? task, TimeType timer, SpinResult? spinResult)
    {
        if (spinResult is not null && GetEndTime(timer) >= TimeUtils.GetCurrentTimeUnix())
        {
            task?.Add(spinResult);
        }
    }
}
