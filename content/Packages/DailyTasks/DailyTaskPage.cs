/*
 * Assembles the main page of the daily tasks twice, for landscape and for portrait, and publishes
 * both along with the cell of the season pass. Page puts a heading and two tabs, "spin_dash" and
 * "spin_pass", over a night sky. The shape-specific methods only choose sizes and places, while
 * Meter, Card, Clock and Tabs do the drawing for both shapes. Many places are computed from a
 * width, with 0 in the middle of the parent and y growing upwards, unlike the canvas callbacks,
 * where y grows downwards. Texts that change start empty and are found by their names.
 */
using System.Numerics;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.DailyTasks;

/// <summary>The page in both shapes, with its heading and the tab of the tasks.</summary>
internal sealed partial class DailyTaskPage : DailyTaskPackage
{
    /// <summary>
    /// NormalCard and SuperCard share it, and the heading's place is derived from it. The other
    /// heights inside Card are plain numbers that suit 384, so they need a look when it changes.
    /// </summary>
    private const float CardHeight = 384;

    protected override void Build()
    {
        // The root's name becomes part of the published key, so the two shapes need different
        // names.
        Publish(Page("dailytaskpanel", new SKSize(1600, 720), LandscapeTop(), LandscapeTasks(), LandscapePass()));
        Publish(Page("dailytaskpanel_v", new SKSize(900, 1600), PortraitTop(), PortraitTasks(), PortraitPass()));
        Publish(Cell());
    }

    /// <summary>
    /// Both tabs start hidden, so nothing shows in the middle until one is chosen. The heading
    /// comes after "middle" and therefore lies over it.
    /// </summary>
    private GameObject Page(string name, SKSize size, GameObject top, GameObject tasks, GameObject pass)
    {
        // The page's name is part of the sprite's name, because each shape has a sky of its own
        // size.
        var night = Sprite(Textures + name + "_night", size.Width, size.Height,
            canvas => DailyTaskStyle.DrawNight(canvas, size));
        return Backdrop(name, 0).Layer(PageOrder).With(Picture("bg", night).With(
            Node("middle").With(tasks.Hidden(), pass.Hidden()), top, Node("bottom")));
    }

    private GameObject LandscapeTop() => Node("top").At(0, 298).With(
        Node("heading").With(
            Sparks("twinkle", Glitter(1200, 110, 5)),
            Logo(350).At(0, -2),
            Tabs(196).At(-408, 0),
            Clock("totaltime", 230).At(340, 0),
            Help().At(510, 0),
            CloseButton("close_btn").At(590, 0)));

    private GameObject PortraitTop() => Node("top").At(0, 500).With(
        Sparks("twinkle", Glitter(680, 220, 5)),
        Mascot("hover", .78f).At(-244, -22),
        Logo(440).At(84, 10),
        Clock("totaltime", 230).At(84, -92),
        Tabs(300).At(0, -164),
        Help().At(-316, 100),
        CloseButton("close_btn").At(318, 100));

    private GameObject Help() => DrawnButton("introduce_btn", "help", 56, 56, Material.Sapphire, (canvas, box) =>
        HouseStyle.WhiteText.DrawByInk(canvas, "?", box.Shrink(15)));

