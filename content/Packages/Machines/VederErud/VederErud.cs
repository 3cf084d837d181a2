/*
 * Builds the assets and the scene of one machine from what VederErudLook and Gambler describe.
 * Build first turns ReelSet into pictures, which BuildFigures reuses in the animated figures;
 * BuildScene then joins the three games with their effects and popups, and the pay table comes
 * last. The index of a symbol in ReelSet ties these steps together, since pictures, acts and pages
 * are picked by it. Layout supplies the measures of cells and columns throughout.
 */
using Rovav.Content.Kit;
using static Rovav.Content.Packages.Machines.VederErud.VederErudLook;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines.VederErud;

/// <summary>High Roller. Its jackpots stand on both sides of its name.</summary>
internal sealed class VederErud() : LinkPackage("VederErud", Base)
{
    private const string Figures = "rovav__vedererud__animation__spine__";
    private const string Pool = "rovav__vedererudsceneassets__";

    private static readonly MachineLayout Layout = new() { CellHeight = 143, Y = 1 };
    private static readonly Spot Beside = new(-572, -130, 120, 92);

    /// <summary>
    /// The act must be one that Gambler defines: flip, dance or cheer.
    /// </summary>
    protected override GameObject CreateHost() => Actor("gambler", Gambler.Key, "cheer").Scaled(.9f).At(452, -52);

    protected override void Build()
    {
        // Two digits with a leading zero, so id 3 becomes 03 and id 12 stays 12.
        const string symbols = "rovav__vedererud__symbol__vedererud_{0:00}";
        var pictures = Symbols(symbols, Layout, ReelSet);
        // The faint copies continue the numbering after the twelve full pictures, ids 0 to 11.
        // Adding a symbol to ReelSet means raising firstId as well.
        Symbols(symbols, Layout, ReelSet[FirstOrdinary..].Select(symbol => symbol.Faint()), firstId: 12);
        JackpotNames("rovav__vedererud__dynamicloadassets__popup_", 0, 14);
        BuildFigures(pictures);
        JackpotMoments(
            new JackpotMatter(Dice, "#ffd060") { Guests = (Gambler.Bust, Gambler.JokersHead.Zoomed(1, -.13f)) },
            isPortrait: false, "major", "grand");
        BuildScene();
        // The slices rely on the order of ReelSet: scatter and wild, then the bonus chip at 2,
        // then nine ordinary symbols in three rows of three. The texts set through with belong to
        // copies, so the symbols on the reels keep their own.
        PayTable(
            isPortrait: false,
            "rovav__vedererud__paytable__bottom",
            "rovav__vedererud__paytable__{0}",
            drop: 70,
            RowsPage("SYMBOLS", ReelSet[3..6], ReelSet[6..9], ReelSet[9..]),
            Page("SPECIAL SYMBOLS", [.. ReelSet[..2], WithJackpot(ReelSet[2])]),
            RowsPage(
                "HOLD AND SPIN",
                [
                    WithJackpot(ReelSet[2], "mini") with
                    {
                        Text = "Bonus chips stay, all other cells spin three more times. Each new chip brings three "
                            + "spins back. All coins and jackpots on the reels are yours.",
                    },
                ],
                [WithJackpot(ReelSet[2]) with { Text = Facts.SeriesJackpots("chips") }]),
            LinesPage("LINES", Layout));
    }

    private void BuildFigures(Engine.Sprite[] pictures)
    {
        // Pictures 0, 1 and 2 are scatter, wild and bonus, in the order of ReelSet.
        Figure(Figures + "scatter", [.. Prize(pictures[0], "scatter_appear", "scatter_loop", "scatter_win")]);
        Figure(Figures + "wild",
        [
            new Act("vedererud_wild1x1_win", "worded/dance", pictures[1]),
            .. TallWilds("vedererud_wild_1x{0}_{1}", Wild with { Picture = Gambler.Joker }, Layout),
        ]);
        Figure(Figures + "bonus",
        [
            .. Prize(pictures[2], "vedererud_bonus_appear", "vedererud_bonus_loop", "vedererud_bonus_win",
                "bonus_respin_loop_dyz"),
            Curtain("vedererud_bonus_zhuanchang", "money-bag",
                (canvas, half) => DrawVelvet(canvas, half, Material.Emerald)),
            Curtain("vedererud_scatter_zhuanchang", "slot-machine",
                (canvas, half) => DrawVelvet(canvas, half, Material.Ruby)),
        ]);
        // Paired by position with the pictures from FirstOrdinary on. Reordering the ordinary
        // symbols in ReelSet without these names would put a picture under the wrong act.
        string[] ordinary = ["chouma", "che", "touzi", "chaopiao", "a", "k", "q", "j", "10"];
        Figure(Figures + "normal_item", [.. ordinary.Select((name, index) =>
            new Act(name, "picture/dance", pictures[FirstOrdinary + index]))]);

        // Larger than a cell by 9 on each side, 161 high for a cell of 143, so the frame has room
        // around the symbol.
        var cell = new SKSize(Layout.CellWidth + 18, Layout.CellHeight + 18);
        Frames("hit_line_frame", "rovav__vedererud__animation__hit_line_frame__hit_line_frame_{0}", 30,
            cell.Width, cell.Height,
            (canvas, share) => FeatureArt.DrawHitFrame(canvas, cell, Material.Gold, share));
        // Covers the full height of the reels, because the rush is drawn over a whole column.
        var column = new SKSize(Layout.CellWidth, Layout.Height);
        Frames("speedup", "rovav__vedererud__animation__speedup__speedup_{0}", 15, column.Width, column.Height,
            (canvas, share) => FeatureArt.DrawRush(canvas, column, SKColor.Parse("#ffc040"), share));
    }

