using System.Text.Json.Nodes;

namespace VELKRovav.dizederur;

/// <summary>A spin or respin with its bombs. Row 0 is the lowest one.</summary>
public class DizeDerurSpinResult : SpinResult
{
    public DizeDerurSpinResult(JsonNode data)
        : base(data)
    {
        bonusGroups =
            JsonUtil.ParseList(JsonUtil.GetJsonData(data, "bonus_blocks"), (_, block) => new BonusGroup(block!)) ?? [];
        bonusCount = JsonUtil.GetInt(data, "bonus_count");
    }

    public DizeDerurSpinResult(List<List<Item>> itemList)
        : base(itemList)
    {
    }

    public List<BonusGroup> bonusGroups { get; } = [];

    /// <summary>Cells with a bomb.</summary>
    public int bonusCount { get; }

    /// <summary>What all bombs with coins have won; on the last result of a series only.</summary>
    public long bonus_wins { get; set; }

    /// <summary>The same for those with a jackpot.</summary>
    public long jackpot_wins { get; set; }

    public void SetFreeSpinInfo(int freespinCount, int freeId) => (FreeSpinCount, FreeSpinId) = (freespinCount, freeId);
}
