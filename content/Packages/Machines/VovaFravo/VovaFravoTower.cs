/*
 * Builds the screen of the letter game: a tower of coins with prize rungs, standing on a console
 * with one row of reels, in a scene that moves as a whole. Build registers the fonts, the rung
 * animations and the panel; Ladder and Console make the two halves of the scene. Height ties the
 * ladder together: a fill of f ends f * 1300 units above its foot, and coin rungs, jackpot plates
 * and the gold column share that scale. The animators are made switched off.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.VovaFravo.VovaFravoLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.VovaFravo;

/// <summary>The letter game: a tower of coins with its prizes, and one row of reels at its foot.</summary>
internal sealed class VovaFravoTower() : MachinePackageV1("VovaFravo", Base)
{
    private const float Height = 1300;
    private const string DarkFont = "jackpot_game_coins_dark_font";

    /// <summary>
    /// Key times run from 0 to 1 over the length that follows a clip's name. The appear clips end
    /// as their loops begin, so the change shows no jump: lit_appear leaves the glow at 1.4 by .6
    /// and the plate at full size, and dim_appear fades the plate to the alpha of 0 that dim keeps.
    /// </summary>
    private const string RungClips = """
        part glow  glow add
        part plate symbol
        anim lit_appear .5
          glow.scale  0:0 .5:1.6,.8 1:1.4,.6
          plate.scale 0:.8 .6:1.12~out 1:1
        anim lit 1 loop
          glow.scale  0:1.4,.6
          glow.tint   0:#ffc830
          glow.alpha  wave 1 .4
        anim dim_appear .2
          plate.scale 0:1 1:.8
          plate.alpha 0:1 1:0
        anim dim 1 loop
          plate.alpha 0:0
        """;

    /// <summary>How full the game makes the tower at each rung of coins.</summary>
    private static readonly float[] CoinRungs = [.03f, .1f, .17f, .24f, .315f, .386f, .455f, .53f];

    /// <summary>
    /// On the same scale as CoinRungs, so the plates sit 780, 936, 1118 and 1352 units up. The
    /// grand one, with a fill over 1, is above the end of the column at 1300.
    /// </summary>
    private static readonly (string Tier, float Fill)[] JackpotRungs =
        [("mini", .6f), ("minor", .72f), ("major", .86f), ("grand", 1.04f)];

    protected override void Build()
    {
        NumberFont("jackpot_game_coins_font", HouseStyle.WhiteText, 40);
        NumberFont(DarkFont, HouseStyle.GoldNumbers, 40);
        var lit = Sprite(Texture("rung_lit"), 290, 104, canvas =>
            Theme.Cabinet.DrawButton(canvas, SKRect.Create(20, 12, 250, 78), Material.Ruby));
        // Joins a name for the game to a clip in RungClips: jackpot_jiangchi_da_loop plays "lit"
        // and jackpot_jiangchi_xiao_loop plays "dim", both with the same ruby picture.
        Act Rung(string name, string clip) => new("jackpot_jiangchi_" + name, "own/" + clip, lit) { Text = RungClips };
        Figure("rovav__vovafravo__animation__rung", Rung("da_appear", "lit_appear"), Rung("da_loop", "lit"),
            Rung("xiao_appear", "dim_appear"), Rung("xiao_loop", "dim"));

        // The game puts the scene 703 units down, where the top of the tower is seen; from there the view sinks to its
        // foot.
        var scene = Node("bg_move").With(Ladder().At(0, -254), Console().At(0, -378));
        var panel = Node("jackpot_game_panel").Stretch().Has<Image>(ground => ground.Color = Color.Black).Layer(20);
        // The sink movement holds still for the first fifth, .56 of its 2.8, and then raises the
        // scene by 703, the distance by which the game has lowered it.
        panel.With(
            Picture("sky", Background(Texture("tower_background"), new("tower", Tower, MainLayout))),
            Node("bg").With(Waiting(scene, "sink", new AnimatorState(
                "sink", 2.8f, new AnimatorMove("", AnimatedProperty.Y, (0, 0), (.2f, 0), (1, 703))))));
        panel.Get<Canvas>()!.HidesBackdrop = true;
        Prefab(panel);
    }

    internal static SKSize PlateOf(string tier) => tier is "major" or "grand" ? new(520, 116) : new(400, 92);

    /// <summary>
    /// Even rungs go to the left and odd ones to the right: rung 0 is at (-196, 39), rung 1 at
    /// (196, 130) and rung 7 at (196, 689).
    /// </summary>
    private static SKPoint PlaceOf(int rung) => new(rung % 2 == 0 ? -196 : 196, CoinRungs[rung] * Height);

    /// <summary>With a movement that the game switches on.</summary>
    private GameObject Waiting(GameObject node, string name, AnimatorState movement) => node.Has<Animator>(animator =>
        (animator.Enabled, animator.Data) =
            (false, Animator(new AnimatorData("rovav__vovafravo__animators__" + name) { States = [movement] })));

    private GameObject Ladder()
    {
        // The two columns differ in their metal alone, so the gold one covers the silver one
        // exactly, up to its fill. Placed at half its height, a column has its foot at y 0, from
        // where the rungs are counted.
        GameObject Pile(string name, Material metal) =>
            Prop(name, 150, Height, (canvas, box) =>
                Money.DrawTower(canvas, box with { Top = -20, Bottom = Height + 24 }, metal)).At(0, Height / 2);
        // Starts empty, with the silver column showing. At a fill of .17 the gold ends at 221,
        // level with rung 2.
        var progress = Pile("progress", Material.Gold);
        var image = progress.Get<Image>()!;
        (image.Kind, image.FillDirection, image.FillAmount) = (ImageKind.Filled, FillDirection.Vertical, 0);

        var rungs = Enumerable.Range(0, CoinRungs.Length).Select(PlaceOf).ToArray();
        // The order of the children is the order of drawing: the rails go behind the columns, the
        // labels and jackpot plates in front.
        return Node("jackpot_progress_panel")
            .With([.. rungs.Select(place => Prop("rung", 400, 84, DrawRung).At(place.X, place.Y))])
            .With(
                Pile("pile", Material.Silver),
                progress,
                Node("coins_item_group")
                    .With([.. rungs.Select((place, rung) => Node("coins_item_" + rung).At(place.X, place.Y).With(
                    Label("coins", "0", 220, 60, new TextStyle(DarkFont, 54)).Scaled(.7f),
                    Node("dark", 192, 52).Has<Image>(shade => shade.Color = new Color(0, 0, 0, .55f)).Hidden()))]),
                Node("jackpot_group")
                    .With([.. JackpotRungs.Select(rung => Jackpot(rung.Tier).At(0, MathF.Round(rung.Fill * Height)))]))
            .Untouchable();
    }

    /// <summary>A plate on a rail that runs into the tower on one side and ends in a knob on the other.</summary>
    private void DrawRung(SKCanvas canvas, SKRect box)
    {
        // One picture serves both sides, so it has a knob at either end. For a rung at -196 the
        // rail runs from -336 to -56, and as the column reaches from -75 to 75, it hides the inner
        // knob.
        Posts.Draw(canvas, Shapes.Box(box.MidX, box.MidY, 280, 12), Material.Gold);
        Piece.DrawBall(canvas, new(box.MidX - 140, box.MidY), 11, Material.Gold);
        Piece.DrawBall(canvas, new(box.MidX + 140, box.MidY), 11, Material.Gold);
        Theme.Cabinet.DrawPlate(canvas, Shapes.Box(box.MidX, box.MidY, 200, 60), Money.Ink);
    }

    private GameObject Jackpot(string tier)
    {
        var size = PlateOf(tier);
        // Node y runs upwards and canvas y downwards. On a plate 116 high the amount sits about 20
        // below the middle and the tier's name about 28 above it.
        var amount = Label(tier + "_label", "0", size.Width, 60, TextStyle.Gold.At(56)).At(0, -size.Height * .17f);
        amount.Get<Text>()!.BestFit = false;
        // The extra 120 leave 60 on each side for the wings, whose boxes of 96 reach 58 beyond the
        // plate.
        var plate = Prop("rung_" + tier, size.Width + 120, size.Height + 50, (canvas, box) =>
        {
            var field = Shapes.Box(box.MidX, box.MidY, size.Width, size.Height);
            Ornament.DrawPair(canvas, "feathered-wing", Shapes.Box(field.Left - 10, field.MidY - 6, 96, 96), box.MidX,
                Material.Gold, isMirrored: true);
            Theme.Cabinet.DrawPlate(canvas, field, JackpotPlate.ColorOf(tier).Darker(-.2f));
            Theme.PlainWords.Draw(canvas, tier.ToUpperInvariant(),
                Shapes.Box(field.MidX, field.Top + size.Height * .26f, 300, size.Height * .24f));
        });
        // The empty path means the node itself, so plate and amount swell together. The scale ends
        // at 1, where it began, and the loop has no jump.
        var swelling = new AnimatorMove("", AnimatedProperty.Scale, (0, 1), (.5f, 1.12f), (1, 1));
        return Waiting(Node(tier).With(plate, amount), "swell",
            new AnimatorState("swell", .5f, swelling) { Loops = true });
    }

    /// <summary>The foot of the tower, with a window on the middle row of the reels.</summary>
    private GameObject Console()
    {
        // Shared by the painted reels and the masked window. Both are centred on the panel, so
        // symbols in the view stay over the reels drawn on the plinth.
        var window = new SKSize(LetterLayout.Width, 132);
        var counter = Counter("spin_of", Theme, new Spot(-212, 102, 290, 46), "RESPIN", "text_1", "text_2");
        return Node("jackpot_rotation_panel").With(
            Prop("plinth", 720, 400, (canvas, box) =>
            {
                var reels = Shapes.Box(box.MidX, box.MidY, window.Width, window.Height);
                // Runs 20 units past the picture at the sides and the bottom, which cuts the
                // plate's border off there.
                Theme.Cabinet.DrawPlate(canvas, new SKRect(-20, reels.Top - 62, 740, box.Bottom + 20), Money.Ink);
                foreach (var reel in reels.Split(LetterLayout.Columns))
                {
                    Theme.Cabinet.DrawReel(canvas, reel);
                }
                Theme.Cabinet.DrawFrame(canvas, reels);
            }),
            Node("window", window.Width, window.Height).Has<RectMask>().With(Node("view")),
            counter,
            Node("sum_group").At(0, 128).With(
                Prop("sum_seal", 120, 120,
                    (canvas, box) => Engraving.DrawSeal(canvas, box.Center(), 52, Material.Ruby)),
                Label("sum_label", "", 80, 60, TextStyle.Button.At(56))),
            Prop("spin_hint", 280, 100, (canvas, box) =>
            {
                // A speech bubble that points at the spin button.
                Piece.Draw(canvas, "M0 0H100V64H78L70 100L62 64H0Z", box.Shrink(10), Material.Amber);
                // The bubble's body is the upper 64 hundredths of the path. In a box 80 high that
                // is y 10 to 61, so words centred at 36 stay clear of the tail.
                Theme.PlainWords.Draw(canvas, "PRESS SPIN", Shapes.Box(box.MidX, 36, 210, 26));
            }).At(212, 112));
    }
}
