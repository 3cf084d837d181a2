namespace VELKPurchaseConfirm;

/// <summary>An offer.</summary>
public sealed class PromotionPurchaseConfirm : NormalPurchaseConfirm;
