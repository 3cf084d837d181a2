/*
 * Runs a chain of special offers against the test server and checks the clock that the first offer
 * keeps in the settings. The chain is one routine on the shared promotion manager: closing an
 * offer leads to the next name in the list, and a purchase ends the routine and removes its
 * objects.
 */
using Rovav.Engine;
using Rovav.Server;
using VELKModel;
using VELKRovav.Lobby.Promotions;

namespace Rovav.Game.Tests.Shop;

public class OfferTests : OnlineTest
{
    [Fact]
    public void A_closed_offer_is_followed_by_the_next_and_a_purchase_ends_them()
    {
        StartServer();
        StartGame();
        RunUntil(() => Scenes.CurrentName == SceneNames.Lobby);
        Assert.Empty(PromotionData.GetInstance().promotion_List!);
        PromotionData.GetInstance().UpdatePromotionData(DataFile.Section("get_promotion_list"));
        var manager = ProductPromotion.GetInstance();
        // The unknown first name is passed over, and the last one must not be reached once the
        // third is bought.
        manager.StartRoutine(
            ProductPromotion.Open("NoSuchOffer", "FirstSpecialOffer", "3MermaidOffer", "SpecialOffer"));
        RunUntil(() => BasePromotionController.Instance is FirstOneScript);
        RunSeconds(1);
        Press("close_btn");
        // The second press comes before the loop runs again, and must not close the offer that
        // follows.
        Press("close_btn");
        RunUntil(() => BasePromotionController.Instance is MermaidOffer3Script);
        // A purchase may change the tier, and with it what a dollar is worth.
        long bought = manager.currentPromotion!.saleitem_list[1].sale_coins;
        Assert.Equal("$14.99", Scenes.Find("price_label_2")!.Get<Text>()!.Value);
        Assert.Equal("120%", Scenes.Find("extra_precent_label_2")!.Get<Text>()!.Value);

        long coins = UserData.user.Coins;
        Press("buy_btn_2");
        Press("buy");
        RunUntil(() => Scenes.Find("collect") is not null);
        Assert.Equal(coins + bought, UserData.user.Coins);
        Assert.Equal(UserData.user.Coins, Server.GetCoins());
        // The variable is never reassigned, so only the type's own == can make this true; "is
        // null" would wait in vain.
        RunUntil(() => manager == null);
        Assert.Null(BasePromotionController.Instance);
        Assert.Null(Scenes.Find("promotion_parent"));
    }

    /// <summary>
    /// The stored text is a number of seconds: 3725 is 1 h 2 min 5 s, and hours run past 24. Zero
    /// or unreadable text gives 120 seconds.
    /// </summary>
    [Theory]
    [InlineData("3725", "01:02:05")]
    [InlineData("90000", "25:00:00")]
    [InlineData("0", "00:02:00")]
    [InlineData("soon", "00:02:00")]
    public void The_clock_of_the_first_offer_goes_on_where_it_stood(string stored, string shown)
    {
        Settings.SetString("FirstOneScript_left_Time", stored);
        var offer = new GameObject("offer", null).Add<FirstOneScript>();
        offer.InitCurrentPromotion([]);
        Assert.Equal(shown, offer.RefreshTime());
    }

    private static void Press(string button) => Scenes.Find(button)!.Get<Button>()!.Click();
}
