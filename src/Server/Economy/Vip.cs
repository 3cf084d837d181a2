using System.Text.Json.Nodes;
using Rovav.Server.Accounts;
using Rovav.Server.Commands;

namespace Rovav.Server.Economy;

/// <summary>
/// The VIP levels, 0 to 7, which points from purchases and rewards lead through. What they bring is read from the same
/// table that the client's club shows.
/// </summary>
public static class Vip
{
    public const int HighestLevel = 7;

    private const int DaysPerWeek = 7;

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

    public static int ShopBonusFactor(Player player) => Benefit(player, "store_gift", 1);

    public static float CheckInFactor(Player player) => 1 + Benefit(player, "checkin_bonus", 0f) / 100;

    /// <summary>The share that is added to the wheels' and the timing bonus's prizes.</summary>
    public static decimal BonusShare(Player player) => Benefit(player, "timing_bonus", 0m);

    /// <summary>The coins of the daily gift by tier, at the player's level.</summary>
    public static JsonArray DailyGifts(Player player) =>
        new([.. Configuration.Section("vip_config")["vip_daily_gift"]!.AsArray()
            .Select(coins => (JsonNode)((long)coins! * Levels.Inflation(player.Level)))]);

    /// <summary>
    /// Puts the gifts that are due into the inbox, and returns whether there were any. Those of days on which he didn't
    /// play aren't made up for.
    /// </summary>
    public static bool SendGifts(Player player)
    {
        var today = player.Time.Today;
        if (player.VipLevel == 0 || player.LastVipGift >= today)
        {
            return false;
        }

        player.LastVipGift = today;
        var daily = (long)DailyGifts(player)[player.VipLevel - 1]!;
        InboxCommands.Send(player, "DAILY VIP GIFT", daily, InboxMessage.VipGift);
        if (player.LastWeeklyVipGift.AddDays(DaysPerWeek) <= player.Time.CalendarDay)
        {
            player.LastWeeklyVipGift = player.Time.CalendarDay;
            var coins = (long)(Benefit(player, "weekly_gift", 0m) * Levels.OneDollar(player));
            InboxCommands.Send(player, "WEEKLY VIP GIFT", coins, InboxMessage.VipGift);
        }

        return true;
    }

    private static T Benefit<T>(Player player, string name, T withoutLevel) => player.VipLevel == 0
        ? withoutLevel
        : Configuration.Section("vip_config")[name]![player.VipLevel - 1]!.GetValue<T>();
}
