using System.Collections;
using VELKFunction.Shop;
using VELKFunction.Shop.MultipleWheel;
using VELKModel;
using VELKPurchase;

namespace VELKPurchaseConfirm;

/// <summary>Coins of the shop, which closes for the popups. The multiplier wheel may follow them.</summary>
public sealed class ShoppingPurchaseConfirm : NormalPurchaseConfirm
{
    protected override IEnumerator Finished(PaymentCallback paymentCallback)
    {
        NewShopView.ClosePanel();
        if (MultipleWheelDisplay.Instance is { } wheel)
        {
            // Its spin was paid for twice: it shows the first, and the second has brought this package.
            wheel.StopSelling();
            yield return Wait.While(() => wheel != null);
        }
        yield return base.Finished(paymentCallback);
    }

    protected override IEnumerator ShowMultipleWheel(PaymentCallback paymentCallback)
    {
        int index = MultipleWheelData.GetInstance().GetWheelMultipleItems().ToList()
            .FindIndex(goods => goods.Price == paymentCallback.Price);
        if (index >= 0 && paymentCallback is { Open_Wheel: 1, Multiple_index: -1 }
            && GameConf.IsShowShopWheel && !DynamicAdaptation.IsVertical())
        {
            yield return Wait.Seconds(.3f);
            yield return MultipleWheelDisplay.Show(index);
        }
    }
}
