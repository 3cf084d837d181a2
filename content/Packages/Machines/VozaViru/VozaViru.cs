/*
 * Assembles the slot machine from its symbols, three games, scenery, popups and pay table. Build
 * drives it in a fixed order: symbol pictures come first, then Game describes one panel each for
 * the base game, the free spins and the respins, and the play bar makes them. The finished panels
 * are then rearranged: GatherRegion makes the RotatingRegion in which MakeRoomToGrow sets up the
 * rising gate. Layout is the closed reel area and Grid the six-row one of the respins, and the
 * helpers work out their positions from the two. Objects are looked up by name, so renaming a node
 * breaks the code that asks for it.
 */
using System.Numerics;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Celebrations;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.VozaViru.VozaViruLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.VozaViru;

/// <summary>Cinder Forum. The gate stands before the volcano, and grows towards the jackpots in the respins.</summary>
internal sealed partial class VozaViru() : MachinePackageV2("VozaViru", Base)
{
    /// <summary>
    /// The number is padded to two digits, so symbol 7 becomes "07". Build uses the same key for
    /// the plain and the faint pictures, which is why their ids must not overlap.
    /// </summary>
    private const string SymbolKey = "rovav__vozaviru__symbol__{0:00}";

    /// <summary>How far the crater lies above the middle of the screen.</summary>
    private const float CraterY = 334;

    /// <summary>
    /// Y counts upwards from the middle of the screen, so the reels lie 224 below it. Grid copies
    /// whatever is not overridden there, such as the cell size and the gap.
    /// </summary>
    private static readonly MachineLayout Layout =
        new() { IsPortrait = true, RowsFromBottom = true, CellWidth = 124, CellHeight = 124, Gap = 2, Y = -224,
            Margin = 8 };

    /// <summary>The reels with all six rows open. Their lower edge stays where it is.</summary>
    private static readonly MachineLayout Grid = Layout with { Rows = 6, Y = Layout.Y + Layout.Height / 2 };

    /// <summary>
    /// The steps depend on each other: the panels exist only after PlayBar, and the respin panel's
    /// region only after GatherRegion has run. Scene comes after the panels have their final shape.
    /// </summary>
    protected override void Build()
    {
        var pictures = Symbols(SymbolKey, Layout, ReelSet);
        // ReelSet has 14 symbols at 0 to 13, so the faint set starts at 14. It begins with the
        // grapes and the scatter, followed by 3 to 11, which brings in the grapes a second time:
        // eleven pictures in all. The wild, the fireball, the fire and the arrow have no faint
        // copy. A new entry in ReelSet moves both the indexes and the first free id.
        Symbols(SymbolKey, Layout, ((MachineSymbol[])[ReelSet[6], ReelSet[0], .. ReelSet[3..12]]).Select(symbol =>
            symbol.Faint()), firstId: 14);
        foreach (string tier in JackpotPlate.FourTiers)
        {
            JackpotBadge("rovav__vozaviru__symbol__" + tier, tier, x: 3);
        }
        BuildFigures(pictures);
        JackpotMoments(
            new JackpotMatter("fire", "#ff7030", JackpotFlow.Rising) { Emblem = "volcano" }, isPortrait: true,
            "major", "grand");

        // The respins alone use Grid and IsGrid. Their counter is passed in as a part of the game,
        // as the free spins' counter is, so GatherRegion later moves both into the region that
        // fades.
        var bar = PlayBar(
            Game("normal_panel", Base, Eruption.Slumber, Layout),
            Game("free_panel", Free, Eruption.Night, Layout, Counter(
                "freespin_left", Free, OnTheFoot(Layout), "FREE SPINS", "free_left", "free_count")),
            Game("respin_panel", Respin, Eruption.Inferno, Grid, RespinBar()) with { IsGrid = true });
        KeepRed(bar.Part("free_panel/background"));
        foreach (var panel in bar.Part("Base_Plane").Children)
        {
            GatherRegion(panel);
        }
        // This has to follow the loop, because GatherRegion creates RotatingRegion and puts the
        // reels, the title and the counter into it.
        MakeRoomToGrow(bar.Part("respin_panel/RotatingRegion"));
        Scene(bar.With(Volcano()), [], [BonusText("bonus_text", 0, 0), .. Effects(), .. Popups()]);
        BuildPayTable();
    }

