using System.Text.Json.Nodes;

namespace VELKRovav.zoreravaradaru;

/// <summary>
/// Two jackpots that are multiples of the bet, and two that grow as well: the major with each result, the grand by the
/// second. Their growth is kept on the device, one amount for all bets.
/// </summary>
public class ZorerAvarAdaruJackpotInfo : IJackpotInfo
{
    public const string major_increase_key = "zoreravaradaru_major";
    public const string grand_increase_key = "zoreravaradaru_grand";

    /// <summary>A spin result, where <see cref="UpdateIncrease"/> expects seconds.</summary>
    public const float OneResult = -1;

    private const int multi_mini = 5;
    private const int multi_minor = 10;
    private const int multi_major = 100;
    private const int multi_grand = 500;

    /// <summary>Lowest bets that the grand is worth beside those.</summary>
    private const int multi_grand_min = 14_500;

    private const float increase_multi_major = .01f;
    private const int increase_step_grand = 1204;
    private const long increase_max = 208_000_000;
    private const long lock_major_limit = 408_000;
    private const long lock_grand_limit = 660_000;

    private readonly long min_totalbet = ThemeSession.Instance.TotalBetsList.FirstOrDefault();
    private long increase_major = ReadGrowth(major_increase_key);
    private long increase_grand = ReadGrowth(grand_increase_key);

    private static JackpotsInPlay InPlay => ThemeSession.Instance.JackpotsInPlay;

    private static long TotalBet => ThemeSession.Instance.TotalBets;

    public long GetMiniValue() => GetValue(JackpotType.MINI, TotalBet);

    public long GetMinorValue() => GetValue(JackpotType.MINOR, TotalBet);

    public long GetMajorValue() => GetValue(JackpotType.MAJOR, TotalBet);

    public long GetGrandValue() => GetValue(JackpotType.GRAND, TotalBet);

    public long GetValue(JackpotType jType, long totalBet) => InPlay.Find(jType) ?? jType switch
    {
        JackpotType.MINI => multi_mini * totalBet,
        JackpotType.MINOR => multi_minor * totalBet,
        JackpotType.MAJOR => increase_major + multi_major * totalBet,
        JackpotType.GRAND => increase_grand + multi_grand_min * min_totalbet + multi_grand * totalBet,
        _ => 0,
    };

    /// <summary>Whether the bowl can pay it.</summary>
    public bool IsOpen(JackpotType jType, long totalBet) => jType switch
    {
        JackpotType.MAJOR => totalBet >= lock_major_limit,
        JackpotType.GRAND => totalBet >= lock_grand_limit,
        _ => true,
    };

    public void Reset(JackpotType jType, long totalBet)
    {
        if (!InPlay.Collect(jType))
        {
            return;
        }
        if (jType == JackpotType.MAJOR)
        {
            Settings.SetLong(major_increase_key, increase_major = 0);
        }
        else if (jType == JackpotType.GRAND)
        {
            Settings.SetLong(grand_increase_key, increase_grand = 0);
        }
    }

    /// <summary>
    /// Follows the server, if it tells. The device differs after a jackpot that wasn't collected on it, and when another
    /// account has played there. The grand's growth is the most that there can be.
    /// </summary>
    public void TakeOver(JsonNode? growth)
    {
        if (growth is JsonObject)
        {
            Settings.SetLong(major_increase_key, increase_major = JsonUtil.GetLong(growth, "major"));
            Settings.SetLong(grand_increase_key, increase_grand = Math.Min(increase_grand, JsonUtil.GetLong(growth, "grand")));
        }
    }

    /// <param name="time">Seconds for the grand, or <see cref="OneResult"/> for the major.</param>
    public void UpdateIncrease(long totalbet, float time)
    {
        if (time == OneResult)
        {
            Settings.SetLong(major_increase_key, increase_major += Round(increase_multi_major * totalbet));
            return;
        }
        long grown = increase_grand + Round(increase_step_grand * time);
        Settings.SetLong(grand_increase_key, increase_grand = grown > increase_max ? 0 : grown);
    }

    public JsonNode? GetInfo(long totalBets) => new JsonObject(WildJackpotPicks.Plain.Select(tier =>
        KeyValuePair.Create(tier.ToString().ToLowerInvariant(), (JsonNode?)GetValue(tier, totalBets))));

    /// <summary>The growth is the same for all bets.</summary>
    public void OnBetListChange(long bet)
    {
    }

    private static long Round(float coins) => (long)MathF.Round(coins, MidpointRounding.ToEven);

    private static long ReadGrowth(string key) => Math.Max(0, Settings.GetLong(key));

    // The game doesn't use what follows; the names are given.

    public void Update(JsonNode? data)
    {
    }
}
