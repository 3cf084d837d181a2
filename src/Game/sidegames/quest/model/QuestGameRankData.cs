using VELKPS;

/// <summary>The ranking as the quest's screen has fetched it.</summary>
public sealed class QuestGameRankData : RankData
{
    private static readonly QuestGameRankData _instance = new();

    public static QuestGameRankData GetInstance() => _instance;
}
