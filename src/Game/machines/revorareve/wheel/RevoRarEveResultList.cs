using System.Text.Json.Nodes;

namespace VELKRovav.revorareve;

/// <summary>
/// The server's answer to a choice, as the landings that the wheel plays: perhaps a jackpot, then free spins.
/// </summary>
public sealed class RevoRarEveResultList
{
    private const int FreeType = 0;
    private const int JackpotType = 1;

    private readonly List<BonusWheelResult> resultList = [];

    /// <summary>Also adds the jackpot to the running win of the free game.</summary>
    /// <param name="type">The chosen wheel, "fire" or "ice".</param>
    public RevoRarEveResultList(JsonNode? data, string type)
    {
        SelectWheelType = type;
        freeSpinCount = JsonUtil.GetInt(data, "free_spin_count");
        int wheelType = JsonUtil.GetInt(data, "wheel_type");
        long coins = JsonUtil.GetLong(data, "total_wins");
        if (wheelType != FreeType)
        {
            int bonus = wheelType == JackpotType ? -1 : GetBonusIndex(JsonUtil.GetInt(data, "bonus_multipler"));
            resultList.Add(new(GetIndex(wheelType, JsonUtil.GetInt(data, "jackpot_count")), bonus, coins));
        }
        resultList.Add(new(GetIndex(FreeType, freeSpinCount)));
        ThemeSession.Instance.AddBonusCoins(coins);
    }

    public string SelectWheelType { get; }

    public int freeSpinCount { get; }

    public BonusWheelResult? GetResult(int index)
    {
        if (index >= resultList.Count)
        {
            LumexDebug.LogErrorFormat("RevoRarEveResultList out of result range, {0}, {1}", index, resultList.Count);
        }
        return resultList.ElementAtOrDefault(index);
    }

    private static int GetBonusIndex(int multiplier) =>
        Math.Max(0, BonusWheelResult.bonus_wheel_infor.ToList().IndexOf(multiplier));

    /// <summary>Any segment of that kind with that number; segment 0 when the wheel has none.</summary>
    private int GetIndex(int wheel_type, int value)
    {
        var candidates = BonusWheelResult.Segments
            .Where(segment => segment.WheelInfor(SelectWheelType) == value && wheel_type switch
            {
                FreeType => segment.IsFree,
                JackpotType => segment.IsJackpot,
                _ => segment.IsBonusWheel,
            })
            .ToList();
        return candidates.Count == 0 ? 0 : candidates[Chance.Next(candidates.Count)].value;
    }
}
