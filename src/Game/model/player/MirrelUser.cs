using System.Globalization;
using System.Text.Json.Nodes;
using BestQuillo.numbers;
using VELKCommon;
using VELKFunction.FlyCoins;
using VELKFunction.Lobby;
using VELKNet;
using VELKPopup.checkcoins;
using VELKRovav;

namespace VELKMod;

public sealed class MirrelUser
{
    private const string UserIdKey = "user_id";
    private const string LoginTimesKey = "user_login_time";

    /// <summary>New players see no advertisements for six days.</summary>
    private const long AdFreeSeconds = 518_399;

    /// <summary>Raised after every profile that the server sends.</summary>
    public static event Action? OnDataUpdate;

    /// <summary>Raised after coins have come, but not when some are spent.</summary>
    public static event Action? OnCoinsAdded;

    public int Id { get; private set; }

    /// <summary>The furthest step of the new player's guide.</summary>
    public int User_Step { get; set; }

    public long Coins { get; private set; }

    public int Level { get; private set; } = 1;

    public long Exp { get; private set; }

    public long NextLevelUpExp { get; private set; } = 2000;

    public long NextLevelUpCoins { get; private set; }

    public int Lev_Inflation { get; private set; } = 1;

    /// <summary>Unix seconds.</summary>
    public long Createtime { get; private set; }

    public long Payment_count { get; private set; }

    public string? Server_Time { get; private set; }

    /// <summary>The Unix time on this computer at which <see cref="Server_Time"/> came.</summary>
    public long ServerTimeReceived { get; private set; }

    /// <summary>The server's date, by which all comes that is daily. The computer's, until that has told its time.</summary>
    public DateTime Today => (ServerNow ?? Time.UtcNow.ToLocalTime()).Date;

    private DateTime? ServerNow =>
        ParseTime(Server_Time)?.AddSeconds(TimeUtils.GetCurrentTimeUnix() - ServerTimeReceived);

    public bool isTester { get; private set; }

    /// <summary>Unix seconds.</summary>
    public long XpBoostEndTime { get; private set; }

    public float Multiplier { get; private set; }

    public long Spin_times { get; private set; }

    /// <summary>
    /// The player left a spin before its reply came, so the next profile tells other coins than these.
    /// </summary>
    public bool HasUnseenSpin { get; set; }

    /// <summary>
    /// What the top bar showed when it went with its screen. The next one counts on from there, so that nobody misses what
    /// he has won on the way. Null before the first.
    /// </summary>
    public long? SeenCoins { get; set; }

    /// <summary>Those that are still to be shown.</summary>
    public List<Prize> Prizes { get; } = [];

    /// <summary>The last level-up's, which its panel shows.</summary>
    public Prize? LevelUpPrize { get; private set; }

    /// <summary>What the last level-up paid.</summary>
    public long levelUpCoins { get; private set; }

    /// <summary>Every change of coins since the last check against the server.</summary>
    public List<long> CoinsRecords { get; } = [];

    public List<PurchasesConfirmInfo> unconfirmed_payments { get; private set; } = [];

    public void UpdateData(JsonNode? data)
    {
        if (JsonUtil.GetJsonData(data, "personal_info") is { } info)
        {
            Read(info);
        }
        Settings.SetInt(UserIdKey, Id);
        GameManager.SetUserId(Id);
        OnDataUpdate?.Invoke();
    }

    /// <summary>Every change of coins that the client makes goes through here; spending is negative.</summary>
    public void AddCoins(long coins)
    {
        LumexDebug.Log("Add User Coins: " + coins);
        Coins = unchecked(Coins + coins);
        CoinsRecords.Add(coins);
        if (coins > 0)
        {
            OnCoinsAdded?.Invoke();
        }
    }

    /// <summary>Takes the server's count.</summary>
    public void SetCoins(long coins)
    {
        LumexDebug.Log("Set User Coins: " + coins);
        Coins = coins;
        CoinsRecords.Clear();
    }

