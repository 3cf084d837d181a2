using System.Text.Json.Nodes;

namespace VELKRovav.rireviv;

/// <summary>A series that hands the prizes of the strip to each of its results.</summary>
public class RirEvivSpinResultList : RaviduDudiSpinResultList
{
    public RirEvivSpinResultList(JsonNode data)
        : base(data)
    {
        var wheel = JsonUtil.GetJsonData(data, "wheel_result");
        var mystery = MysteryBonus.Read(data);
        foreach (var result in resultList.OfType<RirEvivSpinResult>())
        {
            // The server spells the key this way.
            result.wheel_result_multiplier = JsonUtil.GetInt(wheel, "multipler");
            result.wheel_result_type = JsonUtil.GetString(wheel, "jackpot", "");
            result.mysteryBonus = mystery ?? result.mysteryBonus;
        }
    }

    /// <summary>The respins that the series begins with: one for each wallet that started it.</summary>
    public int UICount => resultList is [HoldSpinResult first, ..] ? first.Bonus_Count : 0;

    public override List<JackpotWin> ParseJackpotList(JsonNode data) => ReadJackpotPairs(data);
}