    /// <summary>Both tabs are bright. The button that leads to the other one covers it with a dark copy.</summary>
    private GameObject Tabs(float width)
    {
        // The tabs sit half a width and 5 more from the middle, which leaves a gap of 10. For a
        // width of 196 the centres are at -103 and 103.
        return Node("tabs").With(Pair("spin_dash_btn", "DAILY TASKS").At(-width / 2 - 5, 0),
            Pair("spin_pass_btn", "SEASON PASS").At(width / 2 + 5, 0));

        // The chosen face ignores touches and lies below. Hiding a button therefore uncovers the
        // bright face of its tab, and the other tab keeps its dark one.
        GameObject Pair(string button, string words) => Node("tab").With(
            Picture("chosen", Face(words, Material.Amber)).Untouchable(),
            Picture(button, Face(words, DailyTaskStyle.Midnight))
                .Has<Engine.Button>(tab => tab.ShrinksWhenPressed = false));

        // Words, width and colour are all in the art's name, since the same words are drawn bright
        // and dark and in two widths.
        Sprite Face(string words, Material color) =>
            Art($"tab_{words}_{width}_{color.Name}", width, 64, (canvas, box) =>
            {
                Kit.Button.Draw(canvas, box, 20, color, Material.Gold);
                HouseStyle.WhiteText.DrawByInk(canvas, words, Shapes.Box(box.MidX, box.MidY, width - 32, 26));
            });
    }

    /// <summary>
    /// The hourglass is centred 14 inside the left end and is 52 wide, so it hangs 12 over the
    /// edge. The label gives up 60 of the width and moves 16 to the right to make room for it.
    /// </summary>
    private GameObject Clock(string label, float width) => Plate("clock", width, 44, DailyTaskStyle.Midnight).With(
        Picture("glass", Icon(Textures + "hourglass", "hourglass-not-done", 52)).At(14 - width / 2, 2).Untouchable(),
        Label(label, "", width - 60, 32, TextStyle.Gold.At(26)).At(16, 0));

    /// <summary>
    /// The cards span -377 to 113 and 129 to 619, which leaves 16 between them. The cloud comes
    /// after the mascot and so lies in front of it.
    /// </summary>
    private GameObject LandscapeTasks() => Node("spin_dash").With(
        BonusMeter(1200).At(0, 162),
        Mascot("hover", .86f).At(-510, -100),
        Drawn("cloud", "cloud", 250, 110, (canvas, box) =>
            Vapour.DrawCloud(canvas, box, SKColors.White, SKColor.Parse("#8c8ce0"), 3)).At(-508, -246),
        NormalCard(490).At(-132, -148),
        SuperCard(490).At(374, -148));

    /// <summary>
    /// Scaled to .96, a card is about 369 high, and the two are 402 apart. The 33 between them hold
    /// the sign of the lower card, which rises about 26 above its board.
    /// </summary>
    private GameObject PortraitTasks() => Node("spin_dash").With(
        BonusMeter(690).At(0, 232),
        NormalCard(670).Scaled(.96f).At(0, -42),
        SuperCard(670).Scaled(.96f).At(0, -444));

    /// <summary>The season's stars on a groove that begins at a large star.</summary>
    /// <param name="room">What stays free at the right end.</param>
    private GameObject Meter(float width, float room, float textPlace = 0)
    {
        // The star takes 112 at the left end and the room is kept free at the right. For a width
        // of 920 and a room of 36 the groove is 772 long and runs from -348 to 424.
        float length = width - 112 - room;
        // The text's place is a share of the groove's length, counted from its middle: 0 is the
        // centre, and negative values lie to the left.
        var bar = Groove(length, 32, Material.Amber).At(112 - width / 2 + length / 2, 0)
            .With(Label("process_text", "", 170, 30, TextStyle.Button.At(26)).At(length * textPlace, 0));
        return Drawn("spin_stars_bar", $"meter_{width}", width, 92, (canvas, box) => Plaque.Draw(
            canvas, box, Cuts.Pill, Material.Gold, 6,
            () => DailyTaskStyle.FillWithStars(canvas, box, DailyTaskStyle.Midnight)))
            .With(bar, Actor("spin_stars_spine", FigureKey("star"), "beckon").At(56 - width / 2, 4));
    }

