/*
 * Builds what appears over a machine when a task is finished: a seal with a tick, a panel with the
 * news and the next step, and small tips that name the next task. Build publishes them all, with
 * each tip in a version for landscape and one for portrait. TaskPanel also registers pictures that
 * it doesn't place, so that its headline can be exchanged by name. The veils have no darkness,
 * which leaves the machine visible behind them.
 */
using System.Numerics;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.DailyTasks;

/// <summary>What shows over a machine when a task is done.</summary>
internal sealed class DailyTasksInMachine : DailyTaskPackage
{
    /// <summary>
    /// The bubble and the box around it share this width, and the shift of one portrait tip is
    /// derived from it.
    /// </summary>
    private const float TipWidth = 330;

    /// <summary>Above the spin button and the side bar.</summary>
    private const int TipOrder = 140;

    protected override void Build()
    {
        Publish(Veil("completed", 0).With(
            Light("guang", 640),
            Drawn("duihao", "seal", 340, 340, (canvas, box) =>
            {
                DailyTaskStyle.DrawStar(canvas, box);
                // Drawn after the star, so that it lies on it.
                DailyTaskStyle.DrawTick(canvas, Shapes.Box(box.MidX + 8, box.MidY + 14, 170, 150));
            })));
        Publish(TaskPanel());

        // In portrait the game places the tips for a button at the right of the bar, so they are drawn beside their
        // box.
        Publish(Tip("spindashtask", "NEXT TASK", DailyTaskStyle.Midnight, 0));
        // The box stays at -165 to 165, while the bubble moves to 30 to 360. The labels are its
        // children and move along.
        Publish(Tip("spindashtask_v", "NEXT TASK", DailyTaskStyle.Midnight, 195));
        Publish(Tip("superdashtask", "NEXT SUPER TASK", DailyTaskStyle.Berry, 0));
        // The shift is 260 here, so the bubble spans 95 to 425.
        Publish(Tip("superdashtask_v", "NEXT SUPER TASK", DailyTaskStyle.Berry, TipWidth - 70));
    }

    private GameObject TaskPanel()
    {
        // These four calls drop their result, because the point is to register the textures. All
        // of them share the size of "first_spin" and "your_next", so a swap doesn't move or
        // stretch anything.
        Headline("second_spin", "SECOND TASK", "DONE!");
        Headline("you_ve", "ALL THREE TASKS", "DONE!");
        Headline("super_dash", "SUPER TASK", "DONE!");
        Announcement("go_get_that", "NOW GO FOR THIS ONE");
        // Several children share a spot and take turns. The first headline and CONTINUE show at
        // the start, while "1_2", "1_3" and COLLECT are hidden until they are wanted.
        return Veil("completed_first", 0).With(
            Springing(StarBoard("bg_frame_1", 900, 480, DailyTaskStyle.Midnight).At(0, -30).With(
                Logo(440).At(0, 250),
                Mascot("cheer").At(-366, 236),
                Picture("1_1", Headline("first_spin", "FIRST TASK", "DONE!")).At(0, 30).Untouchable(),
                Node("1_2", 900, 150).Scaled(.6f).At(0, 66).Hidden().Has<HorizontalLayout>(row =>
                    (row.Spacing, row.ChildAlignment) = (new Vector2(340), TextAlignment.Center)),
                Picture("1_3", Announcement("your_next", "YOUR NEXT TASK")).At(0, 30).Hidden()
                    .With(Label("next_task", "", 560, 100, DailyTaskStyle.Ink.At(46)).At(0, -44)).Untouchable(),
                Button("button_2", "CONTINUE", Material.Sapphire, 300, 84).At(0, -164),
                Button("button_3", "COLLECT", Material.Emerald, 300, 84).At(0, -164).Hidden())));
    }

    private Sprite Headline(string name, string first, string second) => Texture(name, 680, 240, (canvas, box) =>
    {
        DailyTaskStyle.Heading.DrawByInk(canvas, first, Shapes.Box(box.MidX, box.Top + 50, 620, 62));
        // It moves 60 to the left to make room for the tick: the words end at 140 right of the
        // middle, and the tick begins at 161.
        DailyTaskStyle.Golden.DrawByInk(canvas, second, Shapes.Box(box.MidX - 60, box.Top + 162, 400, 104));
        DailyTaskStyle.DrawTick(canvas, Shapes.Box(box.MidX + 226, box.Top + 160, 130, 112));
    });

    private Sprite Announcement(string name, string words) => Texture(name, 680, 240, (canvas, box) =>
    {
        DailyTaskStyle.Heading.DrawByInk(canvas, words, Shapes.Box(box.MidX, box.Top + 42, 600, 48));
        // The slip runs from 96 to 232 of the 240, so its middle is 44 below the picture's. The
        // label "next_task" lies at -44 for this reason, and the two have to move together.
        DailyTaskStyle.DrawSlip(canvas, new SKRect(box.Left + 20, box.Top + 96, box.Right - 20, box.Bottom - 8));
    });

    /// <summary>
    /// The art is named by colour alone, since the shift moves the object and not the drawing. Both
    /// versions of a tip can therefore use one picture.
    /// </summary>
    private GameObject Tip(string name, string caption, Material color, float shift) => Node(name, TipWidth, 110).With(
        Drawn("bubble", "tip_" + color.Name, TipWidth, 106, (canvas, box) =>
        {
            // The body stops 14 short of the box to leave room for the tail. The tail is drawn
            // first and begins 6 above the body's lower edge, so the body covers the joint.
            var body = box with { Bottom = box.Bottom - 14 };
            Piece.Draw(canvas, "M0 0H100L30 100Z", Shapes.Box(box.Left + 40, body.Bottom + 5, 30, 22),
                Material.Gold, 3);
            Plaque.Draw(canvas, body, Cuts.Round(18), Material.Gold, 4,
                () => DailyTaskStyle.FillWithStars(canvas, body, color));
        }).At(shift, 0).With(
            Label("caption", caption, 280, 24, TextStyle.Gold.At(20)).At(0, 31),
            Label("Info", "", 296, 48, DailyTaskStyle.Moonlit.At(26)).At(0, -6))).Layer(TipOrder);
}
