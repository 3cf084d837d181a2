/*
 * Checks how the limbs of a small skeleton move and show when an act is performed. Perform wraps
 * lines of tracks into a clip of length 1 named "act" and gives the motions that the skeleton
 * makes of it.
 */
using Rovav.Content.Animation;
using Rovav.Engine;
using SkiaSharp;

namespace Rovav.Play.Tests;

public sealed class CharacterTests
{
    /// <summary>
    /// The hand hangs at the far end of the arm, and the torch is hidden at first, so an act that
    /// doesn't name it has two motions.
    /// </summary>
    private static readonly Skeleton Waver = new(
    [
        new Limb("arm", new SKRect(0, -10, 100, 10), _ => { }).On(null, 0, 0),
        new Limb("hand", new SKRect(100, -10, 120, 10), _ => { }).On("arm", 100, 0),
        new Limb("torch", new SKRect(110, -40, 120, 0), _ => { }).On("hand").Hidden(),
    ]);

    [Fact]
    public void A_limb_turns_at_its_joint_and_is_carried_by_the_one_it_hangs_on()
    {
        var hand = Perform("arm.rotate wave 0 90\nhand.rotate wave 0 90").Motions[1];

        // The arm points down and the hand to the left: its middle has gone from (110, 0) to (-10, -100).
        Assert.Equal(-120, hand.At(.5f).Move.X, .5f);
        // Moves are counted from the place at rest: -10 - 110 = -120 across, -100 - 0 = -100 down.
        // The two turns of 90 add up to 180.
        Assert.Equal(-100, hand.At(.5f).Move.Y, .5f);
        Assert.Equal(-180, hand.At(.5f).Rotation, .5f);
        Assert.Equal(hand.At(0), hand.At(1));
    }

    [Theory]
    [InlineData("arm.rotate 0:0 1:10", 2)]
    [InlineData("torch.alpha 0:0 1:1", 3)]
    public void A_hidden_limb_shows_only_in_acts_that_give_it_an_alpha(string track, int shown) =>
        Assert.Equal(shown, Perform(track).Motions.Count);

    [Fact]
    public void A_wrong_limb_is_told_with_the_nearest() => Assert.Contains(
        "'hnad'; the nearest are hand", Assert.Throws<KeyNotFoundException>(() => Perform("hnad.alpha 0:1")).Message);

    private static FigureAnimation Perform(string tracks) =>
        Waver.Perform(AnimationParser.Parse($"anim act 1\n{tracks}").Clips["act"]);
}
