/*
 * Plays animator states on small trees of objects and checks positions, scales, sizes and opacity
 * at chosen times. A state is chosen by name, by following another one, or by an integer that
 * takes a certain value. Its moves start from what the object had before: places and heights are
 * added to it, and scales multiply it. The times of a move's keys are shares of the state's
 * length.
 */
using System.Numerics;
using System.Text.Json.Nodes;

namespace Rovav.Engine.Tests.Picture;

public sealed class AnimatorTests : EngineTest
{
    /// <summary>
    /// Open passes into idle after a second, and idle repeats until the integer asks for close. The
    /// empty name means the animator's own object; "lamp" means a child.
    /// </summary>
    private static readonly AnimatorData Data = new("popup")
    {
        States =
        [
            new AnimatorState("open", 1,
                new AnimatorMove("", AnimatedProperty.Scale, (0, 0), (1, 1))) { Next = "idle" },
            new AnimatorState("idle", 1,
                new AnimatorMove("lamp", AnimatedProperty.Y, (0, 0), (.5f, 10), (1, 0))) { Loops = true },
            new AnimatorState(
                "close",
                .5f,
                new AnimatorMove("lamp", AnimatedProperty.X, FigureEasing.Linear, (0, 0), (1, 100)),
                new AnimatorMove("", AnimatedProperty.Alpha, (0, 1), (1, 0)))
            {
                Integer = "popup",
                Value = 1,
            },
        ],
    };

    [Fact]
    public void States_follow_the_integers_and_move_children_from_where_they_stand()
    {
        var panel = new GameObject("panel") { Active = false, Scale = new Vector2(2, 2) };
        // The lamp is a grandchild, so the move has to find it by its name below "inner". It
        // starts at 30, 5, to which its moves are added.
        var lamp = new GameObject("lamp", new GameObject("inner", panel)) { Position = new Vector2(30, 5) };
        var animator = panel.Add<Animator>();
        // Written to text and read back, so that the states played here have also passed through
        // Write and Read.
        animator.Data = AnimatorData.Read("popup", JsonNode.Parse(Data.Write().ToJsonString())!.AsObject());
        panel.Active = true;
        // Nothing of the open panel shows before its first frame.
        Assert.Equal(Vector2.Zero, panel.Scale);
        RunSeconds(1.1f);
        Assert.Equal(("idle", new Vector2(2, 2)), (animator.State, panel.Scale));
        // Idle is now about halfway through, at its key of 10, so the lamp stands near 5 + 10 =
        // 15.
        RunSeconds(.4f);
        Assert.InRange(lamp.Position.Y, 14, 15);

        animator.SetInteger("popup", 1);
        RunSeconds(.25f);
        // Close does not move Y, so what idle had added is gone at once. X is halfway through half
        // a second: 30 + 50 = 80.
        Assert.Equal(5, lamp.Position.Y);
        Assert.InRange(lamp.Position.X, 75, 85);
        RunSeconds(1);
        Assert.Equal((130, 0), (lamp.Position.X, panel.Get<CanvasGroup>()!.Alpha));

        // No state has this name. Playing it puts back what the moves have changed.
        animator.Play("New State");
        Assert.Equal((new Vector2(30, 5), 1), (lamp.Position, panel.Get<CanvasGroup>()!.Alpha));
    }

    [Fact]
    public void A_loop_keeps_its_pace_for_weeks()
    {
        const double twoWeeks = 14 * 24 * 3600;
        var panel = new GameObject("panel");
        var lamp = new GameObject("lamp", panel);
        panel.Add<Animator>().Data = Data;
        panel.Active = false;
        panel.Active = true;
        RunSeconds(1.1f);
        // One frame of 1,209,600 seconds. A float of that size moves in steps of an eighth of a
        // second, so a clock kept in one would make the lamp stand still and then jump.
        Loop.Frame(twoWeeks);
        float highest = 0;
        for (int frame = 0; frame < 60; frame++)
        {
            float before = lamp.Position.Y;
            Run();
            // The lamp rises 10 units in 30 frames, about a third of a unit in each, so a step
            // above 1 would be a jump.
            Assert.InRange(Math.Abs(lamp.Position.Y - before), 0, 1);
            highest = Math.Max(highest, lamp.Position.Y);
        }
        Assert.InRange(highest, 9.9f, 10);
    }

    [Fact]
    public void A_bool_opens_and_closes_at_the_animators_speed()
    {
        static AnimatorState Resize(int value, float from, float to) => new(
            $"open{value}", 1, new AnimatorMove("", AnimatedProperty.Height, FigureEasing.Linear, (0, from), (1, to)))
        {
            Integer = "open",
            Value = value,
        };
        var mask = new GameObject("mask") { Size = new Vector2(50, 100) };
        var animator = mask.Add<Animator>();
        animator.Data = new AnimatorData("mask") { States = [Resize(1, 0, 200), Resize(0, 200, 0)] };
        // The state's one second takes half a second at this speed. After .25 seconds half of the
        // 200 has been added to the height of 100.
        animator.Speed = 2;

        animator.SetBool("open", true);
        RunSeconds(.25f);
        Assert.InRange(mask.Size.Y, 190, 210);
        RunSeconds(.3f);
        Assert.Equal(new Vector2(50, 300), mask.Size);
        // False is the value 0, which the second state waits for; it takes the height back to 100
        // + 0.
        animator.SetBool("open", false);
        RunSeconds(.6f);
        Assert.Equal(new Vector2(50, 100), mask.Size);
    }
}