    /// <summary>
    /// Measured from the middle of the reels. The middle of the spot is 35 below their lower edge
    /// and it is 52 high, so it reaches from 9 to 61 below that edge, whichever layout is given.
    /// </summary>
    private static Spot OnTheFoot(MachineLayout layout) => new(-20, -layout.Height / 2 - 35, 370, 52);

    private MachineGame Game(
        string name, MachineTheme look, Eruption eruption, MachineLayout layout, params GameObject[] parts)
    {
        // Subtracting layout.Y turns a height on the screen into one within the panel, so the
        // plates stay put when the games change. With Layout the grand plate is at 540 + 224 =
        // 764; Grid lies higher and gets a smaller number for the same place.
        var jackpots = Jackpots(Base,
        [
            new("grand", new Spot(0, 540 - layout.Y, 440, 52)),
            .. JackpotPlate.Row(new Spot(0, 474 - layout.Y, 690, 58), 16, "major", "minor", "mini"),
        ]);
        // The title is placed 48 above the upper edge of the closed reels in all three games. With
        // Layout that gives half the height plus 48; with Grid the other terms cancel and 48
        // remains, just above the middle of the six rows, where the gate starts. In Behind the
        // order counts: haze, land, the crater's glow, then plume and embers.
        return new(name, look, layout, [.. parts, jackpots])
        {
            Title = new Spot(0, Layout.Y + Layout.Height / 2 + 48 - layout.Y, 380, 66),
            Behind =
            [
                .. eruption == Eruption.Slumber ? [Haze()] : (GameObject[])[],
                Land(name + "_land", eruption),
                Pulsing(Prop("crater", 240, 160, (canvas, box) =>
                    Rays.DrawGlow(canvas, box.Center(), 80, SKColor.Parse("#ffb030"))), .2f, 2.6f).At(0, CraterY),
                Weather(name + "_plume", Plume()).At(0, CraterY + 10),
                Weather(name + "_embers", Embers("#ffb040", 720, 560, 5)).At(0, 260),
            ],
        };
    }

    /// <summary>
    /// The game tints the background red. Volcano and town lie over it, so the lava still glows. By day they are the
    /// "land", which takes on some of that red.
    /// </summary>
    private GameObject Land(string name, Eruption eruption)
    {
        var screen = SKRect.Create(Layout.Screen);
        // Top is a whole number and the height an even one, so the middle of the strip also falls
        // on a whole step below the top. A strip of 701.3 becomes 2 * 351 = 702.
        float top = MathF.Round(screen.Height * DoomedTown.LandTop);
        float height = 2 * MathF.Round((screen.Height * DoomedTown.LandBottom - top) / 2);
        var land = Prop(name, screen.Width, height, (canvas, _) =>
        {
            // DrawLand works in coordinates of the full screen, so the canvas is moved up until
            // the top of the land meets the top of this shorter picture.
            canvas.Translate(0, -top);
            DoomedTown.DrawLand(canvas, screen, eruption);
        }).At(0, screen.MidY - top - height / 2);
        // Only the day's object takes the shared name; the others keep one made from their panel,
        // such as "free_panel_land".
        land.Name = eruption == Eruption.Slumber ? "land" : name;
        return land;
    }

    /// <summary>
    /// The sky of the day once more, half transparent. It changes nothing until the game tints the sky behind it, which
    /// then has the colours of an evening, as the land has, and not the red alone.
    /// </summary>
    private GameObject Haze()
    {
        var screen = SKRect.Create(Layout.Screen);
        float height = 2 * MathF.Round(screen.Height * DoomedTown.LandBottom / 2);
        return Prop("haze", screen.Width, height, (canvas, _) =>
        {
            // Half of a colour over the same colour gives it back: 200 becomes 100 + 100. If the
            // sky behind is tinted down to 0, the 100 from the haze remains.
            using var half = Paints.Fill(SKColors.White.Fade(.5f));
            // The layer collects the whole background before it is faded once. Fading each stroke
            // by itself would let overlapping strokes show through one another.
            canvas.SaveLayer(half);
            Base.Background(new Scenery(canvas, screen.Size));
            canvas.Restore();
        }).At(0, screen.MidY - height / 2);
    }

    /// <summary>
    /// The game lights a background red when the free spins begin, but white when respins lead back to them, and not at all
    /// when the player does. So its picture hangs below it, where that light doesn't reach it, and is red by itself.
    /// </summary>
    private static void KeepRed(GameObject background)
    {
        var light = background.Get<Image>()!;
        // The picture has to be handed over before light.Sprite is cleared below, or the new
        // object would get none.
        var sky = Picture("sky", light.Sprite);
        sky.Get<Image>()!.Color = Color.Parse("#f74400");
        background.With(sky);
        // As first child the sky stays behind whatever else hangs below the background.
        sky.SetAsFirstSibling();
        light.Sprite = null;
    }

