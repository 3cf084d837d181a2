/*
 * Plays the club's card, the shop and its wheel through text steps handed to Run, and checks the
 * outcome against UserData.user, Settings and the objects found in Scenes. A test first prepares
 * the player with "set" steps, then walks the screens, and interferes between two steps: it
 * changes the server's state behind the client's back or makes Session.LocalServer lose replies.
 * The moment of that interference matters, because the client must already show what the server
 * will then refuse or leave unanswered. Two tests start the session themselves or call game code
 * directly, since no press could bring about their case.
 */
using Rovav.Engine;
using VELKFunction.Lobby.VIPLevelUp;
using VELKFunction.Shop;
using VELKModel;
using VELKPopup.Purchase;

namespace Rovav.Play.Tests;

/// <summary>What the scripts of the club and the shop can't say: lost and refused replies, and every wedge.</summary>
public sealed class ClubAndShopTests : PlayTest
{
    /// <summary>
    /// The card is on screen before the server marks it as taken, so the press is a sensible one
    /// for the client and is refused only by the server. The balance of 5,000,000 in the shop
    /// proves that nothing was paid.
    /// </summary>
    [Fact]
    public void A_refused_collection_closes_the_card_and_corrects_the_shop()
    {
        Run("set carddays 5", "wait fab_yueka", "run 1");
        Session.LocalServer.SetSideGame("cardtaken", "1");
        Run("click collect", "gone fab_yueka 1", "run .2", "click shop_btn", "wait left_time_remaining 2",
            "expect chips_text 5,000,000");
    }

    [Fact]
    public void A_collection_without_a_reply_lets_the_player_out_and_its_late_coins_arrive_once()
    {
        Run("set level 1000", "set carddays 5", "wait fab_yueka", "run 1");
        // The sum is fixed before the press, so that a second payment by the late reply would show
        // as a difference.
        long coins = UserData.user.Coins + VELKFunction.MothCard.MonthVip.GetInstance().Daily_coins;
        Session.LocalServer.LoseReplies(1000);
        // No reply can come here, so the card must go by the client's own time limit; 21 seconds
        // leave room for it.
        Run("click collect", "gone fab_yueka 21");
        Session.LocalServer.LoseReplies(0);
        Run("run 60", "coins");
        Assert.Equal(coins, UserData.user.Coins);
    }

    [Fact]
    public void A_card_that_the_store_delivers_while_the_game_loads_greets_the_player_in_the_lobby()
    {
        // The session has to be started before the settings are written, and the lobby is only
        // reached by the later steps, so the purchase is waiting while the game loads.
        Session.Start();
        Settings.SetString(
            "test_store_pending", """[{"ProductId":"month_4.99","OrderId":"a","PurchaseToken":"paid"}]""");
        // The key ends with the order's id, here "a", which ties this payload to the pending
        // purchase above. The payload tells the game that the order was for the monthly card.
        Settings.SetString("purchase_payment_payloada", """{"type":"monthly_vip"}""");
        Run("wait fab_yueka 20", "run 1", "expect label_left 30", "click collect", "gone fab_yueka 2.5",
            "run 2", "coins");
        Assert.Empty(Complaints);
    }

    /// <summary>
    /// The card's points lift the player from 95 into the next tier. The celebration has to appear
    /// after the collection without a new visit, and the card is expected to be gone once it has
    /// been closed.
    /// </summary>
    [Fact]
    public void A_tier_that_the_cards_points_reach_is_celebrated_at_once() => Run(
        "set vippoints 95", "set carddays 5", "wait fab_yueka", "run 1", "click collect",
        "wait vip_level_up 2.5", "run 1",
        "click bg/close_btn", "gone fab_yueka 1", "coins");

