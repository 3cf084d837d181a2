/*
 * Builds the bonus wheel's prefabs: the stage with the free and the hidden paid wheel, a second
 * stage with the paid wheel alone, and the popups. Stage supplies the scenery, the curtain's
 * parent and the jackpot bar around the parts it is given. FreeWheel and PaidWheel set the same
 * Wheel and Hub between their own additions, and Moving gives a node an animator with states from
 * Entrance, Dissolve and Exit. Those leave when an integer of the animator gets the right value,
 * so the names and values are an agreement with the code that sets them.
 */
using Rovav.Content.Kit;
using Rovav.Content.Packages.TimingBonus;
using static Rovav.Content.Widgets.Nodes;
using AnimatedProperty = Rovav.Engine.AnimatedProperty;
using AnimatorMove = Rovav.Engine.AnimatorMove;
using AnimatorState = Rovav.Engine.AnimatorState;

namespace Rovav.Content.Packages.BonusWheel;

/// <summary>The Footlight Wheel: its stage with the free and the paid wheel, and its two popups.</summary>
internal sealed class WheelPanels() : BonusPackage("FravoWheel", "fravowheel__")
{
    /// <summary>
    /// The lit segment in WheelEffects is measured by this too.
    /// </summary>
    public const float Radius = 292;

    /// <summary>The height of the wheel's axle.</summary>
    private const float Axle = -40;

    /// <summary>
    /// WheelEffects lights a slice of 22.5 degrees, which is 360 / 16, and has to change along with
    /// this.
    /// </summary>
    private const int Segments = 16;

    /// <summary>
    /// The prizes are written in pictures, since outlined text is slow to draw at a new angle in every frame.
    /// </summary>
    private const string PrizeFont = "fravowheel__fonts__prizes";

    protected override void Build()
    {
        // The font has pictures for these characters alone, so a prize must be shortened to
        // digits, a point and one of the four letters.
        NumberFont(PrizeFont, HouseStyle.WhiteText with { Spacing = 0 }, 40, "0123456789.KMBT");
        // Here the paid wheel waits .4 seconds before it appears, and 1.4 on the stage of the
        // reconnection.
        var paid = Node("pay_wheel").Hidden().With(PaidWheel(.4f));
        Prefab(Stage("wheel_panel", FreeWheel(), paid,
            Node("free_bottom_pos").At(0, -284).With(Node("pos_1").At(0, 26), Node("pos_2").At(0, -10))));
        Prefab(Stage("pay_wheel_reconnection", PaidWheel(1.4f)));
        Prefab(Label("bottom_group_text", "", 100, 34, TextStyle.Gold.At(28)));
        Prefab(Dimmer("collect_award_panel").With(Marquee("bg", 720, 400).With(
            Words("title", "BRAVO!", Theatre.Title, 380, 76).At(0, 108),
            Plate("plate", 560, 96, Material.Violet)
                .With(Label("win_text", "", 520, 80, TextStyle.Gold.At(72))).At(0, -2),
            Key("collect_btn", "COLLECT", Material.Emerald, 270, 80).At(0, -114),
            Sparks("coins", CoinFountain(), Glitter(760, 440)).At(0, 20))));
        // The key is given apart from the root's name, because the root is called
        // collect_award_panel like the plain popup above. Their win_text and collect_btn have the
        // same names as well.
        Template("fravowheel__prefabs__collect_jackpot_panel", Shade("collect_award_panel", .88f).Sized(2000, 2000).With(
            Triumph("bg", Words("title", "JACKPOT", Theatre.Title, 900, 150), "win_text")
                .Has<Engine.Animator>(animator => animator.Data = PopupAnimator())
                .With(Key("collect_btn", "COLLECT", Material.Emerald, 320, 92).At(0, -284))));
        Prefab(Dimmer("wheel_confirm_panel").With(Marquee("bg_animation", 780, 500).With(
            LastOffer("NO ENCORE?", Theatre.Title, "multiplier_value"))));
    }

