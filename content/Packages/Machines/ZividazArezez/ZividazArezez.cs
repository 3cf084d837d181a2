/*
 * Builds the machine's screen and its assets: the two games with their grills, the jackpot bar and
 * the dial. Build is the entry point and runs the steps in turn, with BuildGame once for each
 * theme. BuildGame draws a grill sprite under the name that GrillOf gives, and Show looks it up by
 * the same name and puts it behind the reels. Asset names start with Keys, Figures or Effects, so
 * a figure and whatever refers to it must agree on prefix and name. ReelsX, JackpotsX, GrillRise
 * and Layout tie the drawings to the places where the game puts things.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.ZividazArezez.ZividazArezezLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.ZividazArezez;

/// <summary>
/// Chilli Dial's screen. The reels stand to the right of the middle, so that the jackpots have room for long amounts;
/// the cook stands above those, and the dial sits on the grill's lid.
/// </summary>
internal sealed partial class ZividazArezez() : MachinePackageV1("ZividazArezez", Base)
{
    private const string Keys = "rovav__zividazarezez__";
    private const string Figures = Keys + "animation__";
    private const string Effects = Keys + "particle__prefabs__";
    /// <summary>
    /// Show moves the plane by this, and BuildGame writes it into the game's configuration as
    /// offset_x, so both agree.
    /// </summary>
    private const float ReelsX = 50;
    private const float JackpotsX = -560;
    /// <summary>
    /// The visible plate. JackpotRow makes its pictures 20 wider, which leaves a margin of 10 on
    /// each side.
    /// </summary>
    private const float PlateWidth = 240;

    /// <summary>How far above the middle of the reels the game puts that of the grill.</summary>
    private const float GrillRise = 30;

    /// <summary>
    /// The dial's bar is 170 wide, so -84 to 84 runs from end to end. The sparkle has no size from
    /// .35 on, which leaves a pause before the loop starts again.
    /// </summary>
    private const string GlintAct = """
        part glint sparkle add
        anim sweep 3 loop
          glint.move  0:-84,0 .35:84,0~linear
          glint.scale 0:0 .06:.5 .29:.5 .35:0
        """;

    /// <summary>
    /// Both games share it. Show takes the height of the plane from Y, and BuildGame cuts the
    /// grill's window and the glowing edge to Width and Height.
    /// </summary>
    private static readonly MachineLayout Layout = new() { CellWidth = 156, CellHeight = 128, Y = -34 };

    protected override bool HasAnimationTable => true;

    protected override void Build()
    {
        BuildSymbols();
        BuildReelFires();
        // BuildGame's Actor refers to the cook by this same name.
        Character(Figures + "cook", Cook.Acts, Cook.Limbs);
        BuildGame("normal", Base, "grill");
        BuildGame("free", Free, "dance");
        BuildJackpots();
        BuildDial();
        BuildTransition();
        BuildPick();
        BuildPopups();
        BuildPayTable();
        JackpotMoments(
            new JackpotMatter(Chillies.Burning(Chillies.Red, Material.Fire), "#ff6020")
            {
                Guests = (Cook.Bust, Cook.Saguaro),
            },
            isPortrait: false,
            JackpotTitle.Ladder("super_fire_", "CHILLIES"));
    }

    internal override GameObject Show(MachineGame game)
    {
        var screen = base.Show(game);
        // With the plane at (50, -34) the grill's middle comes to (50, -4), which is GrillRise
        // above that of the reels.
        var grill = Picture("grill", Assets.TryGet<Sprite>(GrillOf(game))).At(0, GrillRise);
        screen.Part("plane").At(ReelsX, Layout.Y).With(grill);
        // As a later child the grill would cover the reels, so it becomes the first one and lies
        // behind them.
        grill.SetAsFirstSibling();
        return screen;
    }

    /// <summary>
    /// For the free game this gives rovav__zividazarezez__base__free_spin_item_frame.
    /// </summary>
    private static string GrillOf(MachineGame game) => $"{Keys}base__{game.Name}_spin_item_frame";

    /// <summary>
    /// The game hides the picture in front of the reels while it tells of more free spins, so the grill itself is a
    /// picture behind them, and the one in front is only the heat on its edge, with the cook.
    /// </summary>
    /// <param name="act">What the cook does.</param>
    private void BuildGame(string name, MachineTheme look, string act)
    {
        var game = new MachineGame(name, look, Layout);
        Games.Add(game);
        // The cabinet of each theme passed in must be a Smoker, or the cast throws. Its fire
        // colours the sparks and the edge of the reels, so the free game's blue follows from the
        // theme alone.
        var grill = (Smoker)look.Cabinet;
        string sparks = "#" + grill.Fire.Name;
        string background = Background(Texture(name + "_background"), game).Name;
        Template(background + "_parts", Node("scenery").With(Weather(name + "_sparks", Embers(sparks, 1300, 520, 9))));
        ReelGround(Texture(name + "_reels"), game);

        Sprite(GrillOf(game), 950, 600, canvas =>
        {
            // The picture's middle is (475, 300). The game puts it GrillRise above the reels, and
            // y grows downwards here, so the window for the reels has its middle 30 lower, at y
            // 330.
            var window = Shapes.Box(475, 300 + GrillRise, Layout.Width, Layout.Height);
            var sign = Shapes.Box(window.MidX + 26, window.Top - 58, 420, 74);
            // The order is that of the layers: frame and sign are painted over the lid, and the
            // title goes last onto the sign.
            grill.DrawLid(canvas, window);
            grill.DrawFrame(canvas, window);
            grill.DrawSign(canvas, sign);
            look.DrawTitle(canvas, SKRect.Inflate(sign, -44, -14));
        });
        // The 10 spare units on each side keep the blurred line from being cut off at the
        // picture's edge.
        Sprite(Texture(name + "_frame"), Layout.Width + 20, Layout.Height + 20, canvas =>
        {
            using var heat = Paints.Soften(Paints.Stroke(grill.Fire.ColorAt(.5f), 3), 2.5f);
            canvas.DrawRect(SKRect.Create(10, 10, Layout.Width, Layout.Height), heat);
        });
        Template(Texture(name + "_frame_parts"), Node("cabinet").With(
            Actor("cook", Figures + "cook", act).Scaled(.48f).At(JackpotsX - 22, 214)));
        // The offset has to equal ReelsX, or the reels would no longer stand in the grill's
        // window. The UI section must be in the document already, as indexing a missing one
        // throws.
        Configuration(game, new ReelRules
        {
            JackpotsY = 0,
            Change = document => (document["UI"]!["offset_x"], document["UI"]!["min_width"]) = (ReelsX, 1280),
        });
    }

    private void BuildJackpots()
    {
        // From the lowest row up: index + 5 is the number of chillies, so mini goes with 5 and
        // grand with 9, and the rows stand 65 apart from -168 to 92.
        string[] tiers = ["mini", "minor", "major", "maxi", "grand"];
        var bar = Node("jackpotbar").With([.. tiers.Select((tier, index) =>
            JackpotRow(index + 5, JackpotPlate.ColorOf(tier)).At(JackpotsX, index * 65 - 168))]).Untouchable();
        // Rank gets the labels from grand down to mini, the reverse of the order in which the rows
        // were added.
        JackpotBars.Rank([.. bar.Children.Reverse().Select(row => row.Part("jackpot_value"))]);
        Prefab(bar);

        // The game puts this effect 92 units to the right of the plate's middle.
        var blaze = Prop("jackpot_blaze", PlateWidth + 60, 104, (canvas, box) =>
        {
            // The outline is 250 by 64 in a picture of 300 by 104, which leaves 25 and 20 units
            // around it for the glow.
            using var outline = Theme.Cabinet.Cut(Shapes.Box(box.MidX, box.MidY, PlateWidth + 10, 64));
            Neon.Draw(canvas, outline, SKColor.Parse("#ffc030"), 6);
        });
        // Moving the content 92 units to the left brings it back onto the plate's middle.
        Template(Effects + "lajiao_jackpot_jiaqian", Node("jackpot_hit").With(
            EffectNode("sparks", Effects + "lajiao_jackpot_jiaqian", Burst("#ffb030"), Glitter(PlateWidth + 20, 64, 6))
                .With(Pulsing(blaze, .3f, .5f)).At(-92, 0)));
    }

    private GameObject JackpotRow(int count, Material color)
    {
        var plate = Prop($"jackpot_plate_{count}", PlateWidth + 20, 78, (canvas, box) =>
        {
            Theme.Cabinet.DrawPlate(canvas, box.Shrink(10), color);
            Chillies.Burning(Chillies.Red, Material.Fire).Draw(canvas, Shapes.Box(60, 36, 42, 42));
            Theme.PlainWords.DrawByInk(canvas, $"{count}", Shapes.Box(31, 39, 26, 32));
        });
        var row = Node($"jackpot_{count}").With(
            plate, Label("jackpot_value", "", 158, 36, TextStyle.Gold.At(30)).At(12, 0));
        // The facts must have an entry for this count; only openFrom may be absent, and then the
        // row gets no padlock. Otherwise it is the bet that the lock's tag names.
        if ((long?)Facts.Data["fires"]![$"{count}"]!["openFrom"] is not { } bet)
        {
            return row;
        }
        var padlock = Picture("lock", Sprite(Texture($"jackpot_lock_{count}"), PlateWidth + 20, 78, canvas =>
        {
            // The shade stays 4 units inside the plate, which measures 240 by 58 and starts at
            // (10, 10).
            using var outline = Theme.Cabinet.Cut(SKRect.Create(14, 14, PlateWidth - 8, 50));
            using var shade = Paints.Fill(SKColors.Black.Fade(.42f));
            // The tag spans y from 58 to 76 and so straddles the plate's lower edge at 68.
            var tag = Shapes.Box(PlateWidth / 2 + 41, 67, 120, 18);
            canvas.DrawPath(outline, shade);
            Motif.Emblem("padlock", Material.Silver).Draw(canvas, Shapes.Box(62, 39, 40, 40));
            Plaque.DrawDark(canvas, tag, Cuts.Pill, Material.Silver, 1.5f, Material.Ebony);
            // The invariant culture keeps the picture the same on every computer: 20000 becomes
            // BET 20,000.
            Prose.Draw(canvas, FormattableString.Invariant($"BET {bet:N0}"), tag, 15);
        }));
        // The lock starts hidden, so the row looks open until something shows it.
        return row.With(padlock.Hidden());
    }

    /// <summary>The template's middle lies on the bar at the dial's foot.</summary>
    private void BuildDial()
    {
        // Face, word and pointer are all placed from this height, so the needle turns about the
        // middle of the face.
        const float hubY = 26;
        // Only the size matters. The dial's foot splits a box of the same size into the same
        // number of steps, and both stand at (0, 4), so each coloured cell lies exactly over its
        // socket.
        var bar = SKRect.Create(170, 14);
        var process = Picture("process", Sprite(Texture("dial_process"), bar.Width, bar.Height, canvas =>
        {
            foreach (var (step, cell) in bar.Split(Dial.Steps).Index())
            {
                Piece.Draw(canvas, cell.Shrink(1.5f), Material.Of(Dial.ColorOf(step).ToString()), 2, 2);
            }
        }));
        // A fill of 0 hides the coloured cells at first. Raising FillAmount uncovers them from one
        // side, over the empty sockets.
        var fill = process.Get<Image>()!;
        (fill.Kind, fill.FillDirection, fill.FillAmount) = (ImageKind.Filled, FillDirection.Horizontal, 0);
        // Light and needle are both children of the pointer node at the hub, so turning that node
        // turns them together.
        var glow = Prop("pointer_light", 180, 60, (canvas, box) =>
        {
            using var light = Paints.Soft(SKColor.Parse("#ffe040"), 7);
            canvas.DrawOval(box.MidX - 32, box.MidY, 42, 11, light);
        });
        Prefab(Node("super_free_panel").With(
            Carrier("fire").At(0, 80),
            Prop("dial_face", 210, 210, (canvas, box) => Dial.DrawFace(canvas, box.Center())).At(0, hubY),
            Prop("icon", 100, 44, (canvas, box) =>
                Theme.LoudWords(Material.Ruby).DrawByInk(canvas, "SUPER", Shapes.Box(box.MidX, box.MidY, 76, 22), .25f))
                .At(0, hubY + 28),
            Prop("dial_foot", 216, 46, (canvas, box) =>
            {
                using var socket = Paints.Fill(SKColors.White.Fade(.14f));
                Plaque.DrawDark(canvas, box.Shrink(10), Cuts.Round(7), Material.Gold, 4, Material.Ebony);
                foreach (var cell in Shapes.Box(box.MidX, box.MidY, bar.Width, bar.Height).Split(Dial.Steps))
                {
                    canvas.DrawRect(cell.Shrink(1.5f), socket);
                }
            }).At(0, 4),
            process.At(0, 4),
            Carrier("sweep_light").At(0, 4),
            Node("pointer").At(0, hubY).With(
                glow, Prop("dial_needle", 160, 40, (canvas, box) => Dial.DrawNeedle(canvas, box.Center()))))
            .Untouchable());
        Effect(Effects + "lajiao_logo", Embers("#ffb030", 70, 10, 1.5f));
        // The fire grows from nothing and shrinks back to nothing, so no flame is left standing
        // when the animation ends.
        Figure(Figures + "dial_fire", Acts(
            Flicker("blaze", 2, 5, "body.scale 0:0 .14:1~back .86:1 1:0"),
            Phases("dial_fire", 320, 190, (canvas, box, phase) =>
                Flames.Draw(canvas, box.Shrink(10), Material.Fire, 7, phase, .2f)),
            "super_bonus_fire:blaze"));
        Figure(Figures + "dial_glint", Acts(GlintAct, [], "process_sweep_light:sweep"));
    }

    /// <summary>A picture that shows nothing until the game plays an animation on it.</summary>
    private static GameObject Carrier(string name) => Node(name).Has<Image>(image => image.Color = Color.Clear);
}
