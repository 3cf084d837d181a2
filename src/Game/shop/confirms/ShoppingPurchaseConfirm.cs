using System.Collections;
using Rovav.Engine;
using VELKFunction.Shop;
using VELKPurchase;

namespace VELKPurchaseConfirm;

/// <summary>Coins of the shop, which closes for the popups.</summary>
public sealed class ShoppingPurchaseConfirm : NormalPurchaseConfirm
{
    protected override IEnumerator Finished(PaymentCallback paymentCallback)
    {
        Scenes.FindComponent<NewShopView>()?.GameObject.Parent!.Destroy();
        return base.Finished(paymentCallback);
    }
}
