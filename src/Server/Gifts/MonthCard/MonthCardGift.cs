/*
 * Sells a card through the shop and pays it out by the day. A purchase adds days to the player's
 * MonthCardState, Stock shows on the shelf what is left, and Collect uses up one day for coins and
 * VIP points. Collect needs a day left and a last collection before call.Today, so a missed day
 * costs nothing.
 */
using Rovav.Server.Accounts;
using Rovav.Server.Commands;
using Rovav.Server.Economy;
using Rovav.Server.Net;
using Rovav.Server.SideGames;

namespace Rovav.Server.Gifts.MonthCard;

/// <summary>A bought card that pays once a day. Only the days on which it is collected count against it.</summary>
public sealed class MonthCardGift : SideGame
{
    private const int Days = 30;
    private const int MostDays = 999;

    /// <summary>
    /// The purchase itself brings no coins. Days add up: a card bought with 5 days left makes 35.
    /// </summary>
    public static Shop.Product Product { get; } =
        new("monthly_vip", (string)Terms["sku_id"]!, (int)Terms["item_id"]!, (int)Terms["daily_dollar"]!, 0, 0)
        {
            Coins = _ => 0,
            HandOver = player => Of(player).DaysLeft += Days,
        };

    private static JsonNode Terms => DataFile.Section("shop_item_list")["month_vip"]!;

    public override IEnumerable<(string Name, Command Command)> Commands =>
        [("collect_month_vip", new(Collect, Changes: true))];

    public override IEnumerable<Shop.Product> Goods => [Product];

    /// <summary>
    /// For cardtaken, 0 puts back the default date, the earliest there is, so the card counts as
    /// not yet collected today.
    /// </summary>
    public override IEnumerable<(string Name, Action<Call, string> Set)> Settings =>
    [
        ("carddays", (call, value) => Of(call.Player).DaysLeft = SettingText.Number(value, 0, MostDays)),
        ("cardtaken", (call, value) =>
            Of(call.Player).LastCollect = SettingText.Number(value, 0, 1) == 1 ? call.Today : default),
    ];

    public override void Stock(Call call, JsonObject shelves)
    {
        var card = Of(call.Player);
        shelves["month_vip"]!["left_days"] = card.DaysLeft;
        shelves["month_vip"]!["vip_collect"] = card.LastCollect >= call.Today ? 1 : 0;
    }

    private static MonthCardState Of(Player player) => player.StateOf<MonthCardState>();

    private static Reply Collect(Call call)
    {
        var (player, card) = (call.Player, Of(call.Player));
        if (call.Data.Int("item_id") != Product.ItemId || card.DaysLeft < 1 || card.LastCollect >= call.Today)
        {
            return Reply.Refusal(ReplyCode.Logical, "The card has nothing to collect today.");
        }

        card.DaysLeft--;
        card.LastCollect = call.Today;
        var coins = Product.Dollars * Levels.OneDollar(player);
        player.Coins += coins;
        // Comes before the reply is built, so that vip_level includes a level these points bring.
        Vip.Gain(player, (int)Terms["daily_vip_points"]!);
        return Reply.Success(new JsonObject { ["collected_coins"] = coins, ["vip_level"] = player.VipLevel });
    }
}
