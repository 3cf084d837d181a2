/*
 * Builds the scene tree of the play area, with one panel for the normal game and one for the free
 * spins. BuildPlayBar has BuildPanel make each of them: it adds the game to Games, sets up bench,
 * sign and jars, and gets the reels with their masked opening from BuildRegion. The rows open
 * through two animators from RowAnimator, one for the opening and its beam, one for shelf and
 * sign. Each listens to its own integer, so both must be set together. Nodes count y upwards,
 * canvases downwards.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.RudedazOvezovure.RudedazOvezovureLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.RudedazOvezovure;

// A game's screen. Its places are measured from the middle of all six rows, which is the upper edge of the lower three.
internal sealed partial class RudedazOvezovure
{
    /// <summary>
    /// The height of three rows: the opening is built this tall and grows by as much again.
    /// </summary>
    private const float Growth = 366;
    private const float ShelfY = 404;
    private const float CatY = 146;

    /// <summary>
    /// The cat's places outside the panels are at Cells.Y + CatY, level with cat_parent inside
    /// them, so a cat moved from one to the other keeps its height.
    /// </summary>
    private GameObject BuildPlayBar() => Node("PlayBar").With(Node("Base_Plane").With(
        BuildPanel(new("normal_panel", Base, Cells), [-50, 0, 50]),
        BuildPanel(new("free_panel", Free, Cells), [0],
            Counter("times_left_bar", Free, new Spot(0, 2, 400, 54), "FREE SPINS", "current_times", "all_times")),
        Node("cat_left_pos").At(-470, Cells.Y + CatY),
        Node("cat_right_pos").At(520, Cells.Y + CatY),
        Node("cat_jump_pos").At(44, Cells.Y + CatY)));

    /// <param name="lamps">Where each jar has its lamps.</param>
    /// <param name="counter">Rides on the upper beam.</param>
    private GameObject BuildPanel(MachineGame game, float[] lamps, GameObject? counter = null)
    {
        Games.Add(game);
        var shelf = Node("shelf").At(0, ShelfY).With(
            Prop(game.Name + "_shelf", 720, 30,
                (canvas, box) => ((Apparatus)game.Look.Cabinet).DrawBeam(canvas, box.Shrink(4))).At(0, -112));
        foreach (var (place, brew) in Brew.All.Index())
        {
            // The jars stand 232 apart, with the second in the middle.
            shelf.With(BuildJar(brew, lamps).At((place - 1) * 232, 0));
        }
        var room = Node("room").At(0, Cells.Y).With(
            Prop("bench", 720, 200, DrawBench).At(0, 138),
            TitleSign(game with { Title = new(0, 592, 440, 70) })!.Named("sign"),
            shelf,
            Node("cat_parent").At(0, CatY));
        // The background goes down by Cells.Y and the room up again, so the picture stays centred
        // on the parent while the room is measured from the rows. A counter marks the free panel,
        // which alone gets embers. When the rows open, the shelf climbs by 116 and shrinks to .76
        // to make room, and the sign fades out.
        var background = Picture("background", Background(Texture(game.Name + "_background"), game)).At(0, -Cells.Y)
            .With(counter is null ? null : Weather("free_light_loop", Embers("#ff9050", 700, 600, 8)).At(0, 250),
                Node("beside_reels").With(room))
            .Has<Animator>(animator => animator.Data = RowAnimator(
                "scale_change",
                ("shelf", AnimatedProperty.Y, 0, 116),
                ("shelf", AnimatedProperty.Scale, 1, .76f),
                ("sign", AnimatedProperty.Alpha, 1, 0)));
        return LetTouchesThrough(Node(game.Name).At(0, Cells.Y)
            .With(background, BuildRegion(game, counter), Node("target_pos").At(0, -Growth / 2)));
    }

    /// <summary>The reels behind an opening that grows upwards and takes the upper beam along.</summary>
    private GameObject BuildRegion(MachineGame game, GameObject? counter)
    {
        // The cast requires a look whose cabinet is an Apparatus; another kind throws.
        var cabinet = (Apparatus)game.Look.Cabinet;
        // The middle of the tube beside the reels, less the 1 by which DrawReels tucks the tubes
        // in.
        float tubeX = (Cells.Width + Apparatus.TubeWidth) / 2 - 1;
        // With the pivot on the lower edge, added height goes upwards. That edge lies at -366 and
        // the reels are placed 366 above it, at 0, so they stand still while the mask uncovers
        // them.
        var opening = Node("opening", 720, Growth).Has<RectMask>();
        opening.Pivot = new(.5f, 0);
        opening.At(0, -Growth).With(
            Prop(game.Name + "_reels", 720, Cells.Height, (canvas, box) => DrawReels(canvas, box, cabinet)).From(0, -1)
                .At(0, Growth),
            MachineScene.Reels(Cells, isGrid: false).From(0, -1).At(0, Growth));
        // Raised by half its height, so its lower edge rests on the shut opening. The counter is a
        // child and rides along.
        var lintel = Node("lintel").At(0, Apparatus.BeamHeight / 2).With(
            Prop(game.Name + "_lintel", 720, 120,
                (canvas, box) => cabinet.DrawLintel(canvas, Shapes.Box(box.MidX, box.MidY, 716, Apparatus.BeamHeight))),
            counter);
        return Node("RotatingRegion")
            .With(
                opening,
                Node("lightning_left").At(-tubeX, -Growth / 2),
                Node("lightning_right").At(tubeX, -Growth / 2),
                Prop("foot", 720, 40,
                    (canvas, box) => cabinet.DrawBeam(canvas, Shapes.Box(box.MidX, box.MidY, 716, 28)))
                    .At(0, -Growth - 14),
                lintel,
                Node("View_2", Cells.Width, Cells.Height))
            .Has<Animator>(animator => animator.Data = RowAnimator(
                "expand", ("opening", AnimatedProperty.Height, 0, Growth), ("lintel", AnimatedProperty.Y, 0, Growth)));
    }

    private GameObject BuildJar(Brew brew, float[] lamps)
    {
        // One sprite serves the lamps of this jar: a halo, the ball, then a white core on top.
        var lit = Sprite(Texture("lamp_" + brew.Name), 56, 56, canvas =>
        {
            Rays.DrawGlow(canvas, new SKPoint(28, 28), 28, brew.Glow);
            Piece.DrawBall(canvas, new SKPoint(28, 28), 13, brew.Color);
            Rays.DrawGlow(canvas, new SKPoint(28, 28), 13, SKColors.White);
        });
        // The empty path means the label itself. Its scale starts and ends at 1, so the loop has
        // no jump.
        var label = Prop("label_" + brew.Name, 224, 64,
            (canvas, box) => Glassware.DrawLabel(canvas, box.Shrink(12), brew, Base))
            .Named("title")
            .Has<Animator>(animator => animator.Data = Animator(new AnimatorData($"rovav__{Name}__animators__label")
            {
                States = [new AnimatorState("throb", .4f,
                    new AnimatorMove("", AnimatedProperty.Scale, (0, 1), (.5f, 1.2f), (1, 1))) { Loops = true }],
            }));
        // The picture's name carries the number of lamps, because the jar is drawn differently for
        // three than for one. LampY is negated since it is measured down the canvas while nodes go
        // up. The lights start hidden.
        return Node(brew.Jar)
            .With(
                Prop($"jar_{brew.Name}_{lamps.Length}", Glassware.JarWidth, Glassware.JarHeight, (canvas, box) =>
                {
                    canvas.Translate(box.Center());
                    Glassware.DrawJar(canvas, brew, lamps);
                }),
                Node("middle_water_ani"),
                Node("top_water_ani"),
                Node("bottom_water_ani"),
                label.At(0, 114))
            .With([.. lamps.Select(
                (x, index) => Node("point_" + index).At(x, -Glassware.LampY).With(Picture("light", lit).Hidden()))]);
    }

    /// <summary>
    /// The integer grows the rows at 1, shrinks them at 2 and shuts them at once at -1, as showing the screen does.
    /// </summary>
    private AnimatorData RowAnimator(
        string integer, params (string Path, AnimatedProperty Property, float Shut, float Open)[] moves) =>
        Animator(new AnimatorData($"rovav__{Name}__animators__{integer}")
        {
            States =
            [
                new("rest", 0),
                new("grow", 1,
                    [.. moves.Select(
                        move => new AnimatorMove(move.Path, move.Property, (0, move.Shut), (1, move.Open)))])
                {
                    // Growing begins at the shut values, whatever is on screen. Height and Y count
                    // from the place where the node was built, so the opening goes from 366 to 732
                    // in one second.
                    Integer = integer, Value = 1,
                },
                new("shrink", 1,
                    [.. moves.Select(
                        move => new AnimatorMove(move.Path, move.Property, (0, move.Open), (1, move.Shut)))])
                {
                    // The same moves with their ends exchanged, so one table of shut and open
                    // values serves both ways.
                    Integer = integer, Value = 2,
                },
                new("shut", 0) { Integer = integer, Value = -1 },
            ],
        });

    private static void DrawReels(SKCanvas canvas, SKRect box, Apparatus cabinet)
    {
        using var seams = Paints.Fill(cabinet.Trim.ColorAt(.35f));
        // Fills the whole box first; what the reels leave uncovered shows as the seams between
        // them.
        canvas.DrawRect(box, seams);
        for (int column = 0; column < Cells.Columns; column++)
        {
            cabinet.DrawReel(canvas,
                Shapes.Box(box.MidX + Cells.ColumnX(column), box.MidY, Cells.CellWidth, box.Height));
        }
        // Each side is split into an upper and a lower tube, three rows tall, so the shut opening
        // shows whole tubes.
        foreach (var tube in Shapes.Box(box.MidX, box.MidY, Cells.Width - 2, box.Height).Flanks(Apparatus.TubeWidth)
            .SelectMany(side => side.Split(1, 2)))
        {
            cabinet.DrawTube(canvas, tube);
        }
    }

    /// <summary>
    /// What stands on the cabinet on either side of the cat: two coils that spark, flasks, a skull and a candle.
    /// </summary>
    private static void DrawBench(SKCanvas canvas, SKRect box)
    {
        foreach (int side in (int[])[-1, 1])
        {
            // Multiplying by side mirrors the coil, so the longer flash runs 84 towards the middle
            // on both. The flashes are drawn before the ball, which covers the point where they
            // start.
            var ball = new SKPoint(box.MidX + side * 286, box.Top + 52);
            Neon.DrawLightning(canvas, ball, ball + new SKPoint(side * -84, -22), Brew.Blue.Glow, 2 + side, 2);
            Neon.DrawLightning(canvas, ball, ball + new SKPoint(side * 60, 50), Brew.Pink.Glow, 6 + side, 2);
            Piece.Draw(canvas, "M30 0H70L100 100H0Z", Shapes.Box(ball.X, box.Bottom - 22, 76, 40), Material.Iron, 6);
            Apparatus.DrawCoil(canvas, Shapes.Box(ball.X, box.Bottom - 82, 30, 84));
            foreach (int disc in (int[])[0, 1, 2])
            {
                // Going up, the discs narrow from 72 to 60 and 48.
                Piece.Draw(canvas, Shapes.Box(ball.X, box.Bottom - 60 - disc * 26, 72 - disc * 12, 9),
                    Material.Brass, 4, 4);
            }
            Piece.DrawBall(canvas, ball, 25, Material.Chrome);
        }
        Motif.Icon("alembic").Draw(canvas, Shapes.Box(box.MidX - 204, box.Bottom - 46, 86, 86));
        Motif.Icon("candle").Draw(canvas, Shapes.Box(box.MidX + 206, box.Bottom - 82, 60, 60));
        // Overlaps the candle's box by 13 and is drawn after it, so the candle seems to stand
        // behind the top of the skull.
        Motif.Icon("skull").Draw(canvas, Shapes.Box(box.MidX + 206, box.Bottom - 34, 62, 62));
    }
}
