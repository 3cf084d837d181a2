using System.Text.Json.Nodes;

namespace VELKRovav.redevidurozud;

/// <summary>A spin with the bubbles that it brings, the pearls that they pay for and the picks that it wins.</summary>
public class RedevidUrozudSpinResult : SpinResult
{
    public RedevidUrozudSpinResult(JsonNode data)
        : base(data)
    {
        new_bubble = [.. (JsonUtil.GetJsonData(data, "new_bubbles") as JsonArray ?? []).Select(BubbleData.Read)
            .OfType<BubbleData>()];
        bonus_hits = JsonUtil.ParseList(JsonUtil.GetJsonData(data, "bonus_hits"), (_, hit) => new BonusFeature(hit!))
            ?? [];
        pick_list = JsonUtil.ParseList(
            JsonUtil.GetJsonData(data, "pick_list"),
            (_, pick) => new PickBubbleData(pick![0]!.ToString(), JsonUtil.ParseLong(pick[1]))) ?? [];
        pick_count = JsonUtil.GetInt(data, "pick_count");
        pick_wins = JsonUtil.GetLong(data, "pick_wins");
        if (!ThemeSession.Instance.IsFreeSpin())
        {
            // The picks don't make a win big: they are celebrated by themselves.
            WinRatio = WinsWithoutPicks / (float)ThemeSession.Instance.TotalBets;
            WinType = WinTypeHelper.GetWinTypeWithWinRatio(WinRatio);
        }
    }

    public RedevidUrozudSpinResult(List<List<Item>> itemList)
        : base(itemList)
    {
    }

    public List<BubbleData> new_bubble { get; } = [];

    /// <summary>The cells that pay, each with "TB" and coins, or with the name of a jackpot.</summary>
    public List<BonusFeature> bonus_hits { get; } = [];

    /// <summary>
    /// In the order in which they are revealed. A list that is shorter than the count ends with the shell.
    /// </summary>
    public List<PickBubbleData> pick_list { get; } = [];

    public int pick_count { get; }

    /// <summary>A part of the total.</summary>
    public long pick_wins { get; }

    public long WinsWithoutPicks => TotalWins - pick_wins;

    public override IEnumerable<JackpotWin> GetOwnJackpots() => bonus_hits.Where(hit => hit.type != BubbleData.Coins)
        .Select(hit => new JackpotWin(Enum.Parse<JackpotType>(hit.type, ignoreCase: true), hit.GetCoins()));
}
