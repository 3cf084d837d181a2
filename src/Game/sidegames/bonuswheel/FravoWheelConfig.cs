using System.Text.Json.Nodes;
using BestQuillo.numbers;

namespace VELKPS.fravowheel;

/// <summary>The bonus wheel's prizes in coins, at the level that the player had when they came.</summary>
public sealed class FravoWheelConfig(JsonNode data)
{
    public IReadOnlyList<long> wheel_coins_list { get; } =
        JsonUtil.ParseList(data["wheel_items"], (_, item) => ToCoins(JsonUtil.ParseFloat(item, 0))) ?? [];

    public long jackpot_min { get; } = ToCoins(JsonUtil.GetFloat(data, "jackpot_min"));

    public long jackpot_max { get; } = ToCoins(JsonUtil.GetFloat(data, "jackpot_max"));

    public long GetWheelItemValue(int index) => wheel_coins_list.ElementAtOrDefault(index);

    private static long ToCoins(float dollars) => (long)(dollars * InflationController.Instance.GetLevelInflationCoins());
}