    public void UpdateUserLevel(JsonNode? expInfo)
    {
        Level = JsonUtil.GetInt(expInfo, "level", 1);
        Exp = JsonUtil.GetLong(expInfo, "exp");
        NextLevelUpExp = JsonUtil.GetLong(expInfo, "levelup_exp");
    }

    public void UpdateLevelUpData(JsonNode? jsonData)
    {
        if (jsonData is null)
        {
            return;
        }
        levelUpCoins = JsonUtil.GetLong(jsonData, "rewards");
        LumexDebug.Log("Add User Levelup Coins : " + levelUpCoins);
        LevelUpPrize = Prize.Give(levelUpCoins, UserCoinsLabel.Instance);
        Lev_Inflation = JsonUtil.GetInt(jsonData, "lev_inflation");
        NextLevelUpCoins = JsonUtil.GetLong(jsonData, "next_level_up_coins", NextLevelUpCoins);
    }

    public void UpdateServerTime(JsonNode? profile) => ReadServerTime(JsonUtil.GetJsonData(profile, "personal_info"));

    public void UpdateNextLevelUpCoins(JsonNode? profile) => NextLevelUpCoins =
        JsonUtil.GetLong(JsonUtil.GetJsonData(profile, "personal_info"), "next_level_up_coins", NextLevelUpCoins);

    public void SpinOneMore(long count)
    {
        if (count != 0)
        {
            Spin_times = count;
        }
    }

    public void UpdateXpBoostEndTime(long time) => XpBoostEndTime = time;

    /// <summary>Takes the times alone, since a spin may be on its way.</summary>
    public void UpdateTimes(JsonNode? profile)
    {
        UpdateServerTime(profile);
        XpBoostEndTime = TimeUtils.GetCurrentTimeUnix()
            + JsonUtil.GetLong(JsonUtil.GetJsonData(profile, "personal_info"), "xp_boost_left_seconds");
    }

    public void UpdateMultiplier(float multiplier) => Multiplier = multiplier;

    public void AddPaymentCount() => Payment_count++;

    /// <summary>Counts the starts of the game.</summary>
    public void Login() => Settings.SetInt(LoginTimesKey, Settings.GetInt(LoginTimesKey) + 1);

    /// <summary>The one of last time until the profile came.</summary>
    public int GetUserID() => Id != 0 ? Id : Settings.GetInt(UserIdKey);

    public float GetUserLevelPercent() => (float)Exp / NextLevelUpExp;

    public bool IsAdUser() => PlatformHelper.GetPlatformHelper().Platform() == 0
        && Payment_count <= 0
        && TimeUtils.GetCurrentTimeUnix() - Createtime > AdFreeSeconds;

    /// <summary>Each value on its own, so that a broken one costs no other.</summary>
    private void Read(JsonNode info)
    {
        // First: after the computer has slept, it corrects the clock that tells the time now.
        Try("User Server_Time", () => ReadServerTime(info));
        long now = TimeUtils.GetCurrentTimeUnix();
        Try("User Id", () => ReadId(JsonUtil.GetInt(info, "user_id")));
        Try("User_Step", () => User_Step = JsonUtil.GetInt(info, "user_steps"));
        Try("backendCoins", () => ReadCoins(JsonUtil.GetLong(info, "coins")));
        Try("User Level", () => Level = JsonUtil.GetInt(info, "level", 1));
        Try("User Exp", () => Exp = JsonUtil.GetLong(info, "exp"));
        Try("User NextLevelUpExp", () => NextLevelUpExp = JsonUtil.GetLong(info, "next_level_up_exp", 2000));
        Try("User NextLevelUpCoins", () => NextLevelUpCoins = JsonUtil.GetLong(info, "next_level_up_coins"));
        Try("User Lev_Inflation", () => Lev_Inflation = JsonUtil.GetInt(info, "lev_inflation", 1));
        // The server tells the account's age.
        Try("User Createtime", () => Createtime = now - JsonUtil.GetLong(info, "create_seconds"));
        Try("User Payment_count", () => Payment_count = JsonUtil.GetLong(info, "paymentcount"));
        Try("User isTester", () => isTester = JsonUtil.GetInt(info, "is_test") == 1);
        Try("User seconds", () =>
        {
            long left = JsonUtil.GetLong(info, "xp_boost_left_seconds");
            XpBoostEndTime = left > 0 ? now + left : XpBoostEndTime;
        });
        Try("User Multiplier", () => Multiplier = JsonUtil.GetFloat(info, "multiplier"));
        Try("User Spin_times", () => ReadSpinTimes(JsonUtil.GetLong(info, "spintimes")));
        Try("User Createtime", () => Createtime = Createtime == 0 ? now : Createtime);
        Try("User InboxMessageCount", () =>
            LobbyBottomBarController.InboxMessageCount = JsonUtil.GetInt(info, "inboxcount"));
        Try("User UpdatePurchasesConfirmData", () => unconfirmed_payments = JsonUtil.ParseList(
            JsonUtil.GetJsonData(info, "unconfirmed_orders"),
            (_, order) =>
                new PurchasesConfirmInfo(JsonUtil.GetString(order, "orderid"),
                    JsonUtil.GetString(order, "purchase_type"))) ?? []);
        Try("User InflationInfo", () => InflationInfo.UpdateInfo(JsonUtil.GetJsonData(info, "inflation_info")));
    }