    /// <summary>Narrow enough for the chip's ring.</summary>
    private static GameObject ChipText()
    {
        var text = BonusText(Pool + "prefabs__bonus_text", -9, 10.25f);
        text.Part("coins").Sized(84, 46);
        return text;
    }

    /// <summary>
    /// ThreeGames calls BuildParts with the look of a game, and AddSigns then completes each game
    /// it returns.
    /// </summary>
    private void BuildScene() => Scene(
        PlayBar([.. ThreeGames(Layout, Free, Respin, Beside, BuildParts).Select(AddSigns)]),
        [
            ChipText(),
            EffectNode(Pool + "particles__prefabs__bonus_jiesuan", Pool + "bonus_jiesuan", Burst("#ffe060", 26)),
            EffectNode(Pool + "particles__prefabs__bg_guangzhu_loop", Pool + "bg_guangzhu_loop", Glitter(460, 560, 9)),
        ],
        Popups(new LinkPopups(), ReelSet[2], "ALL BONUS CHIPS STAY ON THE REELS", "THE HOUSE PAYS THE BETS"));

    /// <summary>
    /// New objects are made on each call, so the games do not share an actor. The looks can be told
    /// apart by comparison because they differ in their cabinets. The plates leave a gap of 338 for
    /// the title, which AddSigns makes 322 wide, so the two numbers belong together.
    /// </summary>
    private IEnumerable<GameObject> BuildParts(MachineTheme look) =>
    [
        Actor("gambler", Gambler.Key, look == Base ? "flip" : look == Free ? "dance" : "cheer")
            .Scaled(.56f).At(558, -142),
        Jackpots(look, JackpotPlate.Around(new Spot(0, 254, 1030, 66), 338, 6)),
    ];

    /// <summary>
    /// Works on a copy and replaces Title and Behind instead of adding to them. The two signs get
    /// different pulses, so they do not glow in step.
    /// </summary>
    private MachineGame AddSigns(MachineGame game) => game with
    {
        Title = new Spot(0, 253, 322, 68),
        Behind =
        [
            Pulsing(Prop("neon_glass", 150, 150, NeonSign("martini", "#30e8ff")), .55f, 3).At(-574, 150),
            Pulsing(Prop("neon_cards", 150, 150, NeonSign("poker-hand", "#ff3ca8")), .5f, 2.2f).At(-574, 6),
        ],
    };

    /// <summary>On a patch of darkness, since neon is lost against the lights of the town.</summary>
    private static Action<SKCanvas, SKRect> NeonSign(string emblem, string color) => (canvas, box) =>
    {
        // For a sign of 150 the radius is 58.5, which leaves 16.5 to the edge for the blur to fade
        // out. The patch must come before the emblem, or it would cover the neon.
        using var dark = Paints.Soft(new SKColor(0x08, 0, 0x18, 0xd0), 8);
        canvas.DrawCircle(box.Center(), box.Width * .39f, dark);
        Motif.NeonEmblem(emblem, SKColor.Parse(color)).Zoomed(.72f).Draw(canvas, box);
    };

    private static void DrawVelvet(SKCanvas canvas, SKRect half, Material cloth)
    {
        Drapes.Draw(canvas, half, cloth, 84);
        // The post takes the last 14 at the right edge and is drawn over the cloth. A half from 0
        // to 400 has it from 386 to 400.
        Posts.Draw(canvas, half with { Left = half.Right - 14 }, Material.Gold);
    }
}
