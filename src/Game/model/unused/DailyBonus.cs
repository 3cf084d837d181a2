/*
 * Keeps the daily wheel's prize list and the figures of its latest result in one shared instance.
 * The two update methods each read their own reply and overwrite only their own properties, so
 * GetWheelFullBonus is as fresh as the last UpdateDailyBonusData.
 */
using VELKNet;

namespace VELKMod;

/// <summary>The daily bonus wheel's prizes and its last result.</summary>
public sealed class DailyBonus
{
    private static readonly DailyBonus _instance = new();

    public int[] dailybonusConfig { get; set; } = [];

    public int index { get; set; }

    public int calender { get; set; }

    public int level { get; set; }

    public int returnBonus { get; set; }

    public int levelBonus { get; set; }

    public int wheelBonus { get; set; }

    public static DailyBonus GetInstance() => _instance;

    /// <summary>
    /// The reply must bring data: the exclamation marks only quiet the compiler, and null Data
    /// throws here.
    /// </summary>
    public void UpdateDailyBonusConfig(ReceiveMessage message) =>
        dailybonusConfig = JsonUtil.TransformJArrayToIntArray(message.Data!["daily_wheel_config"]!);

    public void UpdateDailyBonusData(ReceiveMessage message)
    {
        var data = message.Data;
        index = JsonUtil.GetInt(data, "position");
        returnBonus = JsonUtil.GetInt(data, "days_rewards");
        levelBonus = JsonUtil.GetInt(data, "level_rewards");
        wheelBonus = JsonUtil.GetInt(data, "wheel_fall_bonus");
        calender = JsonUtil.GetInt(data, "checkindays");
        level = JsonUtil.GetInt(data, "level");
    }

    /// <summary>
    /// The cast comes before the first addition, so the sum can pass the int range: 2,000,000,000 +
    /// 500,000,000 + 1 gives 2,500,000,001.
    /// </summary>
    public long GetWheelFullBonus() => (long)returnBonus + levelBonus + wheelBonus;
}
