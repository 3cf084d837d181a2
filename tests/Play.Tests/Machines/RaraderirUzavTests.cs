/*
 * Drives two related machines with a fixed seed and reads the outcome from the machine's session,
 * from its counter and from the screen. Most tests begin with Enter, force an outcome and let the
 * session run until a state is reached. Where something must hold during a stretch of play, a test
 * hooks FramePassed before the steps it watches and judges what was gathered at the end. Other
 * tests start single effects or panels by hand and then let time run.
 */
using System.Numerics;
using Rovav.Engine;
using VELKModel;
using VELKRovav;
using VELKRovav.rudovadira;
using static VELKRovav.LightningAnimationSwitchRespinData;

namespace Rovav.Play.Tests;

/// <summary>
/// What the tours of Canopy Volts and Savanna Sparks can't see: counters, sums, locks and coming back.
/// </summary>
public sealed class RaraderirUzavTests() : PlayTest("--seed", "3")
{
    private static ThemeSession Machine => ThemeSession.Instance;

    /// <summary>
    /// The counter only mirrors the server's series, so it must run out exactly with it, and the bolts must add up to
    /// what the server pays. A picked series begins on the scatters' spin, whose values must not be counted.
    /// </summary>
    [Theory]
    [InlineData("RudovAdira", "respin")]
    [InlineData("RadazuZovu", "feature")]
    public void Counter_and_sum_agree_with_the_series_of_the_server(string machine, string outcome)
    {
        Enter(machine);
        // The rounds share one visit, so a counter or sum that kept something from the last series
        // would show in the next.
        for (int round = 0; round < 4; round++)
        {
            Run($"set outcome {outcome}", "click Button_Spin");
            if (outcome == "feature")
            {
                Run("wait pick_left", "run 2", "click pick_left");
            }
            Assert.True(Session.RunUntil(() => Machine.IsInRespin(), 60));
            // The respin that has just begun is already taken off the full counter.
            Assert.Equal(RespinCounter.Full - 1, RaraderirUzavUI.Instance!.Counter.ReSpinLeft);

            Assert.True(Session.RunUntil(Machine.IsLastRespin, 300));
            Assert.Equal(0, RaraderirUzavUI.Instance.Counter.ReSpinLeft);

            // The sum is compared while the win is on the screen, before the rest lets it go. The
            // invariant format writes 1234500 as 1,234,500.
            Run("wait elect_feature_win 90", "run 1");
            Run(FormattableString.Invariant($"expect coins_text {Machine.SpinResultList!.TotalWins:N0}"), "rest",
                "run 3", "coins");
        }
        Assert.Empty(Complaints);
    }

    [Fact]
    public void The_bet_is_shown_but_frozen_during_a_picked_series()
    {
        Enter("RadazuZovu");
        Run("set outcome feature", "click Button_Spin", "wait pick_left", "run 2", "click pick_left");
        Assert.True(Session.RunUntil(Machine.IsInRespin, 60));
        var plus = BottomBarUIController.Instance!.mButton_totalBet_Plus;
        bool responded = false;
        // One frame on which the button responds is enough to keep this true to the end, even if
        // it closes again.
        Session.FramePassed += () => responded |= Machine.IsFreeSpin() && plus.IsInteractable;

        Assert.True(plus.GameObject.IsVisible);
        Run("rest");

        Assert.False(responded);
        Assert.True(plus.IsInteractable);
    }

    /// <summary>
    /// Scatters always pay, so a total that forgot their spin would leave the coins on the screen short.
    /// </summary>
    [Theory]
    [InlineData("freespin")]
    [InlineData("feature")]
    public void A_pick_that_was_left_is_offered_again_and_pays_the_spin_that_won_it(string outcome)
    {
        Enter("RadazuZovu");
        Run($"set outcome {outcome}", "click Button_Spin", "wait pick_left");
        // Noted while the pick is open, because it is what the total must still hold after the
        // machine has been left and entered again.
        long won = Machine.TotalWins;
        // The pick is taken off the screen without a choice, so it is still owed when the player
        // leaves.
        Scenes.Find("trigger_free")!.DestroyNow();
        Run("leave");
        bool wasOffered = false;
        long? afterPick = null;
        Session.FramePassed += () =>
        {
            wasOffered |= Scenes.Find("pick_left") is not null;
            // Only the first total after the choice is kept, before free spins can add to it. If
            // the pick isn't offered again this stays null and can't equal what was won.
            afterPick ??= wasOffered && Machine.FreeSpinCount() > 0 ? SpinTotalWinLabel.Instance!.TotalWins : null;
        };

        Run("enter RadazuZovu", "run 3", "coins");

        Assert.True(won > 0);
        Assert.Equal(won, afterPick);
        Assert.Empty(Complaints);
    }

