using Rovav.Server.Accounts;

namespace Rovav.Server.SideGames.DailyTasks;

/// <summary>A player's season of daily tasks.</summary>
public sealed class DailyTaskState : IPlayerState
{
    public static string Key => "dailytasks";

    /// <summary>
    /// Drawn, not counted: the client stores progress under it, and other accounts use the same device.
    /// </summary>
    public int SeasonId { get; set; }

    public DateTimeOffset SeasonEnds { get; set; }

    public DateTimeOffset DayEnds { get; set; }

    public DateTimeOffset SuperEnds { get; set; }

    public int Stars { get; set; }

    /// <summary>The id that was given to a task last. It goes on rising through all seasons.</summary>
    public int LastId { get; set; }

    /// <summary>The day's tasks, whose ids follow each other.</summary>
    public List<DailyTask> Chain { get; set; } = [];

    /// <summary>
    /// What the last spin has won. When it finishes a task, the client counts what its series wins towards the next.
    /// </summary>
    public DailyTaskSpin? LastWins { get; set; }

    /// <summary>How many of the day's tasks are paid.</summary>
    public int Done { get; set; }

    public DailyTask? Super { get; set; }

    /// <summary>The super tasks that were paid since their timer began.</summary>
    public int SupersDone { get; set; }

    /// <summary>What he plays in a day; 0 before the end of his first.</summary>
    public long UsualSpins { get; set; }

    /// <summary>The player's count of spins when the day's tasks were dealt.</summary>
    public long SpinsBeforeToday { get; set; }

    /// <summary>The star bonuses that were taken, by their "bonus_type".</summary>
    public HashSet<string> Bonuses { get; set; } = [];

    /// <summary>A pass that was bought twice holds for the next season too.</summary>
    public int Passes { get; set; }

    /// <summary>The thresholds of the free rewards that were taken.</summary>
    public HashSet<int> FreeTaken { get; set; } = [];

    /// <summary>The thresholds of the paid rewards that were taken.</summary>
    public HashSet<int> PaidTaken { get; set; } = [];

    /// <summary>The half and the full count of stars each bring a bonus once.</summary>
    public bool IsBonusDue(string? type) => !Bonuses.Contains(type ?? "") && type switch
    {
        "half" => Stars > SeasonPass.AllStars / 2,
        "full" => Stars >= SeasonPass.AllStars,
        _ => false,
    };

    public bool IsRewardDue(int stars, bool isFree) =>
        stars <= Stars && (isFree || Passes > 0) && !Taken(isFree).Contains(stars);

    public DailyTask? Current() => Chain.ElementAtOrDefault(Done);

    /// <summary>It lies beyond the chain when all are done.</summary>
    public int CurrentId() => Chain.Count == 0 ? 0 : Chain[0].Id + Done;

    public HashSet<int> Taken(bool isFree) => isFree ? FreeTaken : PaidTaken;
}
