/*
 * Shows a reward's picture, text and amount, and pays it out once the server agrees. OnCreate
 * finds the labels, then the opener calls InitReward, which fills them and connects the button. A
 * click goes through Claim to the server, whose reply lands in OnClaimed. Success and failure both
 * end in Finish, which sets IsFinish and destroys the panel.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;
using VELKAdv;
using VELKAss;
using VELKFunction.FlyCoins;
using VELKModel;
using VELKNet;

namespace VELKPopup.Reward;

/// <summary>Shows a reward of coins and claims it from the server.</summary>
public class RewardPanel : Component
{
    private const string FacebookReward = "facebook_reward";

    private Image? type;
    private Text? coins;
    private Text? logan;
    private Button? collect;
    private string rewardtype = "";
    private long rewardcoins;

    /// <summary>The opener waits for it.</summary>
    public bool IsFinish { get; private set; }

    protected override void OnCreate()
    {
        BaseSoundPlayer.Instance?.PlayRewardSound();
        type = TransformHelper.GetComponentWithName<Image>(GameObject, "rewardtype");
        coins = TransformHelper.GetComponentWithName<Text>(GameObject, "rewardcoins");
        logan = TransformHelper.GetComponentWithName<Text>(GameObject, "rewardslogan");
    }

    public virtual void Init(string rewardType, long rewardCoins)
    {
    }

    /// <param name="rewardType">"ad" or "facebook_reward".</param>
    public void InitReward(string rewardType, string rewardCoins)
    {
        rewardtype = rewardType;
        // Must be a plain whole number, as long.Parse throws on anything else. "5000" is shown as
        // "$5,000 COINS".
        rewardcoins = long.Parse(rewardCoins, CultureInfo.InvariantCulture);
        SetPicture(type, rewardType);
        coins!.Value = string.Create(CultureInfo.InvariantCulture, $"${rewardcoins:N0} COINS");
        logan!.Value = rewardType == FacebookReward ? "YOU'VE RECEIVED A" : "YOU GOT";
        if (rewardType == FacebookReward)
        {
            ShowGift();
        }
        // Connected only after type and amount are stored, because OnClaimed needs both.
        collect = TransformHelper.GetComponentWithName<Button>(GameObject, "rewardcollect");
        if (collect is not null)
        {
            collect.Clicked += Claim;
        }
    }

    private void ShowGift()
    {
        UserData.faceBook.SetFacebookAward(0, 0);
        coins!.GameObject.Position = new Vector2(-242, -300);
        if (TransformHelper.FindTransformWithName(GameObject, "rewardgift") is { } gift)
        {
            SetPicture(gift.Get<Image>(), "gift");
            (gift.Scale, gift.Position, gift.Name) = (Vector2.One, new Vector2(235, -300), "fb_coins");
        }
    }

    private static void SetPicture(Image? image, string name)
    {
        // If the image, the loader or the sprite is missing, the present picture stays.
        if (image is not null && ResourcesLoaderPool.Reward?.GetSprite("award/" + name) is { } sprite)
        {
            image.Sprite = sprite;
            image.SetNativeSize();
        }
    }

    private void Claim()
    {
        // Locked before sending, so a second click can't send a second claim. It is never
        // unlocked, since a final reply ends the panel.
        collect!.IsInteractable = false;
        MessageSender.Instance.Advertise(OnClaimed);
    }

    private void OnClaimed(ReceiveMessage message)
    {
        if (!message.IsSucceed())
        {
            LumexDebug.LogError("收集奖励出错");
            PlatformHelper.GetPlatformHelper().Toast("The reward can't be collected right now.");
            // A refused claim closes the panel too, with no added wait, so that the opener doesn't
            // wait forever.
            StartRoutine(Finish(0));
            return;
        }
        // The reply to AdvertiseWatched comes to this method again, so coins are booked only by a
        // successful reply that owes nothing more.
        if (VideoReward.IsOwed(message))
        {
            // The player was here before the panel: he has watched it.
            MessageSender.Instance.AdvertiseWatched(OnClaimed);
            return;
        }
        // Also when the panel has gone meanwhile: the server has paid.
        BaseSoundPlayer.Instance?.PlayBuySucceed();
        // The reward's type serves as the settings key here, such as "facebook_reward".
        Settings.Delete(rewardtype);
        UserData.user.AddCoins(rewardcoins);
        ProductCoins.FlyCoins(1, 20, 1, rewardcoins);
        StartRoutine(Finish(2.5f));
    }

    private IEnumerator Finish(float seconds)
    {
        yield return Wait.RealSeconds(seconds);
        // Set before the panel is destroyed, so an opener that polls it sees the end.
        IsFinish = true;
        GameObject.Destroy();
    }
}
