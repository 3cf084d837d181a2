/*
 * Shows one item for each reward received, on top of CollectPop's collecting. A caller that fills
 * the popup itself opens it as Give does: OpenDisplay(false) creates it unopened, SetTitleState
 * and SetRewardData fill it, and Open shows it last. The amounts passed in are only displayed;
 * nothing here adds them to the player's account except Give, through Prize.
 */
using System.Globalization;
using VELKFunction.FlyCoins;
using VELKFunction.Lobby.VIP;
using VELKModel;
using VELKPS;
using VELKRovav;

namespace VELKPopup.Purchase;

/// <summary>
/// Lists what the player has received. The amounts are credited before; collecting only lets the coins fly.
/// </summary>
public sealed class PurchaseSuccessfulPop : CollectPop
{
    private const string Folder = "prefabs/purchase/";
    private const string VipItem = "vip_points_item";

    public static PurchaseSuccessfulPop? OpenDisplay(bool bOpen) =>
        OpenAndDisplay<PurchaseSuccessfulPop>(Folder + "fab_purchase_successful_popup", bOpen);

    /// <summary>Gives the player coins that he hasn't bought, and shows them.</summary>
    public static void Give(long coins)
    {
        // Comes before the popup, so the coins are given even when the popup can't be created.
        var prize = Prize.Give(coins);
        if (OpenDisplay(false) is { } popup)
        {
            prize.Screen = popup;
            popup.SetTitleState(false);
            // Only coins are above zero, so a single item appears.
            popup.SetRewardData(coins, 0, 0, 0, 0);
            popup.Open(true, Order);
        }
    }

    /// <summary>Shows each reward above zero.</summary>
    /// <param name="xp_boost">Hours.</param>
    /// <param name="quest_boost">Seconds.</param>
    public void SetRewardData(long coins, float xp_boost, int vip_points, int bingo_balls, int quest_boost)
    {
        (bool IsGiven, string Name, string Text)[] rewards =
        [
            (coins > 0, "coins_item", TextFormat.Format(coins)),
            (xp_boost > 0, "xp_boost_item", string.Create(CultureInfo.InvariantCulture, $"+{xp_boost}H")),
            (vip_points > 0, VipItem, $"+{vip_points}"),
            (bingo_balls > 0, "bingo_item", $"+{bingo_balls}"),
            (quest_boost > 0, "quest_boost_item", $"+{quest_boost / 60}MIN"),
        ];
        // Filtering comes first because ShowPlaces needs the number of items really shown. With
        // 5000 coins and 20 VIP points it is asked for two places, and Zip fills them in the order
        // of the list above. The texts there use whole minutes for the quest boost: 1800 seconds
        // give "+30MIN", and 90 give "+1MIN".
        rewards = Array.FindAll(rewards, reward => reward.IsGiven);
        foreach (var (place, (_, name, text)) in RewardStage.ShowPlaces(group, rewards.Length).Zip(rewards))
        {
            var item = PopupResources.Load(Folder + name).Instantiate(place);
            item.SetText("label", text);
            if (name == VipItem)
            {
                // The picture depends on the player's VIP level at this moment, not on the points
                // received.
                VipPictures.ShowIcon(item.Get<Image>()!, UserData.vipData.GetVipLevel());
            }
        }
    }

    /// <summary>False for rewards that weren't bought.</summary>
    public void SetTitleState(bool isPurchase)
    {
        // Only swaps the two titles for a gift; a purchase leaves them as the prefab has them.
        // Both objects must exist in the prefab.
        if (!isPurchase)
        {
            TransformHelper.FindTransformWithName(group, "title")!.Active = false;
            TransformHelper.FindTransformWithName(group, "title_1")!.Active = true;
        }
    }

    protected override void OnCreate()
    {
        // The base sets itself up first; the looping animation and the particles are then added
        // under group.
        base.OnCreate();
        SpineAnimation.ResourcesCreateSpineItem(
            Folder + "animation/purchase_collect_panel", "denglutanchuang_loop", group.Part("bg_animation"), true);
        RewardStage.PutBehind(Assets.Get<Template>(Folder + "particles/meiridenglu_lingqujieguo")?.Instantiate(group));
    }
}
