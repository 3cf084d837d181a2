/*
 * Watches the spin button, the message line and the total while real machines play. Most tests
 * attach a handler to FramePassed that counts the frames in a certain state and, among them, the
 * frames with something wrong, then let the script run until the machine rests. The check that the
 * first count isn't zero matters as much as the one that the second is: without it, a test would
 * pass if the state never came up.
 */
using Rovav.Engine;
using VELKRovav;

namespace Rovav.Play.Tests;

/// <summary>The bars of both frameworks, on real machines.</summary>
public sealed class BarTests : PlayTest
{
    [Theory]
    [InlineData("RudovAdira")]
    [InlineData("Zevi")]
    public void A_message_stands_in_the_place_of_the_win_while_the_reels_turn(string machine)
    {
        Run("set coins 90000000", "enter " + machine, "set outcome bigwin", "click Button_Spin", "rest", "run 1");
        var message = TopTextController.Instance!;
        // One of several messages is picked for each spin, so the text is later looked up in the
        // whole list.
        Assert.True(message.description.Count > 1);
        Assert.Equal("", message.TopText!.Value);

        Run("set outcome none", "click Button_Spin", "run 0.2");
        // After 0.2 seconds the message is already chosen but hidden. At 0.8 seconds it must be
        // visible, and once the reels rest it must be empty again.
        Assert.Contains(message.TopText.Value, message.description);
        // The last win is still there.
        Assert.False(message.TopText.Enabled);

        Run("run 0.6");
        Assert.True(message.TopText.Enabled);
        Run("rest");
        Assert.Equal("", message.TopText.Value);
        Assert.Empty(Complaints);
    }

    [Theory]
    [InlineData("ZazodezuViduvoz", "respin")]
    [InlineData("ZazodezuViduvoz", "freespin")]
    [InlineData("DederaVere", "freespin")]
    public void The_spin_button_stays_off_before_what_plays_by_itself(string machine, string outcome)
    {
        int frames = 0, flashes = 0;
        Run("set coins 90000000", "enter " + machine, $"set outcome {outcome}", "click Button_Spin");
        var game = ThemeSession.Instance;
        Session.FramePassed += () =>
        {
            // The gap in question: the reels stand still and a feature is due, but neither its
            // free spins nor its respins have begun.
            if (OpenMachine.Reels is { Status: SpinState.STATUS_IDLE } && game.HasFeature()
                && !game.IsFreeSpin() && !game.IsInRespin())
            {
                frames++;
                flashes += IsSpinOn ? 1 : 0;
            }
        };
        Run("rest");
        Assert.NotEqual(0, frames);
        Assert.Equal(0, flashes);
        Assert.True(IsSpinOn);
    }

    [Theory]
    [InlineData("VuvadidOrud")]
    [InlineData("Zevi")]
    [InlineData("DederaVere")]
    [InlineData("VazovevuDizur")]
    [InlineData("DuvidazOdor")]
    public void Lights_that_answer_to_the_total_lie_behind_its_digits(string machine)
    {
        int behind = 0, before = 0;
        Run("set coins 90000000", "enter " + machine, "set outcome respin", "click Button_Spin", "run 2");
        var digits = SpinTotalWinLabel.Instance!.GameObject;
        // The place among the siblings before the respins start, against which later frames are
        // measured.
        int place = digits.SiblingIndex;
        Session.FramePassed += () =>
        {
            if (ThemeSession.Instance.IsInRespin())
            {
                // A higher index than before means that something has been put behind the digits.
                behind += digits.SiblingIndex > place ? 1 : 0;
                // Counts what would cover the digits: their own children and the siblings after
                // them. With five siblings, no children and the digits at index 4, that is 0 + 5 -
                // 4 - 1 = 0; at index 3 it would be 1.
                before += digits.Children.Count + digits.Parent!.Children.Count - digits.SiblingIndex - 1;
            }
        };
        Run("rest");
        Assert.NotEqual(0, behind);
        Assert.Equal(0, before);
    }

