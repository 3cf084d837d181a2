/// <summary>
/// A task of the machine being played. Replies change it in place, so every view of it sees the progress.
/// </summary>
public sealed class Quest
{
    public QuestType Quest_Type { get; private set; }

    public string Desc { get; private set; } = "";

    /// <summary>The target.</summary>
    public long Count { get; private set; }

    public float Cur_Count { get; private set; }

    /// <summary>From 0 to 1.</summary>
    public float Progress => IsCompleted ? 1 : Cur_Count / Count;

    public bool IsCompleted => Cur_Count >= Count;

    public void Update(QuestInfo info) =>
        (Quest_Type, Desc, Count, Cur_Count) = (info.quest_type, info.desc, info.target_value, info.finished_value);
}
