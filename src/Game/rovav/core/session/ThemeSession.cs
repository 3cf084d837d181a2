using System.Globalization;
using System.Text.Json.Nodes;
using BestQuillo.numbers;
using VELKModel;

namespace VELKRovav;

/// <summary>The state of the open machine: bets, free spins, respins, the last result and the running win.</summary>
public class ThemeSession
{
    private IJackpotInfo? _jackpotInfo;
    private long _totalWins;

    /// <summary>
    /// Where the player may have collected something. A level that takes such a bet away leaves it in the list for the
    /// visit.
    /// </summary>
    private readonly HashSet<long> _playedBets = [];

    /// <summary>A super game's average bet, which is in the list only while it is played; 0 for none.</summary>
    private long _averageBet;

    /// <summary>An empty session while no machine is open.</summary>
    public static ThemeSession Instance
    {
        get => MachineVisit.Current.Session;
        set => MachineVisit.Current.Session = value;
    }

    /// <summary>The machine is being left: components that end now add no successor.</summary>
    public static bool IsExit => MachineVisit.Current.IsOver;

    /// <summary>A free game is running.</summary>
    public bool _IsFreeSpin { get; set; }

    public bool _IsInRespin { get; set; }

    public string? ThemeName { get; set; }

    public BetController? _BetController { get; set; }

    /// <summary>
    /// What the player may choose, the lowest first: what his level offers, and where he has played before a new level
    /// took the bet away. An average bet, which some free games are played at, stands last.
    /// </summary>
    public long[] TotalBetsList { get; set; } = [];

    /// <summary>What he may come to play in this visit, since new levels may bring bets.</summary>
    public IEnumerable<long> AllBets =>
        (_BetController?.GetBetsUpTo(int.MaxValue) ?? []).Union([.. TotalBetsList, TotalBets]);

    public long TotalBets { get; set; }

    public FreeSpinInfo _FreeSpinInfo { get; set; } = new();

    public float Multiplier { get; set; }

    /// <summary>The player's spins, as the server counts.</summary>
    public int SpinTimes { get; set; }

    public int ReSpinLeft { get; set; }

    public int ReSpinCount { get; set; }

    public JsonNode? Jackpotinfo { get; set; }

    /// <summary>The whole reply to entering the machine; machines find more in it.</summary>
    public JsonNode? EnterThemeData { get; set; }

    /// <summary>Groups of reels that stand still in the next spin.</summary>
    public HashSet<int> FixedRotationGroups { get; set; } = [];

    /// <summary>Cells that stand still in the next spin.</summary>
    public List<int> FixedUnitID { get; set; } = [];

    /// <summary>What one spin has won, or a whole free game or series.</summary>
    public long TotalWins
    {
        get => _totalWins;
        set
        {
            _totalWins = value;
            TotalWinRatio = TotalBets == 0 ? 0 : (double)value / TotalBets;
        }
    }

    public double TotalWinRatio { get; private set; }

    public SpinResult? SpinResult { get; set; }

    public SpinResultList? SpinResultList { get; set; }

    public JsonNode? ThemeSpecialData { get; set; }

    /// <summary>What won the running free game; the reels show it again afterwards.</summary>
    public SpinResult? HitFreeSpinResult { get; set; }

    public int CollectionThreshold { get; set; }

    public JackpotsInPlay JackpotsInPlay { get; } = new();

    protected IResultBuilder? resultBuilder { get; set; }

    /// <summary>Takes a result in, once the bet has been paid.</summary>
    public virtual void UpdateData(SpinResult spinResult)
    {
        TakeResult(spinResult);
        TotalWins += spinResult.TotalWins + spinResult.JackpotWinList.Sum(win => win.coins);
        if (Jackpotinfo is JsonObject { Count: > 0 } or JsonArray { Count: > 0 }
            && RovavClasses.GetDefault()?.IsNeedClearJackpotInfo() == true)
        {
            ClearJackpotInfo();
        }
        EventLogger.LogSpinEvent(SpinTimes);
    }

    /// <summary>What both frameworks keep of a result. The win isn't counted here.</summary>
    protected void TakeResult(SpinResult spinResult)
    {
        if (ReSpinLeft <= 0 && IsFreeSpin())
        {
            _FreeSpinInfo.UseOneFreeSpin();
        }
        SpinResult = spinResult;
        ReSpinLeft = spinResult.RespinLeft;
        if (spinResult.HasFreeSpin())
        {
            HitFreeSpinResult = IsFreeSpin() ? HitFreeSpinResult : spinResult;
            BuildFreeSpin(spinResult);
        }
        if (spinResult.SpinTimes != 0)
        {
            SpinTimes = spinResult.SpinTimes;
        }
        Jackpotinfo = spinResult.JackpotInfo;
    }

    public virtual void UpdateReSpinData(SpinResultList spinResultList)
    {
        SpinResultList = spinResultList;
        ReSpinCount = spinResultList.RespinCount;
        TotalWins += spinResultList.jackpotWinList.Sum(win => win.coins);
    }

