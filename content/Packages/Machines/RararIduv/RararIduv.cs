/*
 * Puts the whole scene together: symbols, figures, pay table, backdrops, reels for the three ways
 * to play, the pick panel and the popups. Build makes the shared sprites first, then one panel
 * each for the base game, the free spins and the respins, all laid over the same origin with only
 * the first one visible. The hidden parts wait to be shown by name, so names and numbering matter
 * as much as positions. Heights grow upwards for objects but downwards on a canvas, which has to
 * be kept in mind when a label is to meet a drawing.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.RararIduv.RararIduvLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.RararIduv;

/// <summary>
/// Candy Woods' scene. The game puts "Base_Plane" just below the middle of the reels, and all else is measured from
/// there.
/// </summary>
internal sealed partial class RararIduv() : MachinePackageV2("RararIduv", Base)
{
    /// <summary>
    /// The common start of the figure keys, also used by the popups and the symbols.
    /// </summary>
    private const string Figures = "rovav__rarariduv__animation__";

    /// <summary>Lifts the reels clear of the spin button.</summary>
    private const float PlayBarY = 24;
    private const float ReelsY = 6;
    /// <summary>
    /// The height of the upper half in free spins. The lower half stays at ReelsY, where the base
    /// game's reels are.
    /// </summary>
    private const float UpperHalfY = 414;
    /// <summary>
    /// The middle of the respin grid. All layers of that grid use it, so that symbols, lines and
    /// locks stay aligned.
    /// </summary>
    private const float GridY = 176;

    protected override void Build()
    {
        BuildSymbols();
        BuildFigures();
        JackpotMoments(
            new JackpotMatter("candy", "#ff90d8") { Emblem = Bear.Portrait }, isPortrait: true, "major", "grand");
        BuildPayTable();
        var jackpots = Jackpots(Base, JackpotPlate.Pairs(new Spot(0, 24, 684, 150), 16, 10, JackpotPlate.FourTiers))
            .Hidden();
        jackpots.Name = "JackpotBar";
        // The jackpots come last, so that they lie over whichever panel is shown. They start
        // hidden, like every panel but the normal one.
        var plane = Node("Base_Plane").With(
            BuildNormalPanel(), BuildFreePanel().Hidden(), BuildRespinPanel().Hidden(), Node("View_2"),
                Node("View_4").Hidden(), jackpots);
        // The plane lets touches through to the spin area, while the pick panel stands outside it
        // because it has buttons of its own. Its -PlayBarY cancels the lift of 24 it would
        // inherit, which keeps the full-screen picture centred.
        var screen = Node("scenery").With(
            Node("theme_bg").With(Backdrop("day", Base), Backdrop("dusk", Dusk).Hidden()).Untouchable(),
            Backdrop("free_theme_bg", Free).Untouchable().Hidden(),
            Node("PlayBar").At(0, PlayBarY).With(
                plane.Untouchable(), MachineScene.SpinArea(), BuildPickPanel().At(0, -PlayBarY).Hidden()));
        Scene(screen, BuildPool(), BuildPopups());

        // The scene shows the base game at first.
        Games.Add(new MachineGame(screen.Name, Base, Cells));
    }

    /// <summary>
    /// The name serves as object, texture and game name at once. The MachineGame made here only
    /// tells Background which look and cells to paint for, and is not added to Games.
    /// </summary>
    private GameObject Backdrop(string name, MachineTheme look) =>
        Picture(name, Background(Texture(name), new MachineGame(name, look, Cells)));

    /// <param name="gaps">The colour between the reels. It is dark where bubbles draw lines enough.</param>
    private Sprite Ground(string name, MachineTheme look, SKColor gaps, (float X, float Width)[] reels) =>
        Sprite(Texture(name), Cells.Width, Cells.Height, canvas =>
        {
            // The whole sprite takes the colour of the gaps first, and the reels are then painted
            // over it.
            canvas.Clear(gaps);
            foreach (var (x, width) in reels)
            {
                // Each x counts from the middle of the reels, as object positions do, while the
                // canvas starts at its left edge; so x = 0 lands on Cells.Width / 2.
                look.Cabinet.DrawReel(canvas, Shapes.Box(Cells.Width / 2 + x, Cells.Height / 2, width, Cells.Height));
            }
        });

    private GameObject BuildNormalPanel()
    {
        var game = new MachineGame("normal", Base, Cells);
        var ground = Ground("normal_reels", Base, Sweets.Plum.ColorAt(.08f),
            [.. Enumerable.Range(0, Cells.Columns).Select(column => (Cells.ColumnX(column), Cell.Width))]);
        // The order of the children is the order of the layers: ground, symbols, frame, then
        // markers and bubbles on top. Both of these number the cells from 0 with 5 to a row, so
        // the second row starts at 5.
        return Node("norma_panel").With(
            Node("logo_role_loop_ani").At(0, 500),
            Node("reels").At(0, ReelsY).With(
                Picture("reel_ground", ground),
                MachineScene.Reels(Cells, isGrid: false),
                Picture("reel_frame", ReelFrame(Texture("normal_frame"), game)),
                Node("markers").With([.. PerCell("hit_line_", 0, 5)]),
                Node("bubble_panel").With([.. PerCell("item_", 0, 5)])),
            BuildCollectBar().At(0, 243));
    }

    /// <summary>An empty object in the middle of each cell of the reels, numbered along the rows.</summary>
    /// <param name="across">How much the number grows from one row to the next.</param>
    private static IEnumerable<GameObject> PerCell(string name, int first, int across) =>
        from row in Enumerable.Range(0, Cells.Rows)
        from column in Enumerable.Range(0, Cells.Columns)
        select Node(name + (first + column + row * across)).At(MathF.Round(Cells.ColumnX(column)), Cells.RowY(row));

    /// <summary>A tube of twenty sweets that leads to a candy in a bubble.</summary>
    private GameObject BuildCollectBar()
    {
        // The pay table says "all 20" in plain text, so a change here needs one there.
        const int lights = 20;
        // Used for both the sockets and the sweets, which keeps them aligned. The lights run from
        // -254 to 202, and the goal at 250 lies two steps further on.
        float LightX(int index) => -254 + 24 * index;
        var tube = Prop("collect_tube", 600, 88, (canvas, box) =>
        {
            // Centred at -14 and 528 wide, the plate runs from -278 to 250, so its right end is
            // hidden behind the goal.
            Theme.Cabinet.DrawPlate(canvas, Shapes.Box(box.MidX - 14, box.MidY, 528, 44), Sweets.Plum);
            using var socket = Paints.Fill(SKColors.Black.Fade(.5f));
            using var edge = Paints.Stroke(SKColors.White.Fade(.35f), 1.2f);
            for (int index = 0; index < lights; index++)
            {
                canvas.DrawCircle(box.MidX + LightX(index), box.MidY, 9.5f, socket);
                canvas.DrawCircle(box.MidX + LightX(index), box.MidY, 9.5f, edge);
            }
            var goal = new SKPoint(box.MidX + 250, box.MidY - 4);
            // The goal is built from back to front: a blue ball, the bonbon, and a bubble whose
            // radius of 33 just encloses the ball's 32.
            Piece.DrawBall(canvas, goal, 32, Material.Sapphire);
            Sweets.DrawBonbon(canvas, goal, 18, Material.Rose, Material.Gold);
            Sweets.DrawBubble(canvas, Shapes.Square(goal, 33));
        });
        return Node("collect_bar").With([tube, .. Enumerable.Range(0, lights).Select(index =>
        {
            // Whole-number division spreads the colours evenly along the tube. With five colours,
            // lights 0 to 3 would take colour 0 and light 19 colour 4; the result stays below the
            // length because index is less than lights.
            int flavour = index * Sweets.Rainbow.Length / lights;
            var sweet = Sprite(Texture("light_" + flavour), 28, 28, canvas =>
                Piece.DrawBall(canvas, new SKPoint(14, 14), 10.5f, Material.Of(Sweets.Rainbow[flavour]).Darker(-.08f)));
            // The sweet's radius of 10.5 hides the socket of 9.5 beneath it, so showing or hiding
            // the sweet turns the light on or off.
            return Picture("light_" + index, sweet).At(LightX(index), 0);
        })]);
    }

    /// <summary>
    /// The two halves stand one above the other, which keeps their symbols as large as the base game's.
    /// </summary>
    private GameObject BuildFreePanel()
    {
        (float X, float Width)[] reels = [(Cells.ColumnX(0), Cell.Width), (0, Giant.Width),
            (Cells.ColumnX(4), Cell.Width)];
        var frame = ReelFrame(Texture("free_frame"), new MachineGame("free", Free, Cells));
        var ground = Ground("free_reels", Free, Sweets.Mint.ColorAt(.5f), reels);
        // The counter sits midway between the halves, at (414 + 6) / 2 = 210.
        return Node("free_panel").With(
            Half(0).At(0, UpperHalfY),
            Half(1).At(0, ReelsY),
            Counter("times_left_bar", Free, new Spot(0, (UpperHalfY + ReelsY) / 2, 400, 56), "FREE SPINS",
                "current_times", "all_times"));

        // A column is three windows tall and raised by one, so its lowest third fills the window
        // and the mask hides the rest. The halves hold col_0 to col_2 and col_3 to col_5. Markers
        // count across both halves row by row: the first row is 0 to 4 in half 0 and 5 to 9 in
        // half 1, and the second begins at 10 and 15.
        GameObject Half(int half) => Node("half_" + half).With(
            Picture("reel_ground", ground),
            Node("window", Cells.Width, Cells.Height).Has<RectMask>().With([.. reels.Select((reel, index) =>
                Node($"col_{3 * half + index}", reel.Width, 3 * Cells.Height).At(reel.X, Cells.Height))]),
            Picture("reel_frame", frame),
            Node("markers").With([.. PerCell("hit_line_", 5 * half, 10)]));
    }

    private GameObject BuildRespinPanel()
    {
        var plate = Sprite(Texture("row_lock"), Cells.Width, Cell.Height, DrawRowLock);
        // Rows 5 to 8 are the locked ones. Their centres lie .5, 1.5, 2.5 and 3.5 cells above the
        // middle of the grid, so the open rows 1 to 4 fill the lower half. Each lock has its own
        // label over the shared plate.
        var locks = Enumerable.Range(5, 4).Select(row =>
            Picture("row_" + row, plate).At(0, (row - 4.5f) * Cell.Height).With(
                Label("left_count_text", "", 56, 44, TextStyle.Gold.At(38)).At(16, 11)));
        return Node("respin_panel").With(
            Node("kuang_appear").At(0, GridY),
            Node("line_ani_parent").At(0, GridY),
            Node("View_3").At(0, GridY),
            Node("lock_group").At(0, GridY).With([.. locks]),
            BuildRespinCounter().At(0, 592));
    }

    /// <summary>A pane of sugar glass, behind which held symbols can still be seen.</summary>
    private void DrawRowLock(SKCanvas canvas)
    {
        var box = SKRect.Create(Cells.Width, Cell.Height).Shrink(2);
        // The glass is see-through, from about 56 percent at the top to 38 percent at the bottom.
        using var glass =
            Paints.VerticalGradient(box.Top, box.Bottom, SKColor.Parse("#90ffd0f0"), SKColor.Parse("#60e070c8"));
        using var edge = Paints.Stroke(SKColors.White.Fade(.8f), 2);
        canvas.DrawRoundRect(box, 14, 14, glass);
        canvas.DrawRoundRect(box, 14, 14, edge);
        foreach (var (x, y, radius) in ((float, float, float)[])[(26, 24, 14), (52, 60, 10), (122, 50, 18),
            (190, 26, 12), (400, 58, 13), (470, 30, 16), (540, 62, 11), (570, 28, 15)])
        {
            Sweets.DrawBubble(canvas, Shapes.Square(new SKPoint(x, y), radius));
        }
        // The plate covers the middle of the glass and leaves a space to the right of the padlock,
        // where BuildRespinPanel puts the count. That label's height of 11 upwards matches the
        // padlock's 10 above the middle here, so a change to one calls for the other.
        Theme.Cabinet.DrawPlate(canvas, Shapes.Box(box.MidX, box.MidY, 132, 78), Material.Violet);
        Motif.Emblem("padlock", Material.Gold).Draw(canvas, Shapes.Box(box.MidX - 28, box.MidY - 10, 30, 30));
        Theme.PlainWords.Draw(canvas, "MORE", Shapes.Box(box.MidX - 18, box.MidY + 19, 56, 15));
        Sweets.DrawBonbon(canvas, new SKPoint(box.MidX + 32, box.MidY + 18), 11, Material.Amber, Material.Aqua);
    }

    private GameObject BuildRespinCounter()
    {
        var plate = Prop("respin_plate", 452, 100, (canvas, box) =>
        {
            Theme.Cabinet.DrawPlate(canvas, box.Shrink(16), Material.Violet);
            // The words fill x 39 to 209 of the plate. The markers stand 46, 104 and 162 right of
            // its middle, that is at 272, 330 and 388, so they keep clear of the words.
            Theme.PlainWords.Draw(canvas, "RESPINS LEFT", Shapes.Box(124, box.MidY, 170, 26));
        });
        // Each dim ball is always there and carries a gold one named "yellow". With a radius of 27
        // against 21, the gold one covers it fully when shown.
        return Node("times_left_bar").With([plate, .. Enumerable.Range(1, 3).Select(number =>
            Marker("bottom_" + number, number, Sweets.Plum.Darker(.3f), 21).At(58 * number - 12, 0)
                .With(Marker("yellow", number, Material.Gold, 27)))]);

        // The radius is part of the texture name because each number is drawn twice, as
        // marker_1_21 and marker_1_27 for example.
        GameObject Marker(string name, int number, Material color, float radius) =>
            Picture(name, Sprite(Texture($"marker_{number}_{radius}"), 68, 68, canvas =>
            {
                Piece.DrawBall(canvas, new SKPoint(34, 34), radius, color);
                // The name also decides the strength of the digit: full on "yellow", 45 percent on
                // any other, so renaming the gold marker would dim its number.
                Layers.Faded(canvas, name == "yellow" ? 1 : .45f, () =>
                    Theme.PlainWords.Draw(canvas, $"{number}", Shapes.Square(new SKPoint(34, 34), radius * .56f)));
            }));
    }
}
