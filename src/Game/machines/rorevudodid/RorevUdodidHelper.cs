using System.Collections;
using System.Numerics;
using System.Text.Json.Nodes;

namespace VELKRovav.rorevudodid;

/// <summary>
/// What the machine keeps for a whole visit: the record of the map, the pig bar, and the state of its free games.
/// </summary>
public sealed partial class RorevUdodidHelper : Component
{
    /// <summary>Only spins from this bet on count into the average.</summary>
    private const long LeastBet = 500_000;

    private const float SwitchSeconds = 5;

    private static RorevUdodidHelper? instance;

    private GameObject? eachPigWinPanel;

    /// <summary>The conditions as the server has granted them; the record may differ.</summary>
    private string[] _superConditions = [];

    public static RorevUdodidHelper? Instance => instance.OrNull();

    public RorevUdodidSpinRecord rorevUdodidSpinRecord { get; private set; } = null!;

    /// <summary>What each pig pays in the free game: all that the pigs carried which won it.</summary>
    public long bonus_wins { get; set; }

    /// <summary>True from the application for a super game until the base game is back.</summary>
    public bool isSuperFreeSpin { get; set; }

    private static ThemeSession Session => ThemeSession.Instance;

    private GameObject? Plane => GameObject.Find("Base_Plane");

    /// <summary>Whether a super game with this booster is running.</summary>
    public bool IsBoostedBy(string condition) => isSuperFreeSpin && _superConditions.Contains(condition);

    public bool IsMatchSuperFreeCondition() =>
        rorevUdodidSpinRecord.satisfy_trigger_condition && MapPoints.IsBank(rorevUdodidSpinRecord.feature_Hit_Count);

    /// <param name="extra">What the server keeps with the game.</param>
    public void TakeSuperGame(JsonNode? extra) => _superConditions =
        JsonUtil.GetJsonData(extra, "conditions") is JsonArray names ? JsonUtil.GetStringArray(names) : [];

    public void InitEachPigWinPanel(long coins)
    {
        eachPigWinPanel = Props.Create("each_pig_win_panel", Plane);
        eachPigWinPanel.Position = new Vector2(0, 241);
        Props.SetCoins(eachPigWinPanel, "coins_text", coins);
    }

    public void DestroyEachPigWinPanel() => eachPigWinPanel.OrNull()?.Destroy();

    /// <summary>The vault closes over the screen. This ends, after the action, while it is shut.</summary>
    public static IEnumerator SwitchScene(Action? action)
    {
        var cover = Props.CreateCover("switch_scene", "switch_scene");
        cover.Add<Transition>();
        Props.AddEffect("xiaozhu_zhuanchang", cover)?.Name = "Switch_Scene";
        cover.Destroy(SwitchSeconds);
        yield return Wait.Seconds(SwitchSeconds / 2);
        action?.Invoke();
    }

    public void SwitchToFreeScene() => StartRoutine(SwitchScene(() => UILogicController.Instance?.SwitchFreeScene()));

    protected override void OnCreate()
    {
        instance = this;
        var record = rorevUdodidSpinRecord = new RorevUdodidSpinRecord(
            ThemeConfigPool.GetCurrentConfig()!.PlayingName, LeastBet, Session.CollectionThreshold);
        MachineSaver.Add(record.SaveDataOnExit);
        var extra = Session.IsFreeSpin() ? Session._FreeSpinInfo.GetCurFreeSpinExtraData() : null;
        bonus_wins = JsonUtil.GetLong(extra, "bonus_wins");
        if (JsonUtil.Contains(extra, "conditions"))
        {
            (isSuperFreeSpin, next_Point) = (true, 0);
            TakeSuperGame(extra);
            return;
        }
        // The device differs when another account has played on it, and after a kill while pigs flew to the bar.
        if (JsonUtil.GetJsonData(Session.EnterThemeData, "map") is JsonObject map)
        {
            record.Follow(map);
        }
        if (MapPoints.IsBank(record.feature_Hit_Count) && !record.satisfy_trigger_condition)
        {
            record.FinishSection();
        }
    }
}
