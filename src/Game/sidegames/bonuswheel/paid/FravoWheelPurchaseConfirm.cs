/*
 * Confirms a bought paid spin with the server, puts the confirmed terms into the shared goods, and
 * hands the answer to the open paid wheel.
 */
using System.Collections;
using System.Text.Json.Nodes;
using VELKNet;
using VELKPS.fravowheel;
using VELKPurchase;

namespace VELKPurchaseConfirm;

public sealed class FravoWheelPurchaseConfirm : PaidSpinConfirm
{
    protected override Component? Screen => PayWheelPanelController.Instance;

    /// <summary>
    /// Without a jackpot bar, 0 is sent.
    /// </summary>
    public override void PurchaseConfirm(string orderid) => MessageSender.Instance.CollectFravoPaidWheel(
        orderid, FravoWheelJackpotUIController.Instance?.GetJackpotValue() ?? 0, Response);

    protected override void OnRefused()
    {
        // Closes the stage of a wheel that has its own; the wheel that follows the free one
        // ignores it and stays.
        PayWheelPanelController.Instance?.ErrorClose();
        base.OnRefused();
    }

    protected override void UpdateData(PaymentCallback paymentCallback, JsonNode? data)
    {
        base.UpdateData(paymentCallback, data);
        FravoWheelGoods.GetInstance().UpdataWheelGoods(data);
    }

    protected override IEnumerator? Open() => FravoWheelManager.Instance?.OpenBought();

    protected override void HandOver(JsonNode? data) => PayWheelPanelController.Instance?.SetData(data);
}
