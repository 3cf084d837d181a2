using System.Text.Json.Nodes;

namespace VELKRovav.zarudarevov2;

/// <summary>A spin with its pearls, and in a series how much of the grid is open.</summary>
public class ZarudArevov2SpinResult : SpinResult
{
    public const int GridRows = 8;

    /// <summary>In a series a column is sent with four entries below the grid, which is never shown.</summary>
    private const int SeriesEntries = 12;

    public ZarudArevov2SpinResult(JsonNode data)
        : base(data)
    {
        Bonus_Count = JsonUtil.GetInt(data, "bonus_count");
        unlockcount = GetUnlockRows(data);
        unlockbonuscount = JsonUtil.GetInt(data, "unlock_bonus");
        HitLineWin = JsonUtil.GetLong(data, "hitline_win");
        if (JsonUtil.GetJsonData(data, "bonus_features") is JsonArray features)
        {
            m_isfreespin = true;
            Bonus_Feature = GetBonus_Feature(features);
            Bonus_Count = Bonus_Feature.Count;
        }
    }

    public ZarudArevov2SpinResult(List<List<Item>> itemList)
        : base(itemList)
    {
    }

    public ZarudArevov2SpinResult(
        List<List<Item>> itemList, List<IHitLine> hitLines, long totalWins, int freeSpinCount, int chooseFreeSpin)
        : base(itemList, hitLines, totalWins, freeSpinCount, chooseFreeSpin)
    {
    }

    public int Bonus_Count { get; }

    /// <summary>In a series, only the pearls that are new.</summary>
    public List<BonusFeature> Bonus_Feature { get; } = [];

    /// <summary>
    /// On the last result of a series, what that has won. The framework's list of the same name stays empty, or it
    /// would show and pay the jackpots once more.
    /// </summary>
    public new List<JackpotWin> JackpotWinList { get; set; } = [];

    public long Collect_Rewards { get; set; }

    /// <summary>What the lines alone have won.</summary>
    public long HitLineWin { get; }

    public int Times { get; set; }

    /// <summary>The open rows of the grid, from the bottom; -1 outside a series.</summary>
    public int unlockcount { get; } = -1;

    /// <summary>The pearls that count towards the next locked row.</summary>
    public int unlockbonuscount { get; }

    /// <summary>The pearls came with their prizes, which move as they land.</summary>
    public bool m_isfreespin { get; }

    public List<BonusFeature> GetBonus_Feature(JsonArray array) =>
        [.. array.OfType<JsonNode>().Select(entry => new BonusFeature(entry, unlockcount))];

    public override List<List<Item>> ParseItemList(JsonNode data) => GetUnlockRows(data) == -1
        ? base.ParseItemList(data)
        : SpinResultUtil.GetSpinItems(data["item_list"] ?? throw new FormatException("The reply has no item_list."),
            SeriesEntries);

    /// <summary>The entries of a series' columns run from the bottom; only the grid is kept, from the top.</summary>
    public void ChangFirstResult()
    {
        foreach (var column in ItemList)
        {
            column.Reverse();
            column.RemoveRange(GridRows, column.Count - GridRows);
        }
    }

    public bool CurrentBonusIsUnlock(int BonusRow) => BonusRow >= GridRows - unlockcount;

    /// <summary>A new pearl in an open row brings the respins back.</summary>
    public bool ReachResetRespinRemain() => Bonus_Feature.Exists(feature => CurrentBonusIsUnlock(feature.position.Row));

    private static int GetUnlockRows(JsonNode data) => JsonUtil.GetInt(data, "unlock_rows", -1);

    // The game doesn't use what follows; the names are given.

    /// <summary>Nothing here wins beside lines, pearls and jackpots.</summary>
    public long OtherWin => 0;
}
