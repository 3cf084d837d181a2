namespace VELKPurchase;

/// <summary>
/// The store behind purchases. It takes the money, and brings a purchase again at each start until the game has
/// completed it.
/// </summary>
public interface IStore
{
    /// <summary>Tells the listener how that went, then about every purchase that is still unfinished.</summary>
    void Initialize(IReadOnlyList<string> productIds, IStoreListener listener);

    bool Sells(string productId);

    /// <summary>Asks the player in the store's own dialog.</summary>
    void Buy(string productId);

    void Complete(StorePurchase purchase);
}
