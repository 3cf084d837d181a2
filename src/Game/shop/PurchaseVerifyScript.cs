using System.Collections;
using VELKCommon;
using VELKFunction.Lobby.banner;
using VELKFunction.Lobby.DailyBonus;
using VELKFunction.MothCard;
using VELKFunction.Shop;
using VELKFunction.Shop.MultipleWheel;
using VELKMod;
using VELKModel;
using VELKNet;
using VELKPopup.Purchase;
using VELKPS.bingogame;
using VELKPS.dailytasks;
using VELKPS.fravowheel;
using VELKPurchase;

namespace VELKPurchaseConfirm;

/// <summary>
/// Takes the server's word on purchases: completes them at the store and starts the step that credits each. While the
/// game loads they queue up for the lobby.
/// </summary>
public sealed class PurchaseVerifyScript : Component
{
    /// <summary>
    /// How each kind of purchase is credited; the first that matches holds. Side games learn their kinds from the
    /// server, so each has a test. Other kinds end with the server's acceptance.
    /// </summary>
    private static readonly (Predicate<string> Matches, Type Confirm)[] Confirms =
    [
        (type => type == "pig", typeof(PigPurchaseConfirm)),
        (type => type == "shopping", typeof(ShoppingPurchaseConfirm)),
        (type => type == MultipleWheelDisplay.PurchaseType, typeof(ShoppingWheelPurchaseConfirm)),
        (type => type == "promotion", typeof(PromotionPurchaseConfirm)),
        (type => type == "fravo_rovav", typeof(FravoRovavPurchaseConfirm)),
        (type => type == FravoWheelGoods.PurchaseType, typeof(FravoWheelPurchaseConfirm)),
        (BingoGoods.GetInstance().Sells, typeof(BingoGamePurchaseConfirm)),
        (type => type == SpinPassGoods.GetInstance().Sale_Type, typeof(SpinPassPurchaseConfirm)),
        (type => type == ZevurOvodaData.Instance.quest_pass_sale_type, typeof(QuestStagePassPurchaseConfirm)),
        (type => type == ZevurOvodaData.Instance.quest_boosts_sale_type, typeof(QuestBoosterPurchaseConfirm)),
    ];

    private static PurchaseVerifyScript? _instance;

    /// <summary>The steps that credit a purchase, by its order.</summary>
    private readonly Dictionary<string, BasePurchaseConfirm> _confirms = [];

    public static PurchaseVerifyScript? Instance => _instance.OrNull();

    /// <summary>Accepted while the game was loading; the lobby confirms them one after another.</summary>
    public List<PurchasesConfirmInfo> confirmInfo { get; } = [];

    /// <summary>The popups of a purchase are still to come, or open.</summary>
    public bool IsConfirming => _confirms.Values.Any(confirm => confirm != null);

    /// <summary>A routine that ends when the purchase is credited and its popups are gone.</summary>
    public IEnumerator SendConfirmMessage(string? purchase_type, string? orderid)
    {
        if (purchase_type == MonthVip.PurchaseType)
        {
            // The server has handed the card over with its acceptance.
            LoadingImage.Close();
            PlayerRefresh.FetchAll();
        }
        else if (!string.IsNullOrEmpty(purchase_type)
            && Array.Find(Confirms, entry => entry.Matches(purchase_type)).Confirm is { } type)
        {
            string order = orderid ?? "";
            var confirm = _confirms.GetValueOrDefault(order);
            // The lobby also finds an order unconfirmed while the answer to its confirmation is still to come, and when
            // the profile is older than that answer. Its step may be gone by then, but still knows that it has credited.
            if (confirm == null && confirm is not { IsCredited: true })
            {
                _confirms[order] = confirm = (BasePurchaseConfirm)GameObject.Add(type);
                confirm.PurchaseConfirm(order);
            }
            yield return Wait.Until(() => confirm == null);
        }
    }

    protected override void OnCreate()
    {
        _instance = Instance ?? this;
        MessageHandlers.AddListener("google_play_verify", PurchaseResponse);
    }

    protected override void OnDestroy()
    {
        MessageHandlers.RemoveListener("google_play_verify");
        MessageHandlers.RemoveListener("apple_store_verify");
        _instance = null;
    }

    private void PurchaseResponse(ReceiveMessage message)
    {
        var device = PlatformHelper.GetPlatformHelper();
        if (!message.IsSucceed())
        {
            LoadingImage.Close();
            device.Toast("Payment transaction failed! It will redo when restart.");
            PurchaseErrorPop.OpenDisplay(true);
            return;
        }
        var payment = new PaymentCallback(message.Data);
        Purchase.Instance.ConfirmPendingPurchase(payment);
        UserData.user.AddPaymentCount();
        // Some offers are for those who haven't bought anything, or this one, before.
        BannerScript.Instance?.InitBanners();
        PlayerRefresh.FetchOffers();
        Settings.SetLong("Last_Buy_Time", TimeUtils.GetCurrentTimeUnix());
        Settings.SetInt("Buy_Count", Settings.GetInt("Buy_Count") + 1);
        if (GameConfig.scene_name == "loading_game")
        {
            confirmInfo.Add(new PurchasesConfirmInfo(payment.OrderId, payment.Purchase_type));
            return;
        }
        device.Toast("Purchase Succeeded");
        if (payment.Purchase_type == DailyBonusCtrlBase.PurchaseType)
        {
            // Nothing is left to be credited: the bought turn begins.
            LoadingImage.Close();
            DailyBonusCtrlBase.Instance?.SuccessBuy();
        }
        StartRoutine(SendConfirmMessage(payment.Purchase_type, payment.OrderId));
    }
}
