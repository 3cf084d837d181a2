/*
 * Open shows the amount and waits for the button, whose click asks the server to pay through the
 * inbox. RewardResponse clears the stored award either way, but only on success credits what
 * wasn't on the account yet, lets the gift fly and closes. The reply can come after the popup is
 * gone, hence the null checks around whatever needs it.
 */
using System.Collections;
using System.Globalization;
using BestQuillo.numbers;
using VELKFunction.FlyCoins;
using VELKFunction.Lobby.Inbox;
using VELKModel;
using VELKNet;

namespace VELKPopup.FacebookReward;

/// <summary>A gift for the linked account, collected from the inbox.</summary>
public sealed class FacebookReward : BasePop
{
    private long coins;

    /// <summary>The rest has been on the account since the sign-in, and is held back for this popup.</summary>
    private long _unpaid;

    public static FacebookReward? OpenDisplay() =>
        OpenAndDisplay<FacebookReward>("prefabs/facebookreward/fab_facebookreward", canvasOrder: 3500);

    public override void Open(bool popPlay = true, int canvasOrder = DefaultOrder)
    {
        base.Open(popPlay, canvasOrder);
        coins = UserData.faceBook.GetFacebookAward();
        if (coins == 0)
        {
            Close();
        }
        Settings.Delete(GameConf.FACEBOOK_REWARD_KEY);
        SetRewardCoins(coins);
        OnClick("ok_btn", ButtonOnClick);
    }

    private void SetRewardCoins(long coins)
    {
        var label = TransformHelper.FindTransformWithName(GameObject, "label")!;
        var amount = Find<Text>("label_reward");
        amount.Value = coins.ToString("N0", CultureInfo.InvariantCulture);
        if (label.FindChild("jinbi") is { } icon)
        {
            label.Size = label.Size with { X = icon.Size.X + amount.GameObject.Size.X };
        }
    }

    private void ButtonOnClick(Button ok_btn)
    {
        ok_btn.IsInteractable = false;
        // Worked out before the request, because held coins are released to the top bar if the
        // popup goes first. Of a gift of 5000 with 4000 held back, 1000 is unpaid; counted after
        // that release it would be 5000.
        _unpaid = coins - Prize.Of(this);
        MessageSender.Instance.InBoxCollectCoins(UserData.faceBook.GetFaceInboxId(), RewardResponse);
    }

    private void RewardResponse(ReceiveMessage message)
    {
        UserData.faceBook.SetFacebookAward(0, 0);
        if (!message.IsSucceed())
        {
            LumexDebug.LogErrorFormat("Receive Error, cmd:{0}, msg:{1}", message.Cmd, message.Msg);
            // The server has not paid, so neither does the client.
            if (this != null)
            {
                Close();
            }
            return;
        }
        InflationInfo.UpdateInfo(JsonUtil.GetJsonData(message.Data, "inflation_info"));
        // Runs even when the popup is gone: the top bar then takes the coins in without a flight.
        Prize.Give(_unpaid, this);
        InboxController.Count();
        if (this != null)
        {
            StartRoutine(PlayAndClose());
        }
    }

    private IEnumerator PlayAndClose()
    {
        Prize.Fly(this, Find<Button>("ok_btn").GameObject);
        // The coins fly outside the popup's layer, so the last of the 20, which starts at about
        // .95 s and lands at 2.45 s, isn't cut off by closing.
        yield return Wait.RealSeconds(1.5f);
        Close();
    }
}
