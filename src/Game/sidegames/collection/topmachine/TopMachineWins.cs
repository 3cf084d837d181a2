using System.Text.Json.Nodes;
using BestQuillo.numbers;
using VELKCommon;
using VELKFunction.FlyCoins;
using VELKFunction.Lobby.VIPLevelUp;
using VELKModel;
using VELKRovav;

namespace VELKCollection.TopMachine;

/// <summary>What one showing of the top machine has won, for the popup that follows it.</summary>
public sealed class TopMachineWins
{
    private readonly List<Prize> _prizes = [];

    public long coins_rewards => _prizes.Sum(prize => prize.Coins);

    public List<JsonNode> gold_cards { get; } = [];

    public int add_vip_points { get; private set; }

    /// <summary>In hours.</summary>
    public float xp_boosts { get; private set; }

    /// <summary>At least one request has succeeded.</summary>
    public bool _HadSpin { get; private set; }

    /// <param name="popup">Shows the coins. Without one they go to the top bar at once.</param>
    public void HandOver(TopMachineCollect? popup) => _prizes.ForEach(prize => prize.Screen = popup);

    /// <summary>Gives the player all that a reply of either kind holds, and adds it to the sums.</summary>
    public void Take(JsonNode? data)
    {
        _HadSpin = true;
        InflationInfo.UpdateInfo(JsonUtil.GetJsonData(data, "inflation_info"));
        CollectionData.Instance.SyncMachineCount(JsonUtil.GetInt(data, "top_machines"));
        _prizes.Add(Prize.Give(JsonUtil.GetLong(data, "coins"), UserCoinsLabel.Instance));
        var list = JsonUtil.GetJsonData(data, "gold_card_list") as JsonArray ?? [];
        foreach (var cards in list.Append(JsonUtil.GetJsonData(data, "gold_card_info")).OfType<JsonObject>())
        {
            CollectionManager.Receive(cards);
            gold_cards.Add(cards);
        }
        if (JsonUtil.Contains(data, "vip_level"))
        {
            int level = JsonUtil.GetInt(data, "vip_level");
            add_vip_points += JsonUtil.GetInt(data, "added_vip_points");
            VIPLevelUpPlayer.RecordLevelData(UserData.vipData.GetVipLevel(), level);
            UserData.vipData.SetVipData(level, JsonUtil.GetInt(data, "vip_points"));
        }
        xp_boosts += JsonUtil.GetInt(data, "xp_boosts");
        if (JsonUtil.GetLong(data, "xp_boost_left_seconds") is > 0 and var left)
        {
            UserData.user.UpdateXpBoostEndTime(TimeUtils.GetCurrentTimeUnix() + left);
        }
    }
}
