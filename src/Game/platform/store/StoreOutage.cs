namespace VELKPurchase;

/// <summary>Why nothing can be bought.</summary>
public enum StoreOutage
{
    PurchasingUnavailable,
    NoProductsAvailable,
    AppNotKnown,
}