    private GameObject BonusMeter(float width)
    {
        const float room = 72;
        // The length repeats the sum in Meter and has to change with it, or the bonuses drift off
        // the groove. For a width of 1200 it is 1016 and the end is at 528, so the gift stands at
        // 20, the groove's middle, and the wheel at its end.
        float end = width / 2 - room, length = width - 112 - room;
        // The text moves left by .27 of the length because the gift occupies the middle. In
        // portrait, where the groove is 506 long, this still leaves about 5 between the label and
        // the gift's plate.
        return Meter(width, room, textPlace: -.27f).With(
            Bonus("gift", "1001", Motif.Icon("wrapped-gift").Draw).At(end - length / 2, 8),
            Bonus("wheel", "2000", PrizeArt.DrawWheel).At(end, 8));
    }

    /// <summary>The button's own picture shows only once the bonus is taken, in the place of its figure.</summary>
    private GameObject Bonus(string name, string stars, Action<SKCanvas, SKRect> draw) =>
        Picture(name + "_btn",
            Art(name + "_taken", 92, 92, (canvas, box) => Dimmed.Draw(canvas, true, () => draw(canvas, box))))
            .Has<Engine.Button>().With(
                Actor(name + "_spine", FigureKey(name), "beckon"),
                Tick("collected_image", 64).At(4, 4).Hidden(),
                Plate("goal", 92, 28, DailyTaskStyle.Berry).At(0, -52).With(
                    Star(22).At(-28, 0), Label("stars", stars, 56, 22, TextStyle.Button.At(20)).At(11, 0)));

    /// <summary>
    /// It differs from the super card by the plan's label and by a large tick, hidden at first. The
    /// clocks of the two cards carry different label names, so that they can be told apart.
    /// </summary>
    private GameObject NormalCard(float width) =>
        Card("normal_panel", "TODAY'S ERRAND", "lefttimeText", width, DailyTaskStyle.Midnight, Material.Emerald).With(
            Label("task_plan", "", 90, 44, TextStyle.Gold.At(38)).At(width / 2 - 76, -140),
            Tick("all_done", 92).At(0, -54).Hidden(),
            RewardList(width));

    private GameObject SuperCard(float width) =>
        Card("super_panel", "SUPER ERRAND", "righttimeText", width, DailyTaskStyle.Berry, Material.Aqua)
            .With(RewardList(width));

    /// <summary>
    /// The groove gives up 190 of the width and moves 52 to the left to make room for the gift. At
    /// a width of 490 it ends at 98, and the gift's patch begins at 117.
    /// </summary>
    private GameObject Card(string name, string heading, string clock, float width, Material cloth, Material fill) =>
        StarBoard(name, width, CardHeight, cloth).With(
            Sign(heading, 300, cloth.Darker(-.1f)).At(0, CardHeight / 2 - 4),
            Slip(width - 70, 138).At(0, 74),
            Label("task_describe", "", width - 140, 112, DailyTaskStyle.Ink).At(0, 72),
            Groove(width - 190, 34, fill).At(-52, -54)
                .With(Label("process_text", "", width - 220, 32, TextStyle.Button.At(27))),
            Patch("gift_btn", 96, 96).At(width / 2 - 80, -50)
                .With(Actor("gift_icon", FigureKey("gift"), "rest").Scaled(.9f)),
            Clock(clock, 190).At(146 - width / 2, -138));

    /// <summary>It hangs from its upper edge, below the gift.</summary>
    private GameObject RewardList(float cardWidth)
    {
        // The content is laid out at 400 by 150 and scaled by .42 to 168 by 63, which fits the
        // plate of 216 by 100.
        var list = Plate("task_rewards", 216, 100, DailyTaskStyle.Midnight).With(
            Node("Content", 400, 150).Scaled(.42f).At(0, 13).Has<HorizontalLayout>(row =>
                (row.Spacing, row.ChildAlignment) = (new Vector2(90), TextAlignment.Center)));
        // With the pivot on the upper edge, -78 is the height of the plate's top. It reaches down
        // to -178, still inside the card, whose lower edge is at -192.
        list.Pivot = new Vector2(.5f, 1);
        return list.At(cardWidth / 2 - 128, -78).Hidden();
    }
}
