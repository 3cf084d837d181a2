/*
 * Holds the limits for asking a player for a rating, in one shared instance. The initial values
 * apply until BuildRateConfig reads others from JSON and logs the result.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using VELKRovav;

namespace VELKMod;

/// <summary>After how many spins and what wins a player may be asked for a rating.</summary>
public sealed class RateData
{
    private static readonly RateData _instance = new();

    public int min_spin_times { get; set; } = 20;

    public int max_spin_times { get; set; } = 2000;

    public float win_ratio { get; set; } = 20;

    public WinType win_type { get; set; } = WinTypeHelper.GetWinTypeWithWinRatio(20);

    public long min_spin_step { get; set; } = 30;

    public long max_spin_step { get; set; } = 500;

    public long spin_times_separate { get; set; } = 500;

    public static RateData GetInstance() => _instance;

    public void BuildRateConfig(JsonNode RateJsonData)
    {
        win_ratio = JsonUtil.GetFloat(RateJsonData, "win_ratio");
        // win_type is derived from win_ratio, so the two are set together. Setting win_ratio alone
        // leaves the old type in place.
        win_type = WinTypeHelper.GetWinTypeWithWinRatio(win_ratio);
        // Without this array the earlier limits stay. One that is found needs at least two
        // entries, lower limit first: [20, 2000] gives 20 and 2000.
        if (JsonUtil.GetArray(JsonUtil.GetJsonData(RateJsonData, "spin_range")) is { } range)
        {
            (min_spin_times, max_spin_times) = (range[0], range[1]);
        }
        if (JsonUtil.GetArray(JsonUtil.GetJsonData(RateJsonData, "spin_intervals")) is { } intervals)
        {
            (min_spin_step, max_spin_step) = (intervals[0], intervals[1]);
        }
        spin_times_separate = JsonUtil.GetLong(RateJsonData, "spin_times_separate");
        // The invariant culture keeps the decimal point of win_ratio the same in the log whatever
        // the system's language.
        LumexDebug.Log(string.Create(CultureInfo.InvariantCulture,
            $"min_spin_times:{min_spin_times}    max_spin_times:{max_spin_times}    win_ratio:{win_ratio}    "
            + $"min_spin_step:{min_spin_step}    max_spin_step:{max_spin_step}    "
            + $"spin_times_separate:{spin_times_separate}"));
    }
}
