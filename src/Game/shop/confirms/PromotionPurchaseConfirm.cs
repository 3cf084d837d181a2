using System.Collections;
using VELKPurchase;
using VELKRovav.Lobby.Promotions;

namespace VELKPurchaseConfirm;

/// <summary>An offer, which closes when it has been bought.</summary>
public sealed class PromotionPurchaseConfirm : NormalPurchaseConfirm
{
    protected override IEnumerator Finished(PaymentCallback paymentCallback)
    {
        try
        {
            if (BasePromotionController.Instance is { } offer)
            {
                offer.OnCloseButtonClick();
                ProductPromotion.GetInstance().BuyScussed();
            }
        }
        catch (Exception error)
        {
            // The coins are credited, so the player must see them anyway.
            LumexDebug.LogException(error);
        }
        return base.Finished(paymentCallback);
    }
}
