using System.Globalization;
using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>
/// A machine's growing jackpots, with a meter for each tier and bet. The server only tells their limits when the
/// machine is entered, and is told what the player sees with each spin.
/// </summary>
public class JackpotMeters : IJackpotInfo
{
    private readonly JackpotTier[] _tiers;
    private readonly Dictionary<long, JackpotMeter[]> _meters = [];

    /// <param name="limits">
    /// Its "jp_min" and "jp_max" replace the tiers' multiples, in the order of the tiers. Unreadable ones are passed
    /// over.
    /// </param>
    public JackpotMeters(JsonNode? limits, params IReadOnlyList<JackpotTier> tiers)
    {
        // Our server tells how much of a jackpot's range time has brought back since it was won.
        var growth = JsonUtil.GetJsonData(ThemeSession.Instance.Jackpotinfo, "jp_growth");
        _tiers = [.. tiers.Select((tier, index) => tier with
        {
            StartShare = Math.Min(tier.StartShare, JsonUtil.GetFloat(growth, tier.ServerName, 1)),
            BaseMultiple = (int)(ReadLimit(limits, "jp_min", index) ?? tier.BaseMultiple),
            MaxMultiple = ReadLimit(limits, "jp_max", index) ?? tier.MaxMultiple,
        })];
        foreach (long bet in ThemeSession.Instance.TotalBetsList)
        {
            OnBetListChange(bet);
        }
    }

    /// <summary>With the server's limits.</summary>
    public IReadOnlyList<JackpotTier> Tiers => _tiers;

    /// <summary>How requests name them. Some machines begin with the greatest.</summary>
    protected virtual IEnumerable<JackpotTier> RequestOrder => _tiers;

    private static JackpotsInPlay InPlay => ThemeSession.Instance.JackpotsInPlay;

    public virtual long GetMiniValue() => GetValue(JackpotType.MINI, ThemeSession.Instance.TotalBets);

    public virtual long GetMinorValue() => GetValue(JackpotType.MINOR, ThemeSession.Instance.TotalBets);

    public virtual long GetMajorValue() => GetValue(JackpotType.MAJOR, ThemeSession.Instance.TotalBets);

    public virtual long GetGrandValue() => GetValue(JackpotType.GRAND, ThemeSession.Instance.TotalBets);

    /// <summary>0 for a jackpot that the machine doesn't have.</summary>
    public virtual long GetValue(JackpotType jType, long totalBet)
    {
        int tier = IndexOf(jType);
        return tier < 0 ? 0 : InPlay.Find(jType) ?? GetMeters(totalBet)[tier].GetValue();
    }

    /// <summary>A jackpot was won: it starts again at every bet.</summary>
    public virtual void Reset(JackpotType jType, long totalBet)
    {
        if (IndexOf(jType) is >= 0 and var tier && InPlay.Collect(jType))
        {
            // At a bet that a new level brings, too.
            _tiers[tier] = _tiers[tier] with { StartShare = 0 };
            foreach (var meters in _meters.Values)
            {
                meters[tier].IncreaseValue = 0;
            }
        }
    }

    public virtual bool IsOpen(JackpotType jType, long totalBet) =>
        IndexOf(jType) is var tier && (tier < 0 || totalBet >= _tiers[tier].OpensAt);

    public virtual JsonNode? GetInfo(long totalBets) => new JsonObject(RequestOrder.Select(tier =>
        KeyValuePair.Create(tier.ServerName, (JsonNode?)GetValue(tier.Type, totalBets))));

    /// <summary>Meters are kept by bet and not by place, since bets join and leave in the middle of the list.</summary>
    public void OnBetListChange(long bet) => GetMeters(bet);

    /// <param name="time">Seconds since the last call.</param>
    public void UpdateIncrease(float time)
    {
        if (InPlay.IsAny)
        {
            return;
        }
        foreach (var meters in _meters.Values)
        {
            foreach (var meter in meters)
            {
                meter.SetIncreaseValue(time);
            }
        }
    }

    /// <summary>In the order of the tiers.</summary>
    protected JackpotMeter[] GetMeters(long bet) =>
        _meters.TryGetValue(bet, out var meters) ? meters : _meters[bet] = CreateMeters(bet);

    private JackpotMeter[] CreateMeters(long bet) => [.. _tiers.Select(tier => new JackpotMeter(bet, tier))];

    /// <summary>Asked in every frame, so it allocates nothing.</summary>
    private int IndexOf(JackpotType type)
    {
        for (int index = 0; index < _tiers.Length; index++)
        {
            if (_tiers[index].Type == type)
            {
                return index;
            }
        }
        return -1;
    }

    private static float? ReadLimit(JsonNode? limits, string name, int index) =>
        JsonUtil.GetJsonData(limits, name) is JsonArray array && index < array.Count
        && float.TryParse(array[index]?.ToString(), CultureInfo.InvariantCulture, out float limit) ? limit : null;

    // The game doesn't use what follows; the names are given.

    /// <summary>Amounts come from the clock alone, not from spins.</summary>
    public virtual void Update(JsonNode? data)
    {
    }
}
