using System.Collections;
using System.Text.Json.Nodes;
using VELKNet;
using VELKPurchase;
using VELKRovav;

namespace VELKPurchaseConfirm;

/// <summary>The pass finishes the machine with the reply, and then takes the player back to the map.</summary>
public sealed class QuestStagePassPurchaseConfirm : QuestPurchaseConfirm
{
    private const float LeaveSeconds = 1.3f;

    public override void PurchaseConfirm(string orderid) =>
        MessageSender.Instance.PurchaseQuestPassConfirm(orderid, Response);

    protected override void UpdateData(PaymentCallback paymentCallback, JsonNode? data)
    {
        base.UpdateData(paymentCallback, data);
        ZevurOvodaData.Instance.ParseSpinQuestData2List(data, 1);
        // No panel follows that would let the machine's reward fly.
        ZevurOvodaData.Instance.MachinePrize?.Screen = null;
        if (TopBarUIController.Instance is null)
        {
            // An order from before a restart is confirmed in the lobby, which has asked for the quest already.
            ZodurAroruRirirez.GetQuestInformation();
        }
    }

    protected override IEnumerator Finished(PaymentCallback paymentCallback)
    {
        yield return ShowPurchaseSuccessPop(paymentCallback, paymentCallback.QuestBoostsLeftSeconds, LeaveSeconds);
        ZodurAroruRirirez.ShowStagePassPurchaseSuccess();
    }
}
