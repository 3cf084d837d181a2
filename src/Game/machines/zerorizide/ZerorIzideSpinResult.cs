using System.Text.Json.Nodes;
using VELKCom;

namespace VELKRovav.zerorizide;

/// <summary>
/// A spin with the bubbles that it brings, the content of its pick board and the jackpots that it pays.
/// </summary>
public class ZerorIzideSpinResult : SpinResult
{
    public ZerorIzideSpinResult(JsonNode data)
        : base(data)
    {
        new_bubbles = JsonUtil.ParseList(JsonUtil.GetJsonData(data, "new_bubbles"),
            (_, bubble) => ZerorIzideBubble.FromReply(bubble)) ?? [];
        pick_result = PickListData.ParseList(JsonUtil.GetJsonData(data, "pick_result"));
    }

    public ZerorIzideSpinResult(List<List<Item>> itemList)
        : base(itemList)
    {
    }

    public IReadOnlyList<ZerorIzideBubble> new_bubbles { get; } = [];

    public IReadOnlyList<PickListData> pick_result { get; } = [];

    /// <summary>How many picks the scatters have won.</summary>
    public int PickCount => ScatterCount switch
    {
        3 => 5,
        4 => 10,
        5 => 20,
        _ => 0,
    };

    public override IEnumerable<JackpotWin> GetOwnJackpots() => Enum.GetValues<JackpotType>()
        .Select(tier => new JackpotWin(tier, GetJackpotCoins(tier.ToString().ToLowerInvariant())))
        .Where(win => win.coins > 0);

    /// <summary>What a jackpot has paid; 0 if it wasn't won.</summary>
    /// <param name="tier">Its name in lower case.</param>
    public long GetJackpotCoins(string tier) => JsonUtil.GetLong(JackpotInfo, tier);

    /// <summary>
    /// The symbol under a cell of a bubble. Columns begin with their lowest symbol, as bubbles count their rows.
    /// </summary>
    public bool HasBonus(int column, int height) =>
        GetItemList(column).ElementAtOrDefault(height)?.symbol.ItemID == Constants.ITEM_BONUS_ID;
}
