/// <summary>What a task counts. The server does all the counting.</summary>
public enum QuestType
{
    QUEST_TYPE_NONE = 0,
    QUEST_TYPE_SPIN_TIMES = 1,
    QUEST_TYPE_WIN_TIMES = 2,
    QUEST_TYPE_BET_COINS = 3,
    QUEST_TYPE_WIN_COINS = 4,
    QUEST_TYPE_BIG_WINS = 5,
    QUEST_TYPE_RESPIN_TIMES = 6,
    QUEST_TYPE_FREE_SPIN_TIMES = 7,
    QUEST_TYPE_WIN_COINS_IN_RESPIN = 8,
    QUEST_TYPE_WIN_COINS_IN_FREE = 9,
    QUEST_TYPE_WIN_COINS_IN_FEATURE = 10,
}
