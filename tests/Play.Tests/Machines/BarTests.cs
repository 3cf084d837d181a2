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
    public void After_respins_a_press_on_spin_is_kept_until_everything_has_been_shown()
    {
        bool isPressed = false;
        int spins = 0;
        Run("set coins 90000000", "enter VozaViru", "set outcome respin", "click Button_Spin");
        ThemeControllerV2.Event_OnSpinStart += () => spins += isPressed ? 1 : 0;
        Session.FramePassed += () =>
        {
            if (!isPressed && IsSpinOn && ThemeSession.Instance.IsLastRespin()
                && ThemeControllerV2.Instance is { _themeState.themeScene: GameType.Normal })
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

    /// <summary>The steps of a result open and close it for a few frames, and so does each free spin.</summary>
    [Theory]
    [InlineData("PuppyGrand", "respin")]
    [InlineData("PuppyGrand", "freespin")]
    [InlineData("RorevUdodid", "bigwin")]
    public void The_spin_button_never_flickers(string machine, string outcome)
    {
        const double flicker = .1;
        GameObject? place = null;
        Sprite? look = null, before = null;
        double since = 0;
        bool isPressed = false;
        List<string> flickers = [];
        Run("set coins 90000000", "enter " + machine);
        BottomBarController bar =
            BottomBarUIController.Instance is { } older ? older : BottomBarUIControllerV2.Instance!;
        Session.FramePassed += Watch;
        Run($"set outcome {outcome}", "click Button_Spin", "rest", "run 1");
        Assert.Empty(flickers);

        void Watch()
        {
            isPressed |= Pointer.IsDown;
            var button = bar.mButton_Spin.GameObject.Active ? bar.mButton_Spin : bar.mButton_FastStop;
            var sprite = button.Get<Image>()!.ShownSprite;
            if (sprite == look)
            {
                return;
            }
            // The reply is there after a frame, and opens the stop button that has just replaced the other one.
            bool isReply = button == bar.mButton_FastStop && place == button.GameObject && sprite != before;
            if (Time.RealNow - since < flicker && !isPressed && !isReply)
            {
                flickers.Add($"{look?.Name} for {Time.RealNow - since:0.000} s");
            }
            (place, before, look) = (button.GameObject, look, sprite);
            (since, isPressed) = (Time.RealNow, Pointer.IsDown);
        }
    }

    private static bool IsSpinOn => Scenes.Find("Button_Spin") is { IsVisible: true } button
        && button.Get<Button>()!.IsInteractable;
}
