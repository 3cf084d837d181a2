using System.Text.Json.Nodes;
using VELKCommon;
using VELKModel;

namespace VELKMod;

/// <summary>The countdown to the next timing bonus.</summary>
public sealed class MirrelTimeBonusData
{
    private int coins;

    /// <summary>Seconds from <see cref="start_time"/>.</summary>
    private int timing;
    private int index;
    private int ad_left;
    private double start_time;

    public void UpdateData(JsonNode? data)
    {
        if (JsonUtil.GetJsonData(data, "timing_bonus") is { } bonus)
        {
            coins = JsonUtil.GetInt(bonus, "coins");
            // One more, so that the server is ready when the countdown ends.
            timing = JsonUtil.GetInt(bonus, "timing") + 1;
            index = JsonUtil.GetInt(bonus, "index");
            ad_left = JsonUtil.GetInt(bonus, "advertisement_left");
            start_time = TimeUtils.GetCurrentSeconds();
        }
    }

    public int GetTimeLeft() => Math.Max(0, (int)(start_time + timing - TimeUtils.GetCurrentSeconds()));

    public TimeBonusStatus GetStatus() => GetTimeLeft() < 1 ? TimeBonusStatus.Collect : TimeBonusStatus.Timing;

    public override string ToString() => $"coins:{coins} timing:{timing} index:{index} advertisement_left:{ad_left} "
        + $"status:{GetStatus()} left_time:{GetTimeLeft()}";

    // The game doesn't use what follows; the names are given.

    public int GetIndex() => index;

    public long GetCoins() => coins;

    public int GetADLeft() => ad_left;
}
