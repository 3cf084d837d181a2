/*
 * Builds the screen of the bonus wheels: a big wheel of 16 segments, a small one of five over its
 * hub, and one button for both. Build first has BuildFigures register the animated button and the
 * win frames, then puts the panel together from BigWheel and SmallWheel. These share Disc for
 * their round pictures and Labels for the texts on them. Labels are children of the disc that
 * turns, while pointers and hit lines are not, and so stay in place. The labels are made empty,
 * apart from AGAIN on the small wheel.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.VovaFravo.VovaFravoLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.VovaFravo;

/// <summary>The big wheel, with the small one and the spin button at its hub.</summary>
internal sealed class VovaFravoWheels() : MachinePackageV1("VovaFravo", Base)
{
    /// <summary>The name of the background, which the map shares.</summary>
    public const string Night = "night_background";

    private const float Radius = 336;
    private const float SmallRadius = 126;
    private const int Segments = 16;
    private const int SmallPlaces = 5;

    /// <summary>The button says SPIN for the big wheel and BOOST for the small one.</summary>
    private const string ButtonClips = """
        part big   symbol
        part small other
        part shine glow add
        anim big 1.2 loop
          small.alpha 0:0
          big.scale   wave 1 1.07
          shine.scale 0:.7
          shine.alpha wave 0 .35
        anim big_pressed .3
          small.alpha 0:0
          big.scale   0:1 .4:.84 1:1
        anim big_busy 1 loop
          small.alpha 0:0
          big.tint    0:#b0b0b0
        anim small 1.2 loop
          big.alpha   0:0
          small.scale wave 1 1.06
        anim small_pressed .3
          big.alpha   0:0
          small.scale 0:1 .4:.84 1:1
        anim to_small .5
          big.scale   0:1 .5:0,1~in
          small.scale .5:0,1 1:1~out
        anim to_big .5
          small.scale 0:1 .5:0,1~in
          big.scale   .5:0,1 1:1~out
        """;

    /// <summary>
    /// Both parts show the same picture: the frame stays steady while an added copy of it fades in
    /// and out on top.
    /// </summary>
    private const string Blinking = """
        part frame symbol
        part shine symbol add
        anim blink .5 loop
          shine.alpha wave 0 1
        """;

    protected override void Build()
    {
        BuildFigures();
        var jackpots = Jackpots(Theme, JackpotPlate.Pairs(new Spot(0, 432, 680, 132), 12, 8, JackpotPlate.FourTiers));
        jackpots.Name = "jackpot_bar";
        // Later children lie on top: the small wheel covers the hub of the big one and the button
        // lies over both, with the same centre at (0, -16). The button's clear image gives it an
        // area to press. It does not shrink by itself, since the pressed clips in ButtonClips show
        // the push.
        var panel = Node("wheel_panel").Stretch().Has<Image>(ground => ground.Color = Color.Black).Layer(200).With(
            Picture("square", Background(Texture(Night), new("wheel", Free, MainLayout))),
            Node("bg").With(
                VovaFravoPopups.WithoutGlint(Heading("heading", "PARADE WHEEL", 460, 80)).At(0, 568),
                jackpots,
                VovaFravoPopups.Band(.8f, 130).At(0, -492),
                BigWheel().At(0, -16),
                SmallWheel().At(0, -16),
                Prop("small_pointer", 60, 60, (canvas, box) =>
                    Wheel.DrawPointer(canvas, new(box.MidX, 160), 140, Material.Gold, Material.Ruby))
                    .At(0, 140),
                Node("spin_btn", 130, 130).At(0, -16).Has<Image>(area => area.Color = Color.Clear)
                    .Has<Engine.Button>(button => button.ShrinksWhenPressed = false)));
        panel.Get<Canvas>()!.HidesBackdrop = true;
        Prefab(panel);
    }

    /// <summary>Labels around a wheel, the first at the top and the others clockwise.</summary>
    /// <param name="turn">90 lets them run from the hub to the rim.</param>
    private static GameObject Labels(
        int count, int places, float distance, float turn, Func<string, GameObject> label) =>
        Node("text_group").With([.. Enumerable.Range(0, count).Select(place =>
        {
            // Sine for x and cosine for y put place 0 at the top and go clockwise. On the big
            // wheel place 4 of 16 lands at (236, 0), and its angle is 90 - 90 = 0, so it reads
            // level from hub to rim.
            var (sin, cos) = MathF.SinCos(place * MathF.Tau / places);
            return label("text_" + place).At(distance * sin, distance * cos).Turned(turn - place * 360f / places);
        })]);

    /// <summary>
    /// Its rim turns with it: as a picture of its own, it would cost as much to draw as the whole disc.
    /// </summary>
    private GameObject BigWheel()
    {
        // Clockwise from the top, on segments 0, 4, 8 and 12. As colors repeats after four, these
        // have the first colour; another number of colours or segments would part the words from
        // it.
        string[] jackpots = ["GRAND", "MINI", "MINOR", "MAJOR"];
        Material[] colors = [Money.Ink.Darker(.2f), Money.Topaz.Darker(.14f), Material.Ruby, Material.Sapphire];
        WheelSlice[] slices = [.. Enumerable.Range(0, Segments).Select(place => new WheelSlice("", colors[place % 4]))];
        // The pointer is drawn for a wheel centre outside its own small picture: 368 from the top
        // is 308 below the middle, which lies at 334, so that centre is 26 above the hub. The
        // small pointer comes to the same 26.
        return Node("big_wheel").With(
            Disc("big_rotation", Radius, (canvas, center) =>
            {
                Wheel.DrawDisc(canvas, center, Radius, slices, Theme.PlainWords, Material.Gold);
                Wheel.DrawRim(canvas, center, Radius, Material.Gold);
                // 164 is also the hub radius of this wheel's win frame, so the frame begins where
                // the seal ends.
                Engraving.DrawSeal(canvas, center, 164, Money.Ink);
                foreach (var (quarter, word) in jackpots.Index())
                {
                    // The word is drawn to the right of the centre and turned into place: quarter
                    // 0 by -90 to the top, quarter 1 by 0, so it stays on the right. As part of
                    // the disc's picture it turns along.
                    Layers.Turned(canvas, center, 90 * quarter - 90, () =>
                        HouseStyle.GoldNumbers.Draw(canvas, word, Shapes.Box(center.X + 222, center.Y, 106, 34)));
                }
            }).With(Labels(Segments, Segments, 236, 90, name => Label(name, "", 104, 48, TextStyle.Button.At(42)))),
            Node("big_hit_line").At(0, Radius / 2),
            Prop("big_pointer", 100, 120, (canvas, box) =>
                Wheel.DrawPointer(canvas, new(box.MidX, 368), Radius, Material.Gold, Material.Ruby)).At(0, Radius - 2));
    }

    private GameObject SmallWheel()
    {
        // One colour for each slice. Their number must equal SmallPlaces, by which the labels are
        // spaced and the win frame is cut.
        Material[] colors = [Material.Aqua, Material.Violet, Material.Rose, Material.Amber, Material.Ebony];
        WheelSlice[] slices = [.. colors.Select(color => new WheelSlice("", color))];
        var labels = Labels(SmallPlaces, SmallPlaces, 80, 0, name => Label(name, "", 80, 40, TextStyle.Button.At(34)));
        // Relies on Labels keeping the order of places: the last child is text_4, which leaves
        // text_0 to text_3 for numbers. The word is longer than those, hence the smaller font.
        var blank = labels.Children[^1].Get<Text>()!;
        (blank.Value, blank.FontSize) = ("AGAIN", 24);
        // Unlike on the big wheel, the rim is a disc beside the turning one and not part of it, so
        // it stays still.
        return Node("small_wheel").With(
            Disc("small_rotation", SmallRadius, (canvas, center) =>
                Wheel.DrawDisc(canvas, center, SmallRadius, slices, Theme.PlainWords, Material.Gold)).With(labels),
            Disc("small_rim", SmallRadius + 10, (canvas, center) =>
                Wheel.DrawRim(canvas, center, SmallRadius, Material.Gold)),
            Node("small_hit_line").At(0, SmallRadius / 2));
    }

    /// <summary>
    /// The 8 units leave a margin of 4 all round, so the big disc is 680 across.
    /// </summary>
    private GameObject Disc(string name, float radius, Action<SKCanvas, SKPoint> draw) =>
        Prop(name, 2 * radius + 8, 2 * radius + 8, (canvas, box) => draw(canvas, box.Center()));

    private void BuildFigures()
    {
        // The radius matters to the small wheel beneath, whose label boxes begin 60 from the hub:
        // SPIN with 78 reaches over them, BOOST with 48 leaves them clear.
        Sprite Face(string word, Material color, float radius) => Sprite(Texture("hub_" + word), 170, 170, canvas =>
        {
            Kit.Button.Draw(canvas, Shapes.Square(new(85, 84), radius), radius, color, Material.Gold);
            Theme.PlainWords.Draw(canvas, word, Shapes.Box(85, 84, radius * 1.4f, radius * .5f));
        });
        // A clip has both faces at hand, SPIN as "symbol" and BOOST as "other", a key that must
        // match the word in ButtonClips. Most clips hide one face with alpha 0; to_small and
        // to_big narrow one to nothing by half-time and then widen the other, like a card turned
        // over.
        Act Button(string name, string clip) =>
            new(name, "own/" + clip, Face("SPIN", Material.Ruby, 78)) { Text = ButtonClips,
                Pictures = { ["other"] = Face("BOOST", Money.Ink, 48) } };
        Figure(
            "rovav__vovafravo__animation__wheel_button",
            Button("anniu_loop", "big"),
            Button("anniu_dianji", "big_pressed"),
            Button("anniu_daanniu_loop", "big_busy"),
            Button("anniu_bianxiaolunpan", "to_small"),
            Button("anniu_xiao_loop", "small"),
            Button("anniu_xiaolunpandianji", "small_pressed"),
            Button("anniu_biandalunpan", "to_big"));

        // A frame hangs half-way between the hub and the rim of its wheel.
        Act Frame(string name, float radius, float hub, int places) =>
            new(name, "own/blink", Sprite(Texture(name), 200, radius + 20, canvas =>
        {
            // The hub lies 10 above the picture's lower edge. For the big wheel the picture is 356
            // high, so the hub is 346 - 178 = 168 below its middle. That is Radius / 2, the height
            // of big_hit_line, so a frame centred there fits the wheel.
            var center = new SKPoint(100, radius + 10);
            // Begins half a slice before the top, which is at -90 degrees: with 16 places it runs
            // from -101.25 over 22.5 degrees and so frames the topmost segment.
            using var slice = Shapes.Slice(center, radius * .87f, -90 - 180f / places, 360f / places);
            using var hole = Shapes.Circle(center, hub);
            using var outline = Shapes.Subtract(slice, hole);

            // Without a dark edge the light would be lost on a yellow segment.
            using var edge = Paints.Stroke(SKColor.Parse("#300848"), 16);
            canvas.DrawPath(outline, edge);
            Neon.Draw(canvas, outline, SKColor.Parse("#ff70f0"), 6);
        }))
        { Text = Blinking };
        // The small frame's hub of 50 keeps it just outside the BOOST face with its radius of 48.
        Figure("rovav__vovafravo__animation__wheel_frames", Frame("win1_texiao", Radius, 164, Segments),
            Frame("win2_texiao", SmallRadius, 50, SmallPlaces));
    }
}
