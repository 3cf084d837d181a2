/*
 * Runs the open shop around the package rows. OnCreate sets layer, scale and title; OnStart starts
 * the rows and fills the VIP, stamp and bonus panels, with VIP and bonus going through LivePrices
 * so that new prices redraw them. OnUpdate counts the stamp card down and asks for the bonus on a
 * new day. CollectBonus sends the request and its callback credits the prize. Replies may arrive
 * after the shop has closed, so the callbacks test for that before they touch its objects.
 */
using System.Globalization;
using BestQuillo.numbers;
using VELKCommon;
using VELKFunction.FlyCoins;
using VELKFunction.Lobby.VIP;
using VELKMod;
using VELKModel;
using VELKNet;
using VELKRovav;

namespace VELKFunction.Shop;

/// <summary>The shop: a row for each package of coins, the player's VIP tier and the free bonus.</summary>
public sealed partial class NewShopView : Component
{
    private const int Order = 2000;
    private const int Stamps = 4;
    private const double SecondsPerDay = 86_400;

    private Button btn_close = null!;
    private Button gift_btn = null!;
    private GameObject wait = null!;
    private Text luckyStampText = null!;

    /// <summary>The player's own day for which the server has been asked about the bonus.</summary>
    private DateTime _bonusDay;

    /// <summary>Takes the open shop away without the offer that follows its close button.</summary>
    public static void ClosePanel() => Scenes.FindComponent<NewShopView>()?.GameObject.Parent!.Destroy();

    private static string Write(double coins) => coins.ToString("N0", CultureInfo.InvariantCulture);

    protected override void OnCreate()
    {
        UGUIOrder.AddUGUIOrder(GameObject.Parent!).SetOrder(Order);
        GameObject.Scale = DynamicAdaptation.GetScaleUniform(GameObject, false);
        btn_close = GameObject.Part("shopclose").Get<Button>()!;
        // Hidden without delay here; PopupProduct fades it in after the rows have started.
        Painter.FadeOut(btn_close, 0, true);
        bool isFirst = UserData.user.Payment_count <= 0;
        GameObject.Part("title").Active = isFirst;
        GameObject.Part("title_2").Active = !isFirst;
    }

    protected override void OnStart()
    {
        StartRoutine(InitShopItems());
        LivePrices.Show(GameObject, ShowVip);
        luckyStampText = GameObject.Part("day_left_group/time").Get<Text>()!;
        ShowStamps();
        var gifts = GameObject.Part("gift_group");
        wait = gifts.Part("wait");
        gift_btn = gifts.Part("gift_btn").Get<Button>()!;
        gift_btn.Clicked += CollectBonus;
        // Show calls ShowBonus at once, so wait and gift_btn have to be found before this line.
        LivePrices.Show(GameObject, ShowBonus);
    }

    protected override void OnUpdate()
    {
        // Stands before the return below, so the bonus is asked for even when there is no stamp
        // card.
        RenewBonus();
        if (ShopExtraData.luckStamp is not { } stamp)
        {
            return;
        }
        double left = stamp.end_seconds - TimeUtils.GetCurrentTimeUnix();
        // An expired card is renewed and redrawn, and the day text follows on a later frame.
        if (left <= 0)
        {
            stamp.Renew();
            ShowStamps();
            return;
        }
        // A begun day counts as whole: 90,000 seconds are 1.04 days and show "2 days left", while
        // 86,400 or fewer show "1 day left".
        int days = (int)Math.Ceiling(left / SecondsPerDay);
        luckyStampText.Value = days == 1 ? "1 day left" : $"{days} days left";
    }

    /// <summary>
    /// The bonus may have been collected here, so the gift beside the shop button is brought up to
    /// date.
    /// </summary>
    protected override void OnDestroy() => Scenes.FindComponent<BuyButtonScript>()?.SetGiftState();

    private static void SetText(GameObject row, string name, string value) =>
        row.Find(name)?.Get<Text>()?.Value = value;

