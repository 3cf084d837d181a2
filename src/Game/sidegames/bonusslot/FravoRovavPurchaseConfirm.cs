/*
 * Sends the order of a bought slot spin to the server and passes the answer to the paid slot's
 * controller. That controller is null while the panel is gone or still shows the free slot, and
 * HandOver then does nothing.
 */
using System.Collections;
using System.Text.Json.Nodes;
using VELKNet;
using VELKPS.fravoslots;
using VELKPS.timingbonus;

namespace VELKPurchaseConfirm;

public sealed class FravoRovavPurchaseConfirm : PaidSpinConfirm
{
    protected override Component? Screen => TimingBonusRovavPanel.Instance?.payUIController;

    public override void PurchaseConfirm(string orderid) =>
        MessageSender.Instance.CollectFravoPaidRovav(orderid, Response);

    protected override void OnRefused()
    {
        TimeBonusController.Refresh();
        // A refusal destroys the panel outright, without the closing animation that its Close
        // would play.
        TimingBonusRovavPanel.Instance?.GameObject.Destroy();
        LumexDebug.LogError("Request CollectFravoRovav Error");
    }

    protected override IEnumerator? Open() => FravoRovavManager.Instance?.OpenBought();

    protected override void HandOver(JsonNode? data) =>
        TimingBonusRovavPanel.Instance?.payUIController?.PurchaseSucceed(data);
}