    /// <summary>All that fades between two games, apart from the jackpots, goes under one object.</summary>
    private static void GatherRegion(GameObject panel)
    {
        // The children are copied into an array first, because moving them under the new node
        // changes the list that is being read.
        GameObject[] parts = [.. panel.Children.Where(part => part.Name is not ("background" or "jackpotbar"))];
        panel.With(Node("RotatingRegion").With(parts));
        // The region was added last and would cover the jackpots, so their bar is moved behind it
        // in the list and is drawn on top.
        panel.Part("jackpotbar").SetAsLastSibling();
    }

    /// <summary>
    /// The game lifts "gate" and makes "opening" higher by as much. That is a mask which stands on the foot and shows
    /// three rows at first.
    /// </summary>
    private void MakeRoomToGrow(GameObject region)
    {
        region.Part("reel_frame").DestroyNow();
        var opening = Node("opening", 720, Layout.Height).Has<RectMask>();
        // With the pivot on its lower edge the mask grows upwards only. A pivot in the middle
        // would push half of each new row below the foot.
        opening.Pivot = new Vector2(.5f, 0);
        // The cells hang from the lower edge of the mask, half of Grid's height above it. The
        // mask's foot is at minus that half, so they end up at 0, the middle of the region, and
        // stay there while the mask grows. The pillars' picture is wider than the reels; the
        // inflation by half the difference brings their box back to Grid.Width.
        var cells = Node("cells").From(0, -1).At(0, Grid.Height / 2).With(
            region.Find("reel_ground"),
            region.Find("View"),
            Prop("pillars", 720, Grid.Height, (canvas, box) =>
                BasaltArch.DrawPillars(canvas, SKRect.Inflate(box, (Grid.Width - 720) / 2, 0))));
        GameObject[] front = [region.Part("View_2"), region.Part("times_left_bar")];
        region.With(
            opening.With(cells).At(0, -Grid.Height / 2),
            Prop("foot", 760, 100, (canvas, box) =>
                BasaltArch.DrawFoot(canvas, Shapes.Box(box.MidX, 10, Grid.Width, 0))).At(0, -Grid.Height / 2 - 40),
            Node("gate").With(
                Prop("arch", 760, 150, (canvas, box) =>
                    BasaltArch.DrawArch(canvas, Shapes.Box(box.MidX, 130, Grid.Width, 0))).At(0, 55),
                region.Find("title")));
        // View_2 and the counter must be drawn over the arch and the foot, which were added after
        // them.
        Array.ForEach(front, part => part.SetAsLastSibling());
    }

    private GameObject RespinBar()
    {
        var spot = OnTheFoot(Grid);
        var bar = Prop("times_left_bar", 410, 84, (canvas, box) =>
        {
            Theme.Cabinet.DrawPlate(canvas, Shapes.Box(box.MidX, box.MidY, spot.Width, spot.Height), Material.Ebony);
            Theme.PlainWords.Draw(canvas, "RESPINS", Shapes.Box(box.MidX - 90, box.MidY, 146, 22));
        }).At(spot.X, spot.Y);
        // The cells stand at 30, 86 and 142, to the right of the word. Each dim cell carries its
        // lit twin as a hidden child, so showing the child covers the dim one.
        for (int count = 1; count <= 3; count++)
        {
            var lit = Cell($"lit_{count}", count, isLit: true).Hidden();
            // The twins are made under different names and then all get the same one; the parent
            // "bottom_1" to "bottom_3" tells them apart.
            lit.Name = "purple";
            bar.With(Cell($"bottom_{count}", count, isLit: false).At(count * 56 - 26, 0).With(lit));
        }
        bar.Part("bottom_3").With(Waiting(Weather("respin_reset", Burst("#ffc040", 20))));
        return bar;

        GameObject Cell(string name, int count, bool isLit) => Prop(name, 60, 60, (canvas, box) =>
        {
            Plaque.DrawGlossy(canvas, box.Shrink(isLit ? 6 : 13), Cuts.Oval, Material.Bronze, 3,
                isLit ? Material.Amber : Material.Ebony);
            Layers.Faded(canvas, isLit ? 1 : .45f, () =>
                Theme.PlainWords.DrawByInk(canvas, $"{count}", box.Shrink(isLit ? 17 : 22)));
        });
    }

