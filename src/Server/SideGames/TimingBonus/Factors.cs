using Rovav.Server.Commands;
using Rovav.Server.Economy;

namespace Rovav.Server.SideGames.TimingBonus;

/// <summary>What raises every prize of the ladder.</summary>
/// <param name="VipShare">The share that the player's VIP level adds on top.</param>
public sealed record Factors(int Multiplier, decimal VipShare)
{
    public static Factors Of(Call call) => new(Ladder.Of(call).Multiplier.Tier(call), Vip.BonusShare(call.Player));

    /// <summary>The client shows the same amount and works it out in the same steps, in single precision.</summary>
    public static long Coins(Call call, JsonNode? dollars) => (long)((float)dollars! * Levels.PlainDollar(call.Player));

    public decimal Apply(decimal amount) => amount * Multiplier * (1 + VipShare);

    /// <summary>Pays a prize and writes the four amounts that the client's panels add up.</summary>
    public JsonObject Pay(Call call, long coins, JsonObject data)
    {
        var total = (long)Apply(coins);
        call.Player.Coins += total;
        data["coins"] = coins;
        data["multiplier"] = Multiplier;
        data["vip_bonus"] = total - coins * Multiplier;
        data["total_wins"] = total;
        return data;
    }
}
