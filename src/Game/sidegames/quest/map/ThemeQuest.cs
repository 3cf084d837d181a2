/*
 * Draws one machine of the map and handles presses on it. InitUIWithData gives it a name, a place
 * and a state, and RefreshState turns the state into the parts that are visible. The play button
 * enters the machine at once, except in the state FIRST, where the difficulty panel comes before
 * it and its callback enters. The gift button shows what the machine pays.
 */
using VELKModel;
using VELKPS;
using VELKRovav;

/// <summary>A machine on the quest's map.</summary>
public sealed class ThemeQuest : Component
{
    private string themeName = "";

    /// <summary>Its place within its group, from 0.</summary>
    private int Index;

    /// <summary>Its group, from 1.</summary>
    private int PhaseIndex;

    /// <summary>
    /// Kept because the play button reads it at the time of the press, not when it is bound.
    /// </summary>
    private ThemeQuestState QuestState = ThemeQuestState.LOCK;

    private GiftTip? _giftTip;

    private static ZevurOvodaData Data => ZevurOvodaData.Instance;

    public void InitUIWithData(string name, ThemeQuestState questState, int index, int phaseIndex)
    {
        (themeName, Index, PhaseIndex) = (name, index, phaseIndex);
        GameObject.ShowMachine("icon", name);
        GameObject.ShowMachine("dark", name);
        RefreshState(questState);
    }

    public void RefreshState(ThemeQuestState questState)
    {
        QuestState = questState;
        bool isNext = questState is ThemeQuestState.FIRST or ThemeQuestState.UNLOCK;
        bool isDone = questState == ThemeQuestState.COMPLETE;
        Show(isNext, "play_btn", "swimming_laps");
        Show(questState == ThemeQuestState.LOCK, "lock", "dark");
        // A FIRST machine has no gift, as its reward depends on a difficulty that isn't chosen
        // yet.
        Show(questState is ThemeQuestState.LOCK or ThemeQuestState.UNLOCK, "gift");
        Show(isDone, "done");
        // The dots lead down from a machine that stands high, and up from one that stands low.
        Show(isDone && Index % 2 == 0, "not_h2l");
        // Index counts from 0, so machines 0, 2 and 4 get not_h2l, and 1, 3 and 5 get not_l2h.
        Show(isDone && Index % 2 == 1, "not_l2h");
    }

    public void EnterThemePlay()
    {
        var machines = ThemeManager.GetInstance();
        // A name that finds no theme and a theme that is being fixed both end in the toast, before
        // any quest state is changed.
        if (machines.GetThemeByName(themeName) is not { IsFixing: false } theme)
        {
            PlatformHelper.GetPlatformHelper().Toast("This machine can't be played now.");
            return;
        }
        // The quest's id and the machine's place are set before Enter, so whatever it starts finds
        // them there.
        machines.questID = Data.quest_id;
        ZodurAroruRirirez.ForgetLastVoyage();
        Data.SetCurTaskIndex(Index);
        ThemeListBtnManager.Enter(theme, ThemeManager.EnterThemeType.ZevurOvoda);
    }

    protected override void OnCreate()
    {
        GameObject.Bind("gift", showGiftTip);
        GameObject.Bind("play_btn", () =>
        {
            if (QuestState == ThemeQuestState.FIRST)
            {
                SelectDiffculty();
            }
            else
            {
                EnterThemePlay();
            }
        });
    }

    private void Show(bool isShown, params ReadOnlySpan<string> parts)
    {
        foreach (string part in parts)
        {
            GameObject.Part(part).Active = isShown;
        }
    }

    private void SelectDiffculty()
    {
        // Must come before the panel is created, whose OnCreate writes this phase into its text.
        Data.CurPhaseIndex = PhaseIndex;
        QuestArt.Create("quest__prefabs__select_difficulty")?.Add<SelectDiffculty>().SetAction(difficulty =>
        {
            Data.OnSelectDiffculty(difficulty);
            // From now on the play button enters directly instead of asking again.
            RefreshState(ThemeQuestState.UNLOCK);
            EnterThemePlay();
        });
    }

    private void showGiftTip()
    {
        if (_giftTip != null)
        {
            // The same press closes it.
            return;
        }
        var (reward, star) = (Data.GetReward(Index), Data.GetStar(Index));
        LumexDebug.LogFormat("gift,reward={0},star={1}", reward, star);
        _giftTip = QuestArt.Create("quest__prefabs__gift_tip")?.Add<GiftTip>();
        _giftTip?.updateNumber(reward, star, GameObject.Part("gift").WorldPosition);
    }
}
