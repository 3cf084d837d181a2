/*
 * Reads a whole series from the server's JSON. The base constructor runs first and fills
 * resultList; this one then gives each result the number of extra respins and puts the jackpot
 * data on the last result only.
 */
using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>A series whose last respins may be hidden in a pick of boxes.</summary>
public class RaviduDudiSpinResultList : HoldSpinResultList
{
    private const int TriggerCount = 6;

    public RaviduDudiSpinResultList(JsonNode data)
        : base(data)
    {
        // One theme sends the number under a key of its own; the name is compared without regard
        // to case.
        bool hasOwnKey = "vuvovuderiza".Equals(ThemeSession.Instance.ThemeName, StringComparison.OrdinalIgnoreCase);
        extra_respin_time = JsonUtil.GetInt(data, hasOwnKey ? "extra_respin_times" : "random_spins");
        foreach (var result in resultList.OfType<RaviduDudiSpinResult>())
        {
            result.extra_respin_times = extra_respin_time;
        }
        if (resultList is [.., var last])
        {
            last.JackpotInfo = JsonUtil.GetJsonData(data, "jackpot_info");
            // From 6 bonus symbols up the last result becomes NOWIN; with 5 it keeps the win type
            // it already has.
            if (JsonUtil.GetInt(data, "bonus_count") >= TriggerCount)
            {
                last.WinType = WinType.NOWIN;
            }
        }
    }

    /// <summary>They are part of <see cref="SpinResultList.RespinCount"/>.</summary>
    public int extra_respin_time { get; }
}
