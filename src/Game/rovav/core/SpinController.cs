using System.Text.Json.Nodes;
using BestQuillo.numbers;
using BestQuilloModel;
using VELKCollection;
using VELKFunction.Lobby;
using VELKFunction.Lobby.VIPLevelUp;
using VELKModel;
using VELKNet;
using VELKPopup.SpinError;
using VELKPS;

namespace VELKRovav;

/// <summary>
/// The way of one spin between the player, the server and the reels: sends the request, turns the reply into a result,
/// settles coins and session, and serves the respins that one reply brings. Both frameworks build on it.
/// </summary>
public abstract class SpinController : Component
{
    protected const int SpinStoppedStep = 34;

    private const string SpinCommand = "rovav_spin";

    /// <summary>
    /// The server refuses a collect that isn't due, a free spin of a game that was played elsewhere, and a paid spin
    /// while a free game waits that was won elsewhere.
    /// </summary>
    private const int NotDue = 100301;

    /// <summary>Seconds without an answer, after which the reels stop.</summary>
    private const float GiveUpTime = 120;

    /// <summary>The last spin was given up. The next one shows its result, so the bet must stay.</summary>
    public bool HasGivenUp { get; private set; }

    /// <summary>A popup is open over the machine.</summary>
    public bool isOpen { get; private set; }

    public SpinErrorPop? spinErrorPop { get; set; }

    /// <summary>The reels of the present game.</summary>
    protected abstract ReelController? Reels { get; }

    protected static ThemeSession Session => ThemeSession.Instance;

    protected override void OnStart() => MessageHandlers.AddListener(SpinCommand, OnSpinResponse);

    protected static void RemoveListeners()
    {
        MessageHandlers.RemoveListener(SpinCommand);
        MessageHandlers.RemoveListener("user_levelup");
        var visit = ThemeSpins.Instance;
        if (MessageManager.Redirect(SpinCommand, reply => OnLateResponse(reply, visit)))
        {
            // The next spin must not go by the same number.
            UserData.user.SpinOneMore(UserData.user.Spin_times + 1);
        }
    }

    /// <summary>The machine is gone, perhaps another one is open, but the player has paid and won.</summary>
    private static void OnLateResponse(ReceiveMessage message, ThemeSpins? visit)
    {
        if (!message.IsSucceed())
        {
            return;
        }
        // Nothing else shows these cards, and the top bar waits for the coins of a full album.
        CollectionManager.CollectMoreCard(
            [
                JsonUtil.GetJsonData(message.Data, "cards"),
                JsonUtil.GetJsonData(JsonUtil.GetJsonData(message.Data, "level_up_info"), "cards"),
            ]);
        // Whoever has come back to the machine leaves it once more.
        if (visit is not null && visit.ThemeName != ThemeSpins.Instance?.ThemeName)
        {
            visit.Report();
        }
        UnseenCoins.Fetch();
    }

    /// <summary>The reels have started.</summary>
    protected void ReportSpin()
    {
        if (UserData.user.Spin_times == 0)
        {
            AdjustSDK.FirstSpinEvent();
        }
        PlatformHelper.GetPlatformHelper().SetSpinEvent(
            UserData.user.GetUserID().ToString(), ThemeNameHelper.GetThemeName());
    }

    public virtual void SendSpinMessage()
    {
        if (GameConfig.custom_spin_result is { } custom)
        {
            OnSpinResponse(new ReceiveMessage(0, "success", SpinCommand, custom));
            return;
        }
        HasGivenUp = false;
        CallLater(GiveUpSpin, GiveUpTime);
        if (JackPotUIController.instance is { } bar)
        {
            // In a free game a jackpot's plate stands until the reels turn, and now begins anew.
            Session.JackpotsInPlay.Follow(bar);
        }
        SendSpinRequest();
    }

    /// <summary>What the machine tells the server with a spin, as "extra".</summary>
    public virtual JsonNode? GetExtraData() => null;

    /// <summary>The amounts that the player sees, as "jackpot_data".</summary>
    public virtual JsonNode? GetJackpotData(long totalBets) => Session.GetJackpotInfo()?.GetInfo(totalBets);

