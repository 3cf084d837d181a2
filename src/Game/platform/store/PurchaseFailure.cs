/*
 * Names the reasons a store can give to IStoreListener.OnPurchaseFailed.
 */
namespace VELKPurchase;

public enum PurchaseFailure
{
    PurchasingUnavailable,
    ExistingPurchasePending,
    ProductUnavailable,
    SignatureInvalid,
    UserCancelled,
    PaymentDeclined,
    DuplicateTransaction,
    Unknown,
}
