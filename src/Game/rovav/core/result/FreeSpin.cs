using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>One series of free spins that the player holds.</summary>
public sealed class FreeSpin(
    int id, int freeSpinCount, int freeSpinLeft, int chooseFreeSpin, long totalBet, JsonNode? extraData, long totalwins)
{
    public int Id { get; set; } = id;

    public int FreeSpinCount { get; set; } = freeSpinCount;

    public int FreeSpinLeft { get; set; } = freeSpinLeft;

    /// <summary>Choices still to make about the kind of free game.</summary>
    public int ChooseFreeSpin { get; set; } = chooseFreeSpin;

    public long totalBet { get; set; } = totalBet;

    /// <summary>What the series has won so far.</summary>
    public long totalwins { get; set; } = totalwins;

    public JsonNode? FreeSpinExtraData { get; set; } = extraData;

    public static FreeSpin BuildFreeSpin(JsonNode data) => new(
        JsonUtil.GetInt(data, "id"),
        JsonUtil.GetInt(data, "free_spin_count"),
        JsonUtil.GetInt(data, "free_spin_left"),
        JsonUtil.GetInt(data, "choose_free_spin"),
        JsonUtil.GetLong(data, "total_bets"),
        JsonUtil.GetJsonData(data, "extra_data"),
        JsonUtil.GetLong(data, "total_wins"));

    public override string ToString() =>
        $"Id:{Id} FreeSpinCount:{FreeSpinCount} FreeSpinLeft:{FreeSpinLeft} ChooseFreeSpin:{ChooseFreeSpin}";
}
