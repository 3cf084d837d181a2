using System.Globalization;
using System.Text.Json.Nodes;
using VELKModel;
using VELKNet;
using VELKRovav;

/// <summary>What happened during one visit to a machine; the server is told when the player leaves.</summary>
public sealed class ThemeSpins
{
    private ThemeSpins(string themeName) => ThemeName = themeName;

    public static ThemeSpins? Instance => MachineVisit.Current.Spins;

    public string ThemeName { get; }

    /// <summary>How often the machine was entered on this device, this visit included.</summary>
    public int EnterTimes { get; private init; }

    /// <summary>The player's spins when he came in.</summary>
    public long StartSpins { get; private init; }

    public int SpinCount { get; private set; }

    public DateTime StartTime { get; private init; }

    /// <summary>Seconds, without pauses.</summary>
    public double PlayTime { get; private set; }

    public long TotalBets { get; private set; }

    public long TotalWins { get; private set; }

    public long MaxWins { get; private set; }

    public float MaxWinRatio { get; private set; }

    public long InCoins { get; private init; }

    public long OutCoins { get; private set; }

    /// <summary>Spins that won free ones.</summary>
    public int FreeSpinCount { get; private set; }

    public int RespinCount { get; private set; }

    private string TimesKey => "EnterTimes:" + ThemeName;

    public static ThemeSpins Enter(string themeName) => MachineVisit.Current.Spins = new ThemeSpins(themeName)
    {
        EnterTimes = Settings.GetInt("EnterTimes:" + themeName) + 1,
        StartSpins = UserData.user.Spin_times,
        InCoins = UserData.user.Coins,
        StartTime = Time.UtcNow.ToLocalTime(),
    };

    public void NormalSpin(long totalBets, SpinResult spinResult)
    {
        FreeSpin(spinResult);
        TotalBets += totalBets;
        SpinCount++;
        if (spinResult.FreeSpinCount != 0 || spinResult.ChooseFreeSpin != 0)
        {
            FreeSpinCount++;
        }
    }

    public void FreeSpin(SpinResult spinResult) => AddWin(spinResult.TotalWins, spinResult.WinRatio);

    public void Respin(long totalBets, SpinResultList spinList)
    {
        AddWin(spinList.TotalWins, totalBets == 0 ? 0 : spinList.TotalWins / totalBets);
        TotalBets += totalBets;
        SpinCount++;
        RespinCount++;
    }

    /// <param name="_PauseTime">Seconds to leave out.</param>
    public void Exit(double _PauseTime)
    {
        PlayTime = (Time.UtcNow - StartTime.ToUniversalTime()).TotalSeconds - _PauseTime;
        Settings.SetInt(TimesKey, EnterTimes);
        OutCoins = UserData.user.Coins;
        Report();
    }

    /// <summary>
    /// The server then pays what the player has won there and won't be shown again. So it is told once more when it has
    /// played a spin only after he left.
    /// </summary>
    internal void Report()
    {
        var data = toJson();
        data["respin_id"] = StoredRespin.FindId(ThemeName);
        MessageSender.Instance.RovavLeave(data, TakeSettledCoins);
    }

    public JsonObject toJson() => new()
    {
        ["ThemeName"] = ThemeName,
        ["EnterTimes"] = EnterTimes,
        ["StartSpins"] = StartSpins,
        ["SpinCount"] = SpinCount,
        ["StartTime"] = StartTime.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture),
        ["PlayTime"] = PlayTime,
        ["TotalBets"] = TotalBets,
        ["TotalWins"] = TotalWins,
        ["MaxWins"] = MaxWins,
        ["MaxWinRatio"] = MaxWinRatio,
        ["FreeSpinCount"] = FreeSpinCount,
        ["RespinCount"] = RespinCount,
        ["InCoins"] = InCoins,
        ["OutCoins"] = OutCoins,
    };

    private static void TakeSettledCoins(ReceiveMessage reply)
    {
        if (JsonUtil.GetLong(reply.Data, "settled_coins") is > 0 and var coins)
        {
            UserData.user.AddCoins(coins);
            UserCoinsLabel.Instance?.CountUp(coins);
        }
    }

    private void AddWin(long wins, float ratio)
    {
        TotalWins += wins;
        MaxWins = Math.Max(MaxWins, wins);
        MaxWinRatio = Math.Max(MaxWinRatio, ratio);
    }
}
