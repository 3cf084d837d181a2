namespace VELKPopup.Purchase;

/// <summary>The player has left the store's dialog.</summary>
public sealed class PurchaseCancelPop : BasePop
{
    public override void Close(Action<BasePop>? action = null) => RemoveLayer(now: true);

    protected override string GetOpenSound() => "";

    protected override void OnCreate()
    {
        OnClick("ok_btn", _ => Close());
        OnClick("retry_btn", _ => LumexDebug.LogError("retry_btn"));
    }

    // The game doesn't use what follows; the names are given.

    public static PurchaseCancelPop? OpenDisplay() =>
        OpenAndDisplay<PurchaseCancelPop>("prefabs/purchase/fab_purchase_cancel_pop");
}
