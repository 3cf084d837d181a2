using System.Text.Json.Nodes;
using VELKCommon;
using VELKFunction.FlyCoins;
using VELKRovav;

/// <summary>
/// The machine quest as the server told it last: six phases of six machines, each with its tasks and its reward.
/// </summary>
public sealed partial class ZevurOvodaData
{
    /// <summary>The machines of a phase.</summary>
    public const int THEME_LEVEL_COUNT = 6;

    /// <summary>The phases of a quest.</summary>
    public const int PARSE_COUNT = 6;

    public const int MapLength = THEME_LEVEL_COUNT * PARSE_COUNT;

    private readonly List<Quest> questList = [];

    /// <summary>The server has told the quest anew.</summary>
    public event Action? Informed;

    public static ZevurOvodaData Instance { get; } = new();

    /// <summary>The machines that the start-up configuration names.</summary>
    public IReadOnlyList<string> themes { get; private set; } = [];

    public int quest_id { get; private set; }

    public QuestDifficulty difficulty { get; private set; }

    public int quest_stars { get; private set; }

    public int finished_theme_count { get; private set; }

    /// <summary>The finished count when a machine was last entered from the map, or a box was opened.</summary>
    public int recorded_theme_index { get; set; }

    /// <summary>The place within its phase of the machine that was last entered from the map.</summary>
    public int CurThemeIndex { get; private set; }

    /// <summary>The phase, from 1, in which the difficulty is being chosen.</summary>
    public int CurPhaseIndex { get; set; }

    /// <summary>
    /// 1 from the spin that finishes a machine until the next one is entered or the box is collected.
    /// </summary>
    public int is_finished { get; private set; }

    /// <summary>Unix seconds.</summary>
    public long end_time { get; private set; }

    /// <summary>Each phase begins with a new choice.</summary>
    public bool HasBegun => difficulty != QuestDifficulty.NULL || finished_theme_count > 0;

    public bool IsOver => TimeUtils.GetCurrentTimeUnix() > end_time;

    /// <summary>The coins of the machine that was finished last.</summary>
    public Prize? MachinePrize { get; private set; }

    public long OneDollarCoins { get; private set; }

    public PhaseReward phase_rewards { get; private set; }

    public DifficultyConfig difficulty_config { get; private set; }

    /// <summary>The machines of the present phase. Every phase of the map shows these.</summary>
    public IReadOnlyList<ThemeInfo> theme_list { get; private set; } = [];

    public JsonNode? quest_boosts_payments { get; private set; }

    public JsonNode? quest_pass_payments { get; private set; }

    public string quest_boosts_sale_type { get; private set; } = "quest_boosts";

    public string quest_pass_sale_type { get; private set; } = "quest_pass";

    public bool HasMap => theme_list.Count >= THEME_LEVEL_COUNT;

    public void InitConfig(JsonNode msgData) =>
        themes = JsonUtil.GetJsonData(msgData, "themes") is { } names ? JsonUtil.GetStringArray(names) : [];

    public void ParseQuestInformation(JsonNode? msgData)
    {
        LumexDebug.Log("msgData=" + msgData?.ToJsonString());
        int id = JsonUtil.GetInt(msgData, "quest_id");
        // The box of a quest that has ended is in the inbox.
        (is_finished, quest_id) = (id == quest_id ? is_finished : 0, id);
        difficulty = (QuestDifficulty)JsonUtil.GetInt(msgData, "difficulty");
        quest_stars = JsonUtil.GetInt(msgData, "quest_stars");
        finished_theme_count = JsonUtil.GetInt(msgData, "finished_theme_count");
        end_time = TimeUtils.GetCurrentTimeUnix() + JsonUtil.GetInt(msgData, "left_seconds");
        OneDollarCoins = JsonUtil.GetLong(msgData, "one_dollar_coins");
        phase_rewards = PhaseReward.Read(JsonUtil.GetJsonData(msgData, "phase_rewards"));
        difficulty_config = DifficultyConfig.Read(JsonUtil.GetJsonData(msgData, "difficulty_config"));
        theme_list =
            JsonUtil.ParseList(JsonUtil.GetJsonData(msgData, "theme_list"), (_, theme) => ThemeInfo.Read(theme)) ?? [];
        quest_boosts_payments = JsonUtil.GetJsonData(msgData, "quest_boosts_payments");
        quest_pass_payments = JsonUtil.GetJsonData(msgData, "quest_pass_payments");
        // A purchase from before the quest was closed must still find its confirmation.
        quest_boosts_sale_type = JsonUtil.GetString(quest_boosts_payments, "sale_type") ?? quest_boosts_sale_type;
        quest_pass_sale_type = JsonUtil.GetString(quest_pass_payments, "sale_type") ?? quest_pass_sale_type;
        Informed?.Invoke();
    }

