using Rovav.Engine;
using Rovav.Game.Tests.Machines;
using Rovav.Game.Tests.Slots;
using VELKRovav;

namespace Rovav.Game.Tests.Presentation;

/// <summary>What opens and closes the spin button, on the bars of both frameworks.</summary>
public class SpinButtonTests : GameTest
{
    [Theory]
    [InlineData(typeof(BottomBarUIController))]
    [InlineData(typeof(BottomBarUIControllerV2))]
    public void It_follows_from_what_the_machine_does(Type type)
    {
        TestMachine.Open();
        var root = Bars.AddRoot();
        var bar = (BottomBarController)Bars.AddBottom(root).Add(type);
        var chain = root.Add<AnimationChain>();
        var session = ThemeSession.Instance;
        Assert.Same(bar, OpenMachine.BottomBar);

        Assert.True(IsOnAfter(() => bar.OfferSpin()));
        Assert.True(IsOnAfter(() => chain.SetAnimationState(AnimationState.SPINING)));
        Assert.False(IsOnAfter(() => chain.SetAnimationState(AnimationState.SpecialFeature)));
        Assert.False(IsOnAfter(chain.ResetAnimationState));
        Assert.True(IsOnAfter(() => bar.OfferSpin(new SpinResult(5_000))));

        // A run of auto spins holds it, also in the pause before the next spin.
        Assert.False(IsOnAfter(bar.RefreshAutoStopBtn));
        Assert.True(IsOnAfter(bar.CancelAutoSpin));

        // Each of these goes on by itself.
        Assert.False(IsOnAfter(() => bar.OfferSpin(new SpinResult(0) { FreeSpinCount = 3 })));
        session.ReSpinLeft = 2;
        Assert.False(IsOnAfter(() => bar.OfferSpin()));
        (session.ReSpinLeft, session._IsFreeSpin) = (0, true);
        Assert.False(IsOnAfter(() => bar.OfferSpin()));
        session._IsFreeSpin = false;
        Assert.True(IsOnAfter(() => bar.OfferSpin()));

        bool IsOnAfter(Action action)
        {
            action();
            return bar.mButton_Spin.IsInteractable;
        }
    }

    /// <summary>In a free game too: the button is lit there while a win counts.</summary>
    [Fact]
    public void It_gleams_only_while_it_is_on()
    {
        TestMachine.Open();
        var strip = Bars.AddBottom(Bars.AddRoot());
        var picture = strip.Part("Button_Spin").GetOrAdd<Image>();
        picture.Material = new Material(MaterialEffect.Flash);
        var bar = strip.Add<BottomBarUIController>();
        ThemeSession.Instance._IsFreeSpin = true;

        bar.RefreshSpinBtn(SpinBtnState.SPIN_ENABLE);
        Assert.NotNull(picture.Material);
        bar.CloseSpin();
        Assert.Null(picture.Material);
        bar.RefreshSpinBtn(SpinBtnState.SPIN_ENABLE);
        Assert.NotNull(picture.Material);
    }

    /// <summary>The next spin follows, or a feature in which a press would do nothing.</summary>
    [Fact]
    public void It_is_off_after_a_press_that_cuts_a_win_short()
    {
        TestMachine.Open();
        var root = Bars.AddRoot();
        var bar = Bars.AddBottom(root).Add<BottomBarUIControllerV2>();
        root.Add<AnimationChain>();
        var win = root.Add<SmallWinAnimationPlayerV22>();
        win.SetSpinResult(new SpinResult(5_000));
        win.StartRoutine(win.Play());
        Assert.True(bar.mButton_Spin.IsInteractable);

        win.Stop();
        Run(3);
        Assert.False(bar.mButton_Spin.IsInteractable);
    }
}
