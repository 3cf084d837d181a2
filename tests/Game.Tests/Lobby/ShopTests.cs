/*
 * Buys a package and takes the free bonus in the shop, each time comparing the player's balance
 * with the server's. The constructor goes through the lobby and leaves the shop open, so both
 * tests begin at its panel. Rows, Click and TextOf look things up by name at the moment they are
 * called.
 */
using Rovav.Engine;
using VELKFunction.Lobby;
using VELKFunction.Lobby.DailyLoginBonus;
using VELKFunction.Shop;
using VELKMod;
using VELKModel;

namespace Rovav.Game.Tests.Lobby;

public sealed class ShopTests : OnlineTest
{
    public ShopTests()
    {
        StartServer();
        StartGame();
        DailyLoginBonusData.GetInstance().SetLastOpen();
        RunUntil(() => LobbySceneManager.IsIconReady);
        RunSeconds(.1f);
        Click("shop_btn");
        RunUntil(() => Scenes.Find("shopPanel") is not null);
    }

    /// <summary>
    /// Inactive children are not on show and would spoil both the count and the order.
    /// </summary>
    private static GameObject[] Rows => [.. Scenes.Find("rows")!.Children.Where(row => row.Active)];

    [Fact]
    public void The_dearest_package_comes_first_and_is_credited_when_bought()
    {
        var goods = ShopData.GoodsList;
        // Prices can arrive after the rows, so the wait also asks for a text in the last one.
        RunUntil(() => Rows.Length == goods.Count && TextOf(Rows[^1], "Price").Length > 0);
        RunSeconds(1);
        // The rows run against the order of the goods: Rows[0] shows goods[^1], which is the
        // package bought below.
        Assert.Equal(goods.Reverse().Select(item => "$" + item.Price), Rows.Select(row => TextOf(row, "Price")));
        // The last row has no extra, and its coins stand at height 0.
        Assert.Equal((false, "0"), (Rows[^1].Part("extra").Active, $"{Rows[^1].Part("sale_coins").Position.Y}"));
        Assert.Equal("150%", TextOf(Rows[0], "extra_value"));
        Assert.DoesNotContain(Rows.Where(row => row.Part("extra").Active),
            row => TextOf(row, "extra_value").StartsWith('-'));

        // Worked out before the purchase, because the balance changes with it.
        long coins = UserData.user.Coins + goods[^1].Coins;
        Rows[0].Part("Purchase").Get<Button>()!.Click();
        RunUntil(() => Scenes.Find("buy") is not null);
        Click("buy");
        RunUntil(() => UserData.user.Coins == coins);
        Assert.Equal(UserData.user.Coins, Server.GetCoins());
    }

    [Fact]
    public void The_free_bonus_is_paid_once_a_day()
    {
        Assert.True(Scenes.Find("shop_bar")!.Part("gift_btn").Active);
        long coins = UserData.user.Coins;
        // The shop and the lobby's shop_bar each have a gift_btn, so the parent has to be named.
        Scenes.Find("gift_group")!.Part("gift_btn").Get<Button>()!.Click();
        RunUntil(() => Scenes.Find("wait") is not null);
        Assert.True(UserData.user.Coins > coins);
        Assert.Equal(UserData.user.Coins, Server.GetCoins());

        Click("shopclose");
        // Lets the lobby notice the closed shop before its own gift button is checked.
        Run(2);
        Assert.Null(Scenes.Find("shopPanel"));
        Assert.False(Scenes.Find("shop_bar")!.Part("gift_btn").Active);
        Assert.Equal(0, ShopExtraData.shopBonus!.available);
    }

    private static void Click(string name) => Scenes.Find(name)!.Get<Button>()!.Click();

    private static string TextOf(GameObject row, string name) => row.Part(name).Get<Text>()!.Value;
}
