/*
 * Assembles the machine's screen in Build, which registers the symbols first, then the screens,
 * the reel configuration, the decoration and the special moments. The art comes from
 * ZedaZazovarLook, whose lists are turned into symbol ids here by their order. Blink registers
 * numbered pictures under an animation's name, and Lit makes an image that starts on the first of
 * them, so both must be given the same name. DrawLamps paints the rows of lamps for those
 * pictures.
 */
using Rovav.Content.Kit;
using static Rovav.Content.Packages.Machines.ZedaZazovar.ZedaZazovarLook;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines.ZedaZazovar;

/// <summary>Costume Revue's screen: the reels on a stage, with two of the four performers beside them.</summary>
internal sealed partial class ZedaZazovar() : MachinePackageV1("ZedaZazovar", Base)
{
    private const string Prefix = "rovav__zedazazovar__";
    private const int EmptyId = 32;

    /// <summary>Lights that only pass by have an id of their own.</summary>
    private const int PassingLight = 5;

    /// <summary>
    /// The ids of symbols that never pass by: tall wilds, landed lights, jackpots, performers and the empty cell.
    /// </summary>
    private static readonly int[] Excluded = [0, .. Enumerable.Range(6, 15), EmptyId];

    protected override void Build()
    {
        BuildSymbols();
        // The screen is laid out with Window, whose rows are 114 high, while the configuration
        // below gets a copy with Cells, whose rows are 171 high. Both share the columns, the theme
        // and the performers.
        var normal = new MachineGame("normal", Base, Window,
            Actor("conjuror", Conjuror.Key, "loop_1").Scaled(.82f).At(-510, -56),
            Actor("hostess", Hostess.Key, "kongjie_loop_slow").Scaled(.82f).At(472, -56))
        {
            Title = new(0, Window.Height / 2 + 34, 400, 58),
        };
        Screens(normal);
        Configure(normal with { Layout = Cells }, alsoFree: true);
        BuildDecoration();
        BuildJackpots();
        JackpotMoments(
            new JackpotMatter("rose", "#ffd070", JackpotFlow.Falling) { Guests = (Conjuror.Bust, Angel.Bust) },
            isPortrait: false, "major", "grand");
        BuildPanels();
        BuildRespin();
        BuildPerformances();
        BuildPayTable();
    }

    /// <param name="alsoFree">The client loads a configuration for free games too, though there are none.</param>
    private void Configure(MachineGame game, bool alsoFree) => Configuration(game, new ReelRules
    {
        HasCells = true,
        Singles = [],

        // Performers hold nothing.
        Excluded = _ => alsoFree ? Excluded : [.. Excluded, PassingLight],
        Change = document =>
        {
            // The series lays its own cells over the columns, which stay.
            document["rotation_type"] = "Classic";
            document.Remove("game_prefabs");
            document["UI"]!["jackpot_bar"] = Prefix + "prefabs__jackpotbar";
            if (alsoFree)
            {
                // Comes last, so that the copy for free games holds the changes above. DeepClone
                // gives it a tree of its own, and later changes to one document don't reach the
                // other.
                Json(Prefix + "zedazazovar_free", document.DeepClone());
            }
        },
    });

    /// <summary>Each even id has an odd twin that looks the same.</summary>
    private void BuildSymbols()
    {
        // Ids run from 0 to 30, and 32 is the empty cell. Each call of Add fills an even id and
        // the odd one below it: Money takes 6 and 5, for example, and 5 is the PassingLight that
        // Excluded leaves out.
        var table = new List<ReelSymbol>();
        void Add(int id, MachineSymbol symbol, string win, string? appear = null, bool hasTwin = true)
        {
            // Registered once and shared by both table entries, so the twins can't come to look
            // different.
            var picture = Symbol($"{Prefix}symbol__{id:00}", Cells.CellWidth, Cells.CellHeight, symbol);
            table.Add(new(picture, win, appear) { Id = id });
            if (hasTwin)
            {
                table.Add(new(picture, win, appear) { Id = id - 1 });
            }
        }

        // Two symbols of 171 make 342, the same height as three of Window's rows of 114.
        var tall = new SKSize(Cells.CellWidth, 2 * Cells.CellHeight);
        table.Add(new(Sprite($"{Prefix}symbol__00", tall.Width, tall.Height, canvas =>
            FeatureArt.DrawTallWild(canvas, Theme, Wild, tall)), "picture/sway", "held/appear") { Id = 0 });
        Add(6, Money, "held/swell", "held/appear");
        foreach (var (index, (_, symbol)) in JackpotLights.Index())
        {
            // The place in JackpotLights decides the id: major gets 8, minor 10 and mini 12, with
            // 7, 9 and 11 as twins. Reordering that list moves the pictures to other ids.
            Add(8 + 2 * index, symbol, "held/swell", "held/appear");
        }
        foreach (var (index, (_, symbol)) in Performers.Index())
        {
            // Follows on from the jackpots in the same way: ANGEL 14, HOSTESS 16, TEACHER 18 and
            // CONJUROR 20. A fifth performer would take 22, which Ordinary already uses.
            Add(14 + 2 * index, symbol, "held/swell", "held/appear");
        }
        foreach (var (id, symbol) in Ordinary)
        {
            // The wild, the star, the microphone and the violin (2, 4, 22 and 24) dance when they
            // win; the plain symbols from 26 on only sway.
            Add(id, symbol, id < 26 ? "picture/dance" : "picture/sway");
        }
        table.Add(new(Sprite($"{Prefix}symbol__{EmptyId}", 4, 4, _ => { })) { Id = EmptyId });
        SymbolTable(table);

        Prefab(Label("bonus_coins", "", 152, 44, TextStyle.Gold.At(38)));
        Prefab(Prop("mask", Cells.CellWidth, Cells.CellHeight, (canvas, box) =>
        {
            // The alpha of a8 is 168 of 255, so about a third of the cell's brightness still comes
            // through.
            using var shade = Paints.Fill(SKColor.Parse("#a8100414"));
            canvas.DrawRect(box, shade);
        }));
    }

