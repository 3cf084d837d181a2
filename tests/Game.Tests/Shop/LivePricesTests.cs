/*
 * Checks that a shop left open follows a change of tier in its labels and gift while the player's
 * balance stays put. The test opens the shop, changes coins and tier on the server, tells the
 * client of the tier alone, and waits for the labels. It then takes the gift and compares the
 * coins gained with those promised.
 */
using System.Globalization;
using Rovav.Engine;
using VELKFunction.Shop;
using VELKModel;
using VELKRovav;

namespace Rovav.Game.Tests.Shop;

public class LivePricesTests : OnlineTest
{
    [Fact]
    public void The_open_shop_follows_a_new_tier_and_leaves_the_coins_to_the_machine()
    {
        StartServer();
        StartGame();
        RunUntil(() => Scenes.Find("shop_btn") is not null);
        Scenes.FindComponent<ShopScript>()!.ShopBtnOnClick();
        RunUntil(() => Scenes.FindComponent<NewShopView>() is not null);
        RunSeconds(2);
        Assert.Equal(("100 until next status", "+1500"), (Read("next_tips"), Read("extra_label")));
        long coins = UserData.user.Coins;

        // As after a spin whose win isn't shown yet, and which has brought a tier.
        Server.SetCoins(coins + 7);
        Server.SetSideGame("viplevel", "3");
        UserData.vipData.SetVipData(3, 0);
        RunUntil(() => Read("next_tips") == "8000 until next status" && Read("extra_label") == "+3000");
        Assert.Equal(ShopData.GoodsList[^1].Coins, Amount(Scenes.Find("sale_coins")!));
        Assert.Equal((coins, coins), (UserData.user.Coins, UserCoinsLabel.Instance!.GetLabelCoins()));

        // The 7 extra coins are taken back first, so that the gift alone makes the difference
        // measured below.
        Server.SetCoins(coins);
        var gift = Scenes.Find("gift_group")!;
        long promised = Amount(gift.Part("coins"));
        gift.Part("gift_btn").Get<Button>()!.Click();
        RunUntil(() => UserData.user.Coins > coins);
        Assert.Equal(promised, UserData.user.Coins - coins);
    }

    /// <summary>In the first package's row, where all have such a label.</summary>
    private static string Read(string label) => Scenes.Find(label)!.Get<Text>()!.Value;

    /// <summary>
    /// Reads a label with thousands separators, so "1,500" gives 1500.
    /// </summary>
    private static long Amount(GameObject label) =>
        long.Parse(label.Get<Text>()!.Value, NumberStyles.Number, CultureInfo.InvariantCulture);
}
