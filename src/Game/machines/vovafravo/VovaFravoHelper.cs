using System.Text.Json.Nodes;
using VELKModel;

namespace VELKRovav.vovafravo;

/// <summary>
/// Lives as long as the machine's screen. It holds what the reels, the controllers and the features share, and keeps
/// the player's progress on the device.
/// </summary>
public sealed partial class VovaFravoHelper : Component
{
    private const string JackpotInfoKey = "VovaFravo_JackpotInfo";
    private const string TotalWinKey = "VovaFravo_Collect_Total_Win";
    private const string SignKey = "VovaFravo_Collect_Data_Sign";
    private const string BluesKey = "VovaFravo_Silver_Scatter_Count";

    private static VovaFravoHelper? _instance;

    public static VovaFravoHelper? Instance => _instance.OrNull();

    /// <summary>
    /// The lowest bet that collects gold diamonds. It stays for the whole visit, also after a level-up.
    /// </summary>
    public static long collect_unlock { get; private set; } = 1_000_000;

    public static bool IsCollecting => Session.TotalBets >= collect_unlock;

    /// <summary>A letter game has been won and hasn't ended yet.</summary>
    public bool IsJackpotGame { get; set; }

    public VovaFravoCollectBarController? collectBarController { get; private set; }

    public VovaFravoSpinRecord spinRecord { get; private set; } = null!;

    /// <summary>The jackpots of the last reply.</summary>
    public JsonNode? jackpot_info { get; set; }

    /// <summary>The prize of the map point that the last full bar has won.</summary>
    public long collect_total_win { get; set; }

    /// <summary>1 from the reply that fills the bar until the map has moved on.</summary>
    public int clear_collect_data_sign { get; set; }

    /// <summary>All that the spin which started the letter game has won, the game's prize included.</summary>
    public long hit_jackpotGame_total_win { get; set; }

    /// <summary>The blue diamonds that won the free game; they choose the strips that pass by.</summary>
    public int silver_scatter_count { get; set; }

    public VovaFravoFreeTimeBar free_times_bar { get; } = new();

    /// <summary>What the letter game has won, in total bets. From ten on it is shown as a big win.</summary>
    public float JackpotGameRatio => hit_jackpotGame_total_win / (float)Session.TotalBets;

    private static ThemeSession Session => ThemeSession.Instance;

    protected override void OnCreate()
    {
        _instance = Instance ?? this;
        collect_unlock = GetUnlockBet(UserData.user.Level);
        MachineVisit.Current.LineSeconds = 2;
        jackpot_info = JsonUtil.ReadStored(JackpotInfoKey) as JsonObject;
        silver_scatter_count = Session.IsFreeSpin() ? Settings.GetInt(BluesKey) : 0;
        spinRecord = new VovaFravoSpinRecord(
            ThemeConfigPool.GetCurrentConfig()!.PlayingName, collect_unlock, Session.CollectionThreshold);
        ClearRecordData();
        spinRecord.TakeOver(Session.ThemeSpecialData);
        MachineSaver.Add(SaveData);
    }

    public static long GetUnlockBet(int level) => level switch
    {
        < 10 => 20_000,
        < 20 => 60_000,
        < 50 => 200_000,
        _ => 1_000_000,
    };

    public void CreateCollectBar()
    {
        if (VovaFravoAssets.Create("collect_bar", PlayBarUIController.Instance?.basePanel) is { } bar)
        {
            bar.Position = new(0, 436);
            collectBarController = bar.Add<VovaFravoCollectBarController>();
            VovaFravoAssets.Play("entergame", bar);
        }
    }

    /// <summary>Between two spins the player may look at the map. It would cover what a feature shows.</summary>
    public void AllowMap() => collectBarController?.SetBtnState(!Session.HasFeature());

    /// <summary>Books a spin's bet and its gold diamonds in the record.</summary>
    public void TakeOver(VovaFravoSpinResult result, JsonNode reply)
    {
        if (result.isHitJackpotGame)
        {
            hit_jackpotGame_total_win = result.TotalWins;
        }
        if (!Session.IsFreeSpin())
        {
            silver_scatter_count = result.HasFreeSpin() ? result.silver_scatter_count : silver_scatter_count;
            spinRecord.RecordSpinInfo();
        }
        jackpot_info = result.JackpotInfo;
        result.collect_data = Collect(result, reply);
    }

    public void SaveData()
    {
        if (jackpot_info is JsonObject { Count: > 0 })
        {
            Settings.SetString(JackpotInfoKey, jackpot_info.ToJsonString());
        }
        if (collect_total_win > 0)
        {
            Settings.SetLong(TotalWinKey, collect_total_win);
        }
        Settings.SetInt(SignKey, clear_collect_data_sign);
        Settings.SetInt(BluesKey, silver_scatter_count);
        spinRecord.SaveDataOnExit();
    }

    private CollectData Collect(VovaFravoSpinResult result, JsonNode reply)
    {
        int landed = IsCollecting ? result.FindItemPositions(VovaFravoSymbols.GoldDiamond).Count : 0;
        var own = (spinRecord.current_count += landed, spinRecord.GetCurrentPoint());
        spinRecord.TakeOver(reply["extra_data"]);
        if (landed == 0 && own != (spinRecord.current_count, spinRecord.GetCurrentPoint()))
        {
            // The device had fallen behind the server, and no diamond will fly that moves the bar.
            collectBarController?.ShowRecord();
        }
        if (reply["collect_info"] is not JsonObject { Count: > 0 } prize)
        {
            return new CollectData(spinRecord.current_count);
        }
        collect_total_win = JsonUtil.GetLong(prize, "total_wins");
        clear_collect_data_sign = 1;
        return new CollectData(spinRecord.current_count, prize);
    }

    /// <summary>
    /// Books a point that was won but not shown before the player left. Its coins have been paid already.
    /// </summary>
    private void ClearRecordData()
    {
        if (Settings.GetInt(SignKey) == 1)
        {
            spinRecord.Advance(Settings.GetLong(TotalWinKey) is not 0 and var coins ? coins : Session.TotalBets);
        }
    }
}
