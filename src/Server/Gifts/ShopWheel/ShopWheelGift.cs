/*
 * Offers a wheel spin after a package purchase and pays that package multiplied by the wedge it
 * stops on. The spins are goods built from the shop items whose wheel is 1. HearPurchase handles
 * both orders: a "shopping" order sets or clears the offered price in the player's state, and a
 * spin order picks the wedge and pays. Sell decides whether a spin still counts as one, by that
 * same price.
 */
using Rovav.Server.Accounts;
using Rovav.Server.Commands;
using Rovav.Server.Economy;
using Rovav.Server.SideGames;

namespace Rovav.Server.Gifts.ShopWheel;

/// <summary>After a package with the wheel's mark, one spin is on offer: the same package again, multiplied.</summary>
public sealed class ShopWheelGift : SideGame
{
    public const string PurchaseType = "shopping_wheel";

    private static readonly int[] Multipliers =
        [.. DataFile.Section("shop_item_list")["shop_wheel_multipler"]!.AsArray().Select(wedge => (int)wedge!)];

    private static readonly Shop.Product[] Spins =
    [
        .. from item in Shop.Shelf("shop_items")
        where (int)item["wheel"]! == 1
        let spin = Shop.Read(PurchaseType, item)
        select spin with { Sell = player => Sell(player, spin) },
    ];

    public override IEnumerable<Shop.Product> Goods => Spins;

    public override IEnumerable<(string Name, Action<Call, string> Set)> Settings =>
    [
        ("wedge", (call, value) =>
            Of(call.Player).WishedWedge = SettingText.Number(value, 0, Multipliers.Length - 1)),
    ];

    public override void HearPurchase(Call call, Shop.Product product, Order order, JsonObject reply)
    {
        var state = Of(call.Player);
        if (order.Type == "shopping")
        {
            var hasWheel = Spins.Any(spin => spin.Price == order.Price);
            state.OfferedPrice = hasWheel ? order.Price : null;
            reply["open_wheel"] = hasWheel ? 1 : 0;
        }
        else if (order.Type == PurchaseType)
        {
            // A wished wedge serves one spin only; it is cleared next, so later spins are drawn
            // again.
            var wedge = state.WishedWedge ?? Draw(call.Random);
            state.WishedWedge = null;
            var coins = order.Coins * Multipliers[wedge];
            // Adds only what exceeds order.Coins, while the reply carries the full product: 1,000
            // coins at multiplier 3 add 2,000 here and report 3,000.
            call.Player.Coins += coins - order.Coins;
            reply["index"] = wedge;
            reply["coins"] = coins;
        }
    }

    private static ShopWheelState Of(Player player) => player.StateOf<ShopWheelState>();

    /// <summary>One that was paid for when it was no longer on offer brings the package of its price.</summary>
    private static Shop.Product Sell(Player player, Shop.Product spin)
    {
        if (Of(player).OfferedPrice != spin.Price)
        {
            return Shop.PackageFor(spin);
        }

        // Using up the offer makes a second purchase of this spin fall back to the plain package.
        Of(player).OfferedPrice = null;
        return spin;
    }

    /// <summary>A wedge that pays twice as much comes half as often.</summary>
    private static int Draw(Random random)
    {
        // Each wedge weighs 1 / multiplier. With multipliers 2 and 4 the sum is 0.75: a draw below
        // 0.5 stops at wedge 0, the rest at wedge 1. The loop's bound keeps rounding from running
        // past the last wedge.
        var drawn = random.NextDouble() * Multipliers.Sum(multiplier => 1.0 / multiplier);
        var wedge = 0;
        while (wedge < Multipliers.Length - 1 && (drawn -= 1.0 / Multipliers[wedge]) >= 0)
        {
            wedge++;
        }

        return wedge;
    }
}
