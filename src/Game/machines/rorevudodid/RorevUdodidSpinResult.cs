using System.Globalization;
using System.Text.Json.Nodes;

namespace VELKRovav.rorevudodid;

public class RorevUdodidSpinResult : SpinResult
{
    public const int PigId = 0;

    /// <summary>The pig of the free games, which cracks open.</summary>
    public const int GoldenPigId = 9;

    public RorevUdodidSpinResult(JsonNode data)
        : base(data)
    {
        scatter_coins_list = JsonUtil.ParseList(JsonUtil.GetJsonData(data, "bonus_features"), ParseBonusFeature) ?? [];
        bonus_wins = JsonUtil.GetLong(data, "bonus_wins");
        bonus_count = JsonUtil.GetInt(data, "bonus_count");
        jackpot_type = JsonUtil.GetString(data, "jackpot", "");
        jackpot_wins = JsonUtil.GetLong(data, "jackpot_wins");
        if (ThemeSession.Instance.IsFreeSpin())
        {
            ReplaceItems(PigId, GoldenPigId);
        }
    }

    public RorevUdodidSpinResult(List<List<Item>> itemList)
        : base(itemList)
    {
    }

    public bool isHitJackpot => jackpot_wins > 0;

    public string jackpot_type { get; } = "";

    /// <summary>They are a part of the total.</summary>
    public long jackpot_wins { get; }

    public List<ScatterCoinsData> scatter_coins_list { get; } = [];

    /// <summary>What all pigs of the spin carry. Only free spins pay it.</summary>
    public long bonus_wins { get; }

    public int bonus_count { get; }

    /// <summary>A result's total without its jackpot, which the jackpot's own popup counts.</summary>
    public static long WithoutJackpot(SpinResult result) =>
        result.TotalWins - ((result as RorevUdodidSpinResult)?.jackpot_wins ?? 0);

    public override IEnumerable<JackpotWin> GetOwnJackpots() =>
        isHitJackpot && Enum.TryParse(jackpot_type, ignoreCase: true, out JackpotType tier)
            ? [new JackpotWin(tier, jackpot_wins)]
            : [];

    public void SetFreeSpinCount(int count) => FreeSpinCount = count;

    /// <param name="date">Column, row, a kind that isn't read, and the value as a multiple of the bet.</param>
    private static ScatterCoinsData ParseBonusFeature(int index, JsonNode? date)
    {
        float Read(int place) => float.Parse(date![place]!.ToString(), CultureInfo.InvariantCulture);
        return new((int)Read(1), (int)Read(0), (long)(Read(3) * ThemeSession.Instance.TotalBets));
    }
}
