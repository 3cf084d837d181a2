using System.Text.Json.Nodes;
using Rovav.Server.Accounts;
using Rovav.Server.Commands;

namespace Rovav.Server.Economy;

/// <summary>After a package with the wheel's mark, one spin is on offer: the same package again, multiplied.</summary>
public sealed class ShopWheel : IPlayerState
{
    public static string Key => "shopwheel";

    public const string PurchaseType = "shopping_wheel";

    public static IReadOnlyList<int> Multipliers { get; } =
        [.. Configuration.Section("shop_item_list")["shop_wheel_multipler"]!.AsArray().Select(wedge => (int)wedge!)];

    /// <summary>The price of the spin on offer. It holds until it is bought, or until another package is.</summary>
    public string? OfferedPrice { get; set; }

    /// <summary>Where a script wants the next spin to stop.</summary>
    public int? WishedWedge { get; set; }

    public static ShopWheel Of(Call call) => call.Player.StateOf<ShopWheel>();

    /// <returns>Whether this spin was on offer. It isn't any longer then.</returns>
    public bool TakeOffer(Shop.Product spin)
    {
        if (OfferedPrice != spin.Price)
        {
            return false;
        }

        OfferedPrice = null;
        return true;
    }

    /// <summary>Does the wheel's part in an order that has just been credited.</summary>
    public void Confirm(Call call, Order order, JsonObject data)
    {
        if (order.Type == "shopping")
        {
            var hasWheel = Shop.Products.Any(product => product.Type == PurchaseType && product.Price == order.Price);
            OfferedPrice = hasWheel ? order.Price : null;
            data["open_wheel"] = hasWheel ? 1 : 0;
        }
        else if (order.Type == PurchaseType)
        {
            var wedge = WishedWedge ?? Draw(call.Random);
            WishedWedge = null;
            var coins = order.Coins * Multipliers[wedge];
            call.Player.Coins += coins - order.Coins;
            data["index"] = wedge;
            data["coins"] = coins;
        }
    }

    /// <summary>A wedge that pays twice as much comes half as often.</summary>
    private static int Draw(Random random)
    {
        var drawn = random.NextDouble() * Multipliers.Sum(multiplier => 1.0 / multiplier);
        var wedge = 0;
        while (wedge < Multipliers.Count - 1 && (drawn -= 1.0 / Multipliers[wedge]) >= 0)
        {
            wedge++;
        }

        return wedge;
    }
}
