/*
 * Takes a purchase from the click to its completion at the store. PurchaseProduct saves a payload
 * under the product's id and asks the store, which answers through ProcessPurchase or
 * OnPurchaseFailed. ProcessPurchase leads to Verify, which moves the payload to the order's key
 * and sends everything to the server. PurchaseVerifyScript passes an accepted reply to
 * ConfirmPendingPurchase, and only that completes the purchase. Until then it stays in products,
 * and the payload in Settings, so that an interrupted purchase can be verified again.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;
using VELKMod;
using VELKModel;
using VELKNet;
using VELKPopup.Purchase;

namespace VELKPurchase;

/// <summary>
/// Buys things at the store. What was paid for is verified by the server and only then completed at the store; the
/// crediting is the confirm steps' business.
/// </summary>
public sealed class Purchase : IStoreListener
{
    /// <summary>Followed by the product's id, later by the order's: what was bought, also after a restart.</summary>
    private const string PayloadKey = "purchase_payment_payload";

    /// <summary>
    /// OnInitializeFailed indexes this directly, so each StoreOutage it can receive needs an entry;
    /// a missing one would throw.
    /// </summary>
    private static readonly Dictionary<StoreOutage, string> Outages = new()
    {
        [StoreOutage.PurchasingUnavailable] = "In-App Purchases disabled in device settings.!",
        [StoreOutage.NoProductsAvailable] = "No products available for purchase.!",
        [StoreOutage.AppNotKnown] = "The store reported the app as unknown.?",
    };

    /// <summary>
    /// Needs an entry for each reason that OnPurchaseFailed can receive. The two texts that end in
    /// a dash get the player's id appended there.
    /// </summary>
    private static readonly Dictionary<PurchaseFailure, string> Failures = new()
    {
        [PurchaseFailure.PurchasingUnavailable] = "The system purchasing feature is unavailable",
        [PurchaseFailure.ExistingPurchasePending] =
            "A purchase was already in progress when a new purchase was requested",
        [PurchaseFailure.ProductUnavailable] = "The product is not available to purchase on the store",
        [PurchaseFailure.SignatureInvalid] = "Signature validation of the purchase's receipt failed",
        [PurchaseFailure.UserCancelled] = "The user opted to cancel rather than proceed with the purchase",
        [PurchaseFailure.PaymentDeclined] = "There was a problem with the payment",
        [PurchaseFailure.DuplicateTransaction] =
            "A duplicate transaction error when the transaction has already been completed successfully - ",
        [PurchaseFailure.Unknown] = "A catch-all for unrecognized purchase problems - ",
    };

    /// <summary>Sent for verification and not yet completed, by order.</summary>
    private readonly Dictionary<string, StorePurchase> products = [];
    private PurchaseWaitingPop? purchaseWaitingPop;

    private Purchase()
    {
    }

    public static Purchase Instance { get; } = new();

    public static IStore Store { get; set; } = new TestStore();

    public bool isProductInitialized { get; private set; }

    /// <summary>The store's dialog is open.</summary>
    public bool IsPurchasing { get; private set; }

    private static string UserId => UserData.user.GetUserID().ToString(CultureInfo.InvariantCulture);

    public void InitializedProduct(IReadOnlyList<string> skuIds)
    {
        foreach (string id in skuIds)
        {
            LumexDebug.Log("---------------------------------" + id);
        }
        // The outcome arrives at OnInitialized or OnInitializeFailed; until the first of them has
        // run, PurchaseProduct refuses to buy.
        Store.Initialize(skuIds, this);
    }

    /// <param name="type">The kind of purchase, which decides how it is confirmed.</param>
    public void PurchaseProduct(IGoods goods, string type)
    {
        string productId = goods.GetSkuId() ?? "";
        // Both refusals return before anything is changed, so no flag, spinner or payload is left
        // behind.
        if (!isProductInitialized)
        {
            LumexDebug.LogError("Purchasing is not initialized");
            return;
        }
        if (!Store.Sells(productId))
        {
            LumexDebug.LogError("No product has id " + productId);
            return;
        }
        // Stays true until EndWaiting, which both of the store's answers call.
        IsPurchasing = true;
        LoadingImage.Open(false, 20);
        string payload = new JsonObject
        {
            ["goods"] = goods.GetGoodsMsg(),
            ["userId"] = UserData.user.GetUserID(),
            ["type"] = type,
        }.ToJsonString();
        LumexDebug.Log("payload: " + payload);
        // Before the store is asked, which may answer at once.
        Settings.SetString(PayloadKey + productId, payload);
        // Also opened before the store is asked: an immediate answer runs EndWaiting, which can
        // close only a popup that this field already holds.
        purchaseWaitingPop = PurchaseWaitingPop.OpenDisplay(true, false);
        Store.Buy(productId);
        PlatformHelper.GetPlatformHelper().SetUserEvent(UserId, $"{goods.GetItemId()}_{EventParam.PRODUCK_CLICK}");
    }

    /// <summary>The server has accepted the purchase.</summary>
    public void ConfirmPendingPurchase(PaymentCallback? paymentCallback)
    {
        if (paymentCallback is null)
        {
            LumexDebug.LogError("paymentCallback is null");
            return;
        }
        try
        {
            string order = paymentCallback.OrderId ?? "";
            // Throws for an order that isn't held, such as a second acceptance of one already
            // completed. The catch then logs it, and nothing is completed twice.
            var purchase = products[order];
            Settings.Delete(PayloadKey + order);
            Store.Complete(purchase);
            products.Remove(order);
            // Stands last because the price may not parse: a FormatException then costs only this
            // log entry, as the purchase is already completed and removed.
            EventLogger.LogPurchaseEvent(order, double.Parse(paymentCallback.Price, CultureInfo.InvariantCulture));
        }
        catch (Exception error) when (error is KeyNotFoundException or FormatException)
        {
            LumexDebug.LogError($"{error.Message} {paymentCallback}");
        }
    }

    public void OnInitialized()
    {
        isProductInitialized = true;
        LumexDebug.Log("Congratulations OnInitialize succeed!");
    }

    public void OnInitializeFailed(StoreOutage reason)
    {
        isProductInitialized = false;
        LumexDebug.LogError("Sorry OnInitializeFailed!");
        PlatformHelper.GetPlatformHelper().Toast("No In-App Billing Service");
        LumexDebug.LogError(Outages[reason]);
    }

    /// <summary>
    /// Called by the store for a new purchase and also for one left uncompleted by an earlier run,
    /// in which case no waiting popup exists.
    /// </summary>
    public void ProcessPurchase(StorePurchase purchase)
    {
        MessageSender.Instance.SendLog_transaction(
            new Dictionary<string, string>
            {
                ["receipt"] = JsonSerializer.Serialize(purchase, JsonSerializerOptions.Web),
                ["transactionID"] = purchase.TransactionId,
                ["id"] = purchase.ProductId,
                ["storeSpecificId"] = purchase.ProductId,
                ["arg_str"] = nameof(ProcessPurchase),
            },
            _ => { });
        // Leaves the spinner open, unlike OnPurchaseFailed, since the server's answer is still to
        // come.
        EndWaiting();
        LumexDebug.Log("Purchase OK: " + purchase.ProductId);
        try
        {
            // A saved payload that isn't valid JSON throws here, before anything is sent. The
            // purchase stays uncompleted.
            Verify(purchase);
        }
        catch (JsonException error)
        {
            // The store brings the purchase again at the next start.
            LumexDebug.LogError("verify Faild! :" + error.Message);
        }
    }

    public void OnPurchaseFailed(string productId, PurchaseFailure reason)
    {
        EndWaiting();
        LoadingImage.Close();
        bool namesPlayer = reason is PurchaseFailure.DuplicateTransaction or PurchaseFailure.Unknown;
        LumexDebug.Log(Failures[reason] + (namesPlayer ? UserId : ""));
        // The product was paid for earlier but may still be held here uncompleted. Sending that
        // purchase for verification again lets it finish, instead of leaving the player with the
        // error.
        if (reason == PurchaseFailure.DuplicateTransaction
            && products.Values.FirstOrDefault(purchase => purchase.ProductId == productId) is { } earlier)
        {
            Verify(earlier);
        }
    }

    /// <summary>
    /// Tolerates a missing or already destroyed popup, so it may run for purchases that
    /// PurchaseProduct didn't start in this session.
    /// </summary>
    private void EndWaiting()
    {
        purchaseWaitingPop.OrNull()?.Close();
        purchaseWaitingPop = null;
        IsPurchasing = false;
    }

    private void Verify(StorePurchase purchase)
    {
        string change = products.ContainsKey(purchase.OrderId) ? "ContainsKey" : "AddKey";
        LumexDebug.Log($"Purchase.VerifyProduct {change} {purchase.OrderId}");
        // A repeated order replaces the held purchase, so the store is later given the latest one
        // to complete.
        products[purchase.OrderId] = purchase;
        string orderKey = PayloadKey + purchase.OrderId;
        // Moves the payload from the product's key to the order's, which frees the product's key
        // for the next purchase. For product "p" and order "A1", the suffix changes from "p" to
        // "A1". An order that comes again keeps the payload it already has, even if the same
        // product has since been clicked anew.
        if (!Settings.Has(orderKey))
        {
            Settings.SetString(orderKey, Settings.GetString(PayloadKey + purchase.ProductId, ""));
            Settings.Delete(PayloadKey + purchase.ProductId);
        }
        var payload = Settings.GetString(orderKey) is { Length: > 0 } text ? JsonNode.Parse(text) : null;
        int player = UserData.user.GetUserID();
        // The default is the present player, so a missing payload, or one without a userId, counts
        // as his and is sent.
        if (JsonUtil.GetInt(payload, "userId", player) != player)
        {
            // The store brings it again when the one who has paid signs in on this device.
            return;
        }
        // Goods and type come from the payload, because the store's purchase carries only its own
        // ids and token.
        MessageSender.Instance.Purchase(
            JsonUtil.GetString(payload, "goods", ""),
            JsonUtil.GetString(payload, "type"),
            purchase.ProductId,
            purchase.TransactionId,
            purchase.OrderId,
            purchase.PackageName,
            purchase.PurchaseToken,
            null);
    }
}
