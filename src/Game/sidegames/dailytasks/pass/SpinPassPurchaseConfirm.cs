/*
 * Completes the purchase of the pass: it confirms the order through the mission's own message,
 * marks the pass as paid in the model and brings the open page up to date.
 */
using System.Collections;
using System.Text.Json.Nodes;
using VELKNet;
using VELKPS.dailytasks;
using VELKPurchase;

namespace VELKPurchaseConfirm;

/// <summary>The season pass. It brings neither coins nor points, so there is nothing to credit or to fetch.</summary>
public sealed class SpinPassPurchaseConfirm : SpecialPurchaseConfirm
{
    public override void PurchaseConfirm(string orderid) =>
        MessageSender.Instance.PurchaseConfirm_Mission(orderid, Response);

    protected override void Credit(PaymentCallback payment, JsonNode? data)
    {
    }

    /// <summary>
    /// Cells built from now on read this mark and start unlocked; those already on the page keep
    /// their own lock until they are told.
    /// </summary>
    protected override void UpdateData(PaymentCallback paymentCallback, JsonNode? data) =>
        DailyTaskManager.Instance?._dailyMissionData?.spin_pass.is_paid = 1;

    protected override void Refresh()
    {
    }

    protected override IEnumerator Finished(PaymentCallback paymentCallback, JsonNode? receive_data)
    {
        SpinPassPaidPage.Instance?.Close();
        // The paid page has to be gone before the pass page is told of the success, or it would
        // still cover what happens there.
        yield return Wait.While(() => SpinPassPaidPage.Instance is not null);
        DailyTaskUIManager.Instance?.OnPaidSucceed();
        yield return null;
    }
}