    /// <summary>
    /// For a machine whose request has another shape. A spin without an answer is given up all the same.
    /// </summary>
    protected virtual void SendSpinRequest()
    {
        long bet = Session.TotalBets;
        var jackpots = GetJackpotData(bet);
        Session.JackpotsInPlay.Offer(jackpots);
        MessageSender.Instance.Spin(
            Session.ThemeName ?? "",
            bet,
            Session.IsFreeSpin() ? 1 : 0,
            UserData.user.Coins,
            Session._FreeSpinInfo.GetCurFreeSpinId(),
            jackpots,
            GetExtraData());
    }

    /// <summary>
    /// The server may have played the spin. The next one goes by the same number, and so shows its result; whoever leaves
    /// instead gets the coins.
    /// </summary>
    private void GiveUpSpin()
    {
        HasGivenUp = UserData.user.HasUnseenSpin = true;
        OnSpinResponse(new ReceiveMessage(ErrorCode.NETWORKING_MSG_TIMEOUT, "no reply", SpinCommand));
    }

    /// <summary>A machine may rewrite a reply before it is read.</summary>
    public virtual ReceiveMessage RebuildSpinResponse(ReceiveMessage message) => message;

    public virtual void OnSpinResponse(ReceiveMessage message)
    {
        if (Reels?.Status != SpinState.STATUS_SPINING)
        {
            if (!HasGivenUp)
            {
                LumexDebug.LogError("Spin rotation status is invalid!" + Reels?.Status);
            }
            return;
        }
        CancelCalls(nameof(GiveUpSpin));
        message = RebuildSpinResponse(message);
        if (message.Code != 0 || message.Data is not { } data)
        {
            OnSpinFailed(message);
            return;
        }
        SpinData.Instance().UpdateSpinMessage(message.Msg);
        ParseQuest(data);
        if (!Session.IsFreeSpin())
        {
            // After a spin that was left before its reply came, the numbers are ahead of the server's count.
            var user = UserData.user;
            user.SpinOneMore(Math.Max(JsonUtil.GetLong(data, "spintimes"), user.Spin_times + 1));
        }
        try
        {
            TakeReply(message, data);
        }
        catch (Exception error) when (Session.SpinResult is null)
        {
            // Nothing has been settled: the reply can't be read, and the reels must not turn for ever.
            LumexDebug.LogException(error);
            OnSpinFailed(message);
            return;
        }
        OnLevelUpResponse(JsonUtil.GetJsonData(data, "level_up_info"));
    }

    protected virtual void ParseQuest(JsonNode data) => ZevurOvodaData.Instance.ParseSpinQuestData2List(data, 0);

    private void TakeReply(ReceiveMessage message, JsonNode data)
    {
        var levelUp = JsonUtil.GetJsonData(data, "level_up_info");
        var classes = RovavClasses.GetDefault()!;
        TakeSettledCoins(JsonUtil.GetLong(data, "settled_coins"));
        if (JsonUtil.Contains(data, "spin_list"))
        {
            InitRespinData(message);
            var list = (SpinResultList)RovavClasses.CreateInstance(classes.GetSpinResultList(), data);
            var first = list.resultList[0];
            TakeOver(first, data);
            Session.UpdateReSpinData(list);
            SpinData.Instance().UpdateSpinResultList(list);
            PaySeriesAtOnce(list);
            UpdateSpinResultData(first, list.resultList.Count == 1);
            Finish(first, list.BackendCoins);
            ThemeSpins.Instance?.Respin(Session.TotalBets, list);
            return;
        }
        var result = (SpinResult)RovavClasses.CreateInstance(classes.GetSpinResult(), data);
        TakeOver(result, data);
        SpinData.Instance().UpdateSpinResult(result);
        UpdateSpinResultData(result);
        Finish(result, result.BackendCoins);
        if (Session.IsFreeSpin())
        {
            ThemeSpins.Instance?.FreeSpin(result);
        }
        else
        {
            ThemeSpins.Instance?.NormalSpin(Session.TotalBets, result);
        }

        void Finish(SpinResult shown, long backendCoins)
        {
            UserData.user.UpdateLevelUpData(levelUp);
            CollectionManager.Receive(shown.CardInfo);
            CollectionManager.Receive(JsonUtil.GetJsonData(levelUp, "cards"));
            if (JsonUtil.Contains(data, "backend_coins"))
            {
                CheckBackendCoins(backendCoins);
            }
            OnSpinResult(shown);
        }
    }

