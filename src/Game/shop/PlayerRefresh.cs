using System.Collections;
using VELKFunction.Lobby.DailyLoginBonus;
using VELKFunction.Shop.MultipleWheel;
using VELKModel;
using VELKNet;
using VELKRovav;

namespace VELKFunction.Shop;

/// <summary>Asks the server for what a purchase or a reward has changed.</summary>
public static class PlayerRefresh
{
    public static void FetchAll()
    {
        FetchProfile();
        FetchShopList();
    }

    /// <summary>
    /// Asks for all that is worth more at a higher level or VIP tier, and shows it in the open panels. The coins stay as
    /// they are, since an open machine may not have shown all of them yet.
    /// </summary>
    public static void FetchPrices()
    {
        MessageSender.Instance.Profile(message =>
        {
            if (message.IsSucceed())
            {
                UserData.UpdatePrices(message.Data);
            }
        });
        FetchShopList();
        FetchOffers();
    }

    public static void FetchProfile() => MessageSender.Instance.Profile(UserResponse);

    public static void FetchShopList() => MessageSender.Instance.ShopList(ShopListResponse);

    public static void FetchOffers() => MessageSender.Instance.Promotion(message =>
    {
        if (IsGood(message) && message.Data is { } offers)
        {
            PromotionData.GetInstance().UpdatePromotionData(offers);
        }
    });

    public static IEnumerator AwaitProfile() => Await(MessageSender.Instance.Profile, UserResponse);

    /// <summary>Asks for the check-in's calendar, which not every server tells outside the start.</summary>
    public static IEnumerator AwaitCalendar() => Await(MessageSender.Instance.Profile, message =>
    {
        if (IsGood(message))
        {
            UserData.user.UpdateServerTime(message.Data);
            DailyLoginBonusData.GetInstance().UpdateDailyLoginBonusData(
                JsonUtil.GetJsonData(JsonUtil.GetJsonData(message.Data, "renewed_config"), "checkin_config"));
        }
    });

    public static IEnumerator AwaitShopList() => Await(MessageSender.Instance.ShopList, ShopListResponse);

    /// <summary>Logs a refusal and closes the spinner for it.</summary>
    public static bool IsGood(ReceiveMessage message)
    {
        if (!message.IsSucceed())
        {
            LumexDebug.LogErrorFormat("Receive Error: {0}, Cmd: {1}, Msg:{2}", message.Code, message.Cmd, message.Msg);
            LoadingImage.Close();
        }
        return message.IsSucceed();
    }

    /// <summary>
    /// A routine that waits for a reply behind the spinner. It also ends after a refusal or without a reply.
    /// </summary>
    private static IEnumerator Await(Action<MessageCallback> send, MessageCallback take)
    {
        const float patience = 20;
        double end = Time.RealNow + patience;
        bool isAnswered = false;
        LoadingImage.Open(false, patience);
        send(message =>
        {
            isAnswered = true;
            take(message);
        });
        yield return Wait.Until(() => isAnswered || Time.RealNow >= end);
        LoadingImage.Close();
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
        if (JsonUtil.GetJsonData(message.Data, "shop_items") is { } items)
        {
            ShopData.GoodsList = MessageBuilder.BuildShopItemList(items);
        }
        if (JsonUtil.GetJsonData(message.Data, "month_vip") is { } card)
        {
            MessageBuilder.BuildMonthVip(card);
        }
        if (JsonUtil.Contains(message.Data, "shop_wheel_multipler"))
        {
            MultipleWheelData.GetInstance().SetMultipleWheelData(message.Data!);
        }
        LivePrices.Renew();
    }
}
