namespace VELKPurchaseConfirm;

/// <summary>A side game's purchase, with a confirming command and closing steps of its own.</summary>
public abstract class SpecialPurchaseConfirm : BasePurchaseConfirm
{
    protected override void OnRefused() =>
        PlatformHelper.GetPlatformHelper().Toast("Payment transaction failed! It will redo when restart.");
}
