using System.Text.Json.Nodes;
using Rovav.Server.Accounts;
using Rovav.Server.Commands;
using Rovav.Server.SideGames;

namespace Rovav.Server.Economy;

/// <summary>What can be bought, and how many coins it brings.</summary>
public static class Shop
{
    /// <summary>The offer for players who haven't bought anything.</summary>
    private const string FirstOffer = "FirstSpecialOffer";

    /// <summary>An offer that was taken isn't made again for so long.</summary>
    private static readonly TimeSpan OfferRest = TimeSpan.FromDays(7);

    /// <param name="Type">The kind of purchase that sells it.</param>
    /// <param name="Extra">The extra share of coins: 0.5 means half as much again.</param>
    public sealed record Product(string Type, string Sku, int ItemId, int Dollars, int VipPoints, float Extra)
    {
        /// <summary>The one command that credits its orders.</summary>
        public string Confirmation { get; init; } = "confirm_purchase";

        /// <summary>Its coins, where they aren't worked out as those of the shop's packages.</summary>
        public Func<Player, long>? Coins { get; init; }

        /// <summary>Sold at its terms only once.</summary>
        public bool IsSoldOnce { get; init; }

        /// <summary>Only goods whose confirmation shows a full stamp card may fill it.</summary>
        public bool GivesStamp { get; init; } = true;

        /// <summary>
        /// Gives the goods as soon as the purchase is verified, for those that the client never confirms.
        /// </summary>
        public Action<Call>? HandOver { get; init; }

        /// <summary>As the client writes it, such as "4.99".</summary>
        public string Price => Sku[(Sku.IndexOf('_') + 1)..];
    }

    /// <summary>The coins of a dollar grow with the price.</summary>
    private static readonly Dictionary<int, float> Discounts = new()
    {
        [3] = 1.0222223f, [5] = 1.0666667f, [10] = 1.1466666f, [20] = 1.36f, [30] = 1.4666667f, [50] = 1.7066667f,
        [100] = 1.8f,
    };

    public static IReadOnlyList<Product> Products { get; } =
    [
        .. Shelf("shop_items").Select(item => Read("shopping", item!)),
        // These aren't on sale any longer, but may have been paid for before.
        new("shopping", "coins_4.99", ItemId: 2, Dollars: 5, VipPoints: 50, Extra: .1f),
        new("promotion", "special_9.99", ItemId: 201, Dollars: 10, VipPoints: 150, Extra: 1),
        new("promotion", "mermaid_19.99", ItemId: 202, Dollars: 20, VipPoints: 300, Extra: 1.5f),
        new("promotion", "pearl_19.99", ItemId: 204, Dollars: 20, VipPoints: 280, Extra: 1.2f),
        new("promotion", "pearl_49.99", ItemId: 205, Dollars: 50, VipPoints: 800, Extra: 2.2f),
        .. Shelf("shop_items").Where(item => (int)item!["wheel"]! == 1)
            .Select(item => Read(ShopWheel.PurchaseType, item!)),
        .. Shelf("bonus_wheel").Select(item =>
            Read("wheel", item!) with { Coins = _ => 0, HandOver = call => call.Player.PaidWheels++ }),
        MonthCard.Product,
        .. Configuration.Section("get_promotion_list")["promotions"]!.AsArray()
            .SelectMany(promotion => promotion!["sale_items"]!.AsArray().Select(item =>
                Read("promotion", item!) with { IsSoldOnce = (string?)promotion["name"] == FirstOffer })),
        Read("pig", Configuration.Section("game_config")["pig_config"]!),
        .. SideGameSet.All.Games.SelectMany(game => game.Goods),
    ];

    public static long Coins(Player player, Product product) => product.Coins?.Invoke(player) ?? product.Type switch
    {
        "pig" => (long)Math.Round(PigWorth(player, product.Dollars) * Levels.OneDollar(player)),
        // In the client's steps, in single precision.
        "promotion" => (long)((product.Extra + 1) * product.Dollars * Levels.OneDollar(player) / 1000 * 1000),
        _ => PackageCoins(player, product),
    };

    /// <summary>
    /// Whether the offer is made to this player. A choice of several packages always is, since only he opens it.
    /// </summary>
    public static bool IsOffered(Player player, JsonNode offer, DateTimeOffset now) =>
        (string?)offer["name"] == FirstOffer
            ? player.Orders.Count == 0
            : offer["sale_items"]!.AsArray() is not [var only]
                || !player.TakenOffers.TryGetValue((string)only!["sku_id"]!, out var taken)
                || now - taken >= OfferRest;

    /// <summary>
    /// The terms on which this player buys it. What an offer has shown him holds, even if another purchase has ended it
    /// since. Paid for a second time, it gives what the shop gives for its price.
    /// </summary>
    public static Product TermsFor(Player player, Product product)
    {
        if (!product.IsSoldOnce || !player.TakenOffers.ContainsKey(product.Sku))
        {
            return product;
        }

        var package = PackageFor(product);
        return product with { VipPoints = package.VipPoints, Coins = buyer => PackageCoins(buyer, package) };
    }

    /// <summary>What the shop gives for the price of something that was paid for when it was no longer on offer.</summary>
    public static Product PackageFor(Product lapsed) =>
        Products.First(product => product.Type == "shopping" && product.Price == lapsed.Price);

    /// <summary>One hundredth of each bet goes into the piggy bank.</summary>
    public static void FeedPig(Player player, long bet) =>
        player.PigDollars += 0.01 * bet / Levels.OneDollar(player);

    /// <summary>
    /// What the piggy bank holds, in dollars: it starts at its price's worth and holds ten times that at most.
    /// </summary>
    public static double PigWorth(Player player, int price) => Math.Min(price + player.PigDollars, 10 * price);

    /// <summary>The client shows the same amount and works it out in the same steps, in single precision.</summary>
    private static long PackageCoins(Player player, Product product)
    {
        var dollar = Discounts.GetValueOrDefault(product.Dollars, 1) * Levels.OneDollar(player);
        var coins = (float)((long)Math.Round((double)dollar) * product.Dollars);
        var whole = (long)Math.Round((double)(50 + (product.Extra + 1) * coins));
        return whole - whole % 1000;
    }

    private static JsonArray Shelf(string name) => Configuration.Section("shop_item_list")[name]!.AsArray();

    private static Product Read(string type, JsonNode item) => new(
        type,
        (string)item["sku_id"]!,
        (int)item["item_id"]!,
        (int)item["dollar"]!,
        (int)item["vip_points"]!,
        (float?)item["extra"] ?? 0);
}
