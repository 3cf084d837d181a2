/*
 * Reads the totals from flat fields named after the difficulty, such as easy_dollars and
 * easy_stars, and picks one of them.
 */
using System.Text.Json.Nodes;

/// <summary>What the whole quest pays at each difficulty.</summary>
public readonly record struct DifficultyConfig(ThemeReward easy, ThemeReward medium, ThemeReward hard)
{
    public static DifficultyConfig Read(JsonNode? data)
    {
        return new(ReadTotal("easy"), ReadTotal("medium"), ReadTotal("hard"));

        ThemeReward ReadTotal(string name) =>
            new(JsonUtil.GetFloat(data, name + "_dollars"), JsonUtil.GetInt(data, name + "_stars"));
    }

    /// <summary>
    /// NULL falls to the last case, so before a choice the easy total is given.
    /// </summary>
    public ThemeReward Of(QuestDifficulty difficulty) => difficulty switch
    {
        QuestDifficulty.HARD => hard,
        QuestDifficulty.MEDIUM => medium,
        _ => easy,
    };
}
