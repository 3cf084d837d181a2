using System.Text.Json.Nodes;

namespace VELKRovav.duvidazodor;

/// <summary>A series with the respins of its pick and, after full reels, the prize of the strip.</summary>
public class DuvidazOdorSpinResultList(JsonNode data) : HoldSpinResultList(data)
{
    private const int LeastRespins = 6;

    /// <summary>The series that runs or has just ended.</summary>
    public static DuvidazOdorSpinResultList? Current =>
        ThemeSession.Instance.SpinResultList as DuvidazOdorSpinResultList;

    /// <summary>
    /// They are part of <see cref="SpinResultList.RespinCount"/>, but the player doesn't know of them yet.
    /// </summary>
    public int extra_respin_time { get; } = JsonUtil.GetInt(data, "random_spins");

    public WheelResult? wheelResult { get; } = WheelResult.Read(JsonUtil.GetJsonData(data, "wheel_result"));

    /// <summary>The respins that the player begins with: one for each fish.</summary>
    public int GetBaseRespinCount() =>
        Math.Max(LeastRespins, resultList is [HoldSpinResult first, ..] ? first.Bonus_Count : 0);

    /// <summary>0 for a jackpot that wasn't won.</summary>
    public long GetJackpotCoins(JackpotType? type) => jackpotWinList.Find(win => win.jackpotType == type)?.coins ?? 0;

    public override List<JackpotWin> ParseJackpotList(JsonNode data) => ReadJackpotPairs(data);
}