    [Fact]
    public void A_press_on_spin_is_kept_until_everything_has_been_shown()
    {
        bool wasFree = false, isPressed = false;
        int spins = 0;
        Run("set coins 90000000", "enter Zevi", "set outcome freespin", "click Button_Spin");
        // Counts only spins that start after the press, so the free spins before it don't matter.
        ThemeControllerV2.Event_OnSpinStart += () => spins += isPressed ? 1 : 0;
        Session.FramePassed += () =>
        {
            wasFree |= ThemeSession.Instance.IsFreeSpin();
            // The base game is back, but the last steps of the free game still play.
            if (!isPressed && wasFree && IsSpinOn && !ThemeSession.Instance.IsFreeSpin()
                && AnimationChainV2.Instance?.WithoutAni() == false)
            {
                isPressed = true;
                BottomBarUIControllerV2.Instance!.SpinButtonClickEvent();
                // The press must not start a spin at once. It is kept, and the count after the
                // rest shows that it led to exactly one.
                Assert.Equal(0, spins);
            }
        };
        Run("set outcome none", "rest");
        Assert.True(isPressed);
        Assert.Equal(1, spins);
    }

    [Theory]
    [InlineData("PuppyGrand", "respin")]
    [InlineData("PuppyGrand", "freespin")]
    [InlineData("RorevUdodid", "bigwin")]
    [InlineData("VozaViru", "respin")]
    [InlineData("ZedaZazovar", "respin")]
    public void The_spin_button_never_flashes_up(string machine, string outcome)
    {
        const double flash = .12;
        double since = 0;
        bool wasOn = false;
        List<string> flashes = [];
        Run("set coins 90000000", "enter " + machine, $"set outcome {outcome}", "click Button_Spin");
        Session.FramePassed += () =>
        {
            // Acts only when the button changes. Lit at 10.00 and off at 10.05, it was on for 0.05
            // seconds, less than the limit of 0.12, and is noted as a flash; off at 10.30, it is
            // not.
            if (IsSpinOn != wasOn)
            {
                if (wasOn && Time.RealNow - since < flash)
                {
                    flashes.Add($"{Time.RealNow - since:0.000} s at {Time.RealNow:0.0}");
                }
                (wasOn, since) = (!wasOn, Time.RealNow);
            }
        };
        Run("rest", "run 1");
        // The button must end up lit, so one that never came on can't pass for one that doesn't
        // flash.
        Assert.True(wasOn);
        Assert.Empty(flashes);
    }

    /// <summary>Free spins follow one another by themselves, and their total is shown last.</summary>
    [Theory]
    [InlineData("GoldFish")]
    [InlineData("VozaViru")]
    public void In_a_free_game_the_player_can_only_cut_a_win_short(string machine)
    {
        int wins = 0, idle = 0, bets = 0;
        Run("set coins 90000000", "enter " + machine, "set outcome freespin", "click Button_Spin");
        Session.FramePassed += () =>
        {
            if (ThemeSession.Instance.IsFreeSpin())
            {
                // While a win is being played, the button may be lit to cut it short. Lit without
                // a win, or with the bet buttons on, it would offer something that a free game
                // doesn't allow.
                bool isWin = Scenes.FindComponent<BaseWinPlayer>() is not null;
                wins += IsSpinOn && isWin ? 1 : 0;
                idle += IsSpinOn && !isWin ? 1 : 0;
                bets += IsOn("Button_Plus") ? 1 : 0;
            }
        };
        Run("rest");
        Assert.NotEqual(0, wins);
        Assert.Equal((0, 0), (idle, bets));
    }

    [Fact]
    public void The_spin_button_stays_off_between_a_feature_and_the_auto_spins_that_go_on()
    {
        int frames = 0, flashes = 0;
        // Only the first of the auto spins is to bring respins, so the outcome is set back to none
        // once they have started.
        Run("set coins 90000000", "enter DuvidazOdor", "set outcome respin", "hold Button_Spin 2", "run .5",
            "click Btn_25", "run 1", "set outcome none");
        Session.FramePassed += () =>
        {
            if (ThemeSession.Instance.IsLastRespin())
            {
                frames++;
                // A lit spin button counts as wrong only while the stop button isn't lit.
                flashes += IsSpinOn && !IsOn("Button_AutoStop") ? 1 : 0;
            }
        };
        Run("gone Button_AutoStop 40", "rest");
        Assert.NotEqual(0, frames);
        Assert.Equal(0, flashes);
        Assert.True(IsSpinOn);
    }