    /// <summary>Builds the session from the reply to entering the machine.</summary>
    public virtual void InitThemeSession(JsonNode? obj)
    {
        LumexDebug.Log("值multiplier" + obj?.ToJsonString());
        var freeSpins = new FreeSpinInfo(obj);
        ThemeName = JsonUtil.GetString(obj, "theme_name");
        _BetController = new BetController(CurThemeBetConfig());
        OfferBets(UserData.user.Level);
        long unfinished = freeSpins.FreeSpinList.Count > 0
            ? freeSpins.FreeSpinList[0].totalBet
            : StoredRespin.FindBet(ThemeName ?? "");
        ChangeBet(unfinished > 0 ? unfinished : FindOwnBet());
        Jackpotinfo = JsonUtil.GetJsonData(obj, "jackpot_info");
        Multiplier = JsonUtil.GetFloat(obj, "multiplier");
        ThemeSpecialData = JsonUtil.GetJsonData(obj, "extra_data");
        _FreeSpinInfo = freeSpins;
        TotalWins = freeSpins.GetRecoverTotalWins();
        FixedRotationGroups = [];
        FixedUnitID = [];
        _IsFreeSpin = EnterFreeSpin();
        CollectionThreshold = JsonUtil.GetInt(obj, "collection_threshold");
        SpinData.Instance().UpdateCoins(UserData.user.Coins);
        PlaySystemManager.Instance?.InitEvent();
    }

    /// <summary>None for the common bets.</summary>
    public virtual IBetConfig? CurThemeBetConfig() => null;

    /// <summary>The player goes to another bet. The one before leaves the list if no level has ever offered it.</summary>
    public void ChangeBet(long bet)
    {
        if (TotalBets == _averageBet && bet != _averageBet)
        {
            TotalBetsList = [.. TotalBetsList.Where(offered => offered != _averageBet)];
            _averageBet = 0;
        }
        TotalBets = bet;
        if (!AddSorted(bet))
        {
            return;
        }
        if (_BetController?.GetBetsUpTo(UserData.user.Level).Contains(bet) == true)
        {
            _playedBets.Add(bet);
        }
        else
        {
            _averageBet = bet;
        }
    }

    /// <summary>After a level-up, which may bring bets and take others away. The player goes on at his.</summary>
    public virtual void CheckBetListState(int userlevel)
    {
        if (_BetController?.IsUnlockBet(userlevel) != true)
        {
            return;
        }
        long[] old = TotalBetsList;
        OfferBets(userlevel);
        TotalBetsList = [.. TotalBetsList.Union(_playedBets).Order()];
        ChangeBet(TotalBets);
        foreach (long bet in TotalBetsList.Except(old))
        {
            GetJackpotInfo()?.OnBetListChange(bet);
        }
        RefreshMaximumBet();
    }

    public virtual IResultBuilder GetCurThemeResultBuilder() =>
        resultBuilder ??= RovavClasses.GetDefault()!.GetCurThemeResultBuilder();

    /// <summary>Some free games are played at the player's average bet, which his list may lack.</summary>
    public virtual void EnterAvgJackPot(long avgbet)
    {
        if (IsAddNewTotalBet(avgbet))
        {
            TotalBetsList = [.. TotalBetsList, avgbet];
            GetJackpotInfo()?.OnBetListChange(avgbet);
            TotalBets = avgbet;
        }
    }

    /// <param name="avgbet">The bet that the free game was played at.</param>
    /// <param name="oldbet">The one to go back to.</param>
    /// <param name="isadd">The list had to be extended for it.</param>
    public virtual void ExitAvgJackPot(long avgbet, long oldbet, bool isadd)
    {
        if (isadd)
        {
            TotalBetsList = [.. TotalBetsList.Where(bet => bet != avgbet)];
        }
        ChangeBet(oldbet);
    }

    public virtual bool IsAddNewTotalBet(long avgbet) => !TotalBetsList.Contains(avgbet);

    public bool IsFreeSpin() => _IsFreeSpin;

    public bool IsInRespin() => _IsInRespin;

    public int FreeSpinCount() => _FreeSpinInfo.GetTotalCount();

    public int FreeSpinLeft() => _FreeSpinInfo.GetTotalLeft();

    public int RetriggerCount() => _FreeSpinInfo.GetTotalRetrigger();

    public bool EnterFreeSpin() => RetriggerCount() > 0 || FreeSpinLeft() > 0;

    public bool HasReSpinLeft() => ReSpinLeft > 0;

    /// <summary>A series or a free game has been won or is running, and plays its spins by itself.</summary>
    public bool HasFeature() => IsFreeSpin() || EnterFreeSpin() || IsInRespin() || HasReSpinLeft();

    /// <summary>The last result starts a series.</summary>
    public bool IsHitRespin() => ReSpinLeft > 0 && ReSpinLeft == ReSpinCount;

    public bool IsLastRespin() => _IsInRespin && ReSpinLeft <= 0;

    public void BuildFreeSpin(SpinResult result)
    {
        if (result.FreeSpinId != 0)
        {
            _FreeSpinInfo.AddFreeSpin(
                result.FreeSpinId,
                result.FreeSpinCount,
                result.FreeSpinCount,
                result.ChooseFreeSpin,
                TotalBets,
                result.GetExtraData(),
                0);
        }
    }

