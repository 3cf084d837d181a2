/*
 * Runs the engine for a set time and then checks a figure by the colour of single points in a
 * captured picture, or by what its tracks report. A new instance is made for each test case, so
 * each starts with a red part at (0, 0), a green part at (100, 0) and the animations "rise" and
 * "fall"; some tests then swap in data of their own. Setting or queueing an animation only names
 * what is to play, and the run that follows moves it on. The expected places and times all follow
 * from the lengths and curves given in the data.
 */
using System.Numerics;
using SkiaSharp;

namespace Rovav.Engine.Tests.Picture;

public sealed class FigureTests : EngineTest
{
    private readonly Figure _figure;

    public FigureTests()
    {
        _figure = new GameObject("figure").Add<Figure>();
        _figure.Data = new FigureData("figure")
        {
            Parts =
            [
                new FigurePart(Pictures.Plain("red", new Color(1, 0, 0)), Vector2.Zero, false),
                new FigurePart(Pictures.Plain("green", new Color(0, 1, 0)), new Vector2(100, 0), false),
            ],
            Animations = new Dictionary<string, FigureAnimation>
            {
                ["rise"] = new("rise", 1, [Moving(0, FigureMotion.MoveY, 0, 200), Moving(1, FigureMotion.MoveY, 0, 0)]),
                ["fall"] = new("fall", .5f, [Moving(0, FigureMotion.MoveY, 0, -100)]),
            },
        };
    }

    /// <summary>
    /// The curve holds keys of three numbers: time, easing and value. Key times are fractions of
    /// the animation's length, not seconds: "fall" lasts .5 s, so after .1 s it is .2 of the way
    /// from 0 to -100, at -20. Properties left null are not moved, so the part keeps its own place
    /// there.
    /// </summary>
    private static FigureMotion Moving(int part, int property, float from, float to)
    {
        var curves = new FigureCurve?[FigureMotion.Properties];
        curves[property] = new FigureCurve([0, (float)FigureEasing.Linear, from, 1, (float)FigureEasing.Linear, to]);
        return new FigureMotion(part, curves);
    }

    [Fact]
    public void Parts_stand_in_their_place_and_move_with_the_animation()
    {
        using (var rest = Renderer.Capture())
        {
            Assert.Equal((SKColors.Red, SKColors.Lime), (rest.ColorAt(0, 0), rest.ColorAt(100, 0)));
        }
        _figure.SetAnimation(0, "rise", loop: false);
        // Half of the one second that "rise" lasts lifts the red part from 0 to 100.
        RunSeconds(.5f);
        using (var middle = Renderer.Capture())
        {
            Assert.Equal((SKColors.Black, SKColors.Red), (middle.ColorAt(0, 0), middle.ColorAt(0, 100)));
        }
        // A later track wins where both move a part.
        _figure.SetAnimation(3, "fall", loop: false);
        // Both animations are over by now and hold their last values: 200 on track 0 and -100 on
        // track 3, and the higher track decides. "fall" has no motion for the green part, so that
        // one stays where "rise" keeps it.
        RunSeconds(2);
        using var end = Renderer.Capture();
        Assert.Equal(
            (SKColors.Red, SKColors.Black, SKColors.Lime),
            (end.ColorAt(0, -100), end.ColorAt(0, 200), end.ColorAt(100, 0)));
    }

    [Fact]
    public void Animations_queue_behind_each_other_and_tell_their_end()
    {
        int ends = 0;
        _figure.SetAnimation(0, "rise", loop: true).Completed += () => ends++;
        // The loop lasts 1 s, so it ends at 1 s and at 2 s, and the third round is half done.
        RunSeconds(2.5f);
        Assert.Equal(2, ends);
        // This does not cut in at 2.5 s but waits for the running round to end at 3 s.
        _figure.AddAnimation(0, "fall", loop: false);
        // The delay counts from the start of "fall", not from its end: 3 + .2 = 3.2 s, which cuts
        // "fall" short of its .5 s. At 3.3 s this track has therefore run for about .1 s.
        var last = _figure.AddAnimation(0, "rise", loop: false, delay: .2f);
        RunSeconds(.4f);
        Assert.Equal("rise", _figure.GetTrack(0)!.Animation);
        RunSeconds(.2f);
        Assert.Equal("fall", _figure.GetTrack(0)!.Animation);
        RunSeconds(.2f);
        // The object handed back on queueing is the very one that later plays, so a caller may
        // hold on to it.
        Assert.Same(last, _figure.GetTrack(0));
        Assert.InRange(last.Time, .05f, .15f);

        _figure.IsFrozen = true;
        float time = last.Time;
        RunSeconds(.5f);
        Assert.Equal(time, last.Time);
    }

    [Fact]
    public void An_animation_that_has_looped_for_weeks_gives_way_at_the_end_of_its_loop()
    {
        // These are 1,209,600 s, where neighbouring float values lie .125 apart, too coarse to
        // tell single frames from each other. It is also a whole number of rounds of "rise", so
        // the queued animation has nearly a full round to wait.
        const double twoWeeks = 14 * 24 * 3600;
        _figure.SetAnimation(0, "rise", loop: true);
        Run();
        Loop.Frame(twoWeeks);
        _figure.AddAnimation(0, "fall", loop: false);
        Run();
        Assert.Equal("rise", _figure.GetTrack(0)!.Animation);
        RunSeconds(1);
        Assert.Equal("fall", _figure.GetTrack(0)!.Animation);
    }

