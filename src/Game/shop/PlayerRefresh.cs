using VELKFunction.Lobby.VIP;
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

    public static void FetchProfile() => MessageSender.Instance.Profile(UserResponse);

    /// <param name="then">Runs after the reply, also after a refusal.</param>
    public static void FetchShopList(Action? then = null) => MessageSender.Instance.ShopList(message =>
    {
        ShopListResponse(message);
        then?.Invoke();
    });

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

    private static void UserResponse(ReceiveMessage message)
    {
        if (IsGood(message))
        {
            UserData.UpdateData(message.Data);
            VipBtn.Instance?.RefreshVipIcon();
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
            ShopData.ShopItems = MessageBuilder.BuildShopItemList(items);
        }
        if (JsonUtil.GetJsonData(message.Data, "month_vip") is { } card)
        {
            MessageBuilder.BuildMonthVip(card);
        }
        if (JsonUtil.Contains(message.Data, "shop_wheel_multipler"))
        {
            MultipleWheelData.GetInstance().SetMultipleWheelData(message.Data!);
        }
    }
}
