using System.Text.Json.Nodes;
using VELKCommon;
using VELKNet;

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

    public void UpdatePowerChestsTime(long left) => power_chests_end_seconds = TimeUtils.GetCurrentTimeUnix() + left;

    public void UpdateX2BallsTime(long left) => x2_balls_end_seconds = TimeUtils.GetCurrentTimeUnix() + left;

    public void UpdatePowerBalls(int count) => power_balls = count;

    /// <summary>Goes on with what was left before the clock jumped ahead, until the server has told what is.</summary>
    /// <param name="latest">Unix seconds before the jump.</param>
    public void KeepTimes(long latest)
    {
        if (Math.Max(power_chests_end_seconds, x2_balls_end_seconds) > latest)
        {
            UpdatePowerChestsTime(power_chests_end_seconds - latest);
            UpdateX2BallsTime(x2_balls_end_seconds - latest);
            MessageSender.Instance.BingoInfomation(reply =>
            {
                if (reply.IsSucceed())
                {
                    UpdatePowerChestsTime(JsonUtil.GetLong(reply.Data, "power_chests_left_seconds"));
                    UpdateX2BallsTime(JsonUtil.GetLong(reply.Data, "x2_balls_left_seconds"));
                }
            });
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
