namespace VELKPurchaseConfirm;

/// <summary>Coins of the shop.</summary>
public sealed class ShoppingPurchaseConfirm : NormalPurchaseConfirm;
