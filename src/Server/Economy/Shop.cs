using Rovav.Server.Accounts;

namespace Rovav.Server.Economy;

/// <summary>How many coins a price brings.</summary>
public static class Shop
{
    /// <param name="Type">The kind of purchase that sells it.</param>
    /// <param name="Extra">The extra share of coins: 0.5 means half as much again.</param>
    public sealed record Product(string Type, string Sku, int ItemId, int Dollars, int VipPoints, float Extra)
    {
        /// <summary>The one command that credits its orders.</summary>
        public string Confirmation { get; init; } = "confirm_purchase";

        /// <summary>Its coins, where they aren't worked out as those of the shop's packages.</summary>
        public Func<Player, long>? Coins { get; init; }

        /// <summary>
        /// Notes that the player has paid for it, and returns what he gets, where that isn't always the same.
        /// </summary>
        public Func<Player, Product>? Sell { get; init; }

        /// <summary>Only goods whose confirmation shows a full stamp card may fill it.</summary>
        public bool GivesStamp { get; init; } = true;

        /// <summary>
        /// Gives the goods as soon as the purchase is verified, for those that the client never confirms.
        /// </summary>
        public Action<Player>? HandOver { get; init; }

        /// <summary>As the client writes it, such as "4.99".</summary>
        public string Price => Sku[(Sku.IndexOf('_') + 1)..];
    }

    /// <summary>The coins of a dollar grow with the price.</summary>
    private static readonly Dictionary<int, float> Discounts = new()
    {
        [3] = 1.0222223f, [5] = 1.0666667f, [10] = 1.1466666f, [20] = 1.36f, [30] = 1.4666667f, [50] = 1.7066667f,
        [100] = 1.8f,
    };

    public static IReadOnlyList<Product> Packages { get; } =
        [.. Shelf("shop_items").Select(item => Read("shopping", item!))];

    public static long Coins(Player player, Product product) => product.Coins?.Invoke(player) ?? product.Type switch
    {
        // In the client's steps, in single precision.
        "promotion" => (long)((product.Extra + 1) * product.Dollars * Levels.OneDollar(player) / 1000 * 1000),
        _ => PackageCoins(player, product),
    };

    /// <summary>What the shop gives for the price of something that was paid for when it was no longer on offer.</summary>
    public static Product PackageFor(Product lapsed) => Packages.First(package => package.Price == lapsed.Price);

    public static JsonArray Shelf(string name) => DataFile.Section("shop_item_list")[name]!.AsArray();

    public static Product Read(string type, JsonNode item) => new(
        type,
        (string)item["sku_id"]!,
        (int)item["item_id"]!,
        (int)item["dollar"]!,
        (int)item["vip_points"]!,
        (float?)item["extra"] ?? 0);

    /// <summary>The client shows the same amount and works it out in the same steps, in single precision.</summary>
    private static long PackageCoins(Player player, Product product)
    {
        var dollar = Discounts.GetValueOrDefault(product.Dollars, 1) * Levels.OneDollar(player);
        var coins = (float)((long)Math.Round((double)dollar) * product.Dollars);
        var whole = (long)Math.Round((double)(50 + (product.Extra + 1) * coins));
        return whole - whole % 1000;
    }
}