    /// <summary>Reads the member "quest_task_list". An absent or empty one keeps the tasks.</summary>
    public void ParseQuestData2List(JsonNode? msgData)
    {
        LumexDebug.Log("ParseQuestData2List msgData=" + msgData?.ToJsonString());
        if (JsonUtil.ParseList(JsonUtil.GetJsonData(msgData, "quest_task_list"), (_, task) => QuestInfo.Read(task))
            is { Count: > 0 } quest_list)
        {
            ReadQuests(quest_list);
        }
    }

    /// <summary>Reads the progress that a reply may carry, and credits the machine that it has finished.</summary>
    /// <param name="type">0 for a spin's reply and 1 for a stage pass's.</param>
    public void ParseSpinQuestData2List(JsonNode? msgData, int type)
    {
        if (type is not (0 or 1) || JsonUtil.GetJsonData(msgData, type == 0 ? "quest" : "quest_pass") is not { } quest)
        {
            return;
        }
        int before = finished_theme_count;
        is_finished = JsonUtil.GetInt(quest, "is_finished");
        finished_theme_count = JsonUtil.GetInt(quest, "finished_theme_count");
        ParseQuestData2List(quest);
        if (finished_theme_count > before)
        {
            // A pass may be confirmed in the lobby, where no machine was entered from the map.
            recorded_theme_index = finished_theme_count - 1;
        }
        long shown = finished_theme_count > before ? GetReward(recorded_theme_index % THEME_LEVEL_COUNT) : 0;
        if (JsonUtil.GetLong(quest, "reward_coins", shown) is > 0 and var reward)
        {
            MachinePrize = Prize.Give(reward, UserCoinsLabel.Instance);
        }
    }

    /// <summary>The player goes into the machine at this place of the present phase.</summary>
    public void SetCurTaskIndex(int index)
    {
        LumexDebug.Log("---enter-" + index);
        (CurThemeIndex, recorded_theme_index) = (index, finished_theme_count);
        ForgetMachine();
    }

    /// <summary>
    /// Neither the last machine's tasks nor its end may be taken for another machine's or another player's.
    /// </summary>
    public void ForgetMachine()
    {
        is_finished = 0;
        questList.Clear();
    }

    public IReadOnlyList<Quest> GetTaskList() => questList;

    public string GetThemeName(int index) => theme_list[index].name;

    /// <summary>From 1 to 6.</summary>
    public int GetCurrentPhaseIndex() => finished_theme_count % MapLength / THEME_LEVEL_COUNT + 1;

    /// <summary>The tasks of the machine being played are done.</summary>
    public bool IsReadyCollect() => is_finished == 1;

    /// <summary>The machine that was just finished ends its phase, so the box is due.</summary>
    public bool AreQuestsFinished() =>
        IsReadyCollect() && recorded_theme_index % THEME_LEVEL_COUNT == THEME_LEVEL_COUNT - 1;

    // In these four, no difficulty means the chosen one, and easy before the choice.
    public long GetTotalReward(QuestDifficulty d = default) => GetCoins(difficulty_config.Of(OrChosen(d)).dollars);

    public int GetTotalStar(QuestDifficulty d = default) => difficulty_config.Of(OrChosen(d)).stars;

    public long GetReward(int index, QuestDifficulty d = default) => GetCoins(FindReward(index, d).dollars);

    public int GetStar(int index, QuestDifficulty d = default) => FindReward(index, d).stars;

    public long GetBoxRewards() => GetCoins(phase_rewards.dollars);

    public int GetBoxCardCount() => phase_rewards.luck_cards switch
    {
        JsonArray cards => cards.Count,
        JsonObject cards => (cards["cards"] as JsonArray)?.Count ?? JsonUtil.GetInt(cards, "card_count"),
        _ => 0,
    };

    /// <summary>The server works it out in single precision too.</summary>
    public long GetCoins(float dollars) => (long)(dollars * OneDollarCoins);

    private QuestDifficulty OrChosen(QuestDifficulty d) => d == QuestDifficulty.NULL ? difficulty : d;

    private ThemeReward FindReward(int index, QuestDifficulty d) =>
        theme_list.ElementAtOrDefault(index)?.rewards.ElementAtOrDefault(Math.Max((int)OrChosen(d) - 1, 0)) ?? default;

    private void ReadQuests(List<QuestInfo> quest_list)
    {
        if (questList.Count != quest_list.Count)
        {
            questList.Clear();
            questList.AddRange(quest_list.Select(_ => new Quest()));
        }
        foreach (var (quest, info) in questList.Zip(quest_list))
        {
            quest.Update(info);
        }
        LumexDebug.Log("questList.Count=" + questList.Count);
    }
}
