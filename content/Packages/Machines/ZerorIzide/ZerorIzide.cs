/*
 * Builds the whole scene of the machine from the layout, themes and symbols held in
 * ZerorIzideLook. Build is the entry: it makes the symbol pictures and their animated figures,
 * then the play bar, the pay table and the jackpot moments. The play bar holds one panel for the
 * base game and one for the free game, both on the same Cells but each with its own theme. Symbols
 * are picked by their position in ReelSet in several places, so a change of that order has to be
 * carried through here too.
 */
using Rovav.Content.Kit;
using static Rovav.Content.Packages.Machines.ZerorIzide.ZerorIzideLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.ZerorIzide;

/// <summary>Hex Fizz. The witch and her cat stand on the branch above the reels, beside the jackpots.</summary>
internal sealed partial class ZerorIzide() : MachinePackageV2("ZerorIzide", Base)
{
    protected override void Build()
    {
        BuildSymbols();
        Scene(BuildPlayBar(), [], BuildTopView());
        BuildPayTable();
        // The moments name two tiers, major and grand, while the play bar has plates for all four.
        JackpotMoments(
            new JackpotMatter("crystal-ball", "#c090ff", JackpotFlow.Rising) { Emblem = Coven.Face(Coven.WitchHead()) },
            isPortrait: true, "major", "grand");
    }

    private void BuildSymbols()
    {
        // The result is read by ReelSet position further down: 5 is the flask, 6 the necklace and
        // 7 to 10 the letters.
        var pictures = Symbols("rovav__zerorizide__symbol__{0:00}", Cells, ReelSet);
        // The wild gets a further picture under a name of its own, exactly one cell in size.
        Symbol("rovav__zerorizide__symbol__wild", Cells.CellWidth, Cells.CellHeight, ReelSet[1]);
        foreach (string tier in JackpotPlate.FourTiers)
        {
            JackpotBadge("rovav__zerorizide__symbol__" + tier, tier, scale: .62f);
        }
        // The letters follow one another in ReelSet from 7 on, so the index within "akqj" is
        // enough to find each picture: "q" has index 2 and takes pictures[9].
        Figure(Figures + "low",
        [
            new Act("yaoping", "worded/dance", pictures[5]),
            new Act("xianglian", "worded/dance", pictures[6]),
            .. "akqj".Select((rank, index) => new Act($"{rank}", "worded/dance", pictures[7 + index])),
        ]);
        Figure(Figures + "jszx", LightFrames("zhongxian", "jiasu", Cells, SKColor.Parse("#ff70d0")));
    }

    private GameObject BuildPlayBar()
    {
        const float stageY = 304;
        // Plates and familiar are built anew for each panel, so the two panels share no objects.
        // Only the free game has a counter.
        MachineGame[] games =
        [
            new("normal_panel", Base, Cells, BuildJackpots(Base),
                Familiar()) { Title = TitleSpot, Behind = [Leaves()] },
            new("free_panel", Free, Cells, BuildJackpots(Free), Familiar(),
                Counter("collectbar", Free, new Spot(190, 303, 300, 50), "FREE SPINS", "left", "count"))
            {
                Title = TitleSpot, Behind = [Weather("fireflies", Embers("#b0ff70", 700, 1000, 12))],
            },
        ];
        // The nodes after the panels sit at Cells.Y, the height of the reels, so what hangs under
        // them is placed relative to the reels. The child "size1280" lies half the reel height
        // plus 178 (304 - 126) from there.
        return Node("PlayBar").With(Node("Base_Plane").With(Node("height_1280").With(
        [
            .. games.Select(GamePanel),
            Node("zerorizidefoursize").At(0, Cells.Y).With(Node("size1280").At(-206, Cells.Height / 2 + stageY - 126)),
            Node("BubbleParent").At(0, Cells.Y),
            Node("bubbleAppear").At(0, Cells.Y),
            Node("ScatterParent").At(0, Cells.Y),
        ])));
    }

    private static Spot TitleSpot => new(0, 688, 380, 78);