    private void ShowVip()
    {
        var group = GameObject.Part("vip_group");
        var vip = UserData.vipData;
        VipPictures.ShowIcon(group.Part("vip_icon").Get<Image>()!, vip.GetVipLevel());
        VipPictures.ShowLabel(group.Part("vip_text").Get<Image>()!, vip.GetVipLevel());
        SetText(group, "level", $"L{UserData.user.Level}");
        bool isHighest = vip.GetVipLevel() >= VipUI.HighestLevel;
        // Points beyond the threshold would give a negative number: 500 needed and 620 held show
        // 0.
        int missing = Math.Max(vip.GetVipLevelup_points() - vip.GetVipPoints(), 0);
        SetText(group, "next_tips", isHighest ? "" : $"{missing} until next status");
    }

    private void ShowStamps()
    {
        var card = GameObject.Part("stmamp");
        var stamp = ShopExtraData.luckStamp;
        // With no card or no coins on it, the call to make a purchase takes the place of the
        // value.
        bool hasValue = stamp is { stamp_coins: > 0 };
        SetText(card, "estimated_value", Write(stamp?.stamp_coins ?? 0));
        card.Part("estimated_value").Parent!.Active = hasValue;
        card.Part("make_purchase").Active = !hasValue;
        for (int index = 0; index < Stamps; index++)
        {
            // A count of 2 lights stars 0 and 1. Without a card the comparison with null is false,
            // so no star is lit.
            card.Part($"star_bottom_{index}/start").Active = index < stamp?.count;
        }
    }

    private void ShowBonus()
    {
        var bonus = ShopExtraData.shopBonus;
        // The bonus is kept in dollars and turned into coins at the current rate: 2 dollars at
        // 500,000 coins each show "1,000,000". No bonus shows 0.
        SetText(GameObject, "gift_group/coins",
            Write((bonus?.dollar ?? 0) * InflationController.Instance.GetOneDollarCoins()));
        // A missing bonus fails this pattern too, so the waiting part shows instead of the button.
        bool isWaiting = bonus is { available: not 0 };
        gift_btn.GameObject.Active = gift_btn.IsInteractable = isWaiting;
        wait.Active = !isWaiting;
    }

    /// <summary>
    /// A new day may have begun since the server last told of the bonus, and may begin while the shop is open.
    /// </summary>
    private void RenewBonus()
    {
        var today = UserData.user.Today;
        // Asks only when the bonus is known and not available, and once for each day; a bonus that
        // already waits needs no question.
        if (_bonusDay == today || ShopExtraData.shopBonus is not { available: 0 })
        {
            return;
        }
        // Noted before the request goes out, because OnUpdate comes back here each frame and would
        // send another until the reply arrives.
        _bonusDay = today;
        MessageSender.Instance.Profile(reply =>
        {
            if (reply.IsSucceed() && JsonUtil.GetJsonData(reply.Data, "shop_bonus") is { } bonus)
            {
                UserData.user.UpdateServerTime(reply.Data);
                ShopExtraData.ParseShopBonus(bonus);
                // The reply updates the model even if the shop has closed meanwhile; only the
                // drawing needs a living component.
                this.OrNull()?.ShowBonus();
            }
        });
    }

    private void CollectBonus()
    {
        BaseSoundPlayer.Instance?.PlayShopButtonClick();
        // Locked at once so that a second press sends no second request. A failed reply unlocks
        // it, and after a success ShowBonus sets it from the bonus.
        gift_btn.IsInteractable = false;
        LoadingImage.Open(false, 20);
        MessageSender.Instance.CollectShopBonus(CollectBonusCallback);
    }

    private void CollectBonusCallback(ReceiveMessage message)
    {
        // A timeout sends the request again and returns before Close, so the loading picture stays
        // up between the tries.
        if (message.Code == ErrorCode.NETWORKING_MSG_TIMEOUT)
        {
            MessageSender.Instance.CollectShopBonus(CollectBonusCallback);
            return;
        }
        LoadingImage.Close();
        if (!message.IsSucceed())
        {
            if (gift_btn != null)
            {
                gift_btn.IsInteractable = true;
            }
            LumexDebug.LogError("Collect Shop Bonus message is error! message" + message.__msg);
            return;
        }
        // The model changes first, because ShowBonus below reads it.
        ShopExtraData.shopBonus?.Take();
        // Give stands before the test, so the prize does not depend on the shop still being open.
        // Only the flight and the redraw do.
        Prize.Give(JsonUtil.GetLong(message.Data, "coins"), this);
        if (this != null)
        {
            Prize.Fly(this, gift_btn.GameObject, isOverPopups: false);
            ShowBonus();
        }
    }
}
