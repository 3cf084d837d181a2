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
}