    /// <summary>
    /// Takes what a reply tells beside its spin: the player's level, and the counts that a machine keeps. It happens
    /// once for each reply, before coins and session are settled.
    /// </summary>
    /// <param name="result">The first one of a series.</param>
    protected virtual void TakeOver(SpinResult result, JsonNode reply)
    {
        var first = JsonUtil.GetJsonData(reply, "spin_list")?[0] ?? reply;
        if ((JsonUtil.GetJsonData(reply, "exp_info") ?? JsonUtil.GetJsonData(first, "exp_info")) is { } experience)
        {
            int level = UserData.user.Level;
            UserData.user.UpdateUserLevel(experience);
            UnlockLevelsInfo.GetInstance().TellOpened(level);
        }
        if (JsonUtil.GetJsonData(first, "fravo_multiplier") is { } multiplier)
        {
            MultiplierData.GetInstance().UpdateData(multiplier);
        }
    }

    /// <summary>An earlier win that was never collected, as when its reply was lost. It was paid beside this spin.</summary>
    private static void TakeSettledCoins(long coins)
    {
        if (coins > 0)
        {
            UserData.user.AddCoins(coins);
            UserCoinsLabel.Instance?.AddCoins(coins);
        }
    }

    /// <summary>A reply brings a series; machines that keep it over a restart store it here.</summary>
    public virtual void InitRespinData(ReceiveMessage receiveMessage)
    {
    }

    /// <summary>Some replies pay a whole series with its first spin.</summary>
    protected virtual void PaySeriesAtOnce(SpinResultList list)
    {
    }

    /// <summary>The server's balance after the spin.</summary>
    protected virtual void CheckBackendCoins(long backendCoins)
    {
    }

    protected virtual void LogFailure(ReceiveMessage message) =>
        LumexDebug.LogErrorFormat("Receive Error, cmd:{0}, msg:{1}", message.Cmd, message.Msg);

    private void OnSpinFailed(ReceiveMessage message)
    {
        LogFailure(message);
        bool isRefused = message.Code != ErrorCode.NETWORKING_MSG_TIMEOUT;
        if (isRefused && (Session.IsFreeSpin() || message.Code == NotDue) && TopBarUIController.Instance is { } bar)
        {
            // It would refuse the next one as well.
            bar.OpenAnew();
            return;
        }
        // Only the label had the bet taken off.
        if (!Session.IsFreeSpin() && !Session._IsInRespin)
        {
            UserCoinsLabel.Instance?.AddCoins(Session.TotalBets);
        }
        if (isRefused)
        {
            // The coins may have been spent in another window.
            UnseenCoins.Fetch();
            SpinErrorPop.Open(message.Msg);
        }
        else
        {
            PlatformHelper.GetPlatformHelper().Toast("Oh, sorry, server connection timeout! Please retry!");
        }
        UpdateSpinResultData(null);
        OnSpinResult(null);
    }

    /// <summary>The reels may stop now.</summary>
    public abstract void OnSpinResult(SpinResult? result);

    public virtual void UpdateSpinResultData(SpinResult? result, bool IsHaveReSpin)
    {
        if (result is not null && IsHaveReSpin)
        {
            SpinData.Instance().UpdateSpinResult(result);
        }
        UpdateSpinResultData(result);
    }

    /// <summary>Settles the coins and the session.</summary>
    public virtual void UpdateSpinResultData(SpinResult? result)
    {
        if (result is null)
        {
            return;
        }
        var user = UserData.user;
        if (!Session._IsInRespin && !Session.IsFreeSpin())
        {
            user.AddCoins(-Session.TotalBets);
            PigBank.GetInstance().AddCoins(GetPiggyCoins(result));
        }
        Session.UpdateData(result);
        Session.FixedRotationGroups = GetFixedRotationGroups(result);
        Session.FixedUnitID = GetFixedUnitId(result);
        LumexDebug.Log("before:UserData.user.GetCoins()" + user.Coins);
        if (!IsFreeOrHitFree(result))
        {
            user.AddCoins(result.TotalWins);
        }
        LumexDebug.Log("after:UserData.user.GetCoins()" + user.Coins);
        PayJackpots(result);
        if (IsFreeGameOver())
        {
            Collect(Session._FreeSpinInfo.GetCurFreeSpinId(), "freespin", Session.TotalWins);
        }
    }

