/*
 * Reads the paid state and both reward tracks from a reply, and hands the sale item to the shared
 * SpinPassGoods.
 */
using System.Text.Json.Nodes;

namespace VELKPS.dailytasks;

/// <summary>The season pass. A free reward shows in the cell of the paid one with the same stars.</summary>
public sealed class SpinPassMission
{
    public SpinPassMission(JsonNode? data)
    {
        is_paid = JsonUtil.GetInt(data, "is_paid");
        paid_rewards = ReadTrack("paid_rewards");
        free_rewards = ReadTrack("free_rewards");
        // A reply without a sale item leaves the goods' earlier data in place.
        SpinPassGoods.GetInstance().BuildSpinPassGoods(JsonUtil.GetJsonData(data, "sale_item"));

        // A track that parses to null becomes an empty array, so Find needs no null check.
        DailyTaskReward[] ReadTrack(string key) =>
            JsonUtil.ParseArray(JsonUtil.GetJsonData(data, key), (_, reward) => new DailyTaskReward(reward!.AsArray()))
                ?? [];
    }

    public int is_paid { get; set; }

    public DailyTaskReward[] paid_rewards { get; }

    public DailyTaskReward[] free_rewards { get; }

    public bool IsPaid() => is_paid > 0;

    /// <summary>
    /// Needs an exact match and gives null otherwise: 150 doesn't find a reward at 100.
    /// </summary>
    public DailyTaskReward? Find(long starsCount, bool isFree) =>
        Array.Find(isFree ? free_rewards : paid_rewards, reward => reward.starsCount == starsCount);
}
