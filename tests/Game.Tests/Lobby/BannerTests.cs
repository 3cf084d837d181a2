/*
 * Checks the banners beside the machines in the lobby: which are shown, how they take turns and
 * where they lead. The constructor waits for the lobby's icons, and the helpers then read the
 * strip afresh from the scene on each use, so they also see a rebuilt list.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using VELKFunction.Lobby;
using VELKFunction.Lobby.banner;
using VELKFunction.Lobby.DailyLoginBonus;
using VELKModel;

namespace Rovav.Game.Tests.Lobby;

/// <summary>What is on sale beside the machines.</summary>
public sealed class BannerTests : OnlineTest
{
    public BannerTests()
    {
        StartServer();
        StartGame();
        DailyLoginBonusData.GetInstance().SetLastOpen();
        RunUntil(() => LobbySceneManager.IsIconReady);
    }

    private static GameObject Strip => Scenes.Find("promotion_bar_big")!;

    private static string[] Banners => [.. Strip.Part("Content").Children.Select(banner => banner.Name)];

    /// <summary>
    /// The page is the index of the dot whose inner "point" is active, or -1 if none is.
    /// </summary>
    private static int Page =>
        Strip.Part("page_point_group").Children.ToList().FindIndex(point => point.FindChild("point")!.Active);

    [Fact]
    public void They_take_turns_until_the_first_purchase()
    {
        Assert.Equal(["banner_FirstShopX2", "banner_MermaidOffer"], Banners);
        int first = Page;
        RunSeconds(3.2f);
        // With two pages, 1 - first is the other one: 0 becomes 1 and 1 becomes 0.
        Assert.Equal(1 - first, Page);

        UserData.user.UpdateData(new JsonObject
        {
            ["personal_info"] = new JsonObject { ["coins"] = UserData.user.Coins, ["paymentcount"] = 1 },
        });
        // The payment count alone does not redraw the strip here; InitBanners builds it again
        // without the first-purchase banner. A single banner needs neither dots nor scrolling.
        BannerScript.Instance!.InitBanners();
        Assert.Equal(["banner_MermaidOffer"], Banners);
        RunSeconds(.1f);
        var list = Strip.Part("banners");
        Assert.Equal(list.WorldPosition.X, list.Part("banner_MermaidOffer").WorldPosition.X, 1f);
        Assert.Equal((false, false),
            (Strip.Part("page_point_group").Active, Strip.Part("banners").Get<ScrollView>()!.Enabled));
    }

    [Theory]
    [InlineData("banner_FirstShopX2")]
    [InlineData("banner_MermaidOffer")]
    [InlineData("sale_btn")]
    public void Without_offers_they_lead_to_the_shop(string button)
    {
        Strip.Part(button).Get<Button>()!.Click();
        RunUntil(() => Scenes.Find("shopclose") is not null);
    }
}
