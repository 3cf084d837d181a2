using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>A series whose jackpots only its last result knows of.</summary>
public class ThunderStormSpinResultList : SpinResultList
{
    public ThunderStormSpinResultList(JsonNode data)
        : base(data)
    {
        if (resultList is [.., ThunderStormSpinResult last])
        {
            (last.JackpotInfo, last.SeriesJackpots) = (JsonUtil.GetJsonData(data, "jackpot_info"), jackpotWinList);
        }
    }
}