    [Fact]
    public void Two_purchases_that_find_the_same_new_tier_celebrate_it_once()
    {
        Run("wait lobby", "run 1");
        VIPLevelUpPlayer.RecordLevelData(2, 3);
        // Both routines are started before the game runs on, so both meet the same recorded tier.
        Routine[] steps = [.. Enumerable.Range(0, 2)
            .Select(_ => GameManager.Instance!.StartRoutine(VIPLevelUpPlayer.ShowIfDue()))];
        // One press on the close button has to be enough. A second celebration would either still
        // be found here or keep its routine from being done below.
        Run("run 1", "click bg/close_btn", "gone vip_level_up 1", "run .1");
        Assert.All(steps, step => Assert.True(step.IsDone));
    }

    /// <summary>
    /// A purchase leaves the shop by another way than its close button: through the collection, the
    /// new tier and the wheel. The shop is then opened and closed once more, and only after that
    /// must its package be unloaded.
    /// </summary>
    [Fact]
    public void The_shop_lets_go_of_its_package_also_after_a_purchase()
    {
        Run("wait lobby", "run 1", "click shop_btn", "wait shopclose", "run 2", "click Purchase", "run 1",
            "click buy", "wait collect 5", "run 1", "click collect", "wait vip_level_up 5", "run 1",
            "click bg/close_btn", "wait shop_wheel 5", "run 4", "click multiple_wheel/close", "run 1");
        Run("click shop_btn", "wait shopclose", "run 2", "click shopclose", "run 1");

        Assert.Null(Assets.GetPackage(Assets.FindLabel("buy__new_shop__new_shoppanel")!));
    }

    [Fact]
    public void A_spin_of_the_wheel_that_is_paid_for_twice_while_no_answer_comes_brings_a_package_too()
    {
        // The text ends in "run " so that the caller can add the seconds: with 21 its last step
        // becomes "run 21". Splitting at "; " turns the whole line below into ten steps.
        const string buy = "click sell_part/spin_btn; run 1; click buy; run ";
        Run("set viplevel 7", "set wedge 1", "wait lobby", "run 2", "click shop_btn", "run 2",
            "click rows/product/Purchase", "run 1", "click buy", "wait collect 2", "run 1", "click collect",
            "wait shop_wheel 3", "run 3.5");
        // The first purchase is the only change to the starting 5,000,000 so far, so the
        // difference is the price of one package in coins.
        long package = UserData.user.Coins - 5_000_000;
        Session.LocalServer.LoseReplies(int.MaxValue);
        Run($"{buy}21; click fab_Lost_net_pop/board/button_5; run 1; {buy}8".Split("; "));
        Session.LocalServer.LoseReplies(0);
        Run("wait wheel_coins 10", "gone collect 0", "gone shop_wheel 30", "wait collect 5", "run 1", "click collect",
            "wait shop_wheel 5", "run 4", "click multiple_wheel/close", "gone shop_wheel 1", "run 1", "coins");

        // Seven packages in all: one from the first purchase, five from the wheel's wedge and one
        // for the second payment, which must not be lost though only one spin was open.
        Assert.Equal(5_000_000 + (1 + 5 + 1) * package, UserData.user.Coins);
        Assert.Equal("[]", Settings.GetString("test_store_pending"));
        Assert.Empty(Complaints);
    }

    [Fact]
    public void The_inboxs_badge_no_longer_counts_the_days_videos_once_all_are_watched_elsewhere()
    {
        Run("wait lobby", "run 2", "expect Btn_inbox/tips/label_tips 5");
        // The videos are watched from the lobby's own button and not from the inbox, so the badge
        // has to learn of it from elsewhere. It falls by one, from 5 to 4, as the videos count as
        // a single entry.
        for (int video = 0; video < 10; video++)
        {
            Run("click Btn_freecoins", "wait fab_video 3", "gone fab_video 60", "run 2", "click ok_btn", "run 3");
        }
        Run("expect Btn_inbox/tips/label_tips 4", "coins");
    }

    [Fact]
    public void A_purchases_coins_reach_the_top_bar_though_another_popup_takes_its_own_away()
    {
        Run("set unconfirmed shopping", "wait collect", "run 1");
        // The other popup is opened and closed while the collection is still up, so its closing
        // must not take along what the collection needs to bring its coins to the top bar.
        PurchaseErrorPop.OpenDisplay(true)!.Close();
        Run("gone collect 1", "coins");
        Assert.True(UserData.user.Coins > 5_000_000);
    }

