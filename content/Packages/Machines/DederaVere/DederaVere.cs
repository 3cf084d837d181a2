/*
 * Puts the whole machine together. Build makes the symbols first, then the figures, then the play
 * bar with its normal, free and respin panels, and last the scene and the pay table. Layout
 * describes the reels of the normal and free games and Grid the taller ones of the respins; places
 * in a panel count from the middle of its layout. MakeRoomToGrow rebuilds the finished respin
 * panel so that its middle reels can open row by row.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.DederaVere.DederaVereLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.DederaVere;

/// <summary>
/// Imp Encore. The imp plays on top of the truss, and loudspeakers fill the corners that the outer reels leave. In the
/// respins he makes way, and the truss rises.
/// </summary>
internal sealed partial class DederaVere() : MachinePackageV2("DederaVere", Base)
{
    /// <summary>
    /// Takes the symbol's id in two digits, so id 3 ends in 03.
    /// </summary>
    private const string SymbolKey = "rovav__dederavere__symbol__{0:00}";
    /// <summary>
    /// The outer reels show three rows, one fewer than the middle reels. The same number is the
    /// index of the first covered row, since rows count from 0 at the bottom.
    /// </summary>
    private const int OuterRows = 3;

    /// <summary>
    /// These words are used as parts of sprite names and to look up colours, and are drawn in
    /// capitals.
    /// </summary>
    private static readonly string[] Tiers = ["grand", "maxi", "major", "minor", "mini"];

    /// <summary>
    /// Y is the middle of the reels. Four rows of 102 make 408, so the lower edge lies at -176 -
    /// 204 = -380. Grid is 714 high around -23 and has its lower edge at -380 too.
    /// </summary>
    private static readonly MachineLayout Layout = new()
    {
        IsPortrait = true,
        RowsFromBottom = true,
        Rows = 4,
        CellWidth = 120,
        CellHeight = 102,
        Gap = 0,
        Y = -176,
    };

    /// <summary>The reels with all seven rows open. Their lower edge stays where it is.</summary>
    private static readonly MachineLayout Grid = Layout with { Rows = 7, Y = Layout.Y + 1.5f * Layout.CellHeight };

    /// <summary>
    /// The order matters where a step uses an earlier one: the symbol figures need the pictures,
    /// and the respin panel must exist in the bar before MakeRoomToGrow can change it.
    /// </summary>
    protected override void Build()
    {
        // ReelSet fills the ids 0 to 14.
        var pictures = Symbols(SymbolKey, Layout, ReelSet);
        // Three lights with four emblems each follow as ids 15 to 26, with the emblem changing
        // fastest: 15 to 18 are sapphire, 19 to 22 ruby and 23 to 26 rose. A new symbol in ReelSet
        // would run into these ids unless firstId moves as well.
        Symbols(SymbolKey, Layout, firstId: 15, symbols:
            from light in (Material[])[Material.Sapphire, Material.Ruby, Material.Rose]
            from emblem in (string[])["guitar", "drum-kit", "microphone", "trident"]
            select Blank(emblem, light));
        // The first free id after the twelve blanks, since 15 + 12 = 27.
        var superScatter = Symbols(SymbolKey, Layout, [SuperScatter], firstId: 27)[0];
        foreach (string tier in Tiers)
        {
            Sprite("rovav__dederavere__symbol__" + tier, 116, 44, canvas => Theme.LoudWords(JackpotPlate.ColorOf(tier))
                .DrawByInk(canvas, tier.ToUpperInvariant(), Shapes.Box(55, 21, 92, 30)));
        }
        BuildSymbolFigures(pictures, superScatter);
        BuildStageFigures();
        BuildMeters();
        BuildWheelFigures();
        BuildPopupFigures();
        JackpotMoments(
            new JackpotMatter(GoldRecord, "#ff6090") { Emblem = Imp.Portrait }, isPortrait: true,
            "major", "maxi", "grand");

        var bar = PlayBar(
            Game("normal_panel", Base, Hellfire, Node("collectbar_map").At(0, FootY(Layout))),
            Game("free_panel", Free, Material.Sapphire, Counter(
                "freespin_collect", Free, new Spot(0, FootY(Layout), 380, 52), "FREE SPINS", "free_left",
                "free_count")),
            RespinGame());
        // This must come after PlayBar, which builds the panel's columns, frame and ground that
        // are moved or removed here.
        MakeRoomToGrow(bar.Part("respin_panel"));
        bar.Part("Base_Plane").With(Node("logo_role_loop_ani").At(0, 246));
        // Popups is an iterator, so its panels are built only now, as the list is filled, and once
        // for each time it is read.
        Scene(bar.With(Node("sound1"), Node("sound3")), [],
            [.. Effects(), Wheel("Blast_wheel", isSuper: false), Wheel("Super_wheel", isSuper: true), .. Popups()]);
        BuildPayTable();
    }

    /// <summary>
    /// Counts from the middle of the layout, so the foot stays at one height on the screen: -176 -
    /// 242 for Layout and -23 - 395 for Grid both give -418.
    /// </summary>
    private static float FootY(MachineLayout layout) => -layout.Height / 2 - 38;

    /// <summary>
    /// The normal and the free game differ only in name, look, fire and foot. The two corners hide
    /// the fourth row of the outer reels, which the layout itself would show.
    /// </summary>
    private MachineGame Game(string name, MachineTheme look, Material fire, GameObject foot) =>
        new(name, look, Layout, Corner(0, Material.Sapphire), Corner(4, Material.Rose), foot, JackpotBar(Layout))
        {
            Title = new Spot(0, Layout.Height / 2 + 26, 300, 60),
            Behind = Pyrotechnics(name, fire),
        };

    /// <summary>
    /// No corners are needed here, because MakeRoomToGrow clears the outer columns above their
    /// third row. Two empty nodes stand in the lowest of those places instead.
    /// </summary>
    private MachineGame RespinGame() => new(
        "respin_panel", Respin, Grid,
        Node("times_left_bar_1").At(0, FootY(Grid)),
        Node("All wins").At(Grid.ColumnX(0), Grid.RowY(OuterRows)),
        Node("More row").At(Grid.ColumnX(4), Grid.RowY(OuterRows)),
        JackpotBar(Grid))
    {
        IsGrid = true,
        Title = null,
        Behind = Pyrotechnics("respin_panel", Material.Violet),
    };

    /// <summary>
    /// Taking off layout.Y undoes the panel's own height, so the jackpots do not move between the
    /// games: "grand" is at 714 in Layout and at 561 in Grid, and both are 538 on the screen.
    /// </summary>
    private GameObject JackpotBar(MachineLayout layout) => Jackpots(Base,
    [
        new("grand", new Spot(0, 538 - layout.Y, 460, 52)),
        .. JackpotPlate.Row(new Spot(0, 474 - layout.Y, 692, 56), 252, "maxi", "major"),
        .. JackpotPlate.Row(new Spot(0, 408 - layout.Y, 692, 56), 252, "minor", "mini"),
    ]);

    /// <summary>Covers the fourth row of an outer reel.</summary>
    private GameObject Corner(int column, Material light) =>
        Prop($"corner_{column}", Layout.CellWidth, Layout.CellHeight, (canvas, box) =>
        {
            // Black first, so that no symbol behind the box can show through.
            canvas.Clear(SKColors.Black);
            Amplifier.DrawBox(canvas, box, light);
        }).At(Layout.ColumnX(column), Layout.RowY(OuterRows));

    /// <summary>
    /// A colour as text reads #aarrggbb. Cutting three characters drops the sign and the alpha, so
    /// #ffff7030 becomes ff7030 before the new sign is put in front.
    /// </summary>
    private GameObject[] Pyrotechnics(string name, Material fire) =>
    [
        Weather(name + "_sparks", Embers("#" + fire.ColorAt(.85f).ToString()[3..], 520, 300, 6)).At(0, 220),
        Actor("jet_left", Figures + "jets", "blue").At(-196, 156),
        Actor("jet_right", Figures + "jets", "pink").At(196, 156),
    ];

    /// <summary>
    /// The integers "row" and "row_init" lift the bridge, slowly or at once, and with it the top of a mask that stands
    /// on the stage. The middle columns show one row more than their value.
    /// </summary>
    private void MakeRoomToGrow(GameObject panel)
    {
        // The stage, towers and bridge built below take the place of the fixed frame, which could
        // not grow.
        panel.Part("reel_frame").DestroyNow();
        for (int row = OuterRows; row < Grid.Rows; row++)
        {
            // These cells must turn with their columns, but nobody sees them.
            panel.Part($"col_0_row_{row}").At(-2000, 0);
            panel.Part($"col_4_row_{row}").At(2000, 0);
        }
        // The mask starts four rows high and hides the rest of the seven.
        var opening = Node("opening", 720, Layout.Height).Has<RectMask>();
        // With the pivot on the lower edge, a greater height opens the mask upwards only.
        opening.Pivot = new(.5f, 0);
        // The cells hang from the mask's lower edge, which never moves, so they stand still while
        // the mask opens: -357 + 357 puts their middle at 0.
        opening.At(0, -Grid.Height / 2).With(Node("cells").From(0, -1).At(0, Grid.Height / 2).With(
            panel.Find("reel_ground"), panel.Find("View"), Prop("towers", 720, Grid.Height, DrawTowers)));
        // Stage and bridge stand beside the mask and not in it, or it would cut them off. The
        // bridge starts at 408 - 357 = 51, the top of the fourth row, and three more rows lift it
        // by 306 to 357, the top of the grid.
        var region = Node("RotatingRegion").With(
            opening,
            Prop("stage", 740, 110, (canvas, box) =>
                StageTruss.DrawStage(canvas, Shapes.Box(box.MidX, 10, Grid.Width, 0)))
                .At(0, -Grid.Height / 2 - 45),
            Node("playPlane_2").At(0, Layout.Height - Grid.Height / 2).With(
                Prop("bridge", 740, 90, (canvas, box) =>
                    StageTruss.DrawBridge(canvas, Shapes.Box(box.MidX, 70, Grid.Width, 0)))
                    .At(0, 25),
                Weather("up_fire_red_1", Sparks("#ff7030", 60, 560, seconds: 1.2f)).Hidden()));
        // For each value from 3 to 6 there is one state per integer. "row" at 5 goes from one
        // added row to two, 102 to 204, in .9; "row_init" at 5 is at 204 at once. "row" therefore
        // looks right only when it grows by one at a time.
        region.Has<Animator>(animator => animator.Data = Animator(new AnimatorData("rovav__dederavere__animators__rows")
        {
            States = [.. Enumerable.Range(0, 4).SelectMany(added => (AnimatorState[])
                [Rise("row", added, Math.Max(0, added - 1), .9f), Rise("row_init", added, added, 0)])],
        }));
        panel.With(region);
        // The region goes to the front of the children and then the background before it, which
        // gives background, region, rest. Swapping the two calls would put the background after
        // the reels.
        region.SetAsFirstSibling();
        panel.Part("background").SetAsFirstSibling();

        static AnimatorState Rise(string integer, int added, int before, float seconds)
        {
            (float, float)[] way = [(0, before * Grid.CellHeight), (1, added * Grid.CellHeight)];
            // The mask and the bridge share one way, so that the bridge stays on the edge of the
            // opening. The values are added to the starting height and place, since an added 0
            // must leave four rows open.
            return new($"{integer}_{added}", seconds, new("opening", AnimatedProperty.Height, way),
                new("playPlane_2", AnimatedProperty.Y, way))
            {
                Integer = integer,
                Value = OuterRows + added,
            };
        }
    }

    /// <summary>With a stack of loudspeakers on each outer column.</summary>
    private static void DrawTowers(SKCanvas canvas, SKRect box)
    {
        // Narrows the 720 of the prop to the width of the grid, so that the split below meets the
        // real cells.
        var window = SKRect.Inflate(box, (Grid.Width - box.Width) / 2, 0);
        SKRect[] cells = [.. window.Split(Grid.Columns, Grid.Rows)];
        // The cells are listed row by row from the top, so these are the upper four of seven rows,
        // and the outer columns keep their three lowest open. Column 4 is the last of five.
        for (int row = 0; row < Grid.Rows - OuterRows; row++)
        {
            Amplifier.DrawBox(canvas, cells[row * Grid.Columns], Material.Sapphire);
            Amplifier.DrawBox(canvas, cells[row * Grid.Columns + 4], Material.Rose);
        }
        StageTruss.DrawTowers(canvas, window);
    }

    /// <summary>
    /// Pictures come from ReelSet by index, so a change in its order changes these pages too.
    /// </summary>
    private void BuildPayTable()
    {
        // Jackpot labels are words and must be left out before parsing. With no spins segment at
        // all, Min and Max below would throw.
        var counts = Segments.Where(segment => segment.IsSpins).Select(segment => int.Parse(segment.Label, null))
            .ToArray();
        // The spins come from the facts and follow them, but other numbers are plain text. 576 is
        // 3 * 4 * 4 * 4 * 3 and 27 is 3 + 7 + 7 + 7 + 3, so both must be changed by hand if the
        // rows change.
        PayTable(
            isPortrait: true, "rovav__dederavere__paytable__paytable_bj",
            "rovav__dederavere__paytable__paytable_{0:00}", drop: -75,
            Page("SYMBOLS", [.. ReelSet[3..7], ReelSet[7].Beside(ReelSet[8]), .. ReelSet[9..12]]),
            Page("576 WAYS",
                ReelSet[3].Beside(ReelSet[3]) with
                {
                    Pays = [],
                    Text = "Matching symbols win anywhere on three or more neighbouring reels, from the left. Each way "
                        + "through them pays.",
                },
                ReelSet[1] with { Text = "Stands for every symbol but records and picks. Wilds alone make no way." },
                WithJackpot(RedPick, "maxi") with
                {
                    Text = "Every bet can win all five jackpots: on the wheel, on a red pick, or the grand with a "
                        + "full grid.",
                }),
            Page("THE WHEEL",
                ReelSet[0] with
                {
                    Text = $"3 or more records bring the wheel, which gives {counts.Min()} to {counts.Max()} free "
                        + "spins. After a jackpot it turns again. Its segments are not equally likely.",
                },
                WithJackpot(RedPick, "mini").Beside(ReelSet[0]) with
                {
                    Text = $"In a free game, 3 or more records add {Facts.Data["freeSpins"]!["3"]} spins. Picks can "
                        + "start respins there too.",
                },
                SuperScatter with
                {
                    Text = "Every tenth wheel is a super wheel. It adds red picks to the reels, and its game pays at "
                        + "the average of the ten bets that won those wheels. Jackpots stay at your bet.",
                }),
            Page("HOLD & ROCK",
                WithJackpot(RedPick, "mini") with
                {
                    Text = "6 or more picks stay for 3 respins, and each new one brings all 3 back. Red picks pay "
                        + "coins or a jackpot.",
                },
                ReelSet[14] with { Text = "Each blue pick raises the multiplier of all red picks by one, up to x4." },
                ReelSet[13] with { Text = "Each pink pick adds a row to the middle reels, up to seven." },
                WithJackpot(RedPick, "grand") with
                {
                    Text = "Fill all 27 cells to win the grand as well. It is not multiplied.",
                }));
    }
}
