/*
 * A purchase adds days to the player's stored card, and Collect turns each of them into coins and
 * VIP points, at most once a day. AddTo writes the same state into the terms that it is given.
 */
using System.Text.Json.Nodes;
using Rovav.Server.Accounts;
using Rovav.Server.Commands;
using Rovav.Server.Net;

namespace Rovav.Server.Economy;

/// <summary>A bought card that pays once a day. Only the days on which it is collected count against it.</summary>
public sealed class MonthCard : IPlayerState
{
    public static string Key => "monthcard";

    private const int Days = 30;

    /// <summary>
    /// Without its own zero for the coins, Shop.Coins would work them out as for a package. Days
    /// add up: a second card bought with 12 left makes 42.
    /// </summary>
    public static Shop.Product Product { get; } =
        new("monthly_vip", (string)Terms["sku_id"]!, (int)Terms["item_id"]!, (int)Terms["daily_dollar"]!, 0, 0)
        {
            Coins = _ => 0,
            HandOver = call => Of(call).DaysLeft += Days,
        };

    public int DaysLeft { get; set; }

    /// <summary>
    /// Its default lies before any real day, so a new card can be collected at once.
    /// </summary>
    public DateOnly LastCollect { get; set; }

    private static JsonNode Terms => Configuration.Section("shop_item_list")["month_vip"]!;

    public static MonthCard Of(Call call) => call.Player.StateOf<MonthCard>();

    public static Reply Collect(Call call)
    {
        var (player, card) = (call.Player, Of(call));
        if (call.Data.Int("item_id") != Product.ItemId || card.DaysLeft < 1 || card.LastCollect >= call.Today)
        {
            return Reply.Refusal(ReplyCode.Logical, "The card has nothing to collect today.");
        }

        card.DaysLeft--;
        card.LastCollect = call.Today;
        // Worked out before the VIP points are added, so a tier reached by this collection doesn't
        // raise its coins.
        var coins = Product.Dollars * Levels.OneDollar(player);
        player.Coins += coins;
        Vip.Gain(player, (int)Terms["daily_vip_points"]!);
        return Reply.Success(new JsonObject { ["collected_coins"] = coins, ["vip_level"] = player.VipLevel });
    }

    public void AddTo(JsonNode terms, DateOnly today)
    {
        terms["left_days"] = DaysLeft;
        terms["vip_collect"] = LastCollect >= today ? 1 : 0;
    }
}
