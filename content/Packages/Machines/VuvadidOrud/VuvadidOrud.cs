/*
 * Puts together the Shogun Gate machine: symbols, animated figures, three games, popups and pay
 * table. Build is the way in, and it makes the symbol sprites first because BuildFigures reuses
 * them. Themes, symbols and the gate wings come from VuvadidOrudLook through a static using, the
 * curtains' paintings from SlidingDoor. The base, free and respin games all go through Game and
 * differ in theme, in what the shogun does and in the parts added. ReelSet and the sprites made
 * from it are read by bare index, so their order is a contract between this class and
 * VuvadidOrudLook.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.VuvadidOrud.VuvadidOrudLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.VuvadidOrud;

/// <summary>Shogun Gate. Its jackpots hang on cords beside the gate.</summary>
internal sealed class VuvadidOrud() : LinkPackage("VuvadidOrud", Base)
{
    private const string Figures = "rovav__vuvadidorud__animation__vuvadidorud_";
    private const string SymbolKey = "rovav__vuvadidorud__symbol__{0:00}";

    private static readonly MachineLayout Layout = new();
    /// <summary>
    /// Shared by both counters and by the short cords that Game hangs at the same X, so tablet and
    /// cords move together.
    /// </summary>
    private static readonly Spot BesideTheGate = new(570, 100, 134, 104);

    protected override GameObject CreateHost() => Actor("shogun", Shogun.Key, "cheer").Scaled(.9f).At(452, -52);

    protected override void Build()
    {
        // The sprites come back in the order of ReelSet, and BuildFigures picks them by that
        // position.
        var pictures = Symbols(SymbolKey, Layout, ReelSet);
        // Faint copies of the ordinary symbols. ReelSet takes the ids 0 to 12, so the copies start
        // at 13 to keep their keys apart, the first one ending in 13. A symbol added to ReelSet
        // means raising both 12 and 13.
        Symbols(SymbolKey, Layout, ReelSet[FirstOrdinary..12].Select(symbol => symbol.Faint()), firstId: 13);
        JackpotNames("rovav__vuvadidorud__dynamicloadassets__popup_", 2, 6);
        BuildFigures(pictures);
        JackpotMoments(
            new JackpotMatter("cherry-blossom", "#ffc0d8", JackpotFlow.Falling) { Guests = (Shogun.Bust, "ogre") },
            isPortrait: false, "major", "grand");
        // The base game passes no parts, while the free and respin games bring a counter, and Game
        // tells them apart by that. The bonus text and the bonus picture both take ValueAnimator,
        // so they move alike.
        Scene(
            PlayBar(
                Game("normal_panel", Base, "guard"),
                Game("free_panel", Free, "train",
                    Counter("freespin_collect", Free, BesideTheGate, "FREE SPINS", "free_left", "free_count")),
                Game("respin_panel", Respin, "cheer",
                    Counter("respin_collect", Respin, BesideTheGate, "RESPINS", "left_count")) with { IsGrid = true }),
            [
                BonusText("bonusParent", -5, 6).Has<Animator>(animator => animator.Data = ValueAnimator()),
                Node("bonusimg").Has<Image>().Has<Animator>(animator => animator.Data = ValueAnimator()),
                EffectNode("bonus_jiesuan", "rovav__vuvadidorud__particles__bonus_jiesuan", Burst("#ffe060", 26)),
                EffectNode("bg_loop_particle2", "rovav__vuvadidorud__particles__bg_loop", Drifting(Petal(), 1500, 700)),
            ],
            Popups(
                new LinkPopups
                {
                    Body = "ani_main",
                    Board = "bg_light",
                    RespinStart = "respin_spin_start",
                    RespinEnd = "respin_spin_end",
                    Jackpot = "respin_jackpot_collect",
                    FreeButton = "button_5",
                    FreeCount = "text_3",
                },
                ReelSet[2],
                "ALL GOLDEN COINS STAY ON THE REELS",
                "DOORS OPEN ON ONE SYMBOL"));
        // Ranges leave out their end: 3..7 is the four crests, 7..12 is K to 9, and ..2 is scatter
        // and wild. Index 2 is the coin and 12 the doors. Texts are set with a with expression,
        // which changes a copy and leaves ReelSet as it is.
        PayTable(
            isPortrait: false,
            "rovav__vuvadidorud__paytable__paytable_di",
            "rovav__vuvadidorud__paytable__paytable_{0:00}",
            drop: 0,
            Page("Shogun Gate", ReelSet[3..7]),
            Page("Letters", ReelSet[7..12]),
            Page("Special Symbols", [.. ReelSet[..2], WithJackpot(ReelSet[2])]),
            Page("Free Spins",
                ReelSet[0] with { Text =
                    "Three scatters anywhere win the free game. Three more in it win more spins." },
                ReelSet[12] with { Text =
                    "In free spins doors land on the reels. They open all at once, on one and the same symbol." }),
            Page("Hold and Spin", WithJackpot(ReelSet[2]) with
            {
                Text = "Golden coins stay, all other cells spin three more times. "
                    + "Each new coin brings three spins back.",
            }),
            Page("Jackpots", WithJackpot(ReelSet[2]) with { Text = Facts.SeriesJackpots("coins") }),
            LinesPage("Lines", Layout));
    }

    private void BuildFigures(Sprite[] pictures)
    {
        // The position in this list picks the sprite, counted from FirstOrdinary: gui gets the
        // turtle, wa the frog, ji the rooster, yu the fish, and then come the ranks. Reordering
        // either list alone would put the wrong picture into an act.
        string[] ordinary = ["gui", "wa", "ji", "yu", "k", "q", "j", "10", "9"];
        Figure(Figures + "zhongdipeilv", [.. ordinary.Select((name, index) =>
            new Act(name, "picture/dance", pictures[FirstOrdinary + index]))]);
        Figure(Figures + "scatter",
            [.. Prize(pictures[0], "wushi_scatter_appear", "wushi_scatter_loop", "wushi_scatter_win")]);
        // The acts are taken by index and renamed below, so the name pattern given here does not
        // last. At least four are needed, or the indexing throws, and their order decides which
        // one becomes the win of the 1x2 wild and which that of the 1x3.
        var wilds = TallWilds("{0}{1}", Wild, Layout).ToArray();
        Figure(Figures + "wild",
            new Act("wushi_wild_1x1_win", "worded/dance", pictures[1]),
            wilds[0] with { Name = "wushi_wild_1_3_appear2" },
            wilds[1] with { Name = "wushi_wild_1x2_win" },
            wilds[2] with { Name = "wushi_wild_1_3_appear" },
            wilds[3] with { Name = "wushi_wild_1x3_win" });
        // Besides the coin's own acts this figure carries the two curtains, which receive the
        // painting methods of SlidingDoor as delegates: the dragon with the shogun, the bamboo
        // with the castle.
        Figure(Figures + "bonus",
        [
            .. Prize(pictures[2], "vuvadidorud_bonus_appear", "vuvadidorud_bonus_loop", "vuvadidorud_bonus_win",
                "bonus_respin_loop_dyz"),
            Curtain("vuvadidorud_bonus_zhuanchang", Shogun.Whole, SlidingDoor.DrawDragon),
            Curtain("vuvadidorud_scatter_zhuanchang", "japanese-castle", SlidingDoor.DrawBamboo),
        ]);
        // A template without name or clip; the two acts below copy it and fill these in, so
        // opening and shut gate show the same pair of sprites. Each wing is inset by 3 at the
        // left, right and top and by 5 at the bottom, which leaves room around its edge.
        var gate = new Act("", "")
        {
            Pictures =
            {
                ["left"] = Sprite("rovav__vuvadidorud__texture__gate_left", 76, 146, canvas =>
                    DrawGateWing(canvas, SKRect.Create(3, 3, 70, 138), -1)),
                ["right"] = Sprite("rovav__vuvadidorud__texture__gate_right", 76, 146, canvas =>
                    DrawGateWing(canvas, SKRect.Create(3, 3, 70, 138), 1)),
            },
        };
        Figure(Figures + "kaimen", gate with { Name = "kaimen", Clip = "door/open" },
            gate with { Name = "men", Clip = "door/shut" });
        Figure(Figures + "zhongxiankuan",
            LightFrames("wushi_zhongxiankuang", "wushi_jiasuzhuan", Layout, SKColor.Parse("#ff9a5a")));
    }

    /// <summary>Moves a value as its coin moves, which lands or has won respins.</summary>
    private AnimatorData ValueAnimator() => Animator(new AnimatorData("rovav__vuvadidorud__animators__value")
    {
        States =
        [
            new AnimatorState("land", .55f, new AnimatorMove(
                "", AnimatedProperty.Scale, (0, 1.45f), (.22f, 1), (.42f, 1.12f), (.66f, .98f), (1, 1)))
            {
                // This state is tied to isappear and the next one to istext, both at 1. The scale
                // track starts at 1.45 as the coin lands, overshoots slightly and ends at 1, so
                // the value is left at its normal size.
                Integer = "isappear",
                Value = 1,
            },
            new AnimatorState("win", 2.8f, new AnimatorMove(
                "", AnimatedProperty.Scale, (0, 1), (.07f, .92f), (.16f, 1.2f), (.27f, 1.06f), (.38f, 1.18f),
                (.49f, 1.06f), (.6f, 1.18f), (.71f, 1.06f), (.82f, 1.18f), (1, 1)))
            {
                // The track begins and ends at 1 and swells to 1.2 and then three times to 1.18 in
                // between, so it joins the resting value without a jump.
                Integer = "istext",
                Value = 1,
            },
        ],
    });

    private Sprite Petal() => Sprite("rovav__vuvadidorud__texture__petal", 26, 22, canvas =>
    {
        // The notch at 20, 10 between the tips at 22, 7 and 24, 13 gives the petal its cleft end.
        // The shape spans 2 to 24 of the 26 units, so neither end is cut off.
        using var petal = Shapes.FromSvg("M2 12Q8 0 18 3L22 7L20 10L24 13Q16 22 2 12Z");
        using var pink = Paints.VerticalGradient(0, 22, SKColor.Parse("#ffe4ee"), SKColor.Parse("#ff9ac0"));
        canvas.DrawPath(petal, pink);
    });

    /// <param name="act">What the shogun beside the gate does.</param>
    private MachineGame Game(string name, MachineTheme look, string act, params GameObject[] parts) => new(
        name, look, Layout,
    [
        Actor("shogun", Shogun.Key, act).Scaled(.55f).At(564, -142),
        Prop("cords", 130, 480, DrawCords).At(-558, 60),
        Jackpots(look, JackpotPlate.Steps(new Spot(-557, -16, 154, 416), 28)),
        .. parts,
    ])
    {
        // Whether parts is empty also decides what hangs behind: without parts the lantern,
        // otherwise the short cords. Giving the base game a part of its own would therefore take
        // its lantern away.
        Title = new Spot(0, 254, 340, 72),

        // In the features a tablet that counts hangs in the lantern's place.
        Behind = parts.Length == 0
            ? [Swaying(Prop("lantern", 130, 250, DrawLantern), 3, 5).At(586, 350)]
            : [Prop("short_cords", 116, 180, DrawCords).At(BesideTheGate.X, 220)],
    };

    private static void DrawCords(SKCanvas canvas, SKRect box)
    {
        // The cords keep 20 units from the sides whatever the width: 90 apart in the long prop of
        // 130, 76 in the short one of 116.
        foreach (float x in (float[])[box.Left + 20, box.Right - 20])
        {
            using var cord = Shapes.Sag(new SKPoint(x, box.Top), new SKPoint(x, box.Bottom), 0);
            Tubes.DrawRope(canvas, cord, 8, Material.Lacquer);
        }
    }

    private static void DrawLantern(SKCanvas canvas, SKRect box)
    {
        // The string runs from 0 to 100 and the lantern from 95 to 165, so the lantern, drawn
        // second, hides the string's lower end.
        Piece.Draw(canvas, Shapes.Box(box.MidX, 50, 3, 100), Material.Ebony, 1);
        Garland.DrawLantern(canvas, Shapes.Box(box.MidX, 130, 58, 70), Material.Lacquer, Material.Ebony);
    }
}