    [Fact]
    public void A_picked_series_that_was_left_is_paid_on_the_next_visit()
    {
        Enter("RadazuZovu");
        Run("set outcome feature", "click Button_Spin", "wait pick_left", "run 2", "click pick_left");
        Assert.True(Session.RunUntil(Machine.IsInRespin, 60));
        // What the player has now and what the series has won; the next visit must bring the coins
        // to exactly this.
        long owed = UserData.user.Coins + Machine.TotalWins;

        Run("leave", "enter RadazuZovu", "coins");

        Assert.Equal((owed, 0), (UserData.user.Coins, Session.Complaints));
    }

    [Fact]
    public void Only_plus_and_minus_announce_the_jackpots_that_they_open_or_close()
    {
        Enter("RudovAdira");
        // The highest bet opens the grand, as its missing lock shows, yet neither the bet step nor
        // the Max button may bring up grand_true.
        Run("bet 10000", "run 4", "click Button_Max", "run .5", "gone grand_true 0", "gone grand_bg/lock 0");
        // From the highest bet plus leads to one that closes both jackpots, so both notices and
        // the lock appear. The next press opens no major, hence no major_true.
        Run("click Button_Plus", "wait grand_false 1", "wait major_false 0", "wait grand_bg/lock 0");
        Run("sounds rovav__rudovadira__sounds__jackpot_move");
        Run("gone grand_false 2.1", "click Button_Plus", "run .5", "gone major_true 0");
    }

    /// <summary>
    /// A bolt that isn't turned points straight down, and the angle grows by way of the right: down
    /// is 0, right 90, up 180. The targets lie equally far away, so the length stays the same and
    /// only the turn differs.
    /// </summary>
    [Theory]
    [InlineData(0, -205, 0)]
    [InlineData(205, 0, 90)]
    [InlineData(0, 205, 180)]
    public void A_bolt_points_at_its_target_also_straight_above(float x, float y, float degrees)
    {
        Run("wait lobby");
        var bolt = new GameObject("bolt");

        AimedBolt.Aim(bolt, new Vector2(x, y), .244f);

        Assert.Equal(degrees, bolt.Rotation, 1);
        Assert.Equal(.5f, bolt.Scale.Y, 2);
    }

    [Fact]
    public void The_banner_can_be_shown_struck_and_hidden_as_single_effects()
    {
        Enter("RudovAdira");
        // The second round shows that hiding the banner leaves nothing behind that keeps it from
        // being shown again.
        for (int round = 0; round < 2; round++)
        {
            Play(SwitchRespinType.scale_hold_spin_feature1, SwitchRespinType.play_switch_respin_effect);
            Assert.Equal(Vector2.One, Scenes.Find("scale_group")!.Scale);

            Play(SwitchRespinType.scale_hold_spin_feature2);
            Assert.Null(Scenes.Find("scale_group"));
        }
        Assert.Empty(Complaints);

        void Play(params SwitchRespinType[] types)
        {
            // The routine is only started here; the effects play during the run that follows, in
            // one chain for the types of one call.
            PlayingScene.Instance!.StartRoutine(
                RaraderirUzavThemeUtility.PlayLightLink(
                    [.. types.Select(type => new LightningAnimationSwitchRespinData(type))]));
            Run("run 2");
        }
    }

    [Fact]
    public void The_panels_that_no_step_opens_come_and_go_when_a_machine_asks_for_them()
    {
        Enter("RudovAdira");
        var helper = RaraderirUzavHelper.Instance!;

        // The three start together, so that the two runs below, which end at 1.9 and 2.1, enclose
        // the moment when the free spin notice and the jackpot change go. The completed panel
        // outlasts them and goes only once the free spin data is cleaned.
        helper.StartRoutine(helper.ShowFeatureCompleted());
        helper.StartRoutine(RaraderirUzavBottomBarUIController.PlayJackpotChange());
        helper.StartRoutine(
            RudovAdiraFreeUILogicController.ShowExtraFree(
                new RudovAdiraSpinResult(itemList: []) { FreeSpinCount = 7 }));
        Run("run 1.9", "expect times 7", "wait fash_jackpotchange 0");
        Run("run .2", "gone extra_trigger_free 0", "gone fash_jackpotchange 0", "wait feature_completed 0");
        helper.CleanFreeSpinData();

        Run("gone feature_completed .1");
        Assert.Empty(Complaints);
    }

    private void Enter(string machine) => Run("set level 41", "set coins 900000000", $"enter {machine}", "bet 20000");
}