    /// <summary>A popup's root. It lies on the stage, which is scaled, so it is larger than any window.</summary>
    private static GameObject Dimmer(string name) => Shade(name, .7f).Sized(2000, 2000);

    /// <summary>
    /// The curtain's parent belongs to the background, so the curtain hangs behind the parts. The
    /// jackpot bar is added after them and lies in front.
    /// </summary>
    private GameObject Stage(string name, params GameObject[] parts)
    {
        var scenery = Sprite("fravowheel__texture__scenery", 1280, 720, canvas =>
            Theatre.DrawScenery(canvas, new SKSize(1280, 720)));
        // The word is painted into the picture on the left, and the amount is a label that starts
        // right of the middle.
        var jackpot = Drawn("jackpot_frame", "jackpot", 520, 92, (canvas, box) =>
        {
            Theatre.DrawMarquee(canvas, box, Material.Ruby);
            HouseStyle.WhiteText.Draw(canvas, "JACKPOT", Shapes.Box(box.Left + 102, box.MidY, 146, 26));
        }).With(Label("jackpot", "", 300, 50, TextStyle.Gold.At(44)).At(80, 0), Sparks("g2", Glitter(500, 80, 3)));
        // The background stretches over the whole window, while the parts stay on a stage of 1280
        // by 720.
        return Backdrop(name, 0).With(
            Picture("background", scenery).Sized(0, 0).Stretch().With(
                Sparks("bg_g", Glitter(1100, 600, 6)), Node("curtain_animation_parent")),
            Node("bg", 1280, 720).With(parts).With(Node("jackpotbar").At(0, 310).With(
                Moving("jackpotbar_ani", "jackpot", Entrance(.7f), Exit("jp_finished", 1)).With(jackpot))));
    }

    private GameObject FreeWheel()
    {
        // The hub's children are in drawing order: the halo behind the button, then the parent for
        // the light, and the hand in front.
        var hub = Node("hub").With(
            Sparks("btn_light", Halo(280, "#806030", loops: true, life: 2)),
            Hub("multiplier_label", "X1", Material.Emerald),
            Node("light_ani_parent"),
            Node("hand").At(46, -48));
        // The battery's left side is at 470 - 80 = 390, where the spark in WheelEffects begins.
        var battery = Node("battery").At(470, Axle).With(
            Label("caption", "MULTIPLIER", 200, 36, TextStyle.Button.At(30)).At(0, 172),
            Label("multiplier_text", "", 120, 80, TextStyle.Gold.At(72)).At(0, -6));
        // The value 1 of finished fades the wheel out and 2 sends it off the stage. The VIP row is
        // outside the moving node, so neither takes it along.
        return Node("free_wheel").With(
            Moving("free_wheel_ani", "free", Entrance(.7f), Dissolve("finished", 1), Exit("finished", 2)).With(
                Title(),
                battery,
                Wheel("free", [Material.Ruby, Material.Aqua, Material.Rose, Material.Sapphire], hub)),
            VipRow());
    }

    /// <param name="delay">Seconds that it waits for the curtain.</param>
    private GameObject PaidWheel(float delay)
    {
        // The arrow points to the left, from its place on the right towards the wheel.
        var arrow = Drawn("arrow", "arrow", 270, 170, (canvas, box) =>
            Piece.Draw(canvas, "M0 50L50 0V16H100V84H50V100Z", box, Material.Ruby, 9)).With(
            Label("caption", "ALL PRIZES", 170, 30, TextStyle.Button.At(28)).At(30, 34),
            Label("multiplier_value", "", 150, 76, TextStyle.Gold.At(72)).At(30, -16));
        // The arrow slides 22 towards the wheel and back once a second, for as long as it is
        // shown.
        var nudge = new AnimatorState(
            "nudge", 1, new AnimatorMove("", AnimatedProperty.X, (0, 0), (.5f, -22), (1, 0))) { Loops = true };
        var hub = Node("hub").With(Sparks("spin_light", Halo(280, "#806030", loops: true, life: 2)),
            Hub("spin_multiplier", "", Material.Ruby));
        // The delay is in the animator's name, as the two paid wheels differ in their entrance and
        // need data of their own.
        return Moving("pay_wheel_ani", $"paid_{delay}", Entrance(delay), Exit("finished", 1)).With(
            Title(),
            Drawn("ticket", "ticket", 250, 120, (canvas, box) =>
            {
                Plaque.DrawGlossy(canvas, box, Cuts.Notched(16), Material.Gold, 5, Material.Ruby);
                HouseStyle.GoldNumbers.Draw(canvas, "ENCORE SPIN", Shapes.Box(box.MidX, box.Top + 34, 204, 24));
            }).With(Label("price_label", "", 210, 52, TextStyle.Button.At(46)).At(0, -18)).At(-446, -176),
            Wheel("paid", [Material.Amber, Material.Ebony, Material.Violet, Material.Ebony], hub),
            Moving("arrow_ani", "arrow", nudge).At(446, Axle).With(arrow),
            CloseButton("close_btn").At(586, 300));
    }

