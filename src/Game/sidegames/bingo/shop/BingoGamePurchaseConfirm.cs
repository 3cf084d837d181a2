using System.Collections;
using System.Text.Json.Nodes;
using VELKNet;
using VELKPS.bingogame;
using VELKPurchase;

namespace VELKPurchaseConfirm;

/// <summary>
/// A booster of the bingo shop. It is the player's with the reply, also when the shop is closed by then.
/// </summary>
public sealed class BingoGamePurchaseConfirm : SpecialPurchaseConfirm
{
    public override void PurchaseConfirm(string orderid) =>
        MessageSender.Instance.BingoConfirmPurchase(orderid, Response);

    protected override void OnRefused() => LumexDebug.LogError("Request BingoConfirmPurchase Error");

    protected override void UpdateData(PaymentCallback paymentCallback, JsonNode? data)
    {
        base.UpdateData(paymentCallback, data);
        BingoGameManager.Instance?.ApplyPurchase(paymentCallback.Purchase_type, data);
    }

    protected override IEnumerator Finished(PaymentCallback paymentCallback, JsonNode? receive_data)
    {
        yield return ShowPurchaseSuccessPop(paymentCallback);
        yield return ShopVipLevelUpPanel();
        yield return ShowLuckyStampPop();
        yield return ShowCards(paymentCallback);
        BingoShopScript.PurchaseSucceed();
        yield return Wait.While(() => BingoShopScript.Instance is not null);
    }
}
