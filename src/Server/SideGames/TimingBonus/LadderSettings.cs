using System.Globalization;
using Rovav.Server.Accounts;
using Rovav.Server.Commands;
using Rovav.Server.Economy;

namespace Rovav.Server.SideGames.TimingBonus;

/// <summary>What a script may set.</summary>
public static class LadderSettings
{
    private const int Most = 1_000_000;
    private const int HighestVipLevel = 7;

    public static IEnumerable<(string Name, Action<Call, string> Set)> All =>
    [
        ("silver", (call, value) => Ladder.Of(call).SilverReady = call.Now.AddSeconds(SettingText.Number(value, 0, Most))),
        ("gold", (call, value) => Ladder.Of(call).GoldReady = call.Now.AddSeconds(SettingText.Number(value, 0, Most))),
        ("multiplier", (call, value) =>
            Ladder.Of(call).Multiplier.Set(call, SettingText.Number<decimal>(value, 1, Multiplier.Most))),
        ("viplevel", (call, value) => call.Player.VipLevel = SettingText.Number(value, 0, HighestVipLevel)),
        ("goldcount", (call, value) => Ladder.Of(call).GoldCount = SettingText.Number(value, 0, Most)),
        ("wheelcount", (call, value) => Ladder.Of(call).WheelCount = SettingText.Number(value, 0, Most)),
        ("rewardwheel", (call, value) => BonusWheel.Grant(call, "reward_wheel", SettingText.Number(value, 1, 100), [])),
        ("wedge", (call, value) => Ladder.Of(call).WishedWedge = SettingText.Number(value, 0, BonusWheel.Wedges - 1)),
        ("paidoffer", (call, value) => Ladder.Of(call).WishesOffer = SettingText.Number(value, 0, 1) == 1),
        ("line", (call, value) => Ladder.Of(call).WishedLine = SettingText.Number(value, 0, BonusSlot.LineCount - 1)),
        ("unconfirmed", AddOrder),
    ];

    /// <summary>An order that was verified, but whose confirmation never came.</summary>
    private static void AddOrder(Call call, string type)
    {
        var product = Shop.Products.FirstOrDefault(product => product.Type == type)
            ?? throw new ArgumentException($"The store sells nothing of the type {type}.");
        var id = string.Create(CultureInfo.InvariantCulture, $"unconfirmed-{call.Player.Orders.Count}");
        call.Player.Orders.Add(
            new Order(id, type, product.Sku.Split('_')[1], Shop.Coins(call.Player, product), product.VipPoints));
    }
}
