/*
 * Assembles a slot machine with a pick between two shields, on top of the family's
 * RaraderirUzavPackage. The small overrides and DrawTallWild hand art from RadazuZovuLook to that
 * base. Build puts together what is particular to this machine: two games that share a layout but
 * differ in theme, giraffe act and weather, then the beaded grid, the pick panel, the award
 * prefabs and the pay table. Shield makes each side of the pick, with its light and its rolled-up
 * silk as children.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Machines.RaraderirUzav;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.RadazuZovu.RadazuZovuLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.RadazuZovu;

/// <summary>
/// Savanna Sparks. The giraffe stands beside the reels, and silk unrolls under the shield that the player picks.
/// </summary>
internal sealed class RadazuZovu() : RaraderirUzavPackage("RadazuZovu", Base)
{
    /// <summary>
    /// Half of this is also the offset of the silk in Shield, which keeps its top edge on the node
    /// that scales.
    /// </summary>
    private const float SilkLength = 220;

    /// <summary>How far the client lifts the badge of a series.</summary>
    private const float BadgeRise = 66;

    protected override MachineSymbol[] ReelSymbolSet => ReelSet;

    protected override MachineSymbol LoneBonus => Sun;

    protected override JackpotMatter JackpotStuff => Jackpot;

    protected override string LetterWin => "paper/dance";

    protected override Lettering BonusLetters => HouseStyle.WhiteText with { Typeface = Fonts.Lilita };

    protected override void Build()
    {
        BuildMachine(
            "hold_spin_feature",
            Game("normal", Base, "chew", Weather("birds", Birds()).At(0, 190)),
            Game("free", Free, "dance", Weather("stars", Glitter(1500, 300, 9)).At(0, 150)));
        // The sprite spans the whole layout because DrawGridLines measures from the layout's top
        // left corner.
        Sprite(Key("base__item_tiao_1"), Layout.Width, Layout.Height, DrawGridLines);
        BuildPick();
        BuildAwards();
        // Entries with one spin or none stay off the page. One with 10 spins and 3 wilds reads "10
        // with 3 wilds", and its no-break spaces keep it from being split between two lines.
        var awards = Facts.Data["awards"]!.AsArray().Where(award => (int)award!["spins"]! > 1)
            .Select(award => $"{award!["spins"]}\u00a0with\u00a0{award["wilds"]}\u00a0wilds");
        // The ranges rely on the order of ReelSet: 0 is the shield, 1 the wild, 2 the sun, 3 to 7
        // the medals and 8 to 12 the letters. A symbol added or moved there shifts these pages as
        // well.
        PayTable(Layout,
        [
            Page("SAVANNA SPARKS", ReelSet[3..8]),
            Page("LETTERS", ReelSet[8..]),
            Page("SPECIAL SYMBOLS", [.. ReelSet[..2], WithJackpot(ReelSet[2])]) with { Note = "" },
            Page("PICK A SHIELD", ReelSet[0] with
            {
                Pays = [],
                Text = "It hides hold & spin until six or more suns stay, or free spins with extra wilds on reels 2 to "
                    + $"5:\n{string.Join(", ", awards)}.\nShields in free spins: {Facts.FreeSpins}",
            }),
            .. FamilyPages("suns"),
        ]);
    }

    /// <summary>
    /// The glow and the giraffe are drawn inside the tile, and the word afterwards, so it lies on
    /// top and does not sway with the head.
    /// </summary>
    protected override void DrawTallWild(SKCanvas canvas, SKRect tile, int count, float sway)
    {
        Theme.Cabinet.DrawTile(canvas, tile, Material.Aqua, () =>
        {
            Rays.DrawGlow(canvas, new SKPoint(tile.MidX, tile.Top + 90), 120, SKColor.Parse("#fff0a0"));
            // The head turns about the bottom middle of the tile. Dividing by count makes the turn
            // smaller as count grows, which offsets the longer lever of a taller tile: a sway of 1
            // turns by 5 at a count of 1 and by 1.25 at 4. The count must not be zero.
            Layers.Turned(canvas, new SKPoint(tile.MidX, tile.Bottom), sway * 5 / count, () =>
                Giraffe.Head.Draw(canvas, Shapes.Box(tile.MidX, tile.Top + 98, 170, 174)));
        });
        Theme.LoudWords(Material.Ruby)
            .DrawByInk(canvas, "WILD", Shapes.Box(tile.MidX, tile.Bottom - 42, 156, 52), arch: -.08f);
    }

    private static void DrawGridLines(SKCanvas canvas)
    {
        // Starting at 1 leaves out the outer edges, so three rows get two lines and a single row
        // gets none.
        foreach (int row in Enumerable.Range(1, Layout.Rows - 1))
        {
            using var line = Shapes.FromSvg($"M0 {row * Layout.CellHeight}H{Layout.Width}");
            Tubes.DrawBeads(canvas, line, 3.5f, 7, StretchedHide.Beads);
        }
        foreach (int column in Enumerable.Range(1, Layout.Columns - 1))
        {
            // Steps back half a gap from the left edge of the column to run down the middle
            // between two reels. With cells 100 wide and a gap of 10, the first line is at 105.
            using var line =
                Shapes.FromSvg($"M{column * (Layout.CellWidth + Layout.Gap) - Layout.Gap / 2} 0V{Layout.Height}");
            Tubes.DrawBeads(canvas, line, 3.5f, 7, StretchedHide.Beads);
        }
    }

    private static void DrawSilk(SKCanvas canvas, SKRect box)
    {
        // The inset of 22 leaves room for the beads at the hem and for the pole to stick out at
        // the sides. A box of 310 by 220 at the origin gives cloth from 22 to 288 across and from
        // 14 to 198 down.
        var cloth = new SKRect(box.Left + 22, 14, box.Right - 22, box.Bottom - 22);
        using var fringe = Shapes.FromSvg($"M{cloth.Left} {cloth.Bottom}H{cloth.Right}");
        Drapes.Draw(canvas, cloth, Material.Violet.Darker(.12f), 60);
        Tubes.DrawBeads(canvas, fringe, 7, 13, StretchedHide.Beads);
        // Drawn last, centred on the top edge of the cloth, so that the pole covers the edge.
        Posts.Draw(canvas, Shapes.Box(box.MidX, 14, box.Width - 16, 14), Material.Gold);
    }

    /// <param name="act">What the giraffe does.</param>
    private MachineGame Game(string name, MachineTheme look, string act, GameObject weather) =>
        new(name, look, Layout, Actor("giraffe", Giraffe.Key, act).Scaled(.66f).At(-563, 46))
        {
            Title = TitleSpot,
            Behind = [weather],
        };

    /// <summary>
    /// The path holds two separate pairs of wings, so each particle shows two birds.
    /// </summary>
    private ParticleData Birds() => Passing(Sprite(Texture("birds"), 70, 40, canvas =>
    {
        using var wings = Shapes.FromSvg("M4 14Q14 4 22 16Q30 4 40 12M34 30Q42 22 49 32Q56 22 65 28");
        using var dark = Paints.Stroke(SKColor.Parse("#2a0a10"), 2.5f);
        canvas.DrawPath(wings, dark);
    }), 1600, 160, 12);

    /// <summary>
    /// Offsets grow upwards, so the heading is at 250 and each further line of text lies 42 lower
    /// than the one before.
    /// </summary>
    private void BuildPick() => Prefab(Panel("trigger_free", 800, 450,
        Heading("heading", "PICK A SHIELD").At(0, 250),
        Node("title1").With(
            Picture("wild", Symbol(Texture("pick_wild"), 130, 110, ReelSet[1])).At(-310, -124),
            Line("spins", "IT HIDES FREE SPINS", 460).At(0, -80),
            Line("wilds", "WITH MORE WILDS,", 460).At(0, -122),
            Line("series", "OR HOLD & SPIN", 460).At(0, -164),
            Picture("sun", Symbol(Texture("pick_sun"), 130, 130, ChargedBonus)).At(310, -124)),
        Shield("pick_left", Material.Ruby).At(-170, 88),
        Shield("pick_right", Material.Sapphire).At(170, 88)));

    /// <summary>The client lights its first child when it is pressed, and then shows the silk.</summary>
    private GameObject Shield(string name, Material paint)
    {
        var light = Sprite(Texture("shield_light"), 190, 260, canvas =>
        {
            using var outline = StretchedHide.Shield(Shapes.Box(95, 130, 132, 210));
            Thunder.DrawAlong(canvas, outline, Thunder.Blue, 2, 5, 4);
        });
        // The height overshoots to 1.06 at three quarters of the move and then settles at 1, like
        // cloth that drops and springs back. The empty path aims the move at the node that carries
        // the animator.
        var unrolling = new AnimatorData(Key("animators__unroll"))
        {
            States = [new AnimatorState("unroll", .5f,
                new AnimatorMove("", AnimatedProperty.ScaleY, (0, 0), (.75f, 1.06f), (1, 1)))],
        };
        // Both states of the button come from the same drawing and differ only in the dimming, so
        // a change to DrawArms reaches both.
        Sprite Draw(string key, bool isOff) => Sprite(Texture(key), 230, 230, new Motif((canvas, box) =>
            Dimmed.Draw(canvas, isOff, () => DrawArms(canvas, box, paint))));
        // The light has to stay the first child, because the client finds it by position. It
        // starts out clear and the silk starts out hidden, so only the shield shows before a
        // press.
        return Picture(name, Draw(name, isOff: false))
            .Has<Engine.Button>(button => button.DisabledSprite = Draw(name + "_off", isOff: true))
            .With(
                Node("light", 190, 260).Has<Image>(image => (image.Sprite, image.Color) = (light, Color.Clear))
                    .Untouchable(),
                Node("silk_bg").At(0, -94).Hidden().Has<Animator>(animator => animator.Data = Animator(unrolling))
                    .With(Prop("silk", 310, SilkLength, DrawSilk).At(0, -SilkLength / 2)));
    }

    private void BuildAwards()
    {
        var wild = Symbol(Texture("award_wild"), 92, 76, ReelSet[1]);
        Prefab(Node("free_random").With(
            Label("free_times", "12", 90, 70, TextStyle.Gold.At(66)).At(-76, -66),
            Label("spins", "FREE\nSPINS", 130, 70, TextStyle.Button.At(28)).At(40, -66),
            Label("plus", "+", 36, 60, TextStyle.Gold.At(50)).At(-92, -146),
            Label("wild_num", "3", 60, 64, TextStyle.Gold.At(60)).At(-50, -146),
            Picture("wild", wild).At(44, -146)).Untouchable());
        // Both pictures sit lower by BadgeRise to make up for the client's lift: the sun is at
        // -146 here and ends at -80, the words are at -226 and end at -160.
        Prefab(Node("elect_feature").With(
            Picture("sun", Symbol(Texture("award_sun"), 116, 116, ChargedBonus)).At(0, -80 - BadgeRise),
            Picture("words", Words(Texture("award_series"), "HOLD & SPIN", 250, 52)).At(0, -160 - BadgeRise))
            .Untouchable());
        Prefab(Panel("free_start", 620, 380,
            Heading("heading", "YOU HAVE WON").At(0, 212),
            Label("times", "12", 220, 130, TextStyle.Gold.At(130)).At(-150, 76),
            Line("spins", "FREE SPINS", 260).At(-150, -22),
            Node("wilds").At(150, 76).With(
                Label("plus", "+", 50, 90, TextStyle.Gold.At(80)).At(-116, 0),
                Label("added", "3", 80, 120, TextStyle.Gold.At(110)).At(-58, 0),
                Picture("wild", Symbol(Texture("start_wild"), 140, 116, ReelSet[1])).At(60, 0)),
            Line("where", "ON REELS 2 TO 5", 280).At(150, -22),
            CabinetButton("start", "START").At(0, -120)));
    }
}