    [Fact]
    public void The_mouse_wheel_turns_the_clubs_pages()
    {
        Run("wait lobby", "run 2", "click vip_btn", "run 2");
        var (x, y) = (Screen.Width / 2, Screen.Height * 3 / 4);
        Pointer.Scroll(x, y, new(0, -1));
        Run("wait black_diamond_bar 1");
        Pointer.Scroll(x, y, new(0, 1));
        Run("gone black_diamond_bar 1");
    }

    [Fact]
    public void A_change_of_address_without_a_reply_brings_the_club_back()
    {
        Run("set email a@example.org", "wait lobby", "run 2", "click vip_btn", "run 1", "click update_email/input",
            "type b@example.org");
        Session.LocalServer.LoseReplies(1000);
        Run("click B_Update");
        // The image is kept from before the wait, so the last check shows that the same club
        // became visible again and not that a new one was opened.
        var wall = Scenes.Find("club")!.Get<Image>()!;
        Assert.Equal((0, 0), (wall.RenderAlpha, Scenes.Find("vip")!.Get<Image>()!.RenderAlpha));
        Run("run 20.5");
        Assert.Equal(1, wall.RenderAlpha);
        Run("click B_Close", "gone club 1");
    }

    /// <summary>
    /// The refused address must leave no trace: no reward appears, the input is offered again on
    /// the next visit and the balance is still 5,000,000.
    /// </summary>
    [Fact]
    public void A_senseless_address_pays_nothing_and_the_club_opens_again()
    {
        Run("wait lobby", "run 2", "click vip_btn", "run 1", "click binder_email/input", "type nobody",
            "click B_Binder",
            "gone club 1", "gone vipcollect 0", "click vip_btn", "wait binder_email 1", "expect chips_text 5,000,000");
    }

    [Fact]
    public void The_wheel_stops_on_each_wedge_and_lights_the_row_that_was_paid()
    {
        Run("set viplevel 7", "wait lobby", "run 2");
        for (int wedge = 0; wedge < 12; wedge++)
        {
            // The server's wedge is chosen before the purchase that opens the wheel, and the
            // stamps are set back so that the rounds don't build on one another.
            Run($"set wedge {wedge}", "set stamps 0", "click shop_btn", "run 2", "click rows/product/Purchase", "run 1",
                "click buy", "wait collect 2", "run 1", "click collect", "wait shop_wheel 3", "run 3.5");
            // Read after the package was collected, so the difference below holds the wheel's
            // payment alone.
            long before = UserData.user.Coins;
            Run("click sell_part/spin_btn", "run 1", "click buy", "wait lan_multi_ptc 12");
            // Twelve wedges share the full turn, 30 degrees each: wedge 0 stops at 0 and wedge 11
            // at 330.
            Assert.Equal(30 * wedge, Scenes.Find("wheel_pan")!.Rotation, .01);
            Assert.Equal(FormattableString.Invariant($"{UserData.user.Coins - before:N0}"),
                Scenes.Find("lan_multi_ptc")!.Parent!.Get<Text>()!.Value);
            Run("gone shop_wheel 7", "run .5", "coins");
        }
        Assert.Empty(Complaints);
    }

    /// <summary>
    /// Only the time of day counts, whatever date stands around it: 23:59:30 leaves 30 seconds and
    /// noon 43,200. Midnight itself gives a whole day and not zero, and so do a time without
    /// seconds and a missing one.
    /// </summary>
    [Theory]
    [InlineData("2026-03-01 23:59:30", 30)]
    [InlineData("00:00:00", 86_400)]
    [InlineData("Mar 1 12:00:00 2026", 43_200)]
    [InlineData("12:00", 86_400)]
    [InlineData(null, 86_400)]
    public void The_cards_countdown_reads_the_time_of_day(string? serverTime, int seconds) =>
        Assert.Equal(seconds, NextCollectLeftTimeView.GetSecondsToMidnight(serverTime));
}
