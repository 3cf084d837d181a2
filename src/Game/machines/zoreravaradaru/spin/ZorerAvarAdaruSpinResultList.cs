using System.Text.Json.Nodes;

namespace VELKRovav.zoreravaradaru;

/// <summary>A series that the player may exchange for free spins.</summary>
public class ZorerAvarAdaruSpinResultList : SpinResultList
{
    public ZorerAvarAdaruSpinResultList(JsonNode data)
        : base(data)
    {
        resultList[0].FreeSpinId = JsonUtil.GetInt(data, "free_spin_id");
        ((ZorerAvarAdaruSpinResult)resultList[^1]).bonus_jackpot = ZorerAvarAdaruSpinResult.ReadJackpot(data,
            "bonus_jackpot");
    }

    /// <summary>Told once the player has chosen the series.</summary>
    public long PaidWins { get; set; }

    public override long SeriesWins => PaidWins;

    public override IReadOnlyList<JackpotWin> GetJackpots() =>
        ((ZorerAvarAdaruSpinResult)resultList[^1]).bonus_jackpot is { } win ? [win] : [];
}