    private void BuildDecoration()
    {
        var window = SKRect.Create(Window.Width, Window.Height);
        Sprite(Prefix + "base__item_shadow", window.Width, window.Height + 10, canvas =>
        {
            // Dark at the top and bottom edges and clear in the middle, which makes the reels look
            // rounded.
            using var shade = Paints.VerticalGradient(
                0, window.Height + 10, SKColors.Black.Fade(.72f), SKColors.Black.Fade(.12f), SKColors.Empty,
                SKColors.Empty,
                SKColors.Black.Fade(.12f), SKColors.Black.Fade(.72f));
            canvas.DrawRect(0, 0, window.Width, window.Height + 10, shade);
        });
        foreach (var (index, line) in Facts.Lines.Index())
        {
            // Names count from 1, so the first line of the facts becomes line_1.
            Sprite($"{Prefix}hitline__line_{index + 1}", window.Width, window.Height,
                canvas => DrawLine(canvas, window, line));
        }
        Effect(Prefix + "prefabs__ptc_background", Embers("#ffe8b0", 1200, 420, 7));

        // One picture for each step of the pattern in DrawLamps, which repeats after four; another
        // number would make the lights jump when the animation starts over.
        const int lamps = 4;
        Blink("item_frame_light", lamps, 26, 342,
            (canvas, step) => DrawLamps(canvas, new(13, 14), new(13, 328), 11, step));
        Blink("item_frame_light_9", lamps, 104, 20,
            (canvas, step) => DrawLamps(canvas, new(12, 10), new(92, 10), 4, step));
        // A strip is 26 wide and placed by its middle, so its inner edge lies 17 - 13 = 4 outside
        // the window.
        float side = Window.Width / 2 + 17;
        Prefab(Node("light_frame").With(
            Lit("edge_left", "item_frame_light").At(-side, 0),
            Lit("edge_right", "item_frame_light").At(side, 0),
            Lit("line_left", "item_frame_light_9").At(-262, Window.Height / 2 + 50),
            Lit("line_right", "item_frame_light_9").At(262, Window.Height / 2 + 50)).Untouchable());
    }

    /// <summary>Pictures that take turns under a name of the table of animations.</summary>
    private void Blink(string name, int count, float width, float height, Action<SKCanvas, int> draw) => Frames(
        name, $"{Prefix}animation__{name}_{{0}}", count, width, height,
        (canvas, share) => draw(canvas, (int)MathF.Round(share * count)));

    /// <summary>An image that such pictures play on.</summary>
    private static GameObject Lit(string name, string animation) =>
        Picture(name, Engine.Sprite.Reference($"{Prefix}animation__{animation}_00")).Untouchable();

    /// <summary>
    /// Two lamps lit and two dark by turns, moved one lamp towards the start with each step: lamps
    /// 4 and 5 are lit at step 0, 3 and 4 at step 1. The count must be at least 2, since a single
    /// lamp would divide zero by zero.
    /// </summary>
    private static void DrawLamps(SKCanvas canvas, SKPoint from, SKPoint to, int count, int step)
    {
        for (int lamp = 0; lamp < count; lamp++)
        {
            float share = lamp / (count - 1f);
            Lamp.Draw(canvas, new SKPoint(float.Lerp(from.X, to.X, share), float.Lerp(from.Y, to.Y, share)), 5,
                (lamp + step) % 4 < 2);
        }
    }

    /// <summary>Through the middles of whole symbols.</summary>
    private static void DrawLine(SKCanvas canvas, SKRect window, int[] rows)
    {
        // Row 1 lies on the middle of the window, and rows 0 and 2 lie half a symbol, 85.5, above
        // and below it. Those are the middles of the two whole symbols that fill the window.
        SKPoint[] places = [.. rows.Select((row, column) => new SKPoint(
            window.MidX + Window.ColumnX(column), window.MidY + (row - 1) * Cells.CellHeight / 2))];
        using var builder = new SKPathBuilder();
        // Carries the line level from the first and last symbol out to the edges of the window.
        builder.AddPoly([new(0, places[0].Y), .. places, new(window.Right, places[^1].Y)], close: false);
        using var line = builder.Detach();
        using var glow = Paints.Soften(Paints.Stroke(SKColor.Parse("#ffb040"), 24), 9);
        using var core = Paints.Stroke(SKColor.Parse("#fff0b0"), 9);
        canvas.DrawPath(line, glow);
        canvas.DrawPath(line, core);
        foreach (var place in places)
        {
            Rays.DrawGlow(canvas, place, 106, SKColor.Parse("#e0ffd070"));
        }
    }
}
