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
            // The day's videos are used up, and the list knows it.
            if (this != null)
            {
                ReloadInbox();
            }
            return;
        }
        var reward = new VideoReward(message, coins);
        if (AdvertisePlayer.GetInstance().IsReady())
        {
            AdvertisePlayer.GetInstance()
                .Play(result => ThreadCrossHelper.Instance?.ExecuteOnMainThread(
                    () => reward.End(result == "true", OnPlayed)));
            PlatformHelper.GetPlatformHelper()
                .SetUserEvent($"{UserData.user.Id}", EventParam.AD_CLICK, EventPlace.INBOX);
        }
        else
        {
            reward.End(isWatched: false, _ =>
            {
                PlatformHelper.GetPlatformHelper().Toast("No advertisements to play");
                NoMoreAdvertisingPop.OpenDisplay();
            });
        }
    }

    private void OnPlayed(long paid)
    {
        if (this != null && paid > 0)
        {
            HeldCoins.Fly(button.GameObject, paid);
            Close(1.5f);
            inboxController.AddNext(GameObject);
            return;
        }

        // The inbox may have been closed meanwhile.
        HeldCoins.Land(paid);
        LoadingImage.Close();
    }
}