    /// <summary>What a paid spin feeds the piggy bank with.</summary>
    protected virtual long GetPiggyCoins(SpinResult result) => Session.TotalBets;

    protected virtual void PayJackpots(SpinResult result)
    {
    }

    /// <summary>The free game's wins can be collected.</summary>
    protected virtual bool IsFreeGameOver() =>
        Session.IsFreeSpin() && Session.FreeSpinLeft() == 0 && !Session.HasReSpinLeft();

    protected virtual void Collect(int id, string spinType, long coins) => MessageSender.Instance.ColllectSpinCoins(
        id, spinType, ThemeManager.current_theme?.Name ?? "", coins, OnCollectFreeCoins);

    public virtual void OnCollectFreeCoins(ReceiveMessage msg)
    {
        if (msg.Code == NotDue)
        {
            // Whoever has left meanwhile was paid for that.
            if (this != null)
            {
                SpinErrorPop.Open(msg.Msg);
            }
        }
        else if (msg.Code == 0)
        {
            long coins = JsonUtil.GetLong(msg.Data, "coins");
            TakeCollected(coins);
            LumexDebug.LogFormat("add all coins : {0},{1}", coins, UserData.user.Coins);
        }
    }

    /// <summary>The machine has counted them for the player, unless he has left it.</summary>
    protected void TakeCollected(long coins)
    {
        UserData.user.AddCoins(coins);
        if (this == null)
        {
            UserCoinsLabel.Instance?.CountUp(coins);
        }
    }

    /// <summary>Wins of free spins, and of the spin that wins them, are paid when the free game ends.</summary>
    public virtual bool IsFreeOrHitFree(SpinResult? result) =>
        Session.IsFreeSpin() || (result?.HasFreeSpin() ?? Session.FreeSpinCount() > 0);

    /// <summary>The cells that stand still in the next spin.</summary>
    public virtual List<int> GetFixedUnitId(SpinResult result) => [];

    public virtual HashSet<int> GetFixedRotationGroups(SpinResult result) => [];

    public virtual void ReSetRotation()
    {
    }

    /// <summary>Serves the next spin of a series; the server has decided all of them.</summary>
    public virtual void OnReSpinResult()
    {
        var result = Session.SpinResultList?.GetRespinResult(Session.ReSpinLeft);
        UpdateSpinResultData(result, true);
        OnSpinResult(result);
    }

    public void OnLevelUpResponse(JsonNode? json)
    {
        if (json is not JsonObject { Count: > 0 })
        {
            return;
        }
        InflationInfo.UpdateInfo(JsonUtil.GetJsonData(json, "inflation_info"));
        TakeVipPoints(json);
        // The round levels are shown after the spin, with their own reward.
        if (UserData.user.Level < 5 || UserData.user.Level % 5 != 0)
        {
            UserLevChange.Instance?.OnUserLevelUp(json);
        }
    }

    /// <summary>A level may bring VIP points. The lobby congratulates on a new tier.</summary>
    private static void TakeVipPoints(JsonNode levelUp)
    {
        if (JsonUtil.Contains(levelUp, "vip_level"))
        {
            int tier = JsonUtil.GetInt(levelUp, "vip_level");
            VIPLevelUpPlayer.RecordLevelData(UserData.vipData.GetVipLevel(), tier);
            UserData.vipData.SetVipData(tier, JsonUtil.GetInt(levelUp, "vip_points"));
        }
    }

    public List<int> PositionToUnitID(IEnumerable<Position> positions) => [.. positions.Select(PositionToUnitID)];

    /// <param name="position">As results count their rows.</param>
    public int PositionToUnitID(Position position) =>
        position.Column
        + RovavClasses.GetDefault()!.GetCellRow(position.Row) * ThemeConfigPool.GetCurrentConfig()!.Columns;

    /// <summary>The reels wait while a popup is open.</summary>
    public virtual void SetPopupState(bool isOpen)
    {
        this.isOpen = isOpen || MachineHold.IsAny;
        Reels?.SetPause(this.isOpen);
    }

    public bool PopupIsOpen() => isOpen;

    // The game doesn't use what follows; the names are given.

    public virtual void OnSpinExit() => Reels?.OnSpinExit();

    public void OnRotationStop(SpinResult? result)
    {
    }
}