    /// <summary>The base game is back before the popup with the total, or the curtain, has gone.</summary>
    [Theory]
    [InlineData("VozaViru")]
    [InlineData("DederaVere")]
    [InlineData("VazevurEzoviri")]
    [InlineData("ZorerAvarAdaru")]
    [InlineData("ZarudArevov")]
    public void The_spin_button_spins_as_soon_as_it_lights_up_after_a_free_game(string machine)
    {
        bool wasFree = false;
        const int lastSteps = 6;
        int frames = 0, dead = 0, late = 0;
        Run("set coins 90000000", "enter " + machine, "set outcome freespin", "click Button_Spin");
        Session.FramePassed += () =>
        {
            wasFree |= ThemeSession.Instance.IsFreeSpin();
            if (wasFree && !ThemeSession.Instance.IsFreeSpin() && IsSpinOn)
            {
                frames++;
                // A press point of null means that a press can't reach the button. This has no
                // grace period: it must hold from the first lit frame.
                dead += ObjectFinder.FindPressPoint(Scenes.Find("Button_Spin")!) is null ? 1 : 0;
                // The first six lit frames may still fall into the last steps of the free game.
                // From the seventh on, the machine must be ready for a spin whenever the button is
                // lit.
                late += frames > lastSteps && !OpenMachine.IsBetweenSpins ? 1 : 0;
            }
        };
        Run("rest");
        Assert.NotEqual(0, frames);
        Assert.Equal((0, 0), (dead, late));
    }

    [Fact]
    public void The_spin_button_spins_as_soon_as_it_lights_up_after_free_spins_were_sold()
    {
        const int lastSteps = 6;
        int frames = 0, late = 0;
        Run("set coins 90000000", "enter ZirorIvuza", "set outcome scales", "click Button_Spin", "wait Btn_collect",
            "run 10", "click Btn_collect");
        Session.FramePassed += () =>
        {
            frames += IsSpinOn ? 1 : 0;
            // Once more than six lit frames have been counted, each further frame is checked,
            // whether the button is lit in it or not.
            late += frames > lastSteps && !OpenMachine.IsBetweenSpins ? 1 : 0;
        };
        Run("rest");
        Assert.NotEqual(0, frames);
        Assert.Equal(0, late);
    }

    [Theory]
    [InlineData("RararIduv")]
    [InlineData("ZorerAvarAdaru")]
    public void Auto_spins_go_on_after_a_free_game_when_the_curtain_has_left(string machine)
    {
        bool wasFree = false;
        int spinning = 0, hidden = 0;
        Run("set coins 90000000", "enter " + machine, "set outcome freespin", "hold Button_Spin 2", "run .5",
            "click Btn_25");
        Session.FramePassed += () =>
        {
            wasFree |= ThemeSession.Instance.IsFreeSpin();
            // Looks for the first base spin after the free game. The pattern also rules out
            // missing reels, so a machine that isn't open doesn't count as spinning.
            if (wasFree && !ThemeSession.Instance.IsFreeSpin()
                && OpenMachine.Reels is { Status: not SpinState.STATUS_IDLE })
            {
                spinning++;
                hidden += ObjectFinder.FindPressPoint(Scenes.Find("Button_AutoStop")!) is null ? 1 : 0;
            }
        };
        // Ends with the condition that a spin has been seen, since the auto spins would otherwise
        // go on.
        new Machine(Session).Rest(Machine.LongestPlay, () => spinning > 0);
        Assert.Equal((true, 0), (spinning > 0, hidden));
    }

    private static bool IsSpinOn => IsOn("Button_Spin");

    /// <summary>
    /// A button that is missing or invisible counts as off. One that is found and visible must
    /// carry a Button component, or this throws.
    /// </summary>
    private static bool IsOn(string name) => Scenes.Find(name) is { IsVisible: true } button
        && button.Get<Button>()!.IsInteractable;
}
