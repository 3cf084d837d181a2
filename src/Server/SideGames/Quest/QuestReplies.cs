/*
 * Turns the saved quest into JSON: Information gives the map's rewards and the offers, Progress
 * the present machine's tasks. These methods only read the state, so it must be renewed and
 * appraised before: machines are looked up by their index within the phase, and the coins of a
 * dollar are sent as saved.
 */
using Rovav.Server.Accounts;
using Rovav.Server.Machines;

namespace Rovav.Server.SideGames.Quest;

/// <summary>Writes the quest as the members that the client reads.</summary>
public static class QuestReplies
{
    /// <summary>
    /// Fixes the order of each machine's reward pairs, which carry no difficulty name.
    /// </summary>
    private static readonly Difficulty[] Difficulties = [Difficulty.Easy, Difficulty.Medium, Difficulty.Hard];

    /// <summary>
    /// A box that is due goes before the present stage's: finishing a phase has already moved the
    /// state on, so the stage would show the next box.
    /// </summary>
    public static JsonObject Information(QuestState state, DateTimeOffset now) => new()
    {
        ["quest_id"] = state.Id,
        ["difficulty"] = (int)state.Difficulty,
        ["quest_stars"] = state.Stars,
        ["finished_theme_count"] = state.Finished,
        ["left_seconds"] = OwnTime.SecondsUntil(state.Ends, now),
        ["one_dollar_coins"] = state.Dollar,
        ["phase_rewards"] = new JsonObject
        {
            ["dollars"] = state.DueBoxDollars > 0 ? state.DueBoxDollars : state.CurrentStage().BoxDollars,
        },
        ["difficulty_config"] = Totals(state.CurrentStage()),
        ["theme_list"] = Json.List(state.CurrentStage().Phase(), stage => new JsonObject
        {
            ["name"] = state.Machines[stage.Index],
            ["rewards"] = Json.List(
                Difficulties.Select(difficulty => stage with { Difficulty = difficulty }),
                variant => new JsonArray(variant.Dollars, variant.Stars)),
        }),
        ["quest_boosts_payments"] = QuestOffer.Booster.Describe(),
        ["quest_pass_payments"] = QuestOffer.Pass.Describe(),
    };

    public static JsonArray Tasks(IEnumerable<QuestTask> tasks) => Json.List(tasks, task => new JsonObject
    {
        ["quest_type"] = (int)task.Type,
        ["desc"] = TaskRule.Of(task.Type).Describe(task.Target),
        ["target_value"] = task.Target,
        ["finished_value"] = task.Done,
    });

    /// <param name="reward">The coins that this very request has paid for finishing the machine.</param>
    public static JsonObject Progress(QuestState state, List<QuestTask> tasks, long reward) => new()
    {
        ["is_finished"] = tasks.TrueForAll(task => task.IsDone()) ? 1 : 0,
        ["finished_theme_count"] = state.Finished,
        ["quest_task_list"] = Tasks(tasks),
        ["reward_coins"] = reward,
    };

    private static JsonObject Totals(Stage present)
    {
        var totals = new JsonObject();
        foreach (var difficulty in Difficulties)
        {
            var name = difficulty.ToString().ToLowerInvariant();
            // The copies keep the round and the highest bet, so the totals of a repeated map use
            // its fixed stakes.
            Stage[] stages = [.. (present with { Difficulty = difficulty }).Round()];
            // Each place of a phase gives the same box, so only the last one adds it: 36 places, 6
            // boxes.
            totals[name + "_dollars"] = stages.Sum(stage => stage.Dollars + (stage.EndsPhase ? stage.BoxDollars : 0));
            totals[name + "_stars"] = stages.Sum(stage => stage.Stars);
        }

        return totals;
    }
}
