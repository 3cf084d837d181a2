using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>
/// A series of spins that one reply decides: the spin that starts it, then the respins, which need no request. Each
/// result's <see cref="SpinResult.RespinLeft"/> tells how many follow.
/// </summary>
public class SpinResultList
{
    public SpinResultList(JsonNode data)
    {
        RespinID = JsonUtil.GetInt(data, "respin_id");
        resultList = [];
        RespinCount = JsonUtil.GetInt(data, "respin_count");
        var type = RovavClasses.GetDefault()?.GetSpinResult() ?? typeof(SpinResult);
        CreateSpinResultsInstance(data, JsonUtil.GetJsonData(data, "spin_list")!, type);
        BackendCoins = JsonUtil.GetLong(data, "backend_coins");
        jackpotWinList = ParseJackpotList(data);
        TotalWins = JsonUtil.GetLong(data, "total_wins");
        IsMaxBet = JsonUtil.GetInt(data, "is_max_bet") == 1;
        app_version = JsonUtil.GetInt(data, "api_version");
    }

    public SpinResultList(List<SpinResult> spinResultList, int RespinCount, int app_version)
    {
        resultList = spinResultList;
        jackpotWinList = [];
        this.RespinCount = RespinCount;
        this.app_version = app_version;
    }

    public List<SpinResult> resultList { get; set; }

    /// <summary>The place of the result that was served last.</summary>
    public int cur_index { get; set; }

    /// <summary>Sent back when the series is collected.</summary>
    public int RespinID { get; set; }

    public int RespinCount { get; set; }

    /// <summary>The player's balance as the server has it, without what the series still pays.</summary>
    public long BackendCoins { get; set; }

    public List<JackpotWin> jackpotWinList { get; set; }

    public long TotalWins { get; set; }

    /// <summary>
    /// What the series wins, also where the spin that starts it is paid for it and the total stays 0.
    /// </summary>
    public virtual long SeriesWins => TotalWins;

    /// <summary>The win that a player gets without seeing it if he leaves now; none once the series has ended.</summary>
    public virtual SpinResult? GetWinToCome() => ThemeSession.Instance.HasReSpinLeft() ? new(SeriesWins) : null;

    public bool IsMaxBet { get; set; }

    public int app_version { get; set; }

    public virtual void CreateSpinResultsInstance(JsonNode data, JsonNode array, Type type)
    {
        foreach (var element in array.AsArray())
        {
            var result = (SpinResult)RovavClasses.CreateInstance(type, element!);
            resultList.Add(result);
            if (resultList.Count == 1)
            {
                result.UpdateLevelUpInfo(JsonUtil.GetJsonData(data, "level_up_info"));
            }
        }
    }

    /// <param name="respinCount">Respins left; none is served at 0.</param>
    public virtual SpinResult? GetRespinResult(int respinCount)
    {
        if (respinCount == 0)
        {
            return null;
        }
        cur_index = resultList.Count - respinCount;
        return resultList[cur_index];
    }

    public virtual List<JackpotWin> ParseJackpotList(JsonNode data) =>
        JsonUtil.ParseList(JsonUtil.GetJsonData(data, "jackpot_list"), (_, entry) => new JackpotWin(entry!)) ?? [];

    /// <summary>
    /// The jackpots of the whole series, for their plates. Machines whose replies tell them in another way override it.
    /// </summary>
    public virtual IReadOnlyList<JackpotWin> GetJackpots() => jackpotWinList;

    // The game doesn't use what follows; the names are given.

    public void SetRespinCount(int count) => RespinCount = count;
}
