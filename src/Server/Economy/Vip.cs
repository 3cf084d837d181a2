using Rovav.Server.Accounts;

namespace Rovav.Server.Economy;

/// <summary>The VIP levels, 0 to 7, which points from purchases and rewards lead through.</summary>
public static class Vip
{
    private static readonly int[] Points = [100, 500, 2_000, 8_000, 30_000, 100_000, 300_000];

    /// <summary>The points that lead from this level to the next.</summary>
    public static int PointsFor(int level) => Points[Math.Min(level, Points.Length - 1)];

    public static void Gain(Player player, int points)
    {
        player.VipPoints += points;
        while (player.VipLevel < Points.Length && player.VipPoints >= PointsFor(player.VipLevel))
        {
            player.VipPoints -= PointsFor(player.VipLevel);
            player.VipLevel++;
        }
    }
}
