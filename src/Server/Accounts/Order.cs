namespace Rovav.Server.Accounts;

/// <summary>A purchase that was verified. Its coins come when the client confirms it.</summary>
public sealed record Order(string Id, string Type, string Price, long Coins, int VipPoints, bool IsCredited = false);
