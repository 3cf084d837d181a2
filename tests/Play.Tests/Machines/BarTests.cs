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
        Assert.True(message.description.Count > 1);
        Assert.Equal("", message.TopText!.Value);

        Run("set outcome none", "click Button_Spin", "run 0.2");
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

    [Fact]
    public void A_press_on_spin_is_kept_until_everything_has_been_shown()
    {
        bool wasFree = false, isPressed = false;
        int spins = 0;
        Run("set coins 90000000", "enter Zevi", "set outcome freespin", "click Button_Spin");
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
    public void The_spin_button_never_flashes_up(string machine, string outcome)
    {
        const double flash = .12;
        double since = 0;
        bool wasOn = false;
        List<string> flashes = [];
        Run("set coins 90000000", "enter " + machine, $"set outcome {outcome}", "click Button_Spin");
        Session.FramePassed += () =>
        {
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
        Assert.True(wasOn);
        Assert.Empty(flashes);
    }

    private static bool IsSpinOn => Scenes.Find("Button_Spin") is { IsVisible: true } button
        && button.Get<Button>()!.IsInteractable;
}
