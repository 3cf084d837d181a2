/*
 * Confirms an order with the server and hands out what the reply grants. PurchaseConfirm sends the
 * order id; Response credits the coins, lets UpdateData take the VIP level and XP boost, starts
 * the popups and asks for a fresh profile and shop list. The popups come one after another, each
 * waiting until the one before has gone, and Finished then destroys the component. Subclasses can
 * override the steps from PurchaseConfirm to Finished.
 */
using System.Collections;
using System.Text.Json.Nodes;
using BestQuillo.numbers;
using Rovav.Engine;
using VELKCommon;
using VELKFunction.Lobby.VIPLevelUp;
using VELKFunction.Shop;
using VELKFunction.Shop.MultipleWheel;
using VELKMod;
using VELKModel;
using VELKNet;
using VELKPopup.Purchase;
using VELKPurchase;
using VELKRovav;

namespace VELKPurchaseConfirm;

/// <summary>Coins and VIP points: credits them, brings profile and shop up to date and shows what was bought.</summary>
public abstract class NormalPurchaseConfirm : Component, IPurchaseConfirm
{
    /// <summary>Above the bars of a machine, below other popups.</summary>
    private const int PopupOrder = 3600;

    private const float Pause = .2f;

    public virtual void PurchaseConfirm(string orderid) => MessageSender.Instance.PurchaseConfirm(orderid, Response);

    public virtual void Response(ReceiveMessage message)
    {
        LoadingImage.Close();
        if (!message.IsSucceed())
        {
            PlatformHelper.GetPlatformHelper().Toast("Purchase confirm failed!");
            // Finished is not started on this path, so the component has to be destroyed here.
            Destroy();
            return;
        }
        InflationInfo.UpdateInfo(JsonUtil.GetJsonData(message.Data, "inflation_info"));
        var payment = new PaymentCallback(message.Data);
        UserData.user.AddCoins(payment.Coins);
        // A full card is credited here, but its popup comes later. The card must stay ready until
        // ShowLuckyStampPop, which tests the same flag, shows the amount and clears it.
        if (ShopExtraData.luckStamp is { is_stamp_ready: 1 } stamp)
        {
            UserData.user.AddCoins(stamp.stamp_coins);
        }
        UpdateData(payment, message.Data);
        // A missing type is only logged; the popups and the requests still follow.
        if (string.IsNullOrEmpty(payment.Purchase_type))
        {
            LumexDebug.LogErrorFormat("{0}.{1}: no purchase type\n{2}", GameObject.Name, nameof(Response), message.Msg);
        }
        StartRoutine(Finished(payment));
        // Both handlers are static, so a reply can still be used after the component has gone.
        MessageSender.Instance.Profile(UserResponse);
        MessageSender.Instance.ShopList(ShopListResponse);
    }

    protected virtual void UpdateData(PaymentCallback paymentCallback, JsonNode? data)
    {
        if (JsonUtil.Contains(data, "vip_level"))
        {
            // The stored level is still the old one, as the fresh profile is requested only later.
            // Recorded after that reply, the two levels could be the same and the rise would be
            // lost.
            VIPLevelUpPlayer.RecordLevelData(UserData.vipData.GetVipLevel(), JsonUtil.GetInt(data, "vip_level"));
        }
        // The reply tells the seconds left, but the end is stored as a time: 3,600 left at time
        // 1,000,000 gives 1,003,600. Less than 1 leaves the stored end alone.
        if (JsonUtil.GetLong(data, "xp_boost_left_seconds") is var left and >= 1)
        {
            UserData.user.UpdateXpBoostEndTime(TimeUtils.GetCurrentTimeUnix() + left);
        }
    }

    /// <summary>Shows what was bought and destroys the component at the end.</summary>
    protected virtual IEnumerator Finished(PaymentCallback paymentCallback)
    {
        yield return PurchaseSuccessPopupChain(paymentCallback);
        Destroy();
    }

    /// <summary>The popups after a purchase, one after another.</summary>
    private static IEnumerator PurchaseSuccessPopupChain(PaymentCallback paymentCallback)
    {
        // Only an index of -1 shows this popup; with any other the chain begins at the VIP step.
        if (paymentCallback.Multiple_index == -1)
        {
            yield return ShowPurchaseSuccessPop(paymentCallback);
        }
        VIPLevelUpPlayer.CheckAndOpenVIPLevelUp();
        // Holds the chain while a level-up is on show, and goes straight on when there is none.
        yield return Wait.While(() => VIPLevelUpPlayer.Instance is not null);
        yield return ShowLuckyStampPop();
        // Comes last, so that the popup state is not lifted between two popups.
        ThemeController.Instance.OrNull()?.SetPopupState(false);
        ThemeControllerV2.Instance?.SetPopupState(false);
    }

    private static IEnumerator ShowPurchaseSuccessPop(PaymentCallback payment)
    {
        // Loaded unopened, so that the rewards are written before Open shows it. If it can't be
        // loaded, the chain goes on without it.
        if (PurchaseSuccessfulPop.OpenDisplay(false) is { } popup)
        {
            popup.SetRewardData(payment.Coins, payment.XpBoost, (int)payment.Vippoints, payment.BingoBalls, 0);
            popup.Open(true, PopupOrder);
            // A destroyed popup compares equal to null, so this waits until the player has closed
            // it.
            yield return Wait.Until(() => popup == null);
            yield return Wait.Seconds(Pause);
        }
    }

    private static IEnumerator ShowLuckyStampPop()
    {
        if (ShopExtraData.luckStamp is { is_stamp_ready: 1 } stamp && LuckyStampPop.OpenDisplay(false) is { } popup)
        {
            popup.SetCoins(stamp.stamp_coins);
            // The card may be cleared only after its amount has been written above.
            stamp.Clear();
            popup.Open(true, PopupOrder);
            yield return Wait.Until(() => popup == null);
        }
    }

    private static void UserResponse(ReceiveMessage message)
    {
        if (IsGood(message))
        {
            UserData.UpdateData(message.Data);
        }
    }

    private static void ShopListResponse(ReceiveMessage message)
    {
        if (!IsGood(message))
        {
            return;
        }
        // Each part of the reply is optional, and a missing one leaves the data held so far.
        if (JsonUtil.GetJsonData(message.Data, "shop_items") is { } items)
        {
            ShopData.ShopItems = MessageBuilder.BuildShopItemList(items);
        }
        if (JsonUtil.GetJsonData(message.Data, "month_vip") is { } card)
        {
            MessageBuilder.BuildMonthVip(card);
        }
        // The key's spelling has to match the reply. Unlike the parts above, the whole data is
        // passed on, not the child.
        if (JsonUtil.Contains(message.Data, "shop_wheel_multipler"))
        {
            MultipleWheelData.GetInstance().SetMultipleWheelData(message.Data!);
        }
    }

    private static bool IsGood(ReceiveMessage message)
    {
        // More than a test: a failure is also logged and closes the loading picture.
        if (!message.IsSucceed())
        {
            LumexDebug.LogErrorFormat("Receive Error: {0}, Cmd: {1}, Msg:{2}", message.Code, message.Cmd, message.Msg);
            LoadingImage.Close();
        }
        return message.IsSucceed();
    }
}
