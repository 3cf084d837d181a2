/*
 * Presents one reward that PassPayout has already credited, and closes when the player has
 * collected it. Init fills in the picture, count and caption by the reward's type and binds the
 * button. CollectClick then plays the flight of coins and any VIP level-up before it closes the
 * popup, and PassPayout waits for that closing.
 */
using System.Collections;
using System.Text.Json.Nodes;
using VELKFunction.FlyCoins;
using VELKFunction.Lobby.VIPLevelUp;

namespace VELKPS.dailytasks;

/// <summary>Shows coins, VIP points or a boost from the pass. They are credited before.</summary>
public sealed class SpinPassRewardCollect : TaskPopup
{
    private const float FlightSeconds = 3;

    public void Init(JsonNode? collect_msg_data, bool isfree)
    {
        string type = JsonUtil.GetString(collect_msg_data, "reward_type") ?? "";
        // Zero for other types, which is how CollectClick knows that there is nothing to fly.
        long coins = type == "dollars" ? JsonUtil.GetLong(collect_msg_data, "coins") : 0;
        var (count, caption) = type switch
        {
            "dollars" => (TaskScreens.Brief(coins), "COINS"),
            "xp_boosts" => ($"{JsonUtil.GetInt(collect_msg_data, "xp_boost")}", "HOURS OF DOUBLE XP"),
            "vip_points" => ($"{JsonUtil.GetInt(collect_msg_data, "added_vip_points")}", "VIP POINTS"),
            _ => ("", ""),
        };
        var item = TaskScreens.Create("reward_pass", GameObject.Part("1_1"));
        item.Get<Image>()!.Show(isfree ? "kuang_03" : "spinpass_kuang_02");
        item.Part<Image>("reward_image").Show(type);
        item.SetText("reward_count", count);
        // Only the hours have a singular: a count of 1 gives "HOUR OF DOUBLE XP", while "VIP
        // POINTS" has no such word and stays as it is.
        item.SetText("reward_unit", count == "1" ? caption.Replace("HOURS", "HOUR") : caption);
        GameObject.Bind("button_2", () => StartRoutine(CollectClick(coins)));
    }

    protected override void OnShown() =>
        TaskScreens.PlaySound("reward", TaskScreens.Particle("caidai", GameObject.Part("bg_frame_1")));

    private IEnumerator CollectClick(long coins)
    {
        var button = GameObject.Part<Button>("button_2");
        // One press is enough; a second would start the routine again while the first is waiting.
        button.IsInteractable = false;
        if (coins > 0)
        {
            Prize.Fly(this, button.GameObject);
            yield return Wait.Seconds(FlightSeconds);
        }
        // Shown before Close, as the end of this popup is what releases the next reward in line.
        yield return VIPLevelUpPlayer.ShowIfDue();
        Close();
    }
}
