using System.Text.Json.Nodes;

namespace VELKRovav.zividazarezez;

/// <summary>A spin with its burning chillies and, if it wins a free game, the prizes of the pick.</summary>
public class ZividazArezezSpinResult : SpinResult
{
    public ZividazArezezSpinResult(JsonNode data)
        : base(data)
    {
        jackpot_count = JsonUtil.GetInt(data, "jackpot_count");
        jackpot_wins = JsonUtil.GetLong(data, "jackpot_wins");
        choose_info = JsonUtil.GetIntList(JsonUtil.GetJsonData(data, "choose_info")) ?? [];
    }

    public ZividazArezezSpinResult(List<List<Item>> itemList)
        : base(itemList)
    {
    }

    /// <summary>How many burning chillies have landed.</summary>
    public int jackpot_count { get; }

    /// <summary>What they pay. It is a part of the total.</summary>
    public long jackpot_wins { get; }

    /// <summary>The <see cref="ChilliAwards"/> in the order in which they are picked.</summary>
    public IReadOnlyList<int> choose_info { get; } = [];
}
