using System.Text.Json.Nodes;

namespace VELKRovav.vazevurezoviri;

public class VazevurEzoviriSpinResult : SpinResult
{
    /// <summary>As <see cref="SpinResult.HitLineWins"/>, it marks what is shown after a cascade.</summary>
    private const long AfterCascade = -1;

    public VazevurEzoviriSpinResult(JsonNode data)
        : base(data)
    {
        gold_wild_count = JsonUtil.GetInt(data, "gold_wild_count");
        fade_away_wins = JsonUtil.GetLong(data, "fade_away_wins");
        bonus_spins = JsonUtil.GetJsonData(data, "bonus_spins");
        if (bonus_spins is not null)
        {
            RespinLeft = VazevurEzoviriSpinResultList.Respins;
            bouns_totalWin = JsonUtil.GetLong(bonus_spins, "total_wins");
        }
        if (JsonUtil.GetJsonData(data, "fade_away_features") is { } cascade)
        {
            fade_away_item_lists = JsonUtil.ParseList(
                JsonUtil.GetJsonData(cascade, "fade_away_item_lists"),
                (_, grid) => SpinResultUtil.GetSpinItems(grid!)) ?? [];
            fadeHitLines = GetHitLines(cascade, api_version);
        }
    }

    public VazevurEzoviriSpinResult(List<List<Item>> itemList)
        : base(itemList)
    {
    }

    public int gold_wild_count { get; }

    public long fade_away_wins { get; }

    /// <summary>The grid after each round of the cascade.</summary>
    public List<List<List<Item>>> fade_away_item_lists { get; } = [];

    /// <summary>The wins on the last of those grids.</summary>
    public List<IHitLine> fadeHitLines { get; } = [];

    /// <summary>None unless the spin wins the lantern bonus.</summary>
    public JsonNode? bonus_spins { get; }

    public long bouns_totalWin { get; }

    /// <summary>Gold wilds without a grid to fall to are passed over.</summary>
    public bool HasCascade => gold_wild_count > 0 && fade_away_item_lists.Count > 0;

    public override long WinsWithoutBonus => TotalWins - bouns_totalWin;

    /// <summary>The spin that the server has sent, which the results below only show a part of.</summary>
    public static VazevurEzoviriSpinResult Current => (VazevurEzoviriSpinResult)ThemeSession.Instance.SpinResult!;

    /// <summary>What a shown result adds to the total: after a cascade the first lines are in it already.</summary>
    public static long GetUncountedCoins(SpinResult shown) =>
        shown.HitLineWins == AfterCascade ? Current.fade_away_wins : shown.TotalWins;

    /// <summary>The lines before a cascade. However much they win, they are shown as the smallest of wins.</summary>
    public VazevurEzoviriSpinResult GetHitLineSpinResult()
    {
        long coins = WinsWithoutBonus - fade_away_wins;
        return Showing(ItemList, coins, lineWins: 0, coins > 0 ? .1f : 0, coins > 0 ? WinType.SMALL_WIN_01 : null);
    }

    /// <summary>The lines before a lantern bonus.</summary>
    public VazevurEzoviriSpinResult SetFirstTotalWin() =>
        Showing(ItemList, WinsWithoutBonus, WinsWithoutBonus, RatioOf(WinsWithoutBonus));

    /// <summary>The last grid of a cascade.</summary>
    public VazevurEzoviriSpinResult GetSpinResult()
    {
        var result = Showing(
            fade_away_item_lists[^1], TotalWins, AfterCascade, fade_away_wins == 0 ? 0 : RatioOf(WinsWithoutBonus));
        result.HitLines = fadeHitLines;
        return result;
    }

    private static float RatioOf(long coins) => coins / (float)ThemeSession.Instance.TotalBets;

    private static VazevurEzoviriSpinResult Showing(
        List<List<Item>> grid, long coins, long lineWins, float ratio, WinType? tier = null) => new(grid)
        {
            TotalWins = coins,
            HitLineWins = lineWins,
            WinRatio = ratio,
            WinType = tier ?? WinTypeHelper.GetWinTypeWithWinRatio(ratio),
        };
}
