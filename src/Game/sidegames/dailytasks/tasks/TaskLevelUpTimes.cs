using System.Text.Json.Nodes;
using VELKModel;
using VELKRovav;

namespace VELKPS.dailytasks;

/// <summary>It stores the level at which it was first shown or counted, and measures from there.</summary>
public sealed class TaskLevelUpTimes : DailyTask
{
    public const string Kind = "level_up";

    private int? level;

    public TaskLevelUpTimes(JsonNode data, int mission_id)
        : base(data, mission_id)
    {
        if (Settings.Has(GetSaveKey()))
        {
            level = Settings.GetInt(GetSaveKey());
            SetPercentage(GetProgress(UserData.user.Level));
        }
    }

    public override void Add(SpinResult spinResult) =>
        SetPercentage(GetProgress(UserData.user.Level - (AnimationChain.HasLevelUp(spinResult) ? 1 : 0)));

    public override void Correct(long progress)
    {
        level = (int)Math.Max(level ?? 0, UserData.user.Level - progress);
        SetPercentage(GetProgress(level.Value));
    }

    public override string GetProgramBar() => $"{Math.Min(GetProgress(UserData.user.Level), value)}/{value}";

    /// <param name="start">The level to measure from if there is none yet.</param>
    private int GetProgress(int start)
    {
        level ??= start;
        Settings.SetInt(GetSaveKey(), level.Value);
        return Math.Max(0, UserData.user.Level - level.Value);
    }
}
