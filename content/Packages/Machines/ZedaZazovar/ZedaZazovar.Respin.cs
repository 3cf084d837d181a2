/*
 * Builds what is on show while a series plays: a dark stage, a framed wall of cells three columns
 * wide, two lit posts, two performers and a counter. Build calls BuildRespin, which gathers all
 * this in one untouchable prefab and then registers three effects for collecting. DrawWall paints
 * the frame around the cells, while the posts take their lamps from the same DrawLamps as the
 * lights beside the reels.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.ZedaZazovar.ZedaZazovarLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.ZedaZazovar;

// A series plays on a stage in the dark, on a wall of nine lights.
internal sealed partial class ZedaZazovar
{
    /// <summary>How much smaller than the reels' symbols the client draws the cells.</summary>
    private const float CellScale = .888f;

    /// <summary>How much smaller the wall is drawn than the reels, to leave room for its frame.</summary>
    private const float WallScale = .88f;

    private void BuildRespin()
    {
        // Shrinks the cells from 220 by 171 to about 195 by 152 and keeps the gap as it is. The
        // wall node is scaled by WallScale on top of that, so a cell ends up at .888 * .88, about
        // .78 of its size on the reels.
        var grid = new MachineLayout
        {
            Columns = 3,
            CellWidth = Cells.CellWidth * CellScale,
            CellHeight = Cells.CellHeight * CellScale,
            Gap = Cells.Gap,
            Y = Cells.Y,
        };
        var game = new MachineGame("series", Gala, grid) { IsGrid = true };
        // Keeps a margin of 60 on all four sides, which the size of wall_frame repeats with its
        // two + 60. DrawWall paints 26 beyond this window, so the ring fits; a much wider ring
        // needs both margins changed together.
        var frame = SKRect.Create(60, 60, grid.Width, grid.Height);
        Blink("light", 2, 40, 420, (canvas, step) =>
        {
            Posts.DrawBanded(canvas, Shapes.Box(20, 210, 17, 400), Material.Of("#403080"), Material.Gold, .02f, .98f);
            // The pattern of DrawLamps repeats after four steps, so doubling the step turns two
            // pictures into opposites: lamps that are lit in one are dark in the other.
            DrawLamps(canvas, new(20, 26), new(20, 394), 12, 2 * step);
        });
        Prefab(Node("respin").With(
            Picture("night", Background(Texture("series_background"), game)).At(0, -Cells.Y),
            Node("wall", grid.Width, grid.Height).Scaled(WallScale).At(0, 2).With(
                Picture("ground", ReelGround(Texture("series_reels"), game)),
                Node("respin_view", grid.Width, grid.Height),
                Prop("wall_frame", frame.Right + 60, frame.Bottom + 60, (canvas, _) => DrawWall(canvas, frame))),
            Lit("light_left", "light").At(-322, 0),
            Lit("light_right", "light").At(322, 0),
            Actor("teacher", Teacher.Key, "teacher_loop_mid").Scaled(.8f).At(-476, -62),
            Actor("angel", Angel.Key, "tianshi_loop_slow").Scaled(.72f).At(452, 76),
            Node("respin_count").At(452, -150).With(
                Prop("counter", 200, 132, (canvas, box) =>
                {
                    Theme.Cabinet.DrawPlate(canvas, box.Shrink(14), Material.Rose);
                    Theme.PlainWords.Draw(canvas, "RESPINS LEFT", Shapes.Box(box.MidX, 36, 140, 17));
                }),
                Label("label_count", "3", 150, 70, TextStyle.Gold.At(70)).At(0, -12),
                EffectNode("ptc_respin_reset", Prefix + "particles__reset", Burst("#ffd060", 34))),
            EffectNode("ptc_frame", Prefix + "particles__frame", Burst("#ff90c8", 60))).Untouchable());

        Effect(Prefix + "prefabs__ptc_respin_collect_item", Burst("#ffd060", 30));
        Effect(Prefix + "prefabs__ptc_respin_collect_tail", Comet());
        Effect(Prefix + "prefabs__ptc_respin_collect_total_win", Burst("#fff0a0", 26));
    }

    private static void DrawWall(SKCanvas canvas, SKRect window)
    {
        using var outer = Shapes.RoundRectangle(window.Shrink(-26), 16);
        using var inner = Shapes.Rectangle(window);
        using var ring = Shapes.Subtract(outer, inner);
        // Runs 13 outside the window, half of the ring's 26, so that the lamps sit along the
        // middle of the ring.
        using var lamps = Shapes.RoundRectangle(window.Shrink(-13), 8);
        Piece.Draw(canvas, ring, Material.Of("#403080"), 7);
        foreach (var (index, (place, _)) in Shapes.Along(lamps, 36).Index())
        {
            Lamp.Draw(canvas, place, 5.5f, index % 2 == 0);
        }
    }

    /// <summary>Stays behind in the world while the effect flies.</summary>
    private ParticleData Comet() => new("comet")
    {
        Sprite = Ui("speck", 24, 24, canvas => Rays.DrawGlow(canvas, new SKPoint(12, 12), 12, SKColors.White)),
        Rate = 160,
        Loops = true,
        Life = new(.2f, .45f),
        Speed = new(10, 60),
        Scale = new(1, 2.4f),
        ScaleOverLife = [1, 0],
        ColorOverLife = [Engine.Color.White, Engine.Color.Parse("#ffd060"),
            Engine.Color.Parse("#ff8040") with { A = 0 }],
    };
}
