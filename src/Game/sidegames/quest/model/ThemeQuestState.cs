/// <summary>How a machine stands on the quest's map.</summary>
public enum ThemeQuestState
{
    /// <summary>It belongs to a later phase, or no difficulty is chosen.</summary>
    NONE = 0,
    LOCK = 1,

    /// <summary>It is next, and asks for the difficulty first.</summary>
    FIRST = 2,
    UNLOCK = 3,
    COMPLETE = 4,
}
