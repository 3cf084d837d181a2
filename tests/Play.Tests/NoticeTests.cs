/*
 * Checks when news and toasts appear, when they go, and what they leave uncovered. Scripts bring
 * up a message together with the thing it could hide, and the layout tests then compare edges,
 * with Y growing upwards and each position at the object's middle.
 */
using Rovav.Engine;
using VELKModel;

namespace Rovav.Play.Tests;

/// <summary>A message goes with what it tells of, and with what it lies over.</summary>
public sealed class NoticeTests : PlayTest
{
    /// <summary>The daily and the weekly gift of the club wait in the inbox.</summary>
    [Fact]
    public void Who_has_looked_into_his_inbox_is_told_no_more_of_its_letters()
    {
        Run("set level 60", "set viplevel 3", "wait News", "run 1", "click Btn_inbox", "wait collect_all", "gone News 1");
        // An empty list in the player's setting shows that the letters aren't merely hidden but no
        // longer waiting to be told.
        Assert.Equal("[]", Settings.GetString($"news_{UserData.user.Id}"));

        Run("run 1", "key Escape", "run 6", "gone News 0");
        Assert.Empty(Complaints);
    }

    [Fact]
    public void News_that_a_player_leaves_unread_follow_him_into_the_machine_and_hide_nothing()
    {
        Run("set level 60", "set viplevel 3", "wait News", "run .3", "enter VederErud", "wait News 1", "run .1");
        Assert.Equal("DAILY VIP GIFT", Scenes.Find("News")!.Find("headline")!.Get<Text>()!.Value);
        var news = Scenes.Find("News")!.Find("panel")!;
        var jackpots = Scenes.Find("grand")!;
        // The lower edge of the news has to lie above the upper edge of the jackpot: a panel 100
        // high at 500 ends at 450.
        Assert.True(news.WorldPosition.Y - news.Size.Y / 2 > jackpots.WorldPosition.Y + jackpots.Size.Y / 2);

        // The daily news comes back after the pig's popup closes, and keeps its turn before the
        // weekly one.
        Run("click pig_btn", "run .7", "gone News 0", "key Escape", "wait News 2", "run 3", "expect headline \"DAILY VIP GIFT\"",
            "run 4", "expect headline \"WEEKLY VIP GIFT\"", "run 4.5", "gone News 0");
        Assert.Empty(Complaints);
    }

    [Theory]
    [InlineData("VederErud")]
    [InlineData("VovaFravo")]
    public void What_is_said_over_the_shop_hides_none_of_its_goods(string machine)
    {
        // 5000 coins are too few for the spin, which is what opens the shop.
        Run("set coins 5000", "enter " + machine, "run 1", "click Button_Spin", "run 1.5", "wait shopPanel 1");
        var toast = Scenes.Find("Toast")!.Find("panel")!;
        Assert.All(Scenes.Find("shopPanel")!.GetInChildren<Button>(), button => Assert.True(
            button.GameObject.WorldPosition.Y - button.GameObject.Size.Y / 2 > toast.WorldPosition.Y + toast.Size.Y / 2,
            button.GameObject.Name));
    }

    [Fact]
    public void What_is_said_of_a_purchase_makes_room_for_the_button_that_collects_it()
    {
        Run("wait lobby", "run 1", "click shop_btn", "run 2", "click rows/product/Purchase", "wait buy 2", "run 1",
            "click buy", "wait Toast 5", "wait collect 2", "gone Toast 1");
        Assert.Empty(Complaints);
    }
}
