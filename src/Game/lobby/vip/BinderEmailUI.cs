/*
 * Shows one of two forms, depending on whether the player already has an address, and sends what
 * was typed. Send locks the button and arms GiveUp, which undoes the waiting state if no reply
 * comes in time. The reply hands its coins to Prize, then shows the reward panel if there are any,
 * and closes the club.
 */
using System.Collections;
using VELKAss;
using VELKFunction.FlyCoins;
using VELKModel;
using VELKNet;
using VELKPS;

namespace VELKFunction.Lobby.VIP;

/// <summary>The club's corner in which an e-mail address is bound or changed. The club closes with the reply.</summary>
public sealed class BinderEmailUI : Component
{
    /// <summary>
    /// Seconds, shared by the loading image and GiveUp so that both end together.
    /// </summary>
    private const float Patience = 20;

    private Button _send = null!;

    protected override void OnStart()
    {
        string email = UserData.vipData.email ?? "";
        bool isChange = email.Length > 0;
        var binder_email = GameObject.Part("binder_email");
        var update_email = GameObject.Part("update_email");
        (binder_email.Active, update_email.Active) = (!isChange, isChange);
        var input = (isChange ? update_email : binder_email).Part<InputField>("input");
        input.GameObject.SetText("Placeholder", isChange ? email : "Email:");
        _send = GameObject.Part<Button>(isChange ? "B_Update" : "B_Binder");
        _send.Clicked += () => Send(input.Value, hidesClub: isChange);
        input.Submitted += _ => _send.Click();
    }

    private void Send(string email, bool hidesClub)
    {
        if (email.Length == 0)
        {
            return;
        }
        _send.IsInteractable = false;
        MessageSender.Instance.Email_Bind(email, EmailBindResponse);
        if (hidesClub)
        {
            VipUI.Instance!.SetShown(false);
        }
        LoadingImage.Open(false, Patience);
        CallLater(GiveUp, Patience);
    }

    /// <summary>Without a reply the club would go on covering the lobby, seen or not.</summary>
    private void GiveUp()
    {
        _send.IsInteractable = true;
        VipUI.Instance!.SetShown(true);
    }

    private void EmailBindResponse(ReceiveMessage message)
    {
        LoadingImage.Close();
        // A refusal counts as 0 coins, so ShowReward skips the panel and just closes the club.
        long rewards = message.IsSucceed() ? JsonUtil.GetLong(message.Data, "rewards") : 0;
        if (!message.IsSucceed())
        {
            LumexDebug.LogError("Bind Email Error！");
            PlatformHelper.GetPlatformHelper().Toast("The address was not accepted.");
        }
        // Comes before the check below, so the prize is handed over even if the club has gone
        // meanwhile.
        var prize = Prize.Give(rewards, this);
        if (this != null)
        {
            // ShowReward may wait for its asset, and GiveUp would bring the hidden club back in
            // between.
            CancelCalls(nameof(GiveUp));
            StartRoutine(ShowReward(prize));
        }
    }

    private static IEnumerator ShowReward(Prize prize)
    {
        if (prize.Coins > 0)
        {
            // The panel hangs beside the club, not in it, because Close destroys the club's root.
            var request = ResourcesLoaderPool.Vip!.InstantiateGameObjectAsync(
                "vipsystem__vipcollect", VipUI.Instance!.Root.Parent);
            yield return request;
            var panel = request.Result?.Add<BindEmailReward>();
            panel?.Init(prize.Coins);
            prize.Screen = panel;
        }
        VipUI.Instance?.Close();
    }
}
