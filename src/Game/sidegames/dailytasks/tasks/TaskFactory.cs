/*
 * Picks the task class whose Kind equals the name in the data, so a new kind needs both its
 * constant and an arm here. A null or unknown name falls to the last arm; where a kind matches,
 * the name was read from data, which therefore isn't null.
 */
using System.Text.Json.Nodes;

namespace VELKPS.dailytasks;

public static class TaskFactory
{
    /// <returns>None for a kind that this client doesn't know.</returns>
    public static DailyTask? BuildDailyTask(JsonNode? data, int mission_id) => JsonUtil.GetString(data, "name") switch
    {
        TaskSpinMinCount.Kind => new TaskSpinMinCount(data!, mission_id),
        TaskBetMinCoins.Kind => new TaskBetMinCoins(data!, mission_id),
        TaskWinTotalTimes.Kind => new TaskWinTotalTimes(data!, mission_id),
        TaskWinTotalCoins.Kind => new TaskWinTotalCoins(data!, mission_id),
        TaskWinBigWinTimes.Kind => new TaskWinBigWinTimes(data!, mission_id),
        TaskWinTriggerFreeTimes.Kind => new TaskWinTriggerFreeTimes(data!, mission_id),
        TaskLevelUpTimes.Kind => new TaskLevelUpTimes(data!, mission_id),
        _ => null,
    };
}
