/*
 * Sells through StoreDialog and keeps a list of unfinished purchases in Settings. An accepted
 * purchase is listed, then handed to the listener, and Complete strikes it off. Initialize must
 * come before Buy, which reports to the listener set there.
 */
using System.Text.Json;

namespace VELKPurchase;

/// <summary>The desktop's store: it asks like a real one, but nobody pays. Unfinished purchases are kept.</summary>
public sealed class TestStore : IStore
{
    private const string PendingKey = "test_store_pending";

    private IReadOnlyList<string> _products = [];
    private IStoreListener? _listener;

    private static List<StorePurchase> Pending
    {
        get => JsonSerializer.Deserialize<List<StorePurchase>>(Settings.GetString(PendingKey, "[]")!) ?? [];
        set => Settings.SetString(PendingKey, JsonSerializer.Serialize(value));
    }

    public void Initialize(IReadOnlyList<string> productIds, IStoreListener listener)
    {
        (_products, _listener) = (productIds, listener);
        listener.OnInitialized();
        // The list is read once, so the listener may call Complete during the loop: that stores a
        // new list and leaves this one alone.
        Pending.ForEach(listener.ProcessPurchase);
    }

    public bool Sells(string productId) => _products.Contains(productId);

    public void Buy(string productId) => StoreDialog.Show(productId, isBought =>
    {
        if (!isBought)
        {
            _listener!.OnPurchaseFailed(productId, PurchaseFailure.UserCancelled);
            return;
        }
        string order = "TEST-" + Guid.NewGuid().ToString("N");
        var purchase = new StorePurchase(productId, order, order, GameManager.PackName, Guid.NewGuid().ToString("N"));
        // Listed before the listener hears of it. Otherwise a Complete from within ProcessPurchase
        // would find nothing to remove.
        Pending = [.. Pending, purchase];
        Settings.Save();
        _listener!.ProcessPurchase(purchase);
    });

    public void Complete(StorePurchase purchase) =>
        Pending = [.. Pending.Where(pending => pending.OrderId != purchase.OrderId)];
}
