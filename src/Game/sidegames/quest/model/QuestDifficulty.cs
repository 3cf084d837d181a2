public enum QuestDifficulty
{
    /// <summary>The player hasn't chosen yet.</summary>
    NULL = 0,
    EASY = 1,
    MEDIUM = 2,
    HARD = 3,
}
