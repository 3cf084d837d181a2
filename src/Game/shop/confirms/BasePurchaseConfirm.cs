using System.Collections;
using System.Text.Json.Nodes;
using BestQuillo.numbers;
using VELKCollection;
using VELKCommon;
using VELKFunction.FlyCoins;
using VELKFunction.Lobby.VIPLevelUp;
using VELKFunction.Shop;
using VELKMod;
using VELKModel;
using VELKNet;
using VELKPS;
using VELKPopup.Purchase;
using VELKPurchase;
using VELKRovav;

namespace VELKPurchaseConfirm;

/// <summary>
/// What all purchases do with the reply to their confirmation: credit it, bring profile and shop up to date, show the
/// closing steps and go. Whatever fails, the component goes in the end, since the lobby may be waiting for that.
/// </summary>
public abstract class BasePurchaseConfirm : Component, IPurchaseConfirm
{
    protected const float Pause = .2f;

    /// <summary>What a full stamp card has paid.</summary>
    private Prize? _stamps;

    /// <summary>Auto spins wait until the player has seen what he has bought.</summary>
    private MachineHold? _hold;

    /// <summary>The server has paid for the order, so that there is nothing left to confirm.</summary>
    public bool IsCredited { get; private set; }

    /// <summary>What the purchase itself has paid.</summary>
    protected Prize? Prize { get; private set; }

    public abstract void PurchaseConfirm(string orderid);

    public void Response(ReceiveMessage message)
    {
        LoadingImage.Close();
        if (!message.IsSucceed())
        {
            Destroy();
            OnRefused();
            return;
        }
        IsCredited = true;
        InflationInfo.UpdateInfo(JsonUtil.GetJsonData(message.Data, "inflation_info"));
        var payment = new PaymentCallback(message.Data);
        Credit(payment, message.Data);
        UpdateData(payment, message.Data);
        if (string.IsNullOrEmpty(payment.Purchase_type))
        {
            LumexDebug.LogErrorFormat("{0}.{1}: no purchase type\n{2}", GameObject.Name, nameof(Response), message.Msg);
        }
        _hold = Add<MachineHold>();
        StartRoutine(Finish(payment, message.Data));
        Refresh();
    }

    protected override void OnDestroy()
    {
        _hold.OrNull()?.Destroy();
        // An offer that was bought leaves the machine waiting, also when the confirmation is refused.
        OpenMachine.SetPopupState(false);
    }

    protected virtual void OnRefused() => PlatformHelper.GetPlatformHelper().Toast("Purchase confirm failed!");

    /// <summary>The coins that the server has paid for the purchase itself.</summary>
    protected virtual long GetCoins(PaymentCallback paymentCallback, JsonNode? data) => paymentCallback.Coins;

    protected virtual void UpdateData(PaymentCallback paymentCallback, JsonNode? data)
    {
        if (JsonUtil.Contains(data, "vip_level"))
        {
            VIPLevelUpPlayer.RecordLevelData(UserData.vipData.GetVipLevel(), JsonUtil.GetInt(data, "vip_level"));
        }
        if (JsonUtil.GetLong(data, "xp_boost_left_seconds") is var left and >= 1)
        {
            UserData.user.UpdateXpBoostEndTime(TimeUtils.GetCurrentTimeUnix() + left);
        }
    }

    /// <summary>Asks the server for what a purchase changes.</summary>
    protected virtual void Refresh() => PlayerRefresh.FetchAll();

    /// <summary>The closing steps; the component goes when they end.</summary>
    protected abstract IEnumerator Finished(PaymentCallback paymentCallback, JsonNode? receive_data);

    protected IEnumerator ShowPurchaseSuccessPop(PaymentCallback payment, int questBoost = 0,
        float pause = Pause)
    {
        if (PurchaseSuccessfulPop.OpenDisplay(false) is { } popup)
        {
            popup.SetRewardData(payment.Coins, payment.XpBoost, (int)payment.Vippoints, payment.BingoBalls, questBoost);
            Prize?.Screen = popup;
            popup.Open(true, CollectPop.Order);
            yield return Wait.Until(() => popup == null);
            yield return Wait.Seconds(pause);
        }
    }

    protected static IEnumerator ShopVipLevelUpPanel()
    {
        yield return VIPLevelUpPlayer.ShowIfDue();
        yield return Wait.Seconds(Pause);
    }

    protected IEnumerator ShowLuckyStampPop()
    {
        if (_stamps is not null && LuckyStampPop.OpenDisplay(false) is { } popup)
        {
            popup.SetCoins(_stamps.Coins);
            _stamps.Screen = popup;
            ShopExtraData.luckStamp?.Clear();
            popup.Open(true, CollectPop.Order);
            yield return Wait.Until(() => popup == null);
        }
    }

    protected static IEnumerator ShowCards(PaymentCallback payment)
    {
        if (payment.cards is JsonObject { Count: > 0 } cards)
        {
            yield return CollectionManager.CollectCard(cards);
        }
    }

    protected virtual void Credit(PaymentCallback payment, JsonNode? data)
    {
        Prize = Prize.Give(GetCoins(payment, data), this);
        CollectionManager.Receive(payment.cards);
        if (ShopExtraData.luckStamp is { is_stamp_ready: 1 } stamp)
        {
            _stamps = Prize.Give(stamp.stamp_coins, this);
            stamp.SetCredited();
        }
    }

    private IEnumerator Finish(PaymentCallback payment, JsonNode? data)
    {
        // The steps run as a routine of their own, so that this one outlives an error in them.
        yield return StartRoutine(Steps());
        Destroy();

        IEnumerator Steps()
        {
            yield return Finished(payment, data);
        }
    }
}
