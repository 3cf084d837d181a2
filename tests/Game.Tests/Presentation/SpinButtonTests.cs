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
}
