/*
 * Checks tweens, which change a value over time, and what is built on them: loops, sequences,
 * curves and shakes. Each test starts tweens on a fresh panel or target, runs the loop for some
 * seconds and compares the place reached. Starting, killing and completing act at once, but
 * movement needs frames, so the moments checked lie a little beside the exact ends.
 */
using System.Numerics;

namespace Rovav.Engine.Tests.Core;

public sealed class TweenTests : EngineTest
{
    private readonly GameObject _panel;

    public TweenTests() => _panel = new GameObject("panel");

    [Fact]
    public void A_movement_waits_for_its_delay_and_ends_exactly()
    {
        int ends = 0;
        _panel.MoveTo(new Vector2(.1f, 100), 1).SetDelay(.5f).OnDone(() => ends++);
        RunSeconds(.4f);
        // The place at the end of the delay is where it starts.
        _panel.Position = new Vector2(0, 50);
        RunSeconds(.6f);
        // One second has passed, .5 of it delay, so half of the way from 50 to 100 is done, about
        // 75. Had the start been taken before the delay, this would be near 50.
        Assert.InRange(_panel.Position.Y, 74, 77);
        RunSeconds(.6f);
        Assert.Equal((new Vector2(.1f, 100), 1), (_panel.Position, ends));
    }

    [Fact]
    public void The_newer_movement_of_a_property_takes_over()
    {
        _panel.ScaleTo(5, 2);
        _panel.RotateTo(720, 1);
        RunSeconds(.5f);
        // The older tween would last until 2 seconds and leave a scale of 5. The newer one
        // replaces it, but not the rotation, which is another property.
        _panel.ScaleTo(0, .5f);
        RunSeconds(2);
        Assert.Equal((Vector2.Zero, 720), (_panel.Scale, _panel.Rotation));
    }

    [Fact]
    public void Loops_go_back_and_forth_or_begin_anew()
    {
        var values = (There: 0f, Anew: 0f);
        // There and back count as two loops: at 1.25 seconds the value is on its way back at .75,
        // at 2.25 it has ended at 0. The other tween jumps from 1 to 0 each second and, with -1,
        // has no end.
        var there = Tween.Value(_panel, 0, 1, 1, value => values.There = value).SetLoops(2, backAndForth: true);
        Tween.Value(_panel, 0, 1, 1, value => values.Anew = value).SetLoops(-1);
        RunSeconds(1.25f);
        Assert.InRange(values.There, .7f, .8f);
        Assert.InRange(values.Anew, .2f, .3f);
        RunSeconds(1);
        Assert.Equal((0, true), (values.There, there.IsDone));
        Assert.True(Tween.IsAny(_panel));
    }

    [Fact]
    public void A_killed_tween_stops_or_jumps_to_its_end()
    {
        int ends = 0;
        var first = _panel.MoveXTo(100, 1).OnDone(() => ends++);
        RunSeconds(.5f);
        first.Kill();
        RunSeconds(1);
        Assert.InRange(_panel.Position.X, 40, 60);
        Assert.Equal(0, ends);

        _panel.MoveXTo(100, 1).OnDone(() => ends++);
        // Completing sets the end value and calls OnDone, whereas Kill above left the panel midway
        // and called nothing. Destroying the panel doesn't call it either.
        _panel.KillTweens(complete: true);
        Assert.Equal((100, 1), (_panel.Position.X, ends));

        _panel.MoveXTo(200, 1).OnDone(() => ends++);
        _panel.DestroyNow();
        RunSeconds(2);
        Assert.Equal(1, ends);
    }

    [Fact]
    public void A_sequence_goes_step_by_step()
    {
        var host = _panel.Add<Recorder>();
        var story = new List<string>();
        // The steps are functions, so each tween is made only when its turn comes. The first step
        // lasts as long as its longest tween, 1 second, and the last one moves from about 1.5 to
        // 1.6 because of its delay.
        var sequence = new TweenSequence(host)
            .Then(() => _panel.MoveXTo(10, .5f), () => _panel.MoveYTo(20, 1))
            .ThenCall(() => story.Add($"{_panel.Position.X} {_panel.Position.Y}"))
            .Then(() => _panel.MoveBy(new Vector2(5, 0), .1f).SetDelay(.5f))
            .Start();
        RunSeconds(1.1f);
        Assert.Equal(["10 20"], story);
        RunSeconds(.3f);
        Assert.Equal(10, _panel.Position.X);
        RunSeconds(.5f);
        Assert.Equal((15, true), (_panel.Position.X, sequence.IsDone));
    }

    [Theory]
    [InlineData(Ease.OutBack, 1.05f, 1.2f)]
    [InlineData(Ease.OutElastic, 1.05f, 1.5f)]
    [InlineData(Ease.OutBounce, 0, 1)]
    [InlineData(Ease.InOutQuad, 0, 1)]
    [InlineData(Ease.Spring, 1, 1.3f)]
    public void Curves_begin_at_0_end_at_1_and_overshoot_where_they_should(Ease ease, float leastPeak, float mostPeak)
    {
        Assert.Equal(0, ease.Apply(0), .002f);
        Assert.Equal(1, ease.Apply(1), .002f);
        // The peak among 101 samples tells whether a curve overshoots: OutBack has to pass 1.05,
        // while OutBounce must not pass 1.
        Assert.InRange(Enumerable.Range(0, 101).Max(step => ease.Apply(step / 100f)), leastPeak, mostPeak + .001f);
    }

    [Fact]
    public void A_curve_goes_through_its_points_by_their_slopes()
    {
        var curve = new Curve(new(0, 0, 0, 2), new(1, 2, 2, 0), new(3, 0, 0, 0));
        // The last two numbers of a point are its slopes before and behind it. From 0 to 1 both
        // slopes are 2, which gives a straight line with .5 at .25; from 1 to 3 they are flat,
        // with 1 in the middle. Outside the points the nearest value holds.
        Assert.Equal([0, .5f, 1, 1.5f, 2, 1, 0], new[] { -1, .25f, .5f, .75f, 1, 2, 4 }.Select(curve.At));
    }

    [Fact]
    public void Shakes_that_overlap_end_where_they_began_and_a_seed_repeats_them()
    {
        List<Vector2> Shake(int seed)
        {
            // Seeding within the function makes each call independent of the random numbers drawn
            // before it.
            Chance.Seed(seed);
            var target = new GameObject("target") { Position = new Vector2(30, 5) };
            var places = new List<Vector2>();
            target.Shake(.6f, 10, 20, 30, snapping: true);
            // This one begins at .2 while the first has already moved the target, yet both must
            // end at the place of rest. They are over after .8 of the 1 second that is run.
            target.Shake(.6f, 10, 20, 30, snapping: true).SetDelay(.2f);
            for (int step = 0; step < 20; step++)
            {
                RunSeconds(.05f);
                places.Add(target.Position - new Vector2(30, 5));
            }
            return places;
        }

        var first = Shake(1);
        Assert.InRange(first.Max(place => place.Length()), 5, 21);
        Assert.Equal(Vector2.Zero, first[^1]);
        Assert.Equal(first, Shake(1));
        Assert.NotEqual(first, Shake(2));
    }
}
