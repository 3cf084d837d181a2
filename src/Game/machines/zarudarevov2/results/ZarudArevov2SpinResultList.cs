/*
 * Reads a whole respin series and completes each of its results with values that the reply holds
 * once for all: the jackpot info, the doublings and the collected rewards.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.zarudarevov2;

/// <summary>A whole series, whose results all know its number of doublings and what it has collected.</summary>
public class ZarudArevov2SpinResultList : HoldSpinResultList
{
    public ZarudArevov2SpinResultList(JsonNode data)
        : base(data)
    {
        foreach (var result in resultList.OfType<ZarudArevov2SpinResult>())
        {
            // Must run once per result: it reverses the columns in place, so a second call would
            // turn the grid upside down.
            result.ChangFirstResult();
            result.JackpotInfo = JsonUtil.GetJsonData(data, "jackpot_info");
            result.Times = JsonUtil.GetInt(data, "times");
            result.Collect_Rewards = JsonUtil.GetLong(data, "collect_rewards");
        }
        // Only the last result carries the wins, where the settlement looks up its jackpots; an
        // empty series is passed over.
        if (resultList is [.., ZarudArevov2SpinResult last])
        {
            last.JackpotWinList = JackpotWinList;
        }
    }

    public List<JackpotWin> JackpotWinList => jackpotWinList;

    public override List<JackpotWin> ParseJackpotList(JsonNode data) => ReadJackpotPairs(data);
}
