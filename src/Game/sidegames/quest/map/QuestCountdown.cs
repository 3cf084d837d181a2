using VELKRovav;

/// <summary>Lets a label count down to the quest's end. The next quest begins at once, so then it counts down to that one's.</summary>
public sealed class QuestCountdown : Component
{
    /// <summary>The quest for whose successor the server has been asked.</summary>
    private int _endedQuest;

    private static ZevurOvodaData Data => ZevurOvodaData.Instance;

    /// <param name="days">The words after the number of days.</param>
    public static void Show(Text label, string days)
    {
        Countdown.Show(label, () => Data.end_time, left => QuestText.TimeLeft(left, days));
        label.GameObject.GetOrAdd<QuestCountdown>();
    }

    protected override void OnUpdate()
    {
        if (_endedQuest != Data.quest_id && Data.IsOver)
        {
            _endedQuest = Data.quest_id;
            ZodurAroruRirirez.GetQuestInformation();
        }
    }
}
