// This part mirrors the player's steps in the stored settings. Each run starts the record anew: the server's state
// holds.
public sealed partial class ZevurOvodaData
{
    public const string STATE_KEY = "ZevurOvodaView_State";
    public const string DIFFICULTY_KEY = "ZevurOvodaView_Difficulty";
    public const string GIFT_KEY = "ZevurOvodaView_GiftReady";
    public const string FINISHED_KEY = "ZevurOvodaView_Finished";

    private const string FirstState = "10000000";

    /// <summary>Each digit is a <see cref="ThemeQuestState"/>.</summary>
    private char[] State = [.. FirstState];

    /// <summary>A box has been collected in this run.</summary>
    public bool QuestComplete { get; private set; }

    public void OnSelectDiffculty(QuestDifficulty d)
    {
        difficulty = d;
        Settings.SetString(DIFFICULTY_KEY, d.ToString());
        SaveState(0, ThemeQuestState.FIRST);
    }

    public void OnThemeWellDone()
    {
        Settings.SetInt(GIFT_KEY, CurThemeIndex);
        SaveState(CurThemeIndex, ThemeQuestState.UNLOCK);
    }

    public void OnGiftCollectDone()
    {
        Settings.SetInt(GIFT_KEY, -1);
        (QuestComplete, is_finished) = (IsReadyCollect(), 0);
        SaveState(CurThemeIndex + 1, ThemeQuestState.FIRST);
    }

    public void ClearRecord()
    {
        (State, QuestComplete) = ([.. FirstState], false);
        foreach (string key in (string[])[FINISHED_KEY, STATE_KEY, DIFFICULTY_KEY, GIFT_KEY])
        {
            Settings.Delete(key);
        }
    }

    private void SaveState(int index, ThemeQuestState state)
    {
        State[index] = (char)('0' + (int)state);
        Settings.SetString(STATE_KEY, new string(State));
    }
}
