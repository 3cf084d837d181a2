using System.Globalization;
using Common;
using VELKAdv;
using VELKFunction.FlyCoins;
using VELKModel;
using VELKNet;
using VELKPopup.NoMoreAdvertising;

namespace VELKFunction.Lobby.Inbox;

/// <summary>Coins for watching a video.</summary>
public sealed class InboxItemAdvertisement : InboxItemController
{
    protected override string GetLabelCoins() => string.Create(CultureInfo.InvariantCulture, $"${coins:N0} free coins");

    protected override void ButtonOnClick()
    {
        base.ButtonOnClick();
        if (!AdvertisePlayer.GetInstance().IsReady())
        {
            NoMoreAdvertisingPop.OpenDisplay();
            return;
        }
        LoadingImage.Open(removeMask: true, overTime: 20);
        MessageSender.Instance.Advertise(AdvertiseResponse);
    }

    private void AdvertiseResponse(ReceiveMessage message)
    {
        if (!message.IsSucceed())
        {
            return;
        }
        if (AdvertisePlayer.GetInstance().IsReady())
        {
            AdvertisePlayer.GetInstance()
                .Play(result => ThreadCrossHelper.Instance?.ExecuteOnMainThread(() => OnPlayed(result)));
            PlatformHelper.GetPlatformHelper()
                .SetUserEvent($"{UserData.user.Id}", EventParam.AD_CLICK, EventPlace.INBOX);
        }
        else
        {
            PlatformHelper.GetPlatformHelper().Toast("No advertisements to play");
            NoMoreAdvertisingPop.OpenDisplay();
        }
    }

    /// <param name="result">"true" when the player has earned the reward.</param>
    private void OnPlayed(string result)
    {
        if (result != "true")
        {
            LoadingImage.Close();
            return;
        }
        // The server has paid already.
        UserData.user.AddCoins(coins);
        if (this == null)
        {
            return;
        }
        if (coins > 0)
        {
            ProductCoins.FlyCoins(button.GameObject.WorldPosition, 20, 1, coins, true);
        }
        Close(1.5f);
    }
}
