using System.Collections;
using VELKFunction.Shop.MultipleWheel;
using VELKPurchase;

namespace VELKPurchaseConfirm;

/// <summary>
/// A spin of the shop's wheel. Where the wheel is no longer open, the common popup shows what it has won.
/// </summary>
public sealed class ShoppingWheelPurchaseConfirm : NormalPurchaseConfirm
{
    public override void PurchaseConfirm(string orderid)
    {
        MultipleWheelDisplay.Instance?.StopSelling();
        base.PurchaseConfirm(orderid);
    }

    protected override IEnumerator Finished(PaymentCallback paymentCallback)
    {
        var wheel = MultipleWheelDisplay.HasWedge(paymentCallback.Multiple_index)
            ? MultipleWheelDisplay.Instance
            : null;
        if (wheel is null)
        {
            yield return ShowPurchaseSuccessPop(paymentCallback);
        }
        else
        {
            // The reply's coins fly, since a tier that this purchase has raised changes what the package is worth.
            Prize?.Screen = wheel;
        }
        yield return ShopVipLevelUpPanel();
        yield return ShowLuckyStampPop();
        yield return ShowCards(paymentCallback);
        wheel.OrNull()?.onBuySuccess(paymentCallback.Multiple_index);
        yield return Wait.While(() => wheel != null);
    }
}
