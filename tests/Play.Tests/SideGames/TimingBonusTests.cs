/*
 * Tests the bonus wheels and the ladder where client and server disagree or the reply is missing,
 * and the wheels that open over a running machine. Most set a count, enter from the lobby and then
 * change the server behind the client's back or drop its replies. The player must get out of the
 * screen, and the coins must agree in the end.
 */
using Rovav.Engine;
using VELKModel;
using VELKPS.fravoslots;
using VELKPS.fravowheel;
using VELKRovav;

namespace Rovav.Play.Tests;

/// <summary>
/// What the scripts of the timing bonus can't say: lost and refused replies, and wheels that other games open.
/// </summary>
public sealed class TimingBonusTests() : PlayTest("--side-games", "timingbonus")
{
    [Theory]
    [InlineData("VederErud", false)]
    [InlineData("VovaFravo", true)]
    public void A_reward_wheel_holds_the_machine_and_gives_it_back_in_its_own_shape(string machine, bool isPortrait)
    {
        Run("set level 60", $"enter {machine}", "set rewardwheel 2", "set wedge 3");
        // The wheel's multiplier of 2 times the value of wedge 3, where it is set to stop. The
        // coins are read before the wheel opens.
        long prize = 2 * FravoWheelData.GetInstance().fravoWheelConfig!.GetWheelItemValue(3),
            before = UserData.user.Coins;
        FravoWheelManager.Instance!.StartRoutine(FravoWheelManager.Instance.Open(1, 2, "reward_wheel"));
        Run("wait shou1 12");
        // While the wheel is up, the screen must be landscape and the machine held, also for the
        // portrait machine. After the collection the screen must have the machine's shape again.
        Assert.Equal((false, true), (Screen.IsPortrait, OpenMachine.IsPopupOpen));

        Run("click hub/spin_btn", "wait collect_award_panel 12", "run 2.1", "click bg/collect_btn",
            "gone wheel_panel 6", "run 2", "coins");
        Assert.Equal((isPortrait, before + prize), (Screen.IsPortrait, UserData.user.Coins));
        // A further spin proves that the machine has really been given back.
        Run("set outcome none", "click Button_Spin", "rest 20", "coins");
        Assert.Empty(Complaints);
    }

    [Theory]
    [InlineData("goldcount", "wheel_spin_btn_bg", "hub/spin_btn", "wheel_panel")]
    [InlineData("wheelcount", "rovav_spin_btn_bg", "rotation_panel/spin_btn", "rovav_panel")]
    public void A_refused_spin_closes_its_screen_and_corrects_the_lobby(
        string count, string entry, string spin, string panel)
    {
        Run($"set {count} 5", "wait lobby", "run 2", $"click {entry}/Btn_spin", "run 9");
        // The lobby has already shown 5 spins, but the server now has none, so it refuses. The
        // panel must close, the entry must vanish and the coins must stay at 5,000,000.
        Session.LocalServer.SetSideGame(count, "0");
        Run($"click {spin}", $"gone {panel} 2", $"gone {entry} 0", "expect chips_text 5,000,000", "click Btn_collect",
            "wait timing_bonus_panel 1");
    }

    [Theory]
    [InlineData("goldcount 5", "wheel_spin_btn_bg", "hub/spin_btn", "wheel_panel")]
    [InlineData("wheelcount 3", "rovav_spin_btn_bg", "rotation_panel/spin_btn", "rovav_panel")]
    public void A_spin_without_a_reply_lets_the_player_out_and_its_late_win_arrives_once(
        string count, string entry, string spin, string panel)
    {
        Run($"set {count}", "wait lobby", "run 2", $"click {entry}/Btn_spin", "run 9");
        // Loses far more replies than the test can use, so the screen has to close without one.
        // With 0 the replies come through again, and the win must arrive after the player is back
        // in the lobby.
        Session.LocalServer.LoseReplies(1000);
        Run($"click {spin}", $"gone {panel} 21");
        Session.LocalServer.LoseReplies(0);
        Run($"gone {entry} 60", "coins");
        Assert.True(UserData.user.Coins > 5_000_000);
    }

    [Fact]
    public void An_early_collection_brings_the_true_countdown_and_a_late_one_reaches_the_top_bar()
    {
        Run("wait lobby", "run 2", "click Btn_collect", "run 1");
        // Changes only the server's side, after the panel was opened with the button ready. The
        // press is thus too early, and the answer must replace the button by the countdown.
        Session.LocalServer.SetSideGame("silver", "600");
        Run("click silver_area/collect_btn", "run .2", "gone silver_area/collect_btn 0",
            "wait silver_area/time_left_text 0");
        // The first reply for gold is lost and the panel is closed at once, so the coins must
        // reach the top bar without it.
        Session.LocalServer.LoseReplies(1);
        Run("click gold_area/collect_btn", "click close", "wait time_bg 30", "expect chips_text 6,125,000", "coins");
    }

    [Fact]
    public void The_slots_reels_stop_on_the_answer_while_a_machine_behind_them_holds_its_columns()
    {
        Run("set wheelcount 3", "set line 4", "enter VederErud");
        // Marks the first three columns as held for the machine behind. The slots must spin theirs
        // all the same, or they could not show the answer.
        ThemeSession.Instance.FixedUnitID.AddRange([0, 1, 2]);
        FravoRovavManager.Instance!.StartRoutine(FravoRovavManager.Instance.Open());
        Run("wait rovav_panel", "run 1");
        Scenes.Find("rovav_panel")!.Part("spin_btn").Get<Button>()!.Click();
        Run("wait zhongxiankuang 6");
        var reels = Scenes.FindComponent<RovavClassicRotationController>()!;
        // The line was set to symbol 4, so the images at index 1 of columns 0 to 2 must all show
        // it.
        Assert.All([0, 1, 2], column => Assert.Equal(4, reels.GetItemImage(column, 1)!.Item.symbol.ItemID));
        Assert.Empty(Complaints);
    }
}
