/*
 * Builds a slot machine's content: symbols in three sets, a base and a free game, jackpots, bars
 * and a pay table. Build runs the steps, and each hands its sprites, prefabs and settings to
 * helpers such as SymbolTable, Prefab and Configuration. The steps share the symbol list and the
 * window layout of the look. A symbol's place in that list is its id, so the id constants, the
 * symbol table and the excluded ids must change together. The free game turns two outer reels with
 * one giant symbol between them, and its sizes and cell groups follow from that.
 */
using System.Text.Json.Nodes;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.ZovarededUruzeruri.ZovarededUruzeruriLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.ZovarededUruzeruri;

/// <summary>
/// Storm Rails. The engine stands left of the reels, and the jackpots are above them with the title in between.
/// </summary>
internal sealed partial class ZovarededUruzeruri() : MachinePackageV1("ZovarededUruzeruri", Base)
{
    private const string Prefix = "rovav__zovarededuruzeruri__";
    private const string Figures = Prefix + "animation__";
    /// <summary>
    /// The headlamp's index in ReelSet. Both switches in the symbol table and the pay table rely on
    /// it, so moving the headlamp in that list means changing this number too.
    /// </summary>
    private const int Bonus = 2;

    /// <summary>The ids of the giant symbols and of the dark ones begin here.</summary>
    private const int FirstGiant = 12;
    /// <summary>
    /// ReelSet has twelve symbols, so small ones take ids 0 to 11 and giants 12 to 23. Nine dark
    /// ones follow from 25 to 33, and 24 stays empty.
    /// </summary>
    private const int FirstDark = 25;
    /// <summary>
    /// The ticket, wild and headlamp come before this index and get no dark copy. Index 3 becomes
    /// dark id 25, and index 11 becomes 33.
    /// </summary>
    private const int FirstOrdinary = 3;

    /// <summary>The title's place, in which the client puts the bars of a series.</summary>
    private static readonly Spot TitleSpot = new(0, 263, 270, 64);

    /// <summary>What the free game shows between its two outer reels.</summary>
    private static readonly SKSize Giant = new(3 * Window.CellWidth + 2 * Window.Gap, Window.Height);

    protected override void Build()
    {
        BuildSymbols();
        BuildScreens();
        BuildJackpots();
        BuildBars();
        BuildPopups();
        BuildTransitions();
        BuildLightning();
        BuildEffects();
        BuildPayTable();
    }

    private void BuildSymbols()
    {
        var small = Symbols(Prefix + "symbol__{0:00}", Window, ReelSet);
        // Giants are numbered by hand from FirstGiant, so the giant headlamp is 12 + 2 and its
        // sprite ends in "symbol__14". Each picture is three cells and two gaps wide and as tall
        // as the window.
        Sprite[] giant = [.. ReelSet.Select((symbol, id) =>
            Symbol($"{Prefix}symbol__{FirstGiant + id:00}", Giant.Width, Giant.Height, symbol))];
        var dark = Symbols(Prefix + "symbol__{0:00}", Window, ReelSet[FirstOrdinary..]
            .Select(symbol => symbol.Faint()), FirstDark);
        // Small symbols have no Id set and rely on their order, while giants and dark ones carry
        // theirs. Tickets and headlamps get an appear animation in both sizes, and a giant counts
        // as filling all rows of the window.
        SymbolTable(
        [
            .. small.Select((picture, id) => id switch
            {
                0 => new ReelSymbol(picture, "held/win", "held/appear") { IsLifted = true },
                Bonus => new ReelSymbol(picture, "held/swell", "held/appear"),
                _ => new ReelSymbol(picture),
            }),
            .. giant.Select((picture, id) =>
                new ReelSymbol(picture, "picture/win", id is 0 or Bonus ? "held/appear" : null)
                {
                    Id = FirstGiant + id, Rows = Window.Rows,
                }),
            .. dark.Select((picture, id) => new ReelSymbol(picture) { Id = FirstDark + id }),
        ]);
        foreach (string tier in JackpotPlate.FourTiers)
        {
            // The client puts a badge in the middle of its lamp's cell; the glass lies up and left of that.
            JackpotBadge($"{Prefix}symbol__{tier}", tier, 8, -5);
            JackpotBadge($"{Prefix}symbol__big_{tier}", tier, 25, -24, scale: 2.2f);
        }
        Prefab(BonusAmount("small_bonus_text", 32));
        Prefab(BonusAmount("big_bonus_text", 84));

        // Both sizes name the same font and differ only in the size at which the text shows it. An
        // amount can use digits, a point and K, M or B; another character, such as a comma, has to
        // be added to this set first.
        GameObject BonusAmount(string name, float size) => Node(name).Has<Text>(text =>
            (text.Font, text.FontSize) =
                (NumberFont(Prefix + "font__bonus", BonusLetters, 64, "0123456789.KMB"), size));
    }

