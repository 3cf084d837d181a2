using System.Text.Json.Nodes;

namespace Rovav.Server.SideGames.TimingBonus;

/// <summary>
/// The factors of the free wheel that the paid one builds on. They hold even if they change before the purchase.
/// </summary>
public sealed record WheelOffer(Factors Factors, int Multi)
{
    /// <summary>The paid wheel's prizes are so many times the free wheel's.</summary>
    public const int Boost = 5;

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
