using System.Globalization;
using System.Text.Json.Nodes;

namespace VELKRovav.dederavere;

/// <summary>One stop of the wheel.</summary>
/// <param name="jp_type">The name of its jackpot; none for free spins.</param>
/// <param name="free_count">-1 for a jackpot.</param>
/// <param name="JP_info">The jackpot's coins.</param>
public sealed record WheelSpin(string? jp_type, int free_count = -1, long JP_info = 0)
{
    /// <summary>The words on the wheel's segment.</summary>
    public string Label => jp_type ?? free_count.ToString(CultureInfo.InvariantCulture);

    public static bool IsJackpot(string label) => label is "mini" or "minor" or "major" or "maxi" or "grand";

    /// <summary>None for what is neither a jackpot nor a number.</summary>
    /// <param name="jackpots">The reply's "jackpot_info".</param>
    public static WheelSpin? Read(string label, JsonNode? jackpots) =>
        IsJackpot(label) ? new(label, JP_info: JsonUtil.GetLong(jackpots, label))
        : int.TryParse(label, CultureInfo.InvariantCulture, out int spins) ? new(null, spins) : null;
}
