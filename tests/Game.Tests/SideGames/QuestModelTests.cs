/*
 * Checks the quest data and its texts by feeding JSON to the shared ZevurOvodaData instance,
 * without starting a server. One test updates tasks and looks at objects fetched earlier, another
 * parses the same spin answer twice to see a reward paid once.
 */
using System.Text.Json.Nodes;
using VELKModel;

namespace Rovav.Game.Tests.SideGames;

public sealed class QuestModelTests : OnlineTest
{
    private static ZevurOvodaData Data => ZevurOvodaData.Instance;

    /// <summary>
    /// 90,000 seconds are a day and an hour and are rounded up to 2 days; exactly a day is still a
    /// clock. Below an hour the hours go, and negatives show as zero.
    /// </summary>
    [Theory]
    [InlineData(90_000, "2 days left")]
    [InlineData(86_400, "24:00:00")]
    [InlineData(3600, "01:00:00")]
    [InlineData(3599, "59:59")]
    [InlineData(-5, "00:00")]
    public void The_time_left_is_written_in_days_or_as_a_clock(long seconds, string text) =>
        Assert.Equal(text, QuestText.TimeLeft(seconds, "days left"));

    [Fact]
    public void Tasks_change_in_place_while_their_number_stays()
    {
        Data.ForgetMachine();
        Data.ParseQuestData2List(Tasks((10, 0), (5_000_000, 0)));
        // Copies the list but not the tasks, so changes made in place are seen through it.
        Quest[] held = [.. Data.GetTaskList()];

        Data.ParseQuestData2List(Tasks((9, 3.5f), (5_000_000, 1_234_567)));
        Data.ParseQuestData2List(Tasks());
        // The small target shows as a fraction, the large one in percent, cut down: 1,234,567 of
        // 5,000,000 is 24.69.
        Assert.Equal(["3.5/9", "24%"], held.Select(QuestText.Progress));
        Assert.Equal("Win 5M {coins}", held[1].Desc);

        Data.ParseQuestData2List(Tasks((10, 12)));
        // A changed number of tasks makes new ones: 12 of 10 is capped at 1, and the old object
        // stays unfinished.
        Assert.Equal((1, false), (Assert.Single(Data.GetTaskList()).Progress, held[0].IsCompleted));
    }

    [Fact]
    public void A_server_that_names_no_reward_has_paid_what_the_map_showed_when_the_count_rises()
    {
        Data.ParseQuestInformation(JsonNode.Parse("""
            {"quest_id": 3, "difficulty": 2, "finished_theme_count": 7, "one_dollar_coins": 1000,
              "phase_rewards": {"dollars": 2.5},
             "theme_list": [{"name": "A", "rewards": [[1, 1], [2, 2]]}, {"name": "B", "rewards": [[3, 3], [4.5, 4]]}]}
            """));
        long coins = UserData.user.Coins;
        var spin = JsonNode.Parse("""{"quest": {"is_finished": 1, "finished_theme_count": 8}}""");

        Data.ParseSpinQuestData2List(spin, 0);
        // The count is 8 already, so nothing more is paid. The 4500 is 4.5 times one_dollar_coins,
        // from theme B's second pair.
        Data.ParseSpinQuestData2List(spin, 0);
        Assert.Equal((coins + 4500, 2000), (UserData.user.Coins, Data.GetBoxRewards()));
    }

    /// <summary>
    /// Parsed again from text, because a JsonValue made from a long or float gives back only that
    /// type, while a parsed number converts.
    /// </summary>
    private static JsonObject Tasks(params (long Target, float Done)[] tasks) =>
        (JsonObject)JsonNode.Parse(new JsonObject
        {
            ["quest_task_list"] = new JsonArray([.. tasks.Select(task =>
                new JsonObject
                {
                    ["desc"] = "Win %s {coins}",
                    ["target_value"] = task.Target,
                    ["finished_value"] = task.Done,
                })]),
        }.ToJsonString())!;
}