    /// <summary>
    /// The sign's box is what DrawSign is laid out for: 140 for the crest and 150 for the board.
    /// </summary>
    private GameObject Title() => Drawn("title", "title", 264, 290, Theatre.DrawSign).At(-446, 76);

    /// <summary>Segment 0 is at the top and the others follow clockwise, each with its label along the spoke.</summary>
    private GameObject Wheel(string look, Material[] colors, GameObject hub)
    {
        var labels = Node("text_group");
        for (int segment = 0; segment < Segments; segment++)
        {
            // Angles run against the clock from the right, so subtracting goes clockwise: segment
            // 0 is at 90 degrees, at the top, and segment 4 at 0, with its label at (170, 0).
            float degrees = 90 - segment * 360f / Segments;
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
            // The labels count from 1 while the segments count from 0. The label is turned by the
            // same angle, so it reads outwards from the hub.
            labels.With(Label($"text_{segment + 1}", "", 126, 44, new TextStyle(PrizeFont, 32)).At(cos * 170, sin * 170)
                .Turned(degrees));
        }
        // Segment 0 is the jackpot in its own green. The others go through the colours by their
        // index: 1 takes the second colour, 4 the first and 15 the last. With the four colours
        // given here no two neighbours are alike; an empty array would make the remainder fail.
        WheelSlice[] slices =
        [
            new("JACKPOT", Material.Emerald.Darker(.15f)),
            .. Enumerable.Range(1, Segments - 1)
                .Select(index => new WheelSlice("", colors[index % colors.Length].Darker(.14f))),
        ];
        // The labels are children of the disc, so they turn with wheel_rotation. The rim, the
        // pointer and the hub are its siblings and stand still. The node for the hit's light lies
        // between disc and rim, so the rim frames the light.
        return Node("wheel").At(0, Axle).With(
            Drawn("wheel_rotation", $"disc_{look}", 520, 520, (canvas, box) =>
                Kit.Wheel.DrawDisc(canvas, box.Center(), Radius, slices, HouseStyle.WhiteText, Material.Gold))
                .With(labels),
            Node("hit_result_ani").Hidden(),
            Drawn("rim", "rim", 2 * Radius + 20, 2 * Radius + 20, (canvas, box) =>
            {
                Kit.Wheel.DrawRim(canvas, box.Center(), Radius, Material.Gold);
                // The pointer's tip is 57 below the top of the picture, about 245 from the axle,
                // and so reaches into the segment at the top.
                using var pointer = Shapes.FromSvg("M0 0H56L28 54Z", Shapes.Box(box.MidX, box.Top + 30, 56, 54));
                Solid.Draw(canvas, pointer, new SolidStyle(
                    Material.Ruby) { Rim = Material.Gold, Profile = BevelProfile.Chiselled, Bevel = 20 });
            }),
            Sparks("wheel_frame_ps", Glitter(560, 560, 4)),
            hub);
    }