    /// <summary>
    /// At the moment of the check a limb is at 200 + 2/3 * (-20 - 200), about 53, on its way from
    /// the old height to the new. A part without a joint, or a figure that was hidden in between,
    /// is at -20 at once.
    /// </summary>
    [Theory]
    [InlineData(false, false, -20)]
    [InlineData(true, false, 53)]
    [InlineData(true, true, -20)]
    public void Limbs_in_sight_move_into_the_next_animation_and_other_parts_jump(bool isLimb, bool wasHidden, int height)
    {
        _figure.Data = new FigureData("figure")
        {
            Parts = [.. _figure.Data!.Parts.Select(
                part => part with { Joint = isLimb ? new FigureJoint(-1, part.Position) : null })],
            Animations = _figure.Data.Animations,
        };
        _figure.SetAnimation(0, "rise", loop: false);
        RunSeconds(1.1f);
        // Only the drawing counts here, which shows the figure at 200 before the next animation is
        // set; the picture itself is thrown away.
        Renderer.Capture().Dispose();
        // Hidden and shown again with no frame in between, which is enough to end the move from
        // the old place. Where wasHidden is false, neither line changes anything.
        _figure.GameObject.Active = !wasHidden;
        _figure.GameObject.Active = true;

        // It stood at 200. Two thirds of the way later the next animation is at -20, and soon it has the figure alone.
        _figure.SetAnimation(0, "fall", loop: false);
        RunSeconds(.1f);
        using (var between = Renderer.Capture())
        {
            Assert.Equal(SKColors.Red, between.ColorAt(0, height));
        }
        RunSeconds(.5f);
        using var end = Renderer.Capture();
        Assert.Equal(SKColors.Red, end.ColorAt(0, -100));
    }

    [Fact]
    public void A_picture_that_is_there_twice_stays_in_sight_when_an_animation_begins_again()
    {
        // Both motions name part 0, one with alpha 0 throughout and one with alpha 1. The visible
        // one has to win right from the start: a part still fading in over the black would not be
        // pure red.
        _figure.Data = new FigureData("figure")
        {
            Parts = _figure.Data!.Parts,
            Animations = new Dictionary<string, FigureAnimation>
            {
                ["win"] = new("win", 1, [Moving(0, FigureMotion.Alpha, 0, 0), Moving(0, FigureMotion.Alpha, 1, 1)]),
            },
        };
        _figure.SetAnimation(0, "win", loop: true);
        _figure.ClearTracks();
        _figure.SetAnimation(0, "win", loop: true);
        RunSeconds(.05f);
        using var picture = Renderer.Capture();
        Assert.Equal(SKColors.Red, picture.ColorAt(0, 0));
    }

    /// <summary>
    /// The first number of a joint is the index of the part it hangs on, -1 for none, so the hand
    /// at index 0 hangs on the arm at index 1. At 60 degrees the arm's middle is at 50 * (cos, sin)
    /// = (25, 43) and the hand at (50, 87). Moving each part in a straight line would put the hand
    /// near (33, 67) instead, off the arm.
    /// </summary>
    [Fact]
    public void Limbs_turn_around_their_joints_and_stay_on_each_other()
    {
        // The hand comes first since it is drawn behind the arm, which lies on the right and then stands up.
        _figure.Data = new FigureData("arm")
        {
            Parts =
            [
                new FigurePart(Pictures.Plain("hand", new Color(0, 1, 0)), new Vector2(100, 0), false,
                    new FigureJoint(1, new Vector2(90, 0))),
                new FigurePart(Pictures.Plain("arm", new Color(1, 0, 0)), new Vector2(50, 0), false,
                    new FigureJoint(-1, Vector2.Zero)),
            ],
            Animations = new Dictionary<string, FigureAnimation>
            {
                ["lie"] = new("lie", 1, [Standing(0, 0, 0, 0), Standing(1, 0, 0, 0)]),
                ["stand"] = new("stand", 1, [Standing(0, -100, 100, 90), Standing(1, -50, 50, 90)]),
            },
        };
        _figure.SetAnimation(0, "lie", loop: true);
        Run();
        Renderer.Capture().Dispose();
        _figure.SetAnimation(0, "stand", loop: true);
        RunSeconds(.1f);

        // Two thirds of a right angle.
        using var between = Renderer.Capture();
        Assert.Equal((SKColors.Red, SKColors.Lime), (between.ColorAt(25, 43), between.ColorAt(50, 87)));

        // A curve with a single key keeps its value for the whole animation, so the pose does not
        // depend on the time.
        static FigureMotion Standing(int part, float x, float y, float rotation)
        {
            var curves = new FigureCurve?[FigureMotion.Properties];
            foreach (var (property, value) in ((int, float)[])
                [(FigureMotion.MoveX, x), (FigureMotion.MoveY, y), (FigureMotion.Rotation, rotation)])
            {
                curves[property] = new FigureCurve([0, (float)FigureEasing.Linear, value]);
            }
            return new FigureMotion(part, curves);
        }
    }

    [Fact]
    public void A_figure_begins_with_its_starting_animation_unless_told_otherwise()
    {
        _figure.StartingAnimation = "rise";
        Run();
        Assert.Equal("rise", _figure.GetTrack(0)!.Animation);

        var other = new GameObject("other").Add<Figure>();
        (other.Data, other.StartingAnimation) = (_figure.Data, "rise");
        // Set before the first frame, this keeps the starting animation away although it is on
        // another track: track 0 stays empty.
        other.SetAnimation(1, "fall", loop: false);
        Run();
        Assert.Null(other.GetTrack(0));
        Assert.Equal((1, .5f, 0), (other.GetDuration("rise"), other.GetDuration("fall"), other.GetDuration("none")));
    }
}
