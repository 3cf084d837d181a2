/*
 * Shows the sums of a finished showing in a popup that waits in the ActivityManager's queue. Queue
 * takes a package hold and adds an activity; when its turn comes, Open waits for the package and
 * creates the popup, and Init picks the panel that fits the winnings. CollectAll then flies the
 * coins, passes the cards on and destroys the popup. Whether or not a popup appears, the activity
 * is reported closed at the end.
 */
using System.Collections;
using System.Globalization;
using VELKFunction.FlyCoins;
using VELKPopup;
using VELKPS;

namespace VELKCollection.TopMachine;

/// <summary>Sums up a showing of the top machine. The popups of its cards follow.</summary>
public sealed class TopMachineCollect : Component
{
    private TopMachineWins _wins = null!;
    private CollectionAssets _hold = null!;
    private Button btn_collect = null!;

    /// <summary>The popup holds the package from now on, since the screen may close before its turn comes.</summary>
    public static void Queue(TopMachineWins wins)
    {
        if (wins._HadSpin)
        {
            var hold = CollectionAssets.Hold();
            ActivityManager.Instance!.QueuePush(
                new Activity("Collection", _ => ActivityManager.Instance.StartRoutine(Open(wins, hold))));
        }
    }

    protected override void OnDestroy()
    {
        _hold.Release();
        ActivityManager.Instance?.OnActivityClosed();
    }

    private static IEnumerator Open(TopMachineWins wins, CollectionAssets hold)
    {
        yield return hold.Loading;
        if (hold != null && CollectionAssets.IsLoaded)
        {
            CollectionAssets.Create("machine_collect").Add<TopMachineCollect>().Init(wins, hold);
            yield break;
        }
        // Without the package there is no popup, but the wins are still handed over and the cards
        // still passed on. OnDestroy won't run, so its two duties fall here.
        hold?.Release();
        wins.HandOver(null);
        CollectionManager.CollectMoreCard(wins.gold_cards);
        ActivityManager.Instance?.OnActivityClosed();
    }

    private static void SetOtherReward(GameObject trans, string name, float count)
    {
        var reward = trans.Part(name);
        reward.Active = count > 0;
        reward.SetText("label", count.ToString(CultureInfo.InvariantCulture) + (name == "xp" ? "H" : ""));
    }

    private void Init(TopMachineWins wins, CollectionAssets hold)
    {
        (_wins, _hold) = (wins, hold);
        wins.HandOver(this);
        bool hasCoins = wins.coins_rewards != 0;
        bool hasOthers = wins.gold_cards.Count > 0 || wins.add_vip_points != 0 || wins.xp_boosts != 0;
        // Coins alone give coin and 1, coins with two gold cards coins_other and 2, and two gold
        // cards alone reward_other and 3. With nothing won it is reward_other too.
        var (name, ani_tp) = !hasCoins ? ("reward_other", 3) : hasOthers ? ("coins_other", 2) : ("coin", 1);
        var panel = GameObject.Part("group").Part(name);
        panel.Active = true;
        if (hasCoins)
        {
            panel.SetText("coins_label", CollectionCoins.Digits(wins.coins_rewards));
        }
        // It also holds when nothing was won, so that SetOtherReward hides the three zero rewards.
        if (hasOthers || !hasCoins)
        {
            SetOtherReward(panel, "gold", wins.gold_cards.Count);
            SetOtherReward(panel, "vip", wins.add_vip_points);
            SetOtherReward(panel, "xp", wins.xp_boosts);
        }
        Get<Animator>()!.SetInteger("ani_tp", ani_tp);
        var backdrop = Get<Image>()!;
        backdrop.Color = backdrop.Color with { A = 0 };
        backdrop.FadeTo(.8f, .4f);
        btn_collect = GameObject.Bind("btn_collect", () => StartRoutine(CollectAll()));
        CollectionAssets.PlaySound("reward", GameObject);
    }

    private IEnumerator CollectAll()
    {
        btn_collect.IsInteractable = false;
        if (_wins.coins_rewards > 0)
        {
            Prize.Fly(this, btn_collect.GameObject);
            yield return Wait.Seconds(3);
        }
        Get<Animator>()!.SetBool("click", true);
        yield return Wait.Seconds(.5f);
        // This comes before Destroy, since OnDestroy reports the activity as closed.
        CollectionManager.CollectMoreCard(_wins.gold_cards);
        GameObject.Destroy();
    }
}
