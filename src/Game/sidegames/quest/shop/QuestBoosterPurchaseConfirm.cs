/*
 * Confirms a booster order with the server, then ends with the success popup, which is given the
 * booster's length in seconds: 20 * 60 = 1200.
 */
using System.Collections;
using VELKNet;
using VELKPurchase;

namespace VELKPurchaseConfirm;

/// <summary>Only the server knows of the booster afterwards.</summary>
public sealed class QuestBoosterPurchaseConfirm : QuestPurchaseConfirm
{
    public override void PurchaseConfirm(string orderid) =>
        MessageSender.Instance.PurchaseQuestBoostsConfirm(orderid, Response);

    protected override IEnumerator Finished(PaymentCallback paymentCallback) =>
        ShowPurchaseSuccessPop(paymentCallback, ZevurOvodaBooster.Minutes * 60);
}
