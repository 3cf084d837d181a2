using Rovav.Server.Accounts;
using Rovav.Server.Commands;
using Rovav.Server.Gifts.ShopWheel;

namespace Rovav.Server.SideGames.Collection;

/// <summary>
/// The packs that come with the shop's packages and the check-in. They are promised only to who can get them.
/// </summary>
public static class CardGifts
{
    private const string Ordinary = "min_star_cards";
    private const string Top = "min_top_cards";

    /// <summary>
    /// By section of the configuration: an entry of one of its lists, with at least so many cards of so many stars.
    /// </summary>
    private static readonly (string Section, string List, int Index, string Pack, int Count, int Stars)[] Gifts =
    [
        ("shop_item_list", "shop_items", 0, Ordinary, 1, 2), ("shop_item_list", "shop_items", 1, Ordinary, 1, 3),
        ("shop_item_list", "shop_items", 2, Ordinary, 2, 3), ("shop_item_list", "shop_items", 3, Ordinary, 2, 4),
        ("shop_item_list", "shop_items", 4, Ordinary, 1, 5), ("shop_item_list", "shop_items", 5, Ordinary, 3, 5),
        ("checkin_config", "daily_bonus", 0, Ordinary, 1, 2), ("checkin_config", "daily_bonus", 3, Ordinary, 1, 3),
        ("checkin_config", "monthly_bonus", 1, Top, 1, 4),
    ];

    /// <summary>A copy of a section of the configuration, with the packs that this player is promised.</summary>
    public static JsonObject Section(Call call, string name)
    {
        var section = (JsonObject)DataFile.Section(name).DeepClone();
        if (CardGrants.IsOpen(call))
        {
            Promise(name, section);
        }

        return section;
    }

    public static void Promise(string name, JsonObject section)
    {
        foreach (var gift in Gifts.Where(gift => gift.Section == name))
        {
            section[gift.List]![gift.Index]![gift.Pack] = new JsonArray(gift.Count, gift.Stars);
        }
    }

    /// <summary>Gives the pack that an entry of such a section promises, as "cards" of a reply.</summary>
    public static void Deliver(Call call, JsonNode? entry, string source, JsonObject data)
    {
        var pack = entry?[Top] is { } top ? CardPack.Top((int)top[0]!, (int)top[1]!)
            : entry?[Ordinary] is { } ordinary ? CardPack.Ordinary((int)ordinary[0]!, (int)ordinary[1]!)
            : null;
        if (pack is not null)
        {
            data["cards"] = CardGrants.Grant(call, pack, source);
        }
    }

    /// <summary>The same for a purchase, if it is one of the shop's packages or brings it again.</summary>
    public static void Deliver(Call call, Order order, JsonObject data)
    {
        var package = Section(call, "shop_item_list")["shop_items"]!.AsArray().FirstOrDefault(item =>
            order.Type is "shopping" or ShopWheelGift.PurchaseType
                && ((string)item!["sku_id"]!).EndsWith("_" + order.Price, StringComparison.Ordinal));
        Deliver(call, package, "purchase", data);
    }
}
