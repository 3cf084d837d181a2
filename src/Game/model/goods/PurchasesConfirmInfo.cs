namespace VELKMod;

/// <summary>A store order that the server hasn't confirmed yet.</summary>
public sealed record PurchasesConfirmInfo(string? orderId, string? purchase_type);
