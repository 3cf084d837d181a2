using System.Text.Json.Nodes;
using BestQuillo.numbers;
using VELKMod;
using VELKRovav;

namespace VELKPS.dailytasks;

/// <summary>A task whose progress the client counts, and keeps in the stored settings.</summary>
public abstract class DailyTask(JsonNode data, int mission_id) : ITask
{
    private readonly float _dollars = JsonUtil.GetFloat(data, "dollars");

    public int taskId { get; } = JsonUtil.GetInt(data, "id");

    /// <summary>Its kind.</summary>
    public string name { get; } = JsonUtil.GetString(data, "name") ?? "";

    public string text { get; } = JsonUtil.GetString(data, "text") ?? "";

    /// <summary>Its target.</summary>
    public long value { get; } = JsonUtil.GetLong(data, "value");

    public int stars { get; } = JsonUtil.GetInt(data, "stars");

    /// <summary>
    /// The reward that is shown beforehand; it grows with the player's level. What is paid comes with the server's
    /// confirmation.
    /// </summary>
    public long coins =>
        (long)(Money.Round(_dollars * InflationController.Instance.GetOneDollarCoins()) / 1000f * 1000);

    public int mission_id { get; } = mission_id;

    /// <summary>The progress as a share; the task is finished at 1.</summary>
    public float percentage { get; private set; }

    protected static ThemeSession Session => ThemeSession.Instance;

    public float GetFinishedPercentage() => Math.Clamp(percentage, 0, 1);

    public abstract void Add(SpinResult spinResult);

    /// <summary>Gives up what the server hasn't counted, so that playing on finishes the task.</summary>
    public abstract void Correct(long progress);

    /// <summary>The progress and the target as a text.</summary>
    public abstract string GetProgramBar();

    public void ClearTaskId() => Settings.Delete(GetSaveKey());

    public string GetSaveKey() => $"{mission_id}_daily_task_{name}_{ServerHelper.GetServerName()}_{taskId}";

    /// <summary>A large target that is all but reached must not round up to a finished one.</summary>
    protected void SetPercentage(long progress) =>
        percentage = progress >= value ? 1 : Math.Min((float)((double)progress / value), MathF.BitDecrement(1));
}
