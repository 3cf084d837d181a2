using System.Text.Json.Nodes;

namespace VELKRovav.revorareve;

/// <summary>
/// The fire and the ice ladder, each with a jackpot for five to nine symbols. Their growth is kept on the device.
/// </summary>
public sealed class RevoRarEveJackpotInfo : IJackpotInfo
{
    /// <summary>The number of symbols that wins the jackpot of index 0.</summary>
    public const int LowestCount = 5;

    /// <summary>No honest growth comes near this, and sums with it still fit a long.</summary>
    private const long MostGrowth = long.MaxValue / 2;

    private static readonly (float Bets, float Growth, long UnlockBet)[] Rungs =
    [
        (10, .004f, 50_000),
        (25, .003f, 100_000),
        (50, .002f, 200_000),
        (100, .001f, 1_000_000),
        (5000, .005f, 10_000_000),
    ];

    private readonly JackpotItem[] FireJackpotItem = Load(isFire: true);
    private readonly JackpotItem[] IceJackpotItem = Load(isFire: false);

    public static int ItemCount => Rungs.Length;

    public static long GetUnlockBet(int index) => Rungs[index].UnlockBet;

    /// <summary>The greatest number of symbols whose jackpot the bet unlocks; 4 when it unlocks none.</summary>
    public static int GetBetLevel(long totalBets) => LowestCount - 1 + Rungs.Count(rung => totalBets >= rung.UnlockBet);

    public long GetValue(bool isFire, int index) => GetLadder(isFire)[index].GetCurrentValue();

    /// <summary>A spin has been played.</summary>
    public void AddJackpotValue()
    {
        foreach (var item in FireJackpotItem.Concat(IceJackpotItem))
        {
            item.AddJackpotValue();
        }
    }

    /// <summary>
    /// Follows the server, if it tells. The device differs after a jackpot that wasn't collected on it, and when another
    /// account has played there.
    /// </summary>
    /// <param name="growth">For each ladder the coins of its jackpots, the lowest first.</param>
    public void TakeOver(JsonNode? growth)
    {
        foreach (bool isFire in (bool[])[false, true])
        {
            var told = JsonUtil.GetJsonData(growth, Elements.NameOf(isFire)) as JsonArray ?? [];
            foreach (var (item, coins) in GetLadder(isFire).Zip(told))
            {
                item.AddValue = JsonUtil.ParseLong(coins);
            }
        }
    }

    /// <summary>Stores at once, so that a growth that has been won can't come back.</summary>
    public void ClearJackpotAdd(bool isFire, int index)
    {
        GetLadder(isFire)[index].Clear();
        Save();
    }

    public void Save()
    {
        for (int index = 0; index < ItemCount; index++)
        {
            foreach (bool isFire in (bool[])[false, true])
            {
                Settings.SetLong(GetKey(isFire, index), GetLadder(isFire)[index].AddValue);
            }
        }
        Settings.Save();
    }

    /// <summary>What three to nine symbols pay on each ladder. A locked jackpot is sent without its growth.</summary>
    public JsonNode? GetInfo(long totalBets)
    {
        return new JsonObject
        {
            ["jackpot_fire"] = Describe(FireJackpotItem),
            ["jackpot_ice"] = Describe(IceJackpotItem),
        };

        JsonArray Describe(JackpotItem[] ladder) =>
        [
            (JsonNode)totalBets,
            (JsonNode)(5 * totalBets),
            .. ladder.Select((item, index) =>
                (JsonNode)(totalBets < GetUnlockBet(index) ? item.GetBaseValue() : item.GetCurrentValue())),
        ];
    }

    // The ladders have none of the usual four tiers.
    public long GetMiniValue() => 0;

    public long GetMinorValue() => 0;

    public long GetMajorValue() => 0;

    public long GetGrandValue() => 0;

    public long GetValue(JackpotType jType, long totalBet) => 0;

    public void OnBetListChange(long bet)
    {
    }

    public void Reset(JackpotType jType, long totalBet) => throw new NotImplementedException();

    private static string GetKey(bool isFire, int index) =>
        (isFire ? "RevoRarEve_Fire_" : "RevoRarEve_Ice_") + (index + LowestCount);

    private static JackpotItem[] Load(bool isFire) =>
        [.. Rungs.Select((rung, index) => new JackpotItem(rung.Growth, ReadGrowth(GetKey(isFire, index)), rung.Bets))];

    /// <summary>A damaged amount counts as none.</summary>
    private static long ReadGrowth(string key) =>
        Settings.GetLong(key) is > 0 and < MostGrowth and var growth ? growth : 0;

    private JackpotItem[] GetLadder(bool isFire) => isFire ? FireJackpotItem : IceJackpotItem;

    // The game doesn't use what follows; the names are given.

    public void Update(JsonNode? data) => throw new NotImplementedException();

    public bool IsOpen(JackpotType jType, long totalBet) => throw new NotImplementedException();
}
