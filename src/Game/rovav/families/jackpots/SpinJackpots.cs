using System.Globalization;
using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>
/// Jackpots that grow with each paid spin, apart for every bet, and are kept on the device. Their tiers are the
/// machine's own, so the common four show nothing.
/// </summary>
/// <param name="keyPrefix">Of the stored keys, without the underscore.</param>
public abstract class SpinJackpots<TType>(string keyPrefix, params IReadOnlyList<SpinJackpotTier<TType>> tiers)
    : IJackpotInfo
    where TType : struct, Enum
{
    private const long BetUnit = 10_000;

    /// <summary>A super game plays for the bare base amounts.</summary>
    protected virtual bool IsBaseOnly => false;

    /// <summary>0 for a jackpot that the machine doesn't have.</summary>
    public long GetValue(TType type, long totalbet) => Find(type) is { } tier
        ? tier.BaseMultiple * totalbet + (IsBaseOnly ? 0 : ReadGrowth(GetKey(type, totalbet)))
        : 0;

    public bool IsOpen(TType type, long totalbet) => totalbet >= Find(type)?.OpensAt;

    /// <summary>A paid spin starts. Locked jackpots grow too.</summary>
    public void UpdataValue(long totalBet)
    {
        foreach (var tier in tiers)
        {
            string key = GetKey(tier.Type, totalBet);
            StoreGrowth(key, ReadGrowth(key) + tier.Rate * (totalBet / BetUnit));
        }
    }

    /// <summary>A jackpot was won: it starts again at that bet only.</summary>
    public void ResetValue(TType type, long totalbet) => Settings.SetInt(GetKey(type, totalbet), 0);

    /// <summary>
    /// Follows the server where it tells how far the jackpots have grown. The device differs after a lost reply, after
    /// a jackpot that wasn't collected here, and when another account has played.
    /// </summary>
    /// <param name="reply">Has for each bet a list in the order of the tiers.</param>
    /// <param name="bets">Those that it doesn't tell haven't grown.</param>
    public void FollowServer(JsonNode? reply, params IEnumerable<long> bets)
    {
        if (JsonUtil.GetJsonData(reply, "jackpot_growth") is not JsonObject told)
        {
            return;
        }
        foreach (long bet in bets)
        {
            var amounts = told[bet.ToString(CultureInfo.InvariantCulture)] as JsonArray ?? [];
            foreach (var (index, tier) in tiers.Index())
            {
                string key = GetKey(tier.Type, bet);
                long coins = index < amounts.Count ? JsonUtil.ParseLong(amounts[index]) : 0;
                if (coins != ReadGrowth(key))
                {
                    StoreGrowth(key, coins);
                }
            }
        }
    }

    /// <summary>Made of <see cref="GetRequestValue"/>, in the machine's own shape.</summary>
    public abstract JsonNode? GetInfo(long totalBets);

    long IJackpotInfo.GetMiniValue() => 0;

    long IJackpotInfo.GetMinorValue() => 0;

    long IJackpotInfo.GetMajorValue() => 0;

    long IJackpotInfo.GetGrandValue() => 0;

    long IJackpotInfo.GetValue(JackpotType jType, long totalBet) => 0;

    bool IJackpotInfo.IsOpen(JackpotType jType, long totalBet) => false;

    void IJackpotInfo.Update(JsonNode? data)
    {
    }

    void IJackpotInfo.Reset(JackpotType jType, long totalBet)
    {
    }

    void IJackpotInfo.OnBetListChange(long bet)
    {
    }

    /// <summary>
    /// The player's chosen bet decides about the lock, also when a super game asks for the average bet.
    /// </summary>
    protected long GetRequestValue(TType type, long totalBets) => IsOpen(type, ThemeSession.Instance.TotalBets)
        ? GetValue(type, totalBets)
        : totalBets * (Find(type)?.LockedMultiple ?? 0);

    private static long ReadGrowth(string key) =>
        Settings.GetLong(key) is not 0 and var coins ? coins : Settings.GetInt(key);

    /// <summary>At a high bet it soon outgrows the 32 bits of a stored number, and is then kept as text.</summary>
    private static void StoreGrowth(string key, long coins)
    {
        if (coins > int.MaxValue)
        {
            Settings.SetLong(key, coins);
        }
        else
        {
            Settings.SetInt(key, (int)coins);
        }
    }

    private SpinJackpotTier<TType>? Find(TType type) => tiers.FirstOrDefault(tier => tier.Type.Equals(type));

    private string GetKey(TType type, long bet) =>
        string.Create(CultureInfo.InvariantCulture, $"{keyPrefix}_{type}_{bet}");
}
