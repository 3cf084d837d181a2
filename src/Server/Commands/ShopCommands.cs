using Rovav.Server.Accounts;
using Rovav.Server.Economy;
using Rovav.Server.Net;
using Rovav.Server.SideGames;

namespace Rovav.Server.Commands;

/// <summary>Purchases: the client has one verified, finishes it at the store, and then asks for its coins.</summary>
public static class ShopCommands
{
    public static IReadOnlyList<Shop.Product> Products { get; } =
    [
        .. Shop.Packages,
        // These aren't on sale any longer, but may have been paid for before.
        new("shopping", "coins_4.99", ItemId: 2, Dollars: 5, VipPoints: 50, Extra: .1f),
        new("promotion", "special_9.99", ItemId: 201, Dollars: 10, VipPoints: 150, Extra: 1),
        new("promotion", "mermaid_19.99", ItemId: 202, Dollars: 20, VipPoints: 300, Extra: 1.5f),
        new("promotion", "pearl_19.99", ItemId: 204, Dollars: 20, VipPoints: 280, Extra: 1.2f),
        new("promotion", "pearl_49.99", ItemId: 205, Dollars: 50, VipPoints: 800, Extra: 2.2f),
        .. Offers.Goods,
        .. SideGameSet.All.Games.SelectMany(game => game.Goods),
    ];

    public static Reply List(Call call) => Reply.Success(Shelves(call));

    /// <summary>What the shop sells.</summary>
    public static JsonObject Shelves(Call call)
    {
        var shelves = (JsonObject)DataFile.Section("shop_item_list").DeepClone();
        call.Options.SideGames.Stock(call, shelves);
        NamePoints(shelves["shop_items"]!, call);
        NamePoints(shelves["bonus_wheel"]!, call);
        return shelves;
    }

    /// <summary>The price list is the server's own; of what the client sends, only the names count.</summary>
    public static Reply Verify(Call call)
    {
        var orderId = call.Data.Text("orderID");
        var type = call.Data.Text("purchase_type");
        if (!string.IsNullOrEmpty(orderId) && string.IsNullOrEmpty(type))
        {
            // The client knows of nothing that was bought with it: a store that was answered twice has made two orders of
            // one purchase. It brings this one at each start until the client has finished it there.
            return Reply.Success(new JsonObject { ["orderid"] = orderId });
        }

        var product = Products.FirstOrDefault(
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

        return Reply.Success(Describe(Accept(call, orderId, product.Sell?.Invoke(call.Player) ?? product)));
    }

    /// <summary>Goods promise the VIP points that this player gets for them.</summary>
    public static void NamePoints(JsonNode items, Call call)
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
        var order = new Order(
            orderId,
            product.Type,
            product.Price,
            Shop.Coins(player, product),
            product.VipPoints * Vip.PointsFactor(player),
            IsCredited: product.HandOver is not null);
        player.Orders.Add(order);
        if (product.HandOver is { } handOver)
        {
            handOver(player);
            Vip.Gain(player, order.VipPoints);
        }

        return order;
    }

    public static Reply Confirm(Call call) => Credit(call, (_, _) => { });

    /// <summary>
    /// Credits the coins and VIP points of the request's order, once, if it is this command's to confirm.
    /// </summary>
    /// <param name="deliver">Gives what else the goods hold, and adds it to the reply's data.</param>
    public static Reply Credit(Call call, Action<Order, JsonObject> deliver)
    {
        var player = call.Player;
        var index = player.Orders.FindIndex(order => order.Id == call.Data.Text("orderid") && !order.IsCredited);
        // A price may have gone from the list since he paid it; any of its kind is confirmed alike.
        var product = index < 0
            ? null
            : Products.Where(product => product.Type == player.Orders[index].Type)
                .MaxBy(product => product.Price == player.Orders[index].Price);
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
        call.Options.SideGames.HearPurchase(call, product, order, data);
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
