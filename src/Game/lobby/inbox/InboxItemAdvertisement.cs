using System.Globalization;
using Common;
using VELKAdv;
using VELKModel;
using VELKNet;
using VELKPopup.NoMoreAdvertising;
using VELKPS;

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
        // The server pays before the video, and no message tells it that somebody left early.
        HeldCoins.Credit(coins);
        if (AdvertisePlayer.GetInstance().IsReady())
        {
            AdvertisePlayer.GetInstance()
                .Play(result => ThreadCrossHelper.Instance?.ExecuteOnMainThread(() => OnPlayed(result)));
            PlatformHelper.GetPlatformHelper()
                .SetUserEvent($"{UserData.user.Id}", EventParam.AD_CLICK, EventPlace.INBOX);
        }
        else
        {
            HeldCoins.Land(coins);
            PlatformHelper.GetPlatformHelper().Toast("No advertisements to play");
            NoMoreAdvertisingPop.OpenDisplay();
        }
    }

    /// <param name="result">"true" when the player has earned the reward.</param>
    private void OnPlayed(string result)
    {
        if (result != "true" || this == null)
        {
            HeldCoins.Land(coins);
            LoadingImage.Close();
            return;
        }
        HeldCoins.Fly(button.GameObject, coins);
        Close(1.5f);
    }
}