    public void ReBuildFreeSpin(FreeSpinInfo info) => _FreeSpinInfo = info;

    public FreeSpin UpdateRetriggerFreeSpin(int freeSpinId, int chooseFreeCount) =>
        _FreeSpinInfo.TriggerFreeSpin(freeSpinId, chooseFreeCount);

    public void RemoveChooseFreeSpin()
    {
        _FreeSpinInfo.RemoveChooseFreeSpin();
        TotalWins = 0;
    }

    public void ClearFreeSpin()
    {
        _FreeSpinInfo.ClearFreeSpin();
        TotalWins = 0;
    }

    public void EndNormalSpin() => TotalWins = 0;

    public void EndReSpin()
    {
        ReSpinLeft = 0;
        ReSpinCount = 0;
        _IsInRespin = false;
    }

    /// <summary>Everything about a result has been shown. Closes a series that has ended.</summary>
    public void OnFinished(SpinResult? spinResult)
    {
        if (IsLastRespin() && ReSpinCount >= 1)
        {
            ClearReSpinData();
            EndReSpin();
        }
    }

    public void ClearReSpinData()
    {
        if (!HasReSpinLeft())
        {
            FixedRotationGroups = [];
            FixedUnitID = [];
        }
    }

    /// <summary>A spin starts.</summary>
    public void Reset()
    {
        SpinResult = null;
        Jackpotinfo = null;
        if (HasReSpinLeft())
        {
            return;
        }
        SpinResultList = null;
        if (!IsFreeSpin())
        {
            TotalWins = 0;
            _playedBets.Add(TotalBets);
        }
    }

    public void UpdateTotalWins(long coins) => TotalWins = coins;

    public void AddBonusCoins(long coins) => TotalWins += coins;

    public long GetMaxBets() => TotalBetsList.LastOrDefault();

    public bool IsMaxBet(int index) => index == TotalBetsList.Length - 1;

    /// <summary>The bet on one line.</summary>
    /// <param name="total_bet">-1 for the present bet.</param>
    public float GetBetMultiplier(long total_bet)
    {
        long bet = total_bet == -1 ? TotalBets : total_bet;
        return bet / (float)RovavClasses.GetDefault()!.GetMultiplier(bet);
    }

    public bool CheckUserCoinsEnough() => IsFreeSpin() || UserData.user.Coins >= TotalBets;

    public IJackpotInfo? GetJackpotInfo()
    {
        _jackpotInfo ??= RovavClasses.GetDefault()?.BuildJackpotInfo(Jackpotinfo);
        if (_jackpotInfo is null)
        {
            LumexDebug.LogWarning("JackpotInfo Is Not Build, Please Override RovavClasses.BuildJackpotInfo");
        }
        return _jackpotInfo;
    }

    public void ClearJackpotInfo() => _jackpotInfo = null;

    /// <summary>Takes the reply to entering the machine.</summary>
    public void UpdateSessionData(JsonNode? enterThemeData)
    {
        EnterThemeData = enterThemeData;
        HitFreeSpinResult = null;
        FixedRotationGroups = [];
        ClearJackpotInfo();
        InitThemeSession(EnterThemeData);
    }

    /// <summary>
    /// Replaces what the device keeps for each bet, if the entry tells the server's copies of it: the server pays by
    /// those. They differ after a lost reply, and when the player has used another device or account.
    /// </summary>
    /// <param name="member">Of the entry.</param>
    /// <param name="replace">Gets null for a bet that the server keeps nothing of.</param>
    public void TakeOverEachBet(string member, Action<long, JsonNode?> replace)
    {
        if (JsonUtil.GetJsonData(EnterThemeData, member) is not JsonObject told)
        {
            return;
        }
        foreach (long bet in AllBets)
        {
            replace(bet, told[bet.ToString(CultureInfo.InvariantCulture)]);
        }
    }

    /// <summary>The one that he has chosen last, or one by rule.</summary>
    protected long FindOwnBet() =>
        TotalBet.GetSavedTotalBets(TotalBetsList, _BetController?.GetBetsUpTo(UserData.user.Level));

    private void OfferBets(int level) => (TotalBetsList, _averageBet) = (_BetController?.GetBetList(level) ?? [], 0);

    private bool AddSorted(long bet)
    {
        if (TotalBetsList.Contains(bet))
        {
            return false;
        }
        TotalBetsList = [.. TotalBetsList.Append(bet).Order()];
        return true;
    }

    private static void RefreshMaximumBet() => OpenMachine.BottomBar?.UnLockMaxBet_RefreshBtnState();

    // The game doesn't use what follows; the names are given.

    public void RemoveCurFreeSpin()
    {
        _FreeSpinInfo.RemoveCurFreeSpin();
        TotalWins = 0;
    }

    public void UnlockBet(long bet)
    {
        if (AddSorted(bet))
        {
            GetJackpotInfo()?.OnBetListChange(bet);
            RefreshMaximumBet();
        }
    }

    public bool IsBuild() => EnterThemeData is not null;

    /// <summary>The player leaves.</summary>
    public void Clear() => MachineVisit.End();
}
