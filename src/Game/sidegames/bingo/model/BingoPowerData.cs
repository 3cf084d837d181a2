/*
 * Keeps one shared record of the boosters: two as end times in Unix seconds, one as a plain count.
 * Replies tell the seconds left, which are added to the clock on arrival, so nothing has to tick
 * down here; GetLeft subtracts the clock again on each call. PowerIcon and BingoPowerIconManager
 * poll GetLeft, while each draw overwrites the ball count.
 */
using System.Text.Json.Nodes;
using VELKCommon;

namespace VELKPS.bingogame;

/// <summary>The player's boosters.</summary>
public sealed class BingoPowerData
{
    private static readonly BingoPowerData _instance = new();

    /// <summary>Unix seconds.</summary>
    public long power_chests_end_seconds { get; private set; }

    public long x2_balls_end_seconds { get; private set; }

    public int power_balls { get; private set; }

    public static BingoPowerData GetInstance() => _instance;

    public void UpdateBingoPowerData(JsonNode? data)
    {
        UpdatePowerChestsTime(JsonUtil.GetLong(data, "power_chests_left_seconds"));
        UpdateX2BallsTime(JsonUtil.GetLong(data, "x2_balls_left_seconds"));
        UpdatePowerBalls(JsonUtil.GetInt(data, "power_balls"));
    }

    /// <summary>
    /// The new end replaces the old one instead of extending it: 60 seconds told at time 1000 give
    /// 1060, and GetLeft returns -5 at 1065, so callers test for at least 1.
    /// </summary>
    public void UpdatePowerChestsTime(long left) => power_chests_end_seconds = TimeUtils.GetCurrentTimeUnix() + left;

    public void UpdateX2BallsTime(long left) => x2_balls_end_seconds = TimeUtils.GetCurrentTimeUnix() + left;

    public void UpdatePowerBalls(int count) => power_balls = count;

    /// <summary>A profile that doesn't tell of them leaves them as they are.</summary>
    public void UpdateTimes(JsonNode? profile)
    {
        if (JsonUtil.GetJsonData(profile, "bingo_boosters") is { } boosters)
        {
            UpdatePowerChestsTime(JsonUtil.GetLong(boosters, "power_chests_left_seconds"));
            UpdateX2BallsTime(JsonUtil.GetLong(boosters, "x2_balls_left_seconds"));
        }
    }

    /// <summary>The power balls held, or the seconds that one of the other two still runs.</summary>
    public long GetLeft(PowerItemType type) => type switch
    {
        PowerItemType.Power_ball => power_balls,
        PowerItemType.X2_ball => x2_balls_end_seconds - TimeUtils.GetCurrentTimeUnix(),
        PowerItemType.Power_chest => power_chests_end_seconds - TimeUtils.GetCurrentTimeUnix(),
        _ => 0,
    };
}
