using System.Text.Json.Nodes;

namespace VELKRovav.vorozavada;

/// <summary>The bonus symbols in the bar and the steps taken on the map, as the device keeps them.</summary>
public class VoroZavadaMiniGame : Component
{
    /// <summary>The member of a reply in which a server may tell its own numbers.</summary>
    public const string ProgressMember = "collection_progress";

    public const int LastStep = 20;

    private const int UsualThreshold = 600;

    /// <summary>At this many of the lowest bets nothing is collected.</summary>
    private const int LockedBets = 2;

    private static readonly int[] SuperSteps = [2, 7, 13, LastStep];
    private static VoroZavadaMiniGame? _instance;

    private long bet_Sum;
    private long averageTemp;

    public static VoroZavadaMiniGame? Instance => _instance.OrNull();

    /// <summary>The present bet collects.</summary>
    public static bool IsOpen => VoroZavadaController.CurrentBet() >= LockedBets;

    /// <summary>The player's level has a bet that collects.</summary>
    public static bool CanOpen => ThemeSession.Instance.TotalBetsList.Length > LockedBets;

    /// <summary>How many bonus symbols fill the bar.</summary>
    public int SETTLEMENT { get; private set; }

    /// <summary>The step reached on the map.</summary>
    public int GameFinished { get; private set; }

    public int BonusTotalCount { get; private set; }

    public float Share => Math.Min(1, BonusTotalCount / (float)SETTLEMENT);

    public bool IsReady_MiniGame() => BonusTotalCount >= SETTLEMENT;

    public bool IsReady_SuperGame() => SuperSteps.Contains(GameFinished);

    /// <summary>The super game at the step reached, from 1 to 4; 1 where there is none.</summary>
    public int GetSuperGamePoint() => Math.Max(0, Array.IndexOf(SuperSteps, GameFinished)) + 1;

    /// <summary>The average bet of the bar that was filled last.</summary>
    public long GetAverageBet() => averageTemp;

    public void SetTotalBonus(int bonus_count)
    {
        BonusTotalCount += bonus_count;
        bet_Sum += bonus_count * ThemeSession.Instance.TotalBets;
    }

    /// <summary>
    /// Replaces the device's numbers with the server's, if it tells them. They differ after a reward that was left
    /// before it began, and when the player has used another device or account.
    /// </summary>
    public void TakeOver(JsonNode? progress)
    {
        if (progress is JsonObject)
        {
            Take(JsonUtil.GetInt(progress, "step"), JsonUtil.GetInt(progress, "count"),
                JsonUtil.GetLong(progress, "bet_sum"));
        }
    }

    /// <summary>The full bar takes the player a step on.</summary>
    public void AddGameFinished()
    {
        GameFinished++;
        averageTemp = bet_Sum / Math.Max(1, BonusTotalCount);
    }

    /// <summary>A reward has begun. After the last step the map starts again.</summary>
    public void ResetDate()
    {
        Take(GameFinished, 0, 0);
        SaveMiniDate();
    }

    protected override void OnCreate()
    {
        _instance = this;
        var session = ThemeSession.Instance;
        SETTLEMENT = session.CollectionThreshold > 0 ? session.CollectionThreshold : UsualThreshold;
        Take(Settings.GetInt(nameof(GameFinished)), Settings.GetInt(nameof(BonusTotalCount)),
            Math.Max(0, Settings.GetLong(nameof(bet_Sum))));
        averageTemp = Math.Max(0, Settings.GetLong(nameof(averageTemp)));
        TakeOver(JsonUtil.GetJsonData(session.EnterThemeData, ProgressMember));
    }

    protected override void OnDestroy() => SaveMiniDate();

    private void Take(int step, int count, long betSum) =>
        (GameFinished, BonusTotalCount, bet_Sum) = (step is > 0 and < LastStep ? step : 0, Math.Max(0, count), betSum);

    private void SaveMiniDate()
    {
        Settings.SetInt(nameof(GameFinished), GameFinished);
        Settings.SetInt(nameof(BonusTotalCount), BonusTotalCount);
        Settings.SetLong(nameof(bet_Sum), bet_Sum);
        Settings.SetLong(nameof(averageTemp), averageTemp);
    }
}
