namespace Rovav.Server.SideGames.TimingBonus;

/// <summary>
/// The factors of the free wheel that the paid one builds on. They hold even if they change before the purchase.
/// </summary>
public sealed record WheelOffer(Factors Factors, int Multi)
{
    private const int MostBoost = 5;

    /// <summary>
    /// What multiplier and boost make together at most. With more, the wheel would beat the shop's best value.
    /// </summary>
    private const int MostTogether = 8;

    /// <summary>The paid wheel's prizes are so many times the free wheel's.</summary>
    public int Boost { get; init; } = MostBoost;

    /// <summary>Null where the multiplier is so high already that nothing is left to raise.</summary>
    public static WheelOffer? For(Factors factors, int multi) =>
        Math.Min(MostBoost, MostTogether / factors.Multiplier) is > 1 and var boost
            ? new(factors, multi) { Boost = boost }
            : null;

    public JsonObject AddTo(JsonObject data)
    {
        data["fravo_multiplier"] = Factors.Multiplier;
        data["vip_multiplier"] = 1 + Factors.VipShare;
        data["init_multiplier"] = Multi;
        data["wheel_multiplier"] = Boost;
        data["last_multiplier"] = Factors.Apply(Multi * Boost);
        return data;
    }
}
