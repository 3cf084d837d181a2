using System.Text.Json.Nodes;
using VELKPS.timingbonus;

namespace VELKPS.fravowheel;

/// <summary>
/// The bonus wheel's prizes. They are kept in dollars, since the coins of a dollar grow with the player's level.
/// </summary>
public sealed class FravoWheelConfig(JsonNode data)
{
    private readonly IReadOnlyList<float> _items =
        JsonUtil.ParseList(data["wheel_items"], (_, item) => JsonUtil.ParseFloat(item, 0)) ?? [];
    private readonly float _leastJackpot = JsonUtil.GetFloat(data, "jackpot_min");
    private readonly float _mostJackpot = JsonUtil.GetFloat(data, "jackpot_max");

    public long jackpot_min => BonusFactors.ToCoins(_leastJackpot);

    public long jackpot_max => BonusFactors.ToCoins(_mostJackpot);

    public long GetWheelItemValue(int index) => BonusFactors.ToCoins(_items.ElementAtOrDefault(index));
}
