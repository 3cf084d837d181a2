using System.Text.Json.Nodes;

namespace VELKRovav.zarudarevov2;

/// <summary>A whole series. Its grid is the layout from the moment that the reply comes.</summary>
public class ZarudArevov2SpinResultList : HoldSpinResultList
{
    public ZarudArevov2SpinResultList(JsonNode data)
        : base(data)
    {
        m_Totalwins = TotalWins;
        foreach (var result in resultList.OfType<ZarudArevov2SpinResult>())
        {
            result.ChangFirstResult();
            result.JackpotInfo = JsonUtil.GetJsonData(data, "jackpot_info");
            result.Times = JsonUtil.GetInt(data, "times");
            result.Collect_Rewards = JsonUtil.GetLong(data, "collect_rewards");
        }
        if (resultList is [.., ZarudArevov2SpinResult last])
        {
            last.JackpotWinList = JackpotWinList;
        }
        ThemeConfigPool.Instance.LoadJson("normal", ZarudArevov2Assets.Keys + "zarudarevov2_respin");
    }

    /// <summary>What the latest series has won.</summary>
    public static long m_Totalwins { get; private set; }

    public List<JackpotWin> JackpotWinList => jackpotWinList;

    public override List<JackpotWin> ParseJackpotList(JsonNode data) => ReadJackpotPairs(data);
}