    private void ReadServerTime(JsonNode? info)
    {
        const int rounding = 2;
        const int minute = 60;
        string? told = JsonUtil.GetString(info, "server_time");
        double counted = (ParseTime(told) - ServerNow)?.TotalSeconds ?? Time.Leapt;
        if (counted > rounding)
        {
            // What is left of the computer's sleep are days that the server has skipped. Whole minutes, since all times are
            // rounded to seconds.
            Time.Leapt = Math.Round(Math.Max(0, Time.Leapt - counted) / minute) * minute;
        }
        (Server_Time, ServerTimeReceived) = (told, TimeUtils.GetCurrentTimeUnix());
    }

    private static DateTime? ParseTime(string? time) =>
        DateTime.TryParse(time, CultureInfo.InvariantCulture, out var parsed) ? parsed : null;

    private void ReadId(int id)
    {
        if (id != Id)
        {
            (Id, Spin_times) = (id, 0);
        }
    }

    /// <summary>
    /// The account's spins are numbered by this, and the server answers a known number with what it has answered before. So
    /// it never goes back.
    /// </summary>
    private void ReadSpinTimes(long count) => Spin_times = Math.Max(count, Spin_times);

    private void ReadCoins(long backendCoins)
    {
        if (HasUnseenSpin && !MessageManager.HasOvertaken)
        {
            // The difference alone, since the top bar may leave out coins that a popup is about to show.
            UserCoinsLabel.Instance?.CountUp(backendCoins - Coins);
            (Coins, HasUnseenSpin) = (backendCoins, false);
        }
        // 0 only before the first profile.
        else if (Coins > 0)
        {
            CheckCoinsPop.CheckBackendCoins("get_profile", backendCoins);
        }
        else
        {
            Coins = backendCoins;
        }
    }

    private static void Try(string what, Action read)
    {
        try
        {
            read();
        }
        catch (Exception error)
        {
            LumexDebug.LogError($"Parse {what} Error : {error.Message}");
        }
    }

    // The game doesn't use what follows; the names are given.

    public string? FaceBook_Id { get; private set; }

    public void SetUserID(int id) => Id = id;

    public void UpdateFaceBookData(string? fb_Id) => FaceBook_Id = fb_Id;

    public string? FaceBook_Name() => Settings.GetString("Facebook_Name");

    public long GetCoins() => Coins;

    public int GetUserLevel() => Level;

    public long GetUserExp() => Exp;

    public long GetSpinTimes() => Spin_times;

    public long GetCreateTime() => Createtime;

    public long GetPayment_count() => Payment_count;

    public long GetLevelUpCoins() => levelUpCoins;

    public string? ServerTime() => Server_Time;

    public bool IsTester() => isTester;
}
