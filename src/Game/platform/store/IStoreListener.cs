namespace VELKPurchase;

/// <summary>Hears from the store, on the main thread.</summary>
public interface IStoreListener
{
    void OnInitialized();

    void OnInitializeFailed(StoreOutage reason);

    /// <summary>Paid for, now or earlier. It stays unfinished until it is completed.</summary>
    void ProcessPurchase(StorePurchase purchase);

    void OnPurchaseFailed(string productId, PurchaseFailure reason);
}
