using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>A spin whose win, in a series, is split: only its lines and scatters count as the spin's own.</summary>
public class VodizeRuzaSpinResult : HoldSpinResult
{
    private const int TriggerCount = 6;

    public VodizeRuzaSpinResult(JsonNode data)
        : base(data) => HitLineWin = JsonUtil.GetLong(data, "hitline_win");

    public VodizeRuzaSpinResult(List<List<Item>> itemList)
        : base(itemList)
    {
    }

    public long HitLineWin { get; }

    /// <summary>What is held back of the total. Only that of the last respin is ever paid.</summary>
    public long OtherWin { get; private set; }

    /// <summary>For the results of a series.</summary>
    public void HoldBackBonusWin()
    {
        if (Bonus_Feature.Count >= TriggerCount && TotalWins != 0)
        {
            OtherWin = TotalWins - HitLineWin - ScatterWins;
            TotalWins -= OtherWin;

            // The newer win players go by the ratio, and would celebrate a win that isn't there.
            WinRatio = TotalWins / (float)ThemeSession.Instance.TotalBets;
            WinType = WinTypeHelper.GetWinTypeWithWinRatio(WinRatio);
        }
    }
}
