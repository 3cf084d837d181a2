/*
 * Holds what the server tells about the daily wheel: the spins left, the coins on the free and the
 * paid wheel, and the result of the last spin. Three update methods fill it independently, each
 * from its own piece of JSON, and the getters hand the fields out. Between updates the two
 * Decrease methods count spins down locally, until the next daily_bonus node overwrites both
 * counts.
 */
using System.Text.Json.Nodes;
using VELKFunction.Lobby.VIP;
using VELKNet;

namespace VELKMod;

/// <summary>The daily bonus wheel.</summary>
public sealed class MirrelWheelData
{
    private int freeTimes;
    private int paidTimes;
    private long[] dailybonusConfig = [];
    private long[] paid_dailybonusConfig = [];
    private int paid_wheel_multiply;
    private int paid_wheel_strategy;

    /// <summary>The segment that the last spin stopped on, from 0.</summary>
    public int PointIndex { get; private set; }

    public long WheelWins { get; private set; }

    public void UpdateData(JsonNode? data)
    {
        // A reply without daily_bonus leaves both counts as they are; one that has the node but
        // lacks a count sets that count to 0.
        if (JsonUtil.GetJsonData(data, "daily_bonus") is { } bonus)
        {
            freeTimes = JsonUtil.GetInt(bonus, "free_times");
            paidTimes = JsonUtil.GetInt(bonus, "paid_times");
        }
    }

    public void UpdateDailyBonusData(ReceiveMessage message)
    {
        // Position 9 becomes place 15 and so index 14, while position 4 keeps its place and gives
        // index 3. An absent position reads as 0 and gives -1.
        int position = JsonUtil.GetInt(message.Data, "position");
        // The server counts the wheel's places in another order than the picture.
        PointIndex = position switch
        {
            1 => 16,
            9 => 15,
            15 => 9,
            16 => 1,
            _ => position,
        } - 1;
        WheelWins = JsonUtil.GetLong(message.Data, "wheel_return_coins");
    }

    public void UpdateDailyBonusConfig(JsonNode dailyConfig)
    {
        // Unlike the two numbers below, both lists must be present: a missing one throws before
        // the multiplier and the strategy are changed.
        dailybonusConfig = JsonUtil.TransformJArrayToLongArray(dailyConfig["daily_wheel_config"]!);
        paid_dailybonusConfig = JsonUtil.TransformJArrayToLongArray(dailyConfig["paid_daily_wheel_config"]!);
        paid_wheel_multiply = JsonUtil.GetInt(dailyConfig, "paid_wheel_multiplier");
        paid_wheel_strategy = JsonUtil.GetInt(dailyConfig, "paid_wheel_strategy");
    }

    public void DecreaseFreeTimes() => freeTimes--;

    public void DecreasePaidTimes() => paidTimes--;

    /// <summary>In percent; players without a tier, 0, have none.</summary>
    public int GetDailyBonusVipBenefits(int vipLev) =>
        (int)(VipConfig.GetInstance().timing_bonus_list.ElementAtOrDefault(vipLev - 1) * 100);

    public long[] GetConfig() => dailybonusConfig;

    public long[] GetPaidConfig() => paid_dailybonusConfig;

    public int GetPointIndex() => PointIndex;

    public long GetWheelWins() => WheelWins;

    public int GetFreeWheelTimes() => freeTimes;

    public int GetPaidWheelTimes() => paidTimes;

    public int GetPaidWheelMultiply() => paid_wheel_multiply;

    public int GetPaidWheelStrategy() => paid_wheel_strategy;
}