    private void BuildScreens()
    {
        // The last two arguments stand behind the reels. Rain and the flickering bolt belong to
        // the base game, and the free game has embers instead. "run" and "charged" must be acts of
        // the locomotive.
        var normal = Game("normal", Base, "run", Weather("rain", Rain()).At(0, 380), Storm());
        var free = Game("free", Free, "charged", Weather("embers", Embers("#ffe0a0", 1400, 600, 14)));
        Screens(normal);
        Backdrop(free);
        Casing(free);
        Sprite(Texture("free_reels"), Window.Width, Window.Height, canvas => DrawFreeReels(canvas, free.Look.Cabinet));
        // Excludes, on each reel, the symbols the server doesn't put there, and then ids 12 to 33,
        // which are the giants, the empty id and the dark ones.
        Configuration(normal, new()
        {
            HasCells = true,
            JackpotsY = TitleSpot.Y,
            Excluded = column =>
                [.. Missing("reels", column), .. Enumerable.Range(FirstGiant, FirstDark + 9 - FirstGiant)],
            Change = MakeRoom,
        });
        // Column 1 is the giant reel: it drops ids 0 to 11 and 25 to 33, which leaves the giants.
        // Columns 0 and 2 do the opposite and keep small symbols. Higher columns exclude nothing,
        // as the free game has three reels.
        Configuration(free, new()
        {
            HasCells = true,
            JackpotsY = TitleSpot.Y,
            Excluded = column => column switch
            {
                0 or 2 => [.. Missing("giantReels", column),
                    .. Enumerable.Range(FirstGiant, FirstDark + 9 - FirstGiant)],
                1 => [.. Enumerable.Range(0, FirstGiant), .. Enumerable.Range(FirstDark, 9)],
                _ => [],
            },
            Change = ChangeToThreeReels,
        });
    }

    /// <summary>For symbols that reach out of their panels.</summary>
    private static void MakeRoom(JsonObject document) => document["rotation"]!["remove_cell_mask"] = 1;

    /// <summary>The lines keep their five places, which the client turns into those of the three reels.</summary>
    private static void ChangeToThreeReels(JsonObject document)
    {
        // The free game needs the open cells as well, since Configuration takes a single change
        // for each game. The "rotation" object must already be in the document, or the lookup
        // fails.
        MakeRoom(document);
        document["columns"] = 3;
        document["rotation"]!["panel_groups"] = JsonNode.Parse("[[0],[1],[2]]");
        // Pairs are column and row. The outer reels have three units each and the middle one a
        // single unit, 3 + 1 + 3 = 7, the seven cells named on the pay table's page for the giant
        // headlamp.
        document["symbol_rotation"]!["rotation"]!["unit_groups"] =
            JsonNode.Parse("[[[0,0],[0,1],[0,2]],[[1,0]],[[2,0],[2,1],[2,2]]]");
    }

    /// <summary>
    /// Both games share the window, the title's place and the engine's spot and scale, so the
    /// engine stays where it is when the game changes. They differ in look, in the act played and
    /// in what stands behind.
    /// </summary>
    private MachineGame Game(string name, MachineTheme look, string act, params IReadOnlyList<GameObject> behind) =>
        new(name, look, Window, Actor("locomotive", Locomotive.Key, act).Scaled(.7f).At(-554, -96))
        {
            Title = TitleSpot,
            Behind = behind,
        };

    /// <summary>The symbols that the server doesn't have on a reel never pass by on it.</summary>
    private int[] Missing(string reels, int column) =>
        [.. Enumerable.Range(0, FirstGiant).Except(Facts.SymbolsOn(reels, column))];

    /// <summary>Far lightning, on both sides of the reels in turn.</summary>
    private GameObject Storm()
    {
        var bolt = Sprite(Texture("far_bolt"), 260, 420, canvas =>
        {
            Rays.DrawGlow(canvas, new SKPoint(130, 40), 130, SKColor.Parse("#7090ff"));
            Neon.DrawLightning(canvas, new SKPoint(130, 10), new SKPoint(110, 380), RaraderirUzav.Thunder.Blue, 21, 6);
        });
        // Times are fractions of the loop. The bolt is invisible up to .9, flashes at .905, sinks
        // to .2 at .92, flashes again at .93 and is gone by .97. It starts and ends at 0, so the
        // loop has no visible seam.
        var flicker = Animator(new AnimatorData(Prefix + "animators__far_bolt")
        {
            States =
            [
                new AnimatorState("strike", 7, new AnimatorMove(
                    "", AnimatedProperty.Alpha, FigureEasing.Linear, (0, 0), (.9f, 0), (.905f, 1), (.92f, .2f),
                    (.93f, 1), (.97f, 0), (1, 0)))
                {
                    Loops = true,
                },
            ],
        });
        // The animator changes nothing but alpha, so the bolt keeps this place.
        return Picture("bolt", bolt).At(560, 120).Has<Animator>(animator => animator.Data = flicker);
    }

