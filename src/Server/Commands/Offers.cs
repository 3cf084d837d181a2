using Rovav.Server.Accounts;
using Rovav.Server.Economy;
using Rovav.Server.Net;

namespace Rovav.Server.Commands;

/// <summary>Packages on special terms, with which the lobby may open.</summary>
public static class Offers
{
    /// <summary>For players who haven't bought anything. It is sold on its terms only once.</summary>
    private const string First = "FirstSpecialOffer";

    /// <summary>One that was taken isn't made again for so long.</summary>
    private static readonly TimeSpan Rest = TimeSpan.FromDays(7);

    public static IEnumerable<Shop.Product> Goods =>
        from offer in All
        from item in offer["sale_items"]!.AsArray()
        let product = Shop.Read("promotion", item!)
        select product with { Sell = player => Sell(player, product, (string?)offer["name"] == First) };

    private static JsonArray All => DataFile.Section("get_promotion_list")["promotions"]!.AsArray();

    public static Reply List(Call call) => Reply.Success(Describe(call));

    /// <summary>Players get to know the game first.</summary>
    public static JsonObject Describe(Call call)
    {
        var offers = new JsonArray([.. All
            .Where(offer => call.Options.HasOffers && call.Player.Spins > 0 && IsMade(call, offer!))
            .Select(offer => offer!.DeepClone())]);
        foreach (var offer in offers)
        {
            ShopCommands.NamePoints(offer!["sale_items"]!, call);
        }

        return new JsonObject { ["promotions"] = offers };
    }

    /// <summary>A choice of several packages always is, since only the player opens it.</summary>
    private static bool IsMade(Call call, JsonNode offer) => (string?)offer["name"] == First
        ? call.Player.Orders.Count == 0
        : offer["sale_items"]!.AsArray() is not [var only]
            || !call.Player.TakenOffers.TryGetValue((string)only!["sku_id"]!, out var taken)
            || call.Now - taken >= Rest;

    /// <summary>
    /// What an offer has shown the player holds, even if another purchase has ended it since. Paid for a second time,
    /// the first one gives what the shop gives for its price.
    /// </summary>
    private static Shop.Product Sell(Player player, Shop.Product product, bool isSoldOnce)
    {
        var isLapsed = isSoldOnce && player.TakenOffers.ContainsKey(product.Sku);
        player.TakenOffers[product.Sku] = player.Time.Now;
        if (!isLapsed)
        {
            return product;
        }

        var package = Shop.PackageFor(product);
        return product with { VipPoints = package.VipPoints, Coins = buyer => Shop.Coins(buyer, package) };
    }
}
