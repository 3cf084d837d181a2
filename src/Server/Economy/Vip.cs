using Rovav.Server.Accounts;

namespace Rovav.Server.Economy;

/// <summary>
/// The VIP levels, 0 to 7, which points from purchases and rewards lead through. What they bring is read from the same
/// table that the client's club shows.
/// </summary>
public static class Vip
{
    public const int HighestLevel = 7;

    private static readonly int[] Points = [100, 500, 2_000, 8_000, 30_000, 100_000, 300_000];

    /// <summary>The points that lead from this level to the next.</summary>
    public static int PointsFor(int level) => Points[Math.Min(level, Points.Length - 1)];

    public static void Gain(Player player, int points)
    {
        player.VipPoints += points;
        while (player.VipLevel < HighestLevel && player.VipPoints >= PointsFor(player.VipLevel))
        {
            player.VipPoints -= PointsFor(player.VipLevel);
            player.VipLevel++;
        }
    }

    /// <summary>Multiplies the coins that a dollar is worth.</summary>
    public static float CoinFactor(Player player) => Benefit(player, "coin_deals", 1f);

    /// <summary>Multiplies the VIP points of a purchase.</summary>
    public static int PointsFactor(Player player) => Benefit(player, "vip_points", 1);

    /// <summary>The share that is added to the wheels' and the timing bonus's prizes.</summary>
    public static decimal BonusShare(Player player) => Benefit(player, "timing_bonus", 0m);

    /// <param name="name">A member of the table.</param>
    public static T Benefit<T>(Player player, string name, T withoutLevel) => player.VipLevel == 0
        ? withoutLevel
        : DataFile.Section("vip_config")[name]![player.VipLevel - 1]!.GetValue<T>();
}
