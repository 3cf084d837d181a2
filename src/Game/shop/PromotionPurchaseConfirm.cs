/*
 * Closes the open offer and reports the sale to ProductPromotion before the normal confirmation
 * finishes; without an open offer only the normal ending runs.
 */
using System.Collections;
using VELKPurchase;
using VELKRovav.Lobby.Promotions;

namespace VELKPurchaseConfirm;

/// <summary>An offer, which closes when it has been bought.</summary>
public sealed class PromotionPurchaseConfirm : NormalPurchaseConfirm
{
    /// <summary>
    /// Not an iterator itself, so the offer closes as soon as this is called, before the returned
    /// routine takes its first step.
    /// </summary>
    protected override IEnumerator Finished(PaymentCallback paymentCallback)
    {
        if (BasePromotionController.Instance is { } offer)
        {
            offer.OnCloseButtonClick();
            ProductPromotion.GetInstance().BuyScussed();
        }
        return base.Finished(paymentCallback);
    }
}
