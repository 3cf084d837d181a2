using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>A series whose last result lists all bonus symbols and holds their win.</summary>
public class VodizeRuzaSpinResultList : HoldSpinResultList
{
    public VodizeRuzaSpinResultList(JsonNode data)
        : base(data)
    {
        foreach (var result in resultList.Cast<VodizeRuzaSpinResult>())
        {
            result.HoldBackBonusWin();
            result.JackpotInfo = JsonUtil.GetJsonData(data, "jackpot_info");
        }
    }
}
