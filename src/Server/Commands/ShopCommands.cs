using System.Text.Json.Nodes;
using Rovav.Server.Accounts;
using Rovav.Server.Economy;
using Rovav.Server.Net;
using Rovav.Server.SideGames.Collection;

namespace Rovav.Server.Commands;

/// <summary>Purchases: the client has one verified, finishes it at the store, and then asks for its coins.</summary>
public static class ShopCommands
{
    public static Reply List(Call call) => Reply.Success(Shelves(call));

    /// <summary>What the shop sells, with the state of the player's month card.</summary>
    public static JsonObject Shelves(Call call)
    {
        var shelves = CardGifts.Section(call, "shop_item_list");
        MonthCard.Of(call).AddTo(shelves["month_vip"]!, call.Today);
        NamePoints(shelves["shop_items"]!, call);
        NamePoints(shelves["bonus_wheel"]!, call);
        return shelves;
    }

    public static Reply Promotions(Call call) => Reply.Success(Offers(call));

    /// <summary>Players get to know the game first.</summary>
    public static JsonObject Offers(Call call)
    {
        var all = Configuration.Section("get_promotion_list")["promotions"]!.AsArray();
        var offers = new JsonArray([.. all
            .Where(offer => call.Options.HasOffers && call.Player.Spins > 0
                && Shop.IsOffered(call.Player, offer!, call.Now))
            .Select(offer => offer!.DeepClone())]);
        foreach (var offer in offers)
        {
            NamePoints(offer!["sale_items"]!, call);
        }

        return new JsonObject { ["promotions"] = offers };
    }

    /// <summary>The price list is the server's own; of what the client sends, only the names count.</summary>
    public static Reply Verify(Call call)
    {
        var orderId = call.Data.Text("orderID");
        var type = call.Data.Text("purchase_type");
        var product = Shop.Products.FirstOrDefault(
            product => product.Type == type && product.Sku == call.Data.Text("productID"));
        if (string.IsNullOrEmpty(orderId) || string.IsNullOrEmpty(call.Data.Text("purchaseToken")) || product is null)
        {
            return Reply.Refusal(ReplyCode.Logical, "The purchase could not be verified.");
        }

        // A store reports an unfinished purchase again at each start.
        if (call.Player.Orders.Find(order => order.Id == orderId) is { } known)
        {
            var reply = Describe(known);
            if (known.IsCredited && product.HandOver is null)
            {
                // Without a type the client has nothing left to confirm, and only finishes it at the store.
                reply.Remove("purchase_type");
            }

            return Reply.Success(reply);
        }

        if (product.Type == ShopWheel.PurchaseType && !ShopWheel.Of(call).TakeOffer(product))
        {
            product = Shop.PackageFor(product);
        }

        return Reply.Success(Describe(Accept(call, orderId, product)));
    }

    /// <summary>Goods promise the VIP points that this player gets for them.</summary>
    private static void NamePoints(JsonNode items, Call call)
    {
        foreach (var item in items.AsArray())
        {
            item!["vip_points"] = (int)item["vip_points"]! * Vip.PointsFactor(call.Player);
        }
    }

    /// <summary>
    /// Books an order that was paid for. Goods that the client doesn't confirm are handed over at once.
    /// </summary>
    public static Order Accept(Call call, string orderId, Shop.Product product)
    {
        var player = call.Player;
        product = Shop.TermsFor(player, product);
        var order = new Order(
            orderId,
            product.Type,
            product.Price,
            Shop.Coins(player, product),
            product.VipPoints * Vip.PointsFactor(player),
            IsCredited: product.HandOver is not null);
        player.Orders.Add(order);
        if (product.Type == "promotion")
        {
            player.TakenOffers[product.Sku] = call.Now;
        }

        if (product.Type == "pig")
        {
            // What it holds belongs to this order now, whenever that is confirmed.
            player.PigDollars = 0;
        }

        if (product.HandOver is { } handOver)
        {
            handOver(call);
            Vip.Gain(player, order.VipPoints);
        }

        return order;
    }

    public static Reply Confirm(Call call) => Credit(call, (order, data) =>
    {
        ShopWheel.Of(call).Confirm(call, order, data);
        CardGifts.Deliver(call, order, data);
    });

    /// <summary>
    /// Credits the coins and VIP points of the request's order, once, if it is this command's to confirm.
    /// </summary>
    /// <param name="deliver">Gives what else the goods hold, and adds it to the reply's data.</param>
    public static Reply Credit(Call call, Action<Order, JsonObject> deliver)
    {
        var player = call.Player;
        var index = player.Orders.FindIndex(order => order.Id == call.Data.Text("orderid") && !order.IsCredited);
        var product = index < 0
            ? null
            : Shop.Products.FirstOrDefault(product => product.Type == player.Orders[index].Type);
        if (product?.Confirmation != call.Request.Command)
        {
            return Reply.Refusal(ReplyCode.Logical, "There is no such purchase to confirm.");
        }

        var order = player.Orders[index];
        player.Orders[index] = order with { IsCredited = true };
        player.Coins += order.Coins;
        Vip.Gain(player, order.VipPoints);
        var data = Describe(order);
        data["coins"] = order.Coins;
        data["added_vip_points"] = order.VipPoints;
        data["level"] = player.Level;
        data["vip_level"] = player.VipLevel;
        data["spintimes"] = player.Spins;
        data["inflation_info"] = Levels.InflationInfo(player);
        data["luck_stamp"] = product.GivesStamp
            ? StampCard.Add(player, order.Coins, call.Now)
            : StampCard.Describe(player, call.Now);
        deliver(order, data);
        return Reply.Success(data);
    }

    public static JsonObject Describe(Order order) => new()
    {
        ["orderid"] = order.Id,
        ["purchase_type"] = order.Type,
        ["price"] = order.Price,
    };
}
