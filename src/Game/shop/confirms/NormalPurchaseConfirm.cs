/*
 * Sends the order to the server and, once the base class has credited the reply, plays the closing
 * popups one after another. Subclasses override the one-argument Finished to add steps around
 * these, or ShowMultipleWheel to put a wheel before the cards.
 */
using System.Collections;
using System.Text.Json.Nodes;
using VELKNet;
using VELKPurchase;
using VELKRovav;

namespace VELKPurchaseConfirm;

/// <summary>A purchase of coins and VIP points, which ends in the common popups.</summary>
public abstract class NormalPurchaseConfirm : BasePurchaseConfirm
{
    public override void PurchaseConfirm(string orderid) => MessageSender.Instance.PurchaseConfirm(orderid, Response);

    protected sealed override IEnumerator Finished(PaymentCallback paymentCallback, JsonNode? receive_data) =>
        Finished(paymentCallback);

    protected virtual IEnumerator Finished(PaymentCallback paymentCallback)
    {
        // With any other index this popup is skipped, though Credit has already booked the coins.
        if (paymentCallback.Multiple_index == -1)
        {
            yield return ShowPurchaseSuccessPop(paymentCallback);
        }
        yield return ShopVipLevelUpPanel();
        yield return ShowLuckyStampPop();
        yield return ShowMultipleWheel(paymentCallback);
        yield return ShowCards(paymentCallback);
        OpenMachine.SetPopupState(false);
    }

    /// <summary>Only the shop's packages lead to its wheel.</summary>
    protected virtual IEnumerator ShowMultipleWheel(PaymentCallback paymentCallback)
    {
        yield break;
    }
}
