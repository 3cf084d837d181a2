using Rovav.Server.Commands;
using Rovav.Server.SideGames;

namespace Rovav.Server.Economy;

/// <summary>What a script may set of the club and the shop, whichever side games are switched on.</summary>
public static class ShopSettings
{
    private const int MostDays = 999;

    public static IEnumerable<(string Name, Action<Call, string> Set)> All =>
    [
        ("viplevel", (call, value) => call.Player.VipLevel = SettingText.Number(value, 0, Vip.HighestLevel)),
        ("vippoints", (call, value) =>
            call.Player.VipPoints = SettingText.Number(value, 0, Vip.PointsFor(call.Player.VipLevel) - 1)),
        ("checkins", (call, value) => SetCheckIns(call, SettingText.Number(value, 0, MostDays))),
        ("email", (call, value) => call.Player.Email = value),
        ("carddays", (call, value) => MonthCard.Of(call).DaysLeft = SettingText.Number(value, 0, MostDays)),
        ("cardtaken", (call, value) =>
            MonthCard.Of(call).LastCollect = SettingText.Number(value, 0, 1) == 1
                ? call.Today
                : default),
        ("wedge", (call, value) =>
            ShopWheel.Of(call).WishedWedge = SettingText.Number(value, 0, ShopWheel.Multipliers.Count - 1)),
        ("stamps", (call, value) => SetStamps(call, SettingText.Number(value, 0, StampCard.Places - 1))),
        ("unconfirmed", AddOrder),
    ];

    /// <summary>As if he had come on each of so many days up to yesterday.</summary>
    private static void SetCheckIns(Call call, int days)
    {
        var player = call.Player;
        (player.CheckIns, player.CycleDays, player.Milestone) = (days, days % RewardCommands.CycleLength, 0);
        player.LastCheckIn = player.Time.CalendarDay.AddDays(-1);
    }

    /// <summary>Sets the card as if so many purchases had each brought five dollars' worth of coins.</summary>
    private static void SetStamps(Call call, int count)
    {
        call.Player.StampsEnd = call.Now;
        for (var stamp = 0; stamp < count; stamp++)
        {
            StampCard.Add(call.Player, 5 * Levels.OneDollar(call.Player), call.Now);
        }
    }

    /// <summary>An order that was verified, but whose confirmation never came.</summary>
    private static void AddOrder(Call call, string type) => ShopCommands.Accept(
        call,
        FormattableString.Invariant($"unconfirmed-{call.Player.Orders.Count}"),
        Shop.Products.FirstOrDefault(product => product.Type == type)
            ?? throw new ArgumentException($"The store sells nothing of the type {type}."));
}
