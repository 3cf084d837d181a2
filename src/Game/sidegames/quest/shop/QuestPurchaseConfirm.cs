using System.Text.Json.Nodes;
using VELKFunction.Shop;
using VELKPurchase;

namespace VELKPurchaseConfirm;

/// <summary>A purchase of the quest, which changes nothing in the shop and ends with the success popup alone.</summary>
public abstract class QuestPurchaseConfirm : NormalPurchaseConfirm
{
    protected override void OnRefused() => PlatformHelper.GetPlatformHelper().Toast(GetType().Name + " failed!");

    protected override void Credit(PaymentCallback payment, JsonNode? data)
    {
        LumexDebug.Log(GetType().Name + " Response");
        base.Credit(payment, data);
    }

    protected override void Refresh() => PlayerRefresh.FetchProfile();
}
