/*
 * Turns the server's answer to a collected pass reward into changes of the player's data and a
 * show on the screen. Take picks the way by the reward's type: cards, a wild card and the wheel
 * have shows of their own, and the rest are credited by UpdataUserData and then shown in a
 * SpinPassRewardCollect. The routine ends only when that show is over, which lets
 * SpinPassRewardCell hold back the next reward until then.
 */
using System.Collections;
using System.Text.Json.Nodes;
using BestQuillo.numbers;
using VELKCollection;
using VELKCommon;
using VELKFunction.FlyCoins;
using VELKFunction.Lobby.VIPLevelUp;
using VELKModel;

namespace VELKPS.dailytasks;

/// <summary>Takes a reward of the pass that the server has given.</summary>
internal static class PassPayout
{
    /// <summary>A routine that credits the reward at once, and ends when it has been shown.</summary>
    public static IEnumerator Take(JsonNode? data, bool is_free)
    {
        InflationInfo.UpdateInfo(JsonUtil.GetJsonData(data, "inflation_info"));
        switch (JsonUtil.GetString(data, "reward_type"))
        {
            case "collection":
                yield return CollectionManager.CollectCard(JsonUtil.GetJsonData(data, "cards"));
                break;
            case "wild_card":
                CollectionData.Instance.AddWIldCard();
                yield return CollectionManager.Open();
                yield return Wait.While(() => CollectionManager.Instance?.collectionMainUI is not null);
                break;
            case "fravo_wheel":
                yield return TaskScreens.OpenWheel(data);
                break;
            default:
                // Credited before the popup exists, so the reward doesn't depend on the player
                // pressing its button.
                var prize = UpdataUserData(data);
                var popup = TaskScreens.Create("collect_task").Add<SpinPassRewardCollect>();
                popup.Init(data, is_free);
                // Ties the coins to the popup that will let them fly; for rewards without coins
                // the prize is null and nothing is set.
                prize?.Screen = popup;
                yield return Wait.While(() => popup != null);
                break;
        }
    }

    /// <returns>The prize, if it is one of coins.</returns>
    private static Prize? UpdataUserData(JsonNode? data)
    {
        switch (JsonUtil.GetString(data, "reward_type"))
        {
            case "dollars":
                return Prize.Give(JsonUtil.GetLong(data, "coins"));
            case "vip_points":
                int level = JsonUtil.GetInt(data, "vip_level");
                // The old level has to be read before SetVipData overwrites it, as the level-up
                // show is given both.
                VIPLevelUpPlayer.RecordLevelData(UserData.vipData.GetVipLevel(), level);
                UserData.vipData.SetVipData(level, JsonUtil.GetInt(data, "vip_points"));
                break;
            case "xp_boosts":
                // The answer holds the seconds left, which are turned into an end time: 3600
                // seconds give an end one hour from now.
                UserData.user.UpdateXpBoostEndTime(
                    TimeUtils.GetCurrentTimeUnix() + JsonUtil.GetLong(data, "xp_boost_left_seconds"));
                break;
        }
        return null;
    }
}