    /// <summary>
    /// Paints the field first and then three panels on it. The middle one starts one gap after the
    /// left reel and has the giant's size, which leaves the same gap before the right reel if the
    /// window is five cells wide.
    /// </summary>
    private static void DrawFreeReels(SKCanvas canvas, Cabinet cabinet)
    {
        cabinet.DrawField(canvas, SKRect.Create(Window.Width, Window.Height));
        float side = Window.CellWidth;
        cabinet.DrawReel(canvas, SKRect.Create(side, Window.Height));
        cabinet.DrawReel(canvas, SKRect.Create(side + Window.Gap, 0, Giant.Width, Giant.Height));
        cabinet.DrawReel(canvas, SKRect.Create(Window.Width - side, 0, side, Window.Height));
    }

    private void BuildJackpots()
    {
        var plates = JackpotPlate.Around(new Spot(0, 0, 1012, 62), 292, 8);
        // Each hint is lightning around its plate. The outline is 6 wider than the plate and the
        // sprite 56 wider, so 25 units stay free on each side for the jagged line; in height (118
        // - 68) / 2 gives 25 too.
        var hints = plates.Select((plate, index) =>
            Picture($"{index}", Sprite(Texture("hint_" + plate.Tier), plate.Spot.Width + 56, 118, canvas =>
            {
                using var edge =
                    Shapes.RoundRectangle(Shapes.Box(plate.Spot.Width / 2 + 28, 59, plate.Spot.Width + 6, 68), 10);
                RaraderirUzav.Thunder.DrawAlong(canvas, edge, plate.Color.ColorAt(.72f), index, 3.4f, 2.5f);
            })).At(plate.Spot.X, 0));
        // The hints are children named "0", "1" and so on, in the order of the plates.
        Prefab(Jackpots(Theme, plates).With(Node("hint_group").With([.. hints])).Untouchable());
        JackpotMoments(
            RaraderirUzav.Thunder.Jackpots with
            {
                Piece = Motif.Emblem("gear-hammer", Material.PolishedGold),
                Glows = false,
                Guests = (Locomotive.Front, Driver.Bust),
            },
            isPortrait: false,
            JackpotPlate.FourTiers);
    }

    /// <summary>The bars of a series, which cover the title.</summary>
    private void BuildBars()
    {
        // The two labels must share 292 units: the words take 160 around -40 and the count 60
        // around 84, so they end at 40 and begin at 54.
        Prefab(Bar("respin_remaining_bar", Material.Sapphire,
            Label("words", "RESPINS", 160, 46, TextStyle.Button.At(34)).At(-40, 0),
            Label("remaining_text", "3", 60, 62, TextStyle.Gold.At(56)).At(84, 0)));
        Prefab(Bar("respin_win_bar", Material.Ebony, Label("coins_text", "0", 256, 56, TextStyle.Gold.At(46))));

        // Sprites are named after the material, so two bars with the same material would ask for
        // the same texture name; give a new bar its own.
        GameObject Bar(string name, Material color, params ReadOnlySpan<GameObject?> labels)
        {
            // The plate sits 16 units inside its sprite on every side (16 + 292 + 16 = 324), which
            // leaves room for what is painted past its edge. The node keeps the bare 292 by 72, a
            // little more than the title's place of 270 by 64, and so covers it.
            var box = SKRect.Create(16, 16, 292, 72);
            var plate = Sprite(Texture("bar_" + color.Name), 324, 104,
                canvas => Theme.Cabinet.DrawPlate(canvas, box, color));
            return Node(name, 292, 72).With(Picture("plate", plate)).With(labels).Untouchable();
        }
    }

    /// <summary>
    /// Slices follow the order of ReelSet: 3 to 5 are portraits, and 6 to 11 are medals and
    /// letters. Free spins and series jackpots come from Facts, but numbers typed into the texts,
    /// such as six headlamps, seven cells and 50 lines, must be kept in step by hand.
    /// </summary>
    private void BuildPayTable() => PayTable(
        Window,
        Page("CREW AND CRITTERS", ReelSet[3..6]),
        Page("RAILWAY AND LETTERS", ReelSet[6..]),
        Page("SPECIAL SYMBOLS", [.. ReelSet[..2], WithJackpot(ReelSet[Bonus])]),
        Page("HOLD AND SPIN", WithJackpot(Headlamp, "mini") with
        {
            Text = "Six or more headlamps stay, and all other cells spin three more times. Each new headlamp brings "
                + "the three respins back. In the end lightning strikes every headlamp, and each one pays.",
        }),
        Page("JACKPOTS", WithJackpot(Headlamp) with { Text = Facts.SeriesJackpots("headlamps") }),
        Page("FREE SPINS", ReelSet[0] with
        {
            Pays = [],
            Text = $"Tickets anywhere: {Facts.FreeSpins} The three middle reels turn as one and show a giant symbol. A "
                + "giant ticket counts as three and wins more free spins.",
        }),
        Page("GIANT HEADLAMP", Headlamp with
        {
            Text = "In free spins a giant headlamp starts the respins by itself. They are played on seven cells, the "
                + "giant one and those of the outer reels, and all seven win GRAND. The giant one pays at least three "
                + "times the bet.",
        }),
        LinesPage("50 LINES", Window));
}