    /// <summary>The plates are also the frames in which a won jackpot glows.</summary>
    private GameObject BuildJackpots(MachineTheme look)
    {
        const float x = 196, width = 288;
        // The steps between the plates are 70, 60 and 54, each larger than the heights of both
        // neighbours (at most 68, 56 and 48), so the plates don't overlap. A taller plate needs a
        // larger step.
        var bar = Jackpots(look,
            new("grand", new Spot(x, 604, width, 68)),
            new("major", new Spot(x, 534, width, 56)),
            new("minor", new Spot(x, 474, width, 48)),
            new("mini", new Spot(x, 420, width, 48)));
        foreach (string tier in JackpotPlate.FourTiers)
        {
            // The inner part has to be renamed first, because its path leads through the plate's
            // old name. For "grand", "grand_bg/grand" becomes "grand_shuzi", and only then does
            // "grand_bg" become "grand_kuang".
            bar.Part($"{tier}_bg/{tier}").Name = tier + "_shuzi";
            bar.Part(tier + "_bg").Name = tier + "_kuang";
        }
        return bar;
    }

    private static GameObject Familiar() => Actor("familiar", Figures + "familiar", "sit").At(-14, 384);

    private GameObject Leaves() => Weather("leaves", Passing(
        Sprite(Texture("leaf"), 34, 34, Motif.Icon("fallen-leaf")), 720, 900, 7));

    /// <summary>
    /// The ranges leave out their end, so [3..7] shows symbols 3 to 6 and [7..11] the four letters.
    /// Where a page needs another text, "with" makes a copy, and the symbol in ReelSet keeps its
    /// own text and pays.
    /// </summary>
    private void BuildPayTable() => PayTable(
        isPortrait: true,
        "rovav__zerorizide__paytable__paytable_bj",
        "rovav__zerorizide__paytable__paytable_{0:00}",
        drop: -50,
        Page("SPECIAL SYMBOLS", ReelSet[1], ReelSet[2], ReelSet[0]),
        Page("THE COVEN", ReelSet[3..7]),
        Page("LETTERS", ReelSet[7..11]),
        Page(
            "BUBBLES",
            new MachineSymbol((canvas, _, _) => Fizz.Draw(canvas, SymbolArt.Middle, 84),
                "The witch blows bubbles over the lowest row. With each spin they rise by one row."),
            ReelSet[1] with
            {
                Pays = [],
                Text = "When the reels stand, every symbol under a bubble becomes wild. Large bubbles cover four.",
            },
            ReelSet[2] with { Text =
                "A wand under a bubble, small or large, bursts it. Eight symbols around it turn wild too." },
            new MachineSymbol(
                (canvas, look, _) => Motif.Emblem("padlock", look.Cabinet.Trim)
                    .Draw(canvas, Shapes.Square(SymbolArt.Middle, 60)),
                    "Each bet has bubbles of its own. They wait for you, also those of the free spins.")),
        Page(
            "JACKPOTS",
            WithJackpot(new MachineSymbol((canvas, _, _) => Fizz.Draw(canvas, SymbolArt.Middle, 84)), "grand") with
            {
                Text = "Some bubbles hold a jackpot. A wand under such a bubble wins it, at any bet.",
            },
            WithJackpot(new MachineSymbol((canvas, _, _) => Fizz.Draw(canvas, SymbolArt.Middle, 84)), "mini") with
            {
                Text = "It pays what its plate shows when you press SPIN. Then the bubble is one like any other.",
            }),
        Page(
            "FREE SPINS",
            ReelSet[0] with { Text =
                "3, 4 or 5 let you pick 5, 10 or 20 bubbles out of the crystal ball. "
                    + "They count anywhere, in free spins too." },
            new MachineSymbol((canvas, look, _) =>
            {
                // The bubble comes first so that the "+2" stands on top of it.
                Fizz.Draw(canvas, SymbolArt.Middle, 84, .3f);
                look.LoudWords(Material.Emerald).DrawByInk(canvas, "+2", Shapes.Box(90, 90, 100, 80));
            }, "Each one holds free spins or further picks."),
            new MachineSymbol((canvas, _, _) => Fizz.DrawFroth(canvas, Shapes.Box(90, 96, 170, 130), 6),
                "Free spins have many more bubbles.")),
        LinesPage("38 LINES", Cells));
}
