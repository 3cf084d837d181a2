namespace VELKPurchase;

/// <summary>The store's record of a purchase.</summary>
/// <param name="PurchaseToken">Proves the payment to the server; it belongs in no log.</param>
public sealed record StorePurchase(
    string ProductId, string OrderId, string TransactionId, string PackageName, string PurchaseToken);
