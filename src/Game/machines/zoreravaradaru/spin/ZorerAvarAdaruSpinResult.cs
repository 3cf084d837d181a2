using System.Text.Json.Nodes;

namespace VELKRovav.zoreravaradaru;

public class ZorerAvarAdaruSpinResult : HoldSpinResult
{
    public const string Gold = "GOLD";
    public const string Green = "GREEN";

    public ZorerAvarAdaruSpinResult(JsonNode data)
        : base(data)
    {
        Bonus_Feature =
        [
            .. BonusFeatureValues.Read(JsonUtil.GetJsonData(data, "bonus_feature"))
                .OrderBy(feature => feature.position.Column).ThenBy(feature => feature.position.Row),
        ];
        if (JsonUtil.GetJsonData(data, "one_more") is JsonArray { Count: > 1 } cell)
        {
            one_more = SpinResultUtil.ParsePosition(0, cell);
        }
        wild_jackpot = ReadJackpot(data, "wild_jackpot");
        bonus_win = JsonUtil.GetLong(data, "bonus_wins");
    }

    public ZorerAvarAdaruSpinResult(List<List<Item>> itemList)
        : base(itemList)
    {
    }

    /// <summary>The cell that brings a further respin.</summary>
    public Position? one_more { get; }

    /// <summary>What the bowl pays. Its coins are part of the spin's total.</summary>
    public JackpotWin? wild_jackpot { get; }

    /// <summary>What a series has won by filling the grid; on its last result only.</summary>
    public JackpotWin? bonus_jackpot { get; set; }

    /// <summary>Won by gold coins in a free spin.</summary>
    public long bonus_win { get; }

    public override IEnumerable<JackpotWin> GetOwnJackpots() => wild_jackpot is { } win ? [win] : [];

    /// <summary>A pair of tier and coins.</summary>
    public static JackpotWin? ReadJackpot(JsonNode data, string key) =>
        JsonUtil.GetJsonData(data, key) is JsonArray { Count: > 1 } pair ? new JackpotWin(pair, New: true) : null;
}
