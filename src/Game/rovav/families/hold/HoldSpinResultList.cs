using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>A series whose last result carries the jackpots of the whole.</summary>
public class HoldSpinResultList : SpinResultList
{
    public HoldSpinResultList(JsonNode data)
        : base(data)
    {
        if (resultList is [.., HoldSpinResult last])
        {
            last.SeriesJackpots = jackpotWinList;
        }
    }

    /// <summary>For servers that list the jackpots as pairs of a tier and its coins.</summary>
    protected static List<JackpotWin> ReadJackpotPairs(JsonNode data) =>
        JsonUtil.ParseList(JsonUtil.GetJsonData(data, "jackpot_list"), (_, pair) => new JackpotWin(pair!, New: true))
            ?? [];
}
