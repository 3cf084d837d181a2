using System.Text.Json.Nodes;

namespace VELKRovav.zazodezuviduvoz;

/// <summary>In a series every result lists all bonus symbols that are held.</summary>
public class ZazodezuViduvozSpinResult : HoldSpinResult
{
    private const int TriggerCount = 6;

    public ZazodezuViduvozSpinResult(JsonNode data)
        : base(data)
    {
        HitLineWin = JsonUtil.GetLong(data, "hitline_win");
        Collection = JsonUtil.GetJsonData(data, ZazodezuViduvozSpinRecord.Member);
        if (Bonus_Feature.Count >= TriggerCount && TotalWins != 0)
        {
            WinType = WinTypeHelper.GetWinTypeWithWinRatio(HitLineWin / (float)ThemeSession.Instance.TotalBets);
        }
    }

    public ZazodezuViduvozSpinResult(List<List<Item>> itemList)
        : base(itemList)
    {
    }

    public long HitLineWin { get; set; }

    /// <summary>The server's own count of the collection after this spin, if it tells it.</summary>
    public JsonNode? Collection { get; }

    /// <summary>What all bonus symbols are worth, a jackpot as its meter stands now.</summary>
    public long GetBonusCoinsSum()
    {
        var session = ThemeSession.Instance;
        return Bonus_Feature.Sum(feature => feature.GetJackpot() is { } tier
            ? session.GetJackpotInfo()?.GetValue(tier, session.TotalBets) ?? 0
            : feature.GetCoins());
    }
}
