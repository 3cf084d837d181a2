/*
 * Keeps the benefits in one shared instance, as parallel lists in which the same index means the
 * same tier. The lists are empty until UpdateVipData fills them from the server's data; VipUI then
 * writes them into its table, entry 0 into group_0.
 */
using System.Text.Json.Nodes;

namespace VELKFunction.Lobby.VIP;

/// <summary>The benefits of the VIP tiers, one entry per tier.</summary>
public sealed class VipConfig
{
    private static readonly VipConfig _instance = new();

    public IReadOnlyList<float> coin_deals_list { get; private set; } = [];

    public IReadOnlyList<int> vip_points_list { get; private set; } = [];

    public IReadOnlyList<int> store_gift_list { get; private set; } = [];

    /// <summary>In percent.</summary>
    public IReadOnlyList<float> checkin_bonus_list { get; private set; } = [];

    public IReadOnlyList<long> vip_daily_gift_list { get; private set; } = [];

    /// <summary>In dollars.</summary>
    public IReadOnlyList<float> weekly_gift_list { get; private set; } = [];

    /// <summary>The share that is added: 0.1 is a tenth more.</summary>
    public IReadOnlyList<float> timing_bonus_list { get; private set; } = [];

    public static VipConfig GetInstance() => _instance;

    /// <summary>
    /// Replaces all the lists at once. A key for which ParseArray gives null leaves an empty list,
    /// not the values of the previous update.
    /// </summary>
    public void UpdateVipData(JsonNode data)
    {
        coin_deals_list = Floats("coin_deals");
        vip_points_list = Integers("vip_points");
        store_gift_list = Integers("store_gift");
        checkin_bonus_list = Floats("checkin_bonus");
        // Read as long, unlike the lists that go through Integers.
        vip_daily_gift_list = JsonUtil.ParseArray(data["vip_daily_gift"], (_, item) => JsonUtil.ParseLong(item)) ?? [];
        weekly_gift_list = Floats("weekly_gift");
        timing_bonus_list = Floats("timing_bonus");

        float[] Floats(string key) => JsonUtil.ParseArray(data[key], (_, item) => JsonUtil.ParseFloat(item, 0)) ?? [];

        int[] Integers(string key) => JsonUtil.ParseArray(data[key], JsonUtil.ParseInt) ?? [];
    }
}
