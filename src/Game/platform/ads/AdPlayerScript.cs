using System.Collections;
using System.Globalization;
using Common;
using VELKAss;
using VELKFunction.Lobby.Inbox;
using VELKModel;
using VELKNet;
using VELKPopup;
using VELKPopup.AdvertisingReward;
using VELKPopup.NoMoreAdvertising;
using VELKPopup.Reward;
using VELKRovav;
using VELKSDK;

namespace VELKAdv;

/// <summary>Makes a button play a rewarded video and pay for it.</summary>
public sealed class AdPlayerScript : Component
{
    private const long StandardReward = 10000;

    public long RewardCoins { get; private set; } = StandardReward;

    protected override void OnCreate()
    {
        if (Get<Button>() is { } button)
        {
            button.Clicked += OnClickAdButton;
        }
        if (UserData.gameConf is { } conf)
        {
            RewardCoins = conf.ad_reward;
        }
        else
        {
            LumexDebug.LogError("AdPlayerScript.Start.UserData.gameConf == null");
        }
    }

    public void OnClickAdButton()
    {
        BaseSoundPlayer.Instance?.PlayButtonClick();
        if (MopubAdPlayer.Instance?.IsLoadedAd() != true)
        {
            NoMoreAdvertisingPop.OpenDisplay();
            return;
        }
        LoadingImage.Open(false, 20);
        MessageSender.Instance.Advertise(AdplayResponse);
    }

    private void AdplayResponse(ReceiveMessage message)
    {
        LoadingImage.Close();
        if (this == null)
        {
            VideoReward.Decline(message, RewardCoins);
            return;
        }
        if (!message.IsSucceed())
        {
            // The day's videos are used up, or the server can't be reached. Silence would look like a broken button.
            ClosePopup();
            NoMoreAdvertisingPop.OpenDisplay();
            return;
        }
        var reward = new VideoReward(message, RewardCoins);
        if (MopubAdPlayer.Instance is { } player && player.IsLoadedAd())
        {
            AudioCtrl.GetInstance().SetSilenced(true);
            player.PlayAd(result => Callback(result, reward));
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

    /// <param name="result">"true" when the player has watched to the end.</param>
    private void Callback(string result, VideoReward reward) => ThreadCrossHelper.Instance?.ExecuteOnMainThread(() =>
    {
        LumexDebug.Log("Callback + " + result);
        AudioCtrl.GetInstance().SetSilenced(false);
        reward.End(result == "true", prize =>
        {
            if (prize is not null)
            {
                // The inbox offers the same videos, and no more than these.
                InboxController.Count();
                prize.Screen = AdvertisingWatchedRewardPop.OpenDisplay(prize.Coins);
            }
            else
            {
                ClosePopup();
            }
        });
    });

    /// <summary>The popup that offered the video has only hidden itself.</summary>
    private void ClosePopup()
    {
        if (this != null)
        {
            GameObject.GetInParents<BasePop>()?.Close();
        }
    }

    // The game doesn't use what follows; the names are given.

    /// <summary>
    /// The older way to pay for a video. A routine that ends when the player has collected the coins.
    /// </summary>
    public IEnumerator OpenRewardDialog()
    {
        var loader = ResourcesLoaderPool.Reward = new ResourcesLoader("award");
        yield return StartRoutine(loader.LoadAll());
        var canvas = Scenes.Find("Canvas") ?? Scenes.Find("TopView");
        if (canvas is not null && loader.GetGameObject("award/shadepanel") is { } shade
            && loader.GetGameObject("award/fab_reward") is { } reward)
        {
            var panel = shade.Instantiate(canvas);
            var dialog = reward.Instantiate(panel);
            dialog.Add<PopUp>().InitPop(true);
            var content = dialog.Add<RewardPanel>();
            content.InitReward("ad", RewardCoins.ToString(CultureInfo.InvariantCulture));
            yield return Wait.Until(() => content.IsFinish || dialog == null);
            panel.OrNull()?.Destroy();
        }
        loader.Clear();
        ResourcesLoaderPool.Reward = null;
    }
}