    /// <summary>The game lets the children of each "bg" spring up one after another.</summary>
    private IEnumerable<GameObject> Popups()
    {
        // Each board's name, and the names of its labels and buttons, are what they are found by,
        // so they are not free to change with the wording.
        yield return Board(
            "free_spin_start", "FREE SPINS", Spins(), Line("line", "WITH MORE WILDS", 460).At(0, -36), Press("start"));
        yield return Board("free_spin_extra", "FREE SPINS", Spins(),
            Picture("word", Words(Texture("more"), "MORE SPINS", 460, 90)).At(0, -84));
        yield return Board("free_spin_end", "FREE SPINS", Won(), Sum("label_win"), Press("collect"));
        yield return Board("respin_spin_start", "HOLD & SPIN",
            Prop("kinds", 450, 150, (canvas, box) =>
            {
                foreach (var (symbol, cell) in ((MachineSymbol[])[ReelSet[13], WithJackpot(Fireball, "grand"),
                    ReelSet[12]]).Zip(box.Split(3)))
                {
                    SymbolArt.Draw(canvas, symbol, Theme, cell.Shrink(4));
                }
            }).At(0, 76),
            Line("line", "ARROWS ADD ROWS, FIRES DOUBLE", 480).At(0, -36),
            Press("start"));
        yield return Board("respin_spin_end", "HOLD & SPIN", Won(), Sum("coins_text"), Press("collect"));

        // The four words lie on the same spot, all hidden and each named after its tier, so only
        // the one that was won should be shown.
        var tiers = Node("tiers").At(0, 110).With(
            [.. JackpotPlate.FourTiers.Select(tier => Prop(tier, 420, 110, (canvas, box) =>
            Theme.LoudWords(JackpotPlate.ColorOf(tier)).DrawByInk(canvas, tier.ToUpperInvariant(),
                box.Shrink(14) with { Bottom = box.Bottom - 22 })).Hidden())]);
        var jackpot = Board("jackpot_popup", "JACKPOT", tiers, Sum("coins_text"), Press("collect")).With(
            Node("content"));
        jackpot.Part("content").SetAsFirstSibling();
        yield return WithFireworks(jackpot);

        static GameObject Spins() => Label("times", "10", 400, 160, TextStyle.Gold.At(150)).At(0, 76);

        GameObject Won() => Picture("won", Words(Texture("won"), "YOU HAVE WON", 480, 80)).At(0, 112);

        GameObject Sum(string label) => Node("sum").With(Amount("plate", label, 0, 450));

        GameObject Press(string name) => CabinetButton(name, name.ToUpperInvariant()).At(0, -122);

        // "bg" gets the frame as a single child "gate" and then the parts in the order given, so
        // the frame springs up first. Names ending in "_end" get beams behind the board; the other
        // boards pass null there. This "gate" has nothing to do with the one over the reels.
        GameObject Board(string name, string heading, params GameObject[] parts) => Shade(name).With(Node("bg")
            .With(Node("gate").With(
                name.EndsWith("_end", StringComparison.Ordinal) ? Celebration.PrizeBeams(.9f) : null,
                CabinetBoard("board", 520, 370),
                Heading("heading", heading, 380, 76).At(0, 234)))
            .With(parts));
    }

    private void BuildPayTable()
    {
        // The first page has eight entries: 3 to 8 one by one, Q and J sharing a place, and 10.
        // The texts for the respins are set on copies made by "with", so Fireball keeps its own
        // text for the page before.
        PayTable(
            isPortrait: true,
            "rovav__vozaviru__paytable__paytable_bj",
            "rovav__vozaviru__paytable__{0}",
            drop: -75,
            Page("SYMBOLS", [.. ReelSet[3..9], ReelSet[9].Beside(ReelSet[10]), ReelSet[11]]),
            Page("SPECIALS", ReelSet[1], ReelSet[0], WithJackpot(Fireball, "mini")),
            Page("HOLD & SPIN",
                WithJackpot(Fireball, "mini") with
                {
                    Text = "Fireballs stay while the other cells spin three times. Each new one brings the "
                        + "three spins back.",
                },
                ReelSet[13],
                ReelSet[12],
                WithJackpot(Fireball, "grand") with
                {
                    Text = "At the end each fireball pays its coins, or its jackpot as that stood when the respins "
                        + "were won. Every bet can win all four.",
                }),
            LinesPage("50 LINES", Layout));
    }
}