    /// <summary>
    /// The word SPIN is painted above the middle, and the label with the multiplier lies below it.
    /// Both wheels call the button spin_btn, but the label has another name in each.
    /// </summary>
    private GameObject Hub(string label, string text, Material color) =>
        DrawnButton("spin_btn", "footlight_spin", 164, 164, color, (canvas, box) =>
                HouseStyle.WhiteText.Draw(canvas, "SPIN", Shapes.Box(box.MidX, box.MidY - 26, 104, 36)))
            .With(Label(label, text, 116, 56, TextStyle.Gold.At(52)).At(0, -22));

    private GameObject VipRow()
    {
        // The seven levels stand 112 apart, from -268 to 404, which leaves the left end of the
        // plate for the words painted there.
        var row = Node("multiplier_group");
        for (int level = 1; level <= 7; level++)
        {
            float x = -380 + level * 112;
            var light = Drawn("particle_mask", "vip_frame", 104, 108, (canvas, box) =>
            {
                using var line = Shapes.RoundRectangle(box, 14);
                Neon.Draw(canvas, line, SKColor.Parse("#ffd040"), 3);
            }).With(Sparks("ps", Glitter(100, 100, 8)));
            // The light hangs on the label at -36 and is raised by 36, so its frame is centred on
            // the row and holds both the stone and the text.
            row.With(
                VipStone("stone", level).At(x, 16),
                Label($"text_{level}", "", 100, 34, TextStyle.Gold.At(28)).At(x, -36).With(light.At(0, 36).Hidden()));
        }
        // At -620 the row lies below the stage, whose lower edge is at -360, so it has to be moved
        // up to be seen.
        return Drawn("bottom_group", "vip_row", 1000, 146, (canvas, box) =>
        {
            Plaque.DrawDark(canvas, box, Cuts.Notched(18), Material.Gold, 6, Material.Ruby);
            Theatre.Title.Draw(canvas, "VIP", Shapes.Box(box.Left + 96, box.MidY - 20, 120, 44));
            Theatre.Title.Draw(canvas, "BONUS", Shapes.Box(box.Left + 96, box.MidY + 28, 126, 28));
        }).With(row).At(0, -620);
    }

    /// <summary>
    /// The picture is named by its width alone, so marquees of different heights need different
    /// widths, as 720 and 780 are.
    /// </summary>
    private GameObject Marquee(string name, float width, float height) =>
        Drawn(name, $"marquee_{width}", width, height, (canvas, box) => Theatre.DrawMarquee(canvas, box, Material.Ruby))
            .Has<Engine.Animator>(animator => animator.Data = PopupAnimator());

    /// <summary>
    /// The key names the animator's data, so nodes with different states need different keys. Both
    /// stages use the key jackpot with the same two states.
    /// </summary>
    private GameObject Moving(string name, string key, params AnimatorState[] states) =>
        Node(name).Has<Engine.Animator>(
            animator =>
                animator.Data = Animator(new Engine.AnimatorData($"fravowheel__animators__{key}") { States = states }));

    /// <summary>
    /// The times of a move are fractions of the state. A delay of .7 makes it 1.2 seconds long:
    /// clear until .7 / 1.2 = .58, then half a second of fading in.
    /// </summary>
    private static AnimatorState Entrance(float delay) => new(
        "open",
        delay + .5f,
        new AnimatorMove("", AnimatedProperty.Alpha, (0, 0), (delay / (delay + .5f), 0), (1, 1)));

    /// <summary>
    /// The state lasts .9 seconds, and the fade takes the second half of it.
    /// </summary>
    private static AnimatorState Dissolve(string integer, int value) =>
        new("dissolve", .9f,
            new AnimatorMove("", AnimatedProperty.Alpha, (.5f, 1), (1, 0))) { Integer = integer, Value = value };

    /// <summary>
    /// The node dips by 24 in the first .2 seconds and then rises by 900, more than the stage's
    /// height.
    /// </summary>
    private static AnimatorState Exit(string integer, int value) =>
        new("exit", .8f, new AnimatorMove(
            "", AnimatedProperty.Y, (0, 0), (.25f, -24), (1, 900))) { Integer = integer, Value = value };
}
