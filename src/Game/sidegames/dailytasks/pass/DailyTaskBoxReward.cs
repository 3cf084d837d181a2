/*
 * Builds the chest's text once, on creation, from the last paid reward of the pass, the player's
 * stars and whether the pass is paid for.
 */
using System.Globalization;

namespace VELKPS.dailytasks;

/// <summary>Explains the chest at the end of the pass, and tells what it still takes to open it.</summary>
public sealed class DailyTaskBoxReward : TaskPopup
{
    protected override void OnCreate()
    {
        base.OnCreate();
        var pass = TaskScreens.Mission.spin_pass;
        var reward = pass.paid_rewards.LastOrDefault();
        string stars = (reward?.starsCount ?? 0).ToString("N0", CultureInfo.InvariantCulture);
        // The first arm that fits wins, so a reward already taken hides the other conditions. With
        // an empty track the reward is null: the comparison gives false and IsCollect gives null,
        // so only the last two arms can match.
        string next = (TaskScreens.Mission.Spin_stars >= reward?.starsCount, pass.IsPaid(), reward?.IsCollect()) switch
        {
            (_, _, true) => "You have taken it this season!",
            (true, true, _) => "It is yours: take it!",
            (true, _, _) => "Unlock the pass to take it!",
            (_, true, _) => $"Reach {stars} stars to take it!",
            _ => $"Reach {stars} stars and unlock the pass to take it!",
        };
        GameObject.SetText("words", "The last step of the pass holds the season's largest heap of coins. " + next);
    }

    protected override void OnShown() => GameObject.Bind("button_3", Close);
}
