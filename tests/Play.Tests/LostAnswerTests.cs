/*
 * Plays the client against a local server whose answers can be held back, and checks that coins
 * are neither lost nor counted twice. LoseReplies drops answers by number, while ReplyLost decides
 * for each one by its command, action or identifier. The tests follow one pattern: enter a
 * machine, cut the answers off, go on playing or leave, let the answers through again and compare
 * what the client shows with what the server holds.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using VELKModel;
using VELKRovav;
using VELKRovav.rarariduv;

namespace Rovav.Play.Tests;

/// <summary>Answers that come minutes late, while the player goes on playing or has left the machine.</summary>
public sealed class LostAnswerTests : PlayTest
{
    public LostAnswerTests()
    {
        // xUnit creates a new instance for each case, so every case starts with this level and
        // these coins.
        Run("set level 31", "set coins 90000000");
    }

    [Theory]
    [InlineData("VederErud", false)]
    [InlineData("DederaVere", true)]
    public void A_spin_that_was_given_up_is_shown_by_the_next_press_or_paid_to_whoever_leaves(
        string machine, bool leaves)
    {
        Run("enter " + machine, "set outcome middlewin");
        Session.LocalServer.LoseReplies(int.MaxValue);
        // The silence lasts for over two minutes, until the client has given the spin up and
        // button_5 can be pressed.
        Run("click Button_Spin", "run 125", "click button_5", "run 1");
        Session.LocalServer.LoseReplies(0);
        Run("run 8");
        // The server has already settled the bet and its win, so this is the balance that the
        // player must reach, whether he presses again or leaves.
        long paid = Session.LocalServer.GetCoins();
        // The result belongs to the bet that has been paid for it.
        Assert.False(Scenes.Find("Button_Max")!.Get<Button>()!.IsInteractable);

        Run(leaves ? "leave" : "click Button_Spin", leaves ? "run 8" : "rest", "coins");

        Assert.Equal(paid, UserData.user.Coins);
        Run("enter " + machine, "set outcome none", "click Button_Spin", "rest", "coins");
        // The press before only showed the old result. This one must be a real spin that costs
        // something, or the balance would still equal what was paid.
        Assert.InRange(UserData.user.Coins, 0, paid - 1);
        Assert.DoesNotContain(Complaints, line => line.Contains("coins_error", StringComparison.Ordinal));
    }

    /// <summary>Nobody will show it, so it doesn't wait for the next spin there.</summary>
    [Theory]
    [InlineData("VederErud")]
    [InlineData("ZovarededUruzeruri")]
    [InlineData("RararIduv")]
    [InlineData("DizeDerur")]
    public void A_series_is_paid_at_once_when_its_player_leaves_before_he_has_heard_of_it(string machine)
    {
        Run("enter " + machine, "set outcome respin");
        Session.LocalServer.LoseReplies(int.MaxValue);
        Run("click Button_Spin", "run 125", "click button_5", "run 1", "leave");
        Session.LocalServer.LoseReplies(0);
        Run("run 12", "coins");
        long paid = UserData.user.Coins;

        Run("enter " + machine, "set outcome none", "click Button_Spin", "rest", "coins");
        // An exact match: if the series were paid only now, or a second time, the balance would be
        // higher than one bet below the earlier one.
        Assert.Equal(paid - ThemeSession.Instance.TotalBets, UserData.user.Coins);
        Assert.DoesNotContain(Complaints, line => line.Contains("coins_error", StringComparison.Ordinal));
    }

    [Theory]
    [InlineData("ZovarededUruzeruri", "respin")]
    [InlineData("RararIduv", "respin")]
    [InlineData("VederErud", "freespin")]
    [InlineData("DederaVere", "freespin")]
    public void A_win_stays_on_the_screen_while_its_collect_is_unanswered(string machine, string outcome)
    {
        bool isLost = true;
        Run("enter " + machine, "set outcome " + outcome);
        // The lambda reads isLost at each answer, so setting it to false later lets the collect
        // through without a new handler. Other commands are answered all the time.
        Session.LocalServer.ReplyLost = (command, _, _) => isLost && command == "collect_spin_coins";
        Run("click Button_Spin", "rest");
        long shown = UserCoinsLabel.Instance!.UserCoins;

        Run("set outcome none", "click Button_Spin", "rest");
        // Spinning on without a win may take only the bet off the label; the uncollected win must
        // not vanish from it.
        Assert.Equal(shown - ThemeSession.Instance.TotalBets, UserCoinsLabel.Instance!.UserCoins);

        isLost = false;
        Run("run 8", "coins", "set outcome none", "click Button_Spin", "rest", "coins");
        Assert.Empty(Complaints);
    }

    [Theory]
    [InlineData("ZovarededUruzeruri", "respin")]
    [InlineData("RararIduv", "respin")]
    [InlineData("VederErud", "freespin")]
    public void The_top_bar_counts_a_win_whose_collect_is_answered_after_its_player_has_left(
        string machine, string outcome)
    {
        bool isLost = true;
        Run("enter " + machine, "set outcome " + outcome);
        Session.LocalServer.ReplyLost = (command, _, _) => isLost && command == "collect_spin_coins";
        Run("click Button_Spin", "rest", "leave", "run 2");

        isLost = false;
        Run("run 10", "coins");
        Assert.Empty(Complaints);
    }

    /// <summary>As after a kill before an answer, or with another account on the same device.</summary>
    [Fact]
    public void Bubbles_and_jackpots_that_the_device_remembers_wrongly_follow_the_server()
    {
        // Writes twenty bubble positions and an ice jackpot of 90000 into the device's settings,
        // neither of which comes from the server.
        Run($"set setting RararIduv_RararIduvBubblePosKey [{string.Join(',', Enumerable.Range(0, 20))}]",
            "set setting RevoRarEve_Ice_7 90000");

        Run("enter RararIduv", "set outcome none", "click Button_Spin", "rest", "coins");
        Assert.Empty(RararIduvHelper.Instance!.spinRecord.GetBreakBubblePositions());

        Run("enter RevoRarEve");
        var ice = (JsonArray)ThemeSession.Instance.GetJackpotInfo()!.GetInfo(1_000_000)!["jackpot_ice"]!;
        // The amount must follow from the bet, fifty times over, and not from the remembered
        // 90000.
        Assert.Equal(50 * ThemeSession.Instance.TotalBets, (long)ice[4]!);
        Assert.Empty(Complaints);
    }

    [Fact]
    public void The_answer_for_a_machine_that_was_left_while_it_loaded_is_not_taken_for_the_next_one()
    {
        string? first = null;
        // The first identifier seen belongs to VovaFravo, and a request that repeats it obeys
        // isSilent. A request with another identifier, here for VederErud, obeys isSecondLost, so
        // the two answers can be released one after the other.
        var (isSilent, isSecondLost) = (true, true);
        Session.LocalServer.ReplyLost = (command, _, identifier) => command == "rovav_enter_theme"
            && (identifier == (first ??= identifier) ? isSilent : isSecondLost);
        Run("wait lobby", "run 2");
        ThemeManager.GetInstance().EnterTheme("VovaFravo", ThemeManager.EnterThemeType.LobbyButton);
        Run("run 8", "click Btn_BackLobby", "wait lobby", "run 2");
        ThemeManager.GetInstance().EnterTheme("VederErud", ThemeManager.EnterThemeType.LobbyButton);
        Run("run 5");
        // Only the answer for the machine that was left gets through now. If it were taken for the
        // second one, the spin button would appear.
        isSilent = false;
        Run("run 8", "gone Button_Spin 0");
        isSecondLost = false;

        Run("wait Button_Spin 10", "run 2", "set outcome none", "click Button_Spin", "rest", "coins");
        Assert.Empty(Complaints);
    }

    /// <summary>The lobby looks for purchases that aren't confirmed, and finds this one again.</summary>
    [Fact]
    public void A_purchase_whose_confirmation_is_late_is_shown_and_paid_once()
    {
        bool isLost = true;
        Session.LocalServer.ReplyLost = (command, _, _) => isLost && command == "confirm_purchase";
        // Entering and leaving a machine brings the lobby up again while the confirmation is still
        // missing.
        Run("wait lobby", "run 2", "click shop_btn", "run 2", "click rows/product/Purchase", "run 1", "click buy", "run 130",
            "click button_5", "run 1", "click shopclose", "run 1", "enter VederErud", "leave", "run 10");
        isLost = false;

        // After the collect, the popup must not be there again; a second one would mean that the
        // purchase was found twice.
        Run("wait fab_purchase_successful_popup 10", "run 1", "click fab_purchase_successful_popup/group/collect",
            "run 5", "gone fab_purchase_successful_popup 0", "coins");
        Assert.Empty(Complaints);
    }

    [Fact]
    public void A_wheel_that_is_answered_after_its_player_has_left_is_paid_in_the_lobby()
    {
        Run("enter RorevUdodid", "bet 500000", "set outcome wheel", "click Button_Spin", "wait scatter_fly 10");
        // Cut off only after the scatters fly, so the spin itself has been answered and just the
        // wheel goes without.
        Session.LocalServer.LoseReplies(int.MaxValue);
        Run("wait wheel_bonus_start_panel 10", "run 1");
        TopBarUIController.Instance!.HomeOnClick();
        Run("wait lobby");
        Session.LocalServer.LoseReplies(0);

        Run("run 12", "coins", "enter RorevUdodid", "rest", "coins");
        Assert.Empty(Complaints);
    }

    /// <summary>In the lobby, during a spin elsewhere, or on the same machine again.</summary>
    [Theory]
    [InlineData("run 1")]
    [InlineData("enter VederErud", "set outcome middlewin", "click Button_Spin")]
    [InlineData("enter ZevovuDadur")]
    public void A_bingo_that_is_answered_after_its_player_has_left_is_counted_once(params string[] meanwhile)
    {
        bool isLost = true;
        Run("enter ZevovuDadur", "set outcome bingo");
        // Bingo is told apart by the action, the second argument, and not by the command.
        Session.LocalServer.ReplyLost = (_, action, _) => isLost && action == "bingo";
        Run("click Button_Spin", "wait bingo_collect_panel 30", "gone bingo_collect_panel 30", "leave");
        Run(meanwhile);
        // Proves that the answer is still missing: the server's balance is already ahead of the
        // client's. Without this check, the test could pass with nothing delayed.
        Assert.NotEqual(Session.LocalServer.GetCoins(), UserData.user.Coins);

        isLost = false;
        Run("run 15", "coins");
        Assert.Empty(Complaints);
    }
}
