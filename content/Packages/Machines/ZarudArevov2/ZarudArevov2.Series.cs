/*
 * Builds what lies on and around the grid during respins: dividing lines, slabs over locked rows
 * with their breaking halves, a counter of respins and particle effects. BuildSeries makes the
 * first three, and BuildEffects is a separate step for the particles. Pictures are made once and
 * shared by many nodes, which differ only in name and place. Names end in a row, column or count,
 * so that a node can be told by its number.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.ZarudArevov2.ZarudArevov2Look;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.ZarudArevov2;

// What a series adds to the grid: lines, slabs, a counter and effects.
internal sealed partial class ZarudArevov2
{
    private const int LockRows = 4;
    private const string RemovesItself = "VELKRovav.zarudarevov2.ZarudArevov2DestroyParticalSystem";

    private void BuildSeries()
    {
        BuildLines();
        BuildLocks();
        BuildCounter();
    }

    /// <summary>
    /// Each line is a picture of its own, since one of the whole grid would be clear nearly everywhere.
    /// </summary>
    private void BuildLines()
    {
        // The strip is 6 wide for a stroke of 4 along its middle, which leaves 1 unit clear on
        // each side for smooth edges.
        const float thickness = 6, middle = thickness / 2;
        var across = Sprite(Texture("line_across"), Grid8.Width, thickness,
            canvas => DrawLine(canvas, 0, middle, Grid8.Width, middle));
        var down = Sprite(Texture("line_down"), thickness, Grid8.Height,
            canvas => DrawLine(canvas, middle, 0, middle, Grid8.Height));
        // Only inner borders get a line, hence one fewer than there are rows or columns. A
        // vertical one lies in the middle of a gap: the first is CellWidth + Gap / 2 from the
        // grid's left edge.
        Prefab(Node("line")
            .With([.. Enumerable.Range(1, Grid8.Rows - 1).Select(row =>
                Picture($"across_{row}", across).At(0, Grid8.Height / 2 - row * CellHeight))])
            .With([.. Enumerable.Range(1, Grid8.Columns - 1).Select(column =>
                Picture($"down_{column}", down)
                    .At(column * (CellWidth + Grid8.Gap) - (Grid8.Gap + Grid8.Width) / 2, 0))])
            .Untouchable());
    }

    private static void DrawLine(SKCanvas canvas, float left, float top, float right, float bottom)
    {
        using var dark = Paints.Stroke(SKColor.Parse("#c0180804"), 4);
        using var gold = Paints.Stroke(Material.Brass.ColorAt(.5f), 1.6f);
        // The dark stroke has to come first. The thinner gold covers its middle and leaves a rim
        // of 1.2 on each side.
        canvas.DrawLine(left, top, right, bottom, dark);
        canvas.DrawLine(left, top, right, bottom, gold);
    }

    /// <summary>
    /// The rows of slabs, the lowest first, then the left halves that break, and then the right ones.
    /// </summary>
    private void BuildLocks()
    {
        var slab = Sprite(Texture("slab"), Slab.Size.Width, Slab.Size.Height,
            canvas => Slab.Draw(canvas, SKRect.Create(Slab.Size)));
        var pearls = Sprite(Texture("pearls_to_open"), 180, 70, canvas =>
        {
            Pearl.Draw(canvas, Shapes.Box(34, 31, 58, 64));
            Respin.PlainWords.Draw(canvas, "TO OPEN", Shapes.Box(120, 35, 108, 26));
        });
        var half = Blank("half_slab", Slab.FrameSize.Width, Slab.FrameSize.Height);
        // Only the left half is painted, and both sides share these frames; the right one is
        // mirrored below.
        Frames("respin_broken", Texture("respin_broken_{0}"), 18, Slab.FrameSize.Width, Slab.FrameSize.Height,
            Slab.DrawBreaking);
        // The middle of a row, counted in cells up from the node's origin: row 0 is at half a cell
        // and row 3 at three and a half.
        float Y(int row) => (row + .5f) * CellHeight;
        // The slab lies 20 below the top of a much taller frame, so the frame's middle must be
        // lower than the row's for the halves to cover the whole slab exactly. For a slab 130 high
        // this gives (130 - 330) / 2 + 20 = -80.
        float drop = (Slab.Size.Height - Slab.FrameSize.Height) / 2 + 20;
        GameObject Half(int row, int side) =>
            Picture($"broken_{side}_{row}", half).At(side * Slab.Size.Width / 4, Y(row) + drop).Hidden();

        int[] rows = [.. Enumerable.Range(0, LockRows)];
        // ToArray is needed because the next line changes these objects. A lazy query would run
        // again in With and yield new halves that aren't mirrored.
        var right = rows.Select(row => Half(row, 1)).ToArray();
        // A width of -1 flips the left half's picture about its own middle, so the broken edges
        // meet at the centre of the slab.
        Array.ForEach(right, part => part.Scale = new(-1, 1));
        Prefab(Node("lockList")
            .With([.. rows.Select(row => Picture($"lock_{row}", slab).At(0, Y(row)).With(
                Node("di").With(
                    Label("bonus_count", "8", 70, 52, TextStyle.Gold.At(50)).At(-92, 0),
                    Picture("words", pearls).At(34, 0))))])
            .With([.. rows.Select(row => Half(row, -1))])
            .With(right)
            .Untouchable());
    }

    /// <summary>Each count is a picture of its own, with as many pearls alight.</summary>
    private void BuildCounter()
    {
        // Only the difference counts: the counter lies 452 - 350 = 102 units above its node's
        // origin.
        const float root = 350, height = 400 + 20 + 32;
        // One picture for each count from 0 to 3, all at the same place.
        Prefab(Node("remainging").With([.. Enumerable.Range(0, 4).Select(left =>
            Prop($"remaining_{left}", 452, 84, (canvas, box) =>
            {
                var plate = box.Shrink(14);
                Respin.Cabinet.DrawPlate(canvas, plate, Material.Ebony);
                Respin.PlainWords.Draw(canvas, "RESPINS LEFT", Shapes.Box(plate.Left + 118, plate.MidY, 196, 26));
                // The three places share the plate from 228 to 8 before its right edge, clear of
                // the words, which end at 216.
                foreach (var (index, place) in (plate with { Left = plate.Left + 228, Right = plate.Right - 8 })
                    .Split(3).Index())
                    {
                        // The pearls go out from the right: with 2 left, places 0 and 1 burn and
                        // place 2 holds a dark ball.
                        if (index < left)
                        {
                            // Pearl paints its ball a little below the middle of the box, here by
                            // about 5 units, and the 3 taken off make up for part of that.
                            Pearl.Draw(canvas, Shapes.Box(place.MidX, place.MidY - 3, 62, 62));
                        }
                        else
                        {
                            Piece.DrawBall(canvas, place.Center(), 17, Material.Basalt);
                        }
                    }
            }).At(0, height - root))]).Untouchable());
    }

    private void BuildEffects()
    {
        const string particles = Prefix + "particle__";
        // Speed also lengthens an ember's life, to at most .4 + speed * .003: .58 for the 60 here,
        // and 1.36 for the 320 of the effect that fills the screen.
        Effect(particles + "collect_line", Sparks(16, 16, 70, 60));
        Lasting("collect_win", 0, 0, Burst("#ffb030", 26));
        Lasting("chuxian", 0, 0, Burst("#ffa020", 16));
        Lasting("respinwin", 0, 0, Burst("#ffd070", 20), Sparks(90, 60, 60, 160));

        // The game puts these two beside the middle that they belong to.
        Lasting("respin_reset", 100, 102, Burst("#ffc040", 46));
        // Made by hand and not through Lasting, so its root doesn't carry the RemovesItself
        // script.
        Template(particles + "Grid",
            Node("Grid").With(EffectNode("sparks", particles + "Grid", Glints()).At(288, 170)));
        Effect(particles + "Thanisition", Sparks(720, 1100, 110, 320));

        // The root keeps the bare name and the script, while the emitters sit in a child, so x and
        // y move the sparks without moving the root.
        void Lasting(string name, float x, float y, params ReadOnlySpan<ParticleData> emitters) =>
            Template(particles + name, Node(name).Script(RemovesItself)
                .With(EffectNode("sparks", particles + name, emitters).At(x, y)));
    }

    /// <summary>Embers that rise from an area and cool down.</summary>
    private ParticleData Sparks(float width, float height, float rate, float speed) => new("embers")
    {
        Sprite = Embers("#ff9020", 1, 1).Sprite,
        Rate = rate,
        Loops = true,
        Life = new(.25f, .4f + speed * .003f),
        Area = new(width, height),
        IsBox = true,
        Direction = new(60, 120),
        Speed = new(speed * .3f, speed),
        Scale = new(1, 2.6f),
        ScaleOverLife = [1, .3f],
        ColorOverLife = [Color.Parse("#fff0b0"), Color.Parse("#ff8a10"), Color.Parse("#d03000") with { A = 0 }],
    };

    /// <summary>Light that runs over the new grid once.</summary>
    private ParticleData Glints() => new("glints")
    {
        Sprite = Glitter(1, 1).Sprite,
        Bursts = [new(0, 24), new(.2f, 24), new(.4f, 24)],
        Duration = .5f,
        Life = new(.4f, .8f),
        Area = new(Grid8.Width, Grid8.Height),
        IsBox = true,
        Scale = new(.3f, .9f),
        ScaleOverLife = [0, 1, 0],
        ColorOverLife = [Color.White, Color.Parse("#ffd080")],
    };
}
