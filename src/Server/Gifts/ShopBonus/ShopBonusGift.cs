/*
 * Grants a coin bonus that a player can collect once a day. Describe puts the dollar amount and an
 * availability flag into the profile, while Collect turns the same DollarsFor amount into coins
 * and pays them. Both compare LastShopBonus with call.Today, so the two conditions must stay exact
 * opposites, or the shop would offer what Collect refuses.
 */
using Rovav.Server.Accounts;
using Rovav.Server.Commands;
using Rovav.Server.Economy;
using Rovav.Server.Net;
using Rovav.Server.SideGames;

namespace Rovav.Server.Gifts.ShopBonus;

/// <summary>A little something in the shop, once a day.</summary>
public sealed class ShopBonusGift : SideGame
{
    private const float Dollars = .2f;

    public override IEnumerable<(string Name, Command Command)> Commands =>
        [("collect_shop_bonus", new(Collect, Changes: true))];

    public override void Describe(Call call, JsonObject profile) => profile["shop_bonus"] = new JsonObject
    {
        ["dollar"] = DollarsFor(call.Player),
        ["available"] = call.Player.StateOf<ShopBonusState>().LastShopBonus < call.Today ? 1 : 0,
    };

    private static float DollarsFor(Player player) =>
        Dollars * Vip.Benefit(player, "store_gift", 1) * Levels.GiftShare(player);

    private static Reply Collect(Call call)
    {
        var (player, state) = (call.Player, call.Player.StateOf<ShopBonusState>());
        if (state.LastShopBonus >= call.Today)
        {
            return Reply.Refusal(ReplyCode.Logical, "The bonus was already collected today.");
        }

        // Storing the day is what makes a second request today run into the refusal above.
        state.LastShopBonus = call.Today;
        // As many as the shop shows, which works them out in the same steps, in single precision.
        var coins = (long)Math.Round((double)(DollarsFor(player) * Levels.OneDollar(player)), MidpointRounding.AwayFromZero);
        player.Coins += coins;
        return Reply.Success(new JsonObject { ["coins"] = coins });
    }
}
