/*
 * Runs the row that pays for a watched video. A press first asks the server, AdvertiseResponse
 * then plays the video if one is still ready, and OnPlayed shows the prize and replaces the row.
 * Each way out must close the loading image, reload the list or remove the row, since the press
 * has disabled the button.
 */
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
    /// <summary>
    /// The first dollar sign inside the quotes is printed: 20000 coins give "$20,000 free coins".
    /// </summary>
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
        if (this == null)
        {
            // The row has gone while the server was answering, so no video is played and the reply
            // is turned down.
            VideoReward.Decline(message, coins);
            return;
        }
        if (!message.IsSucceed())
        {
            // The day's videos are used up, and the list knows it.
            ReloadInbox();
            return;
        }
        var reward = new VideoReward(message, coins);
        // Asked again because the video may have been lost while the reply was under way.
        if (AdvertisePlayer.GetInstance().IsReady())
        {
            // The player's callback may come on another thread, so the reward is ended on the main
            // one. Only the text "true" counts as watched.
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

    private void OnPlayed(Prize? prize)
    {
        // The inbox may have been closed meanwhile.
        if (this != null && prize is not null)
        {
            prize.Screen = this;
            Prize.Fly(this, button.GameObject);
            // Close takes the message out before AddNext asks for more, but the row itself stays
            // for the delay, so its place can still be read when the reply arrives in time.
            Close(1.5f);
            inboxController.AddNext(GameObject);
            return;
        }
        LoadingImage.Close();
    }
}
