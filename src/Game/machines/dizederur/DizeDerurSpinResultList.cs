using System.Text.Json.Nodes;

namespace VELKRovav.dizederur;

/// <summary>The last result also has what the whole series has won, and the free spins that begin after it.</summary>
public class DizeDerurSpinResultList : SpinResultList
{
    public DizeDerurSpinResultList(JsonNode data)
        : base(data)
    {
        var last = (DizeDerurSpinResult)resultList[^1];
        (last.bonus_wins, last.jackpot_wins) = (JsonUtil.GetLong(data, "bonus_wins"),
            JsonUtil.GetLong(data, "jackpot_wins"));
        if (JsonUtil.GetInt(data, "free_spin_id") is not 0 and var id)
        {
            last.SetFreeSpinInfo(JsonUtil.GetInt(data, "free_spin_count"), id);
        }
    }
}
