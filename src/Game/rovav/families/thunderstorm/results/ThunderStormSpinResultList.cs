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

    /// <summary>The lines of the spin that starts the series are shown and told only after it.</summary>
    public override long SeriesWins => TotalWins + resultList[0].TotalWins;
}
