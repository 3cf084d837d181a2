using System.Text.Json.Nodes;

namespace VELKPS.dailytasks;

/// <summary>A reward on one of the pass's tracks.</summary>
public sealed class DailyTaskReward(JsonArray data)
{
    /// <summary>The stars at which it is reached.</summary>
    public int starsCount { get; } = JsonUtil.ParseInt(data[0], 0);

    public string rewardType { get; } = JsonUtil.Text(data[1]!);

    public float rewardCount { get; } = JsonUtil.ParseFloat(data[2], 0);

    public int rewardState { get; private set; } = JsonUtil.ParseInt(data[3], 0);

    public string describe { get; } = data.ElementAtOrDefault(4) is { } text ? JsonUtil.Text(text) : "";

    public bool IsCollect() => rewardState > 0;

    public void OnCollected() => rewardState = 1;
}
