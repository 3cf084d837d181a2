/*
 * Draws heaps of coins, gold bars, a safe, a vault's door with its handle, and banks. Safe lists
 * the limbs that SafeActs moves by name; ShutSafe and OpenSafe are still pictures of the same
 * limbs, before and after that act. Bank puts DrawDoor and DrawHandle together behind columns. The
 * random numbers in DrawHeap have a fixed seed, so a heap doesn't flicker when it is drawn again.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.RorevUdodid;

/// <summary>Gold, and what it is kept in: safes, banks and the round door of a vault.</summary>
internal static class Treasure
{
    /// <summary>
    /// The dial turns, the safe shakes, and then the door swings open: its width shrinks through
    /// zero to a negative scale, which mirrors it to the other side of its hinge. The last value,
    /// -.32, is also the one in OpenSafe, and the two have to agree if the still picture is to
    /// follow the act without a jump.
    /// </summary>
    public const string SafeActs = """
        anim bxx 2
          dial.rotate  0:0 .1:140 .2:-60 .3:200
          safe.rotate  .2:0 .24:-4 .28:4 .32:-3 .36:0
          safe.scale   .3:1 .36:1.1,.9 .46:1.14~out .6:1
          door.scale   .34:1 .5:-.36,1.04~out .58:-.28,1 .66:-.32,1
          dial.alpha   .38:1 .42:0
          gold.scale   .36:.8 .52:1.3~out .7:1
          flash.alpha  .34:0 .44:1 .8:.8 1:0
          flash.scale  .34:.4 .55:1.2~out
          flash.rotate 0:0 1:90~linear
        """;

    public static readonly Motif Bars = new(DrawBars);

    private static readonly SKRect SafeView = Shapes.Box(0, 0, 150, 116);
    private static readonly Material Steel = Material.Aqua.Darker(.1f);

    public static Motif ShutSafe => Limb.Still(SafeView, Safe());

    /// <summary>
    /// Relies on the order in Safe: the first three limbs stay, the door at index 3 is redrawn
    /// open, and the dial at index 4 is left out, as it has faded by the end of the act.
    /// </summary>
    public static Motif OpenSafe => Limb.Still(
        SafeView,
        [.. Safe()[..3], new Limb("door", SafeView, canvas =>
        {
            // Scales about the hinge at x -39. The door's free edge goes from 39 to -39 - 78 *
            // .32, about -64, which is still inside the view.
            canvas.Scale(-.32f, 1, -39, 0);
            Safe()[3].Draw(canvas);
        })]);

    /// <summary>
    /// The gold comes before the door, and its heap is smaller than the door, so it is hidden until
    /// the door opens.
    /// </summary>
    public static Limb[] Safe() =>
    [
        Rig.Flash("flash", 0, -6, 100),
        new Limb("safe", Shapes.Box(0, 2, 98, 104), canvas =>
        {
            // The feet go first, as the body overlaps their upper part.
            Piece.Draw(canvas, Shapes.Box(-30, 48, 20, 12), Material.Gold, 3);
            Piece.Draw(canvas, Shapes.Box(30, 48, 20, 12), Material.Gold, 3);
            Piece.Draw(canvas, Shapes.Box(0, -2, 96, 96), Steel.Darker(.12f), 7, 14);
            Piece.Draw(canvas, Shapes.Box(0, -2, 72, 72), Material.Ebony, 3, 8);
        }).On(null, 0, 52),
        new Limb("gold", Shapes.Box(0, 10, 68, 48), canvas => DrawHeap(canvas, Shapes.Box(0, 10, 66, 46)))
            .On("safe", 0, 32),
        new Limb("door", Shapes.Box(0, -2, 82, 78), canvas =>
        {
            Plaque.DrawGlossy(canvas, Shapes.Box(0, -2, 78, 78), Cuts.Round(10), Material.Gold, 4, Steel);
            Piece.Draw(canvas, Shapes.Box(-38, -22, 8, 16), Material.Gold, 3);
            Piece.Draw(canvas, Shapes.Box(-38, 18, 8, 16), Material.Gold, 3);
        }).On("safe", -39, -2),
        new Limb("dial", Shapes.Box(0, -2, 56, 56), canvas => DrawHandle(canvas, new SKPoint(0, -2), 26)).On("door"),
    ];

    /// <summary>Coins in rows that get shorter towards the top.</summary>
    public static void DrawHeap(SKCanvas canvas, SKRect box, int rows = 4)
    {
        // Rows must be 2 or more, as the height of a row is divided by rows - 1.
        var random = new Random(rows);
        // For the safe's 66 by 46 and four rows this is the smaller of 8.2 and 13.8. The second
        // limit keeps coins from filling a low box.
        float radius = Math.Min(box.Width / (rows + 1) * .62f, box.Height * .3f);
        for (int row = 0; row < rows; row++)
        {
            // Four rows hold 2, 3, 4 and 5 coins, from the top down. Lower rows are drawn later
            // and overlap the upper ones.
            int count = row + 2;
            float y = float.Lerp(box.Top + radius, box.Bottom - radius, row / (rows - 1f));
            // The lowest row has as many gaps as there are rows, so its outer coins just touch the
            // sides of the box.
            float step = (box.Width - 2 * radius) / rows;
            // A shuffled order varies which coin lies over its neighbour; the place still sets its
            // x.
            foreach (int place in Enumerable.Range(0, count).OrderBy(_ => random.Next()))
            {
                float lift = (random.NextSingle() - .5f) * radius * .4f;
                CoinArt.Draw(canvas, new SKPoint(box.MidX + (place - (count - 1) / 2f) * step, y + lift), radius);
            }
        }
    }

    /// <summary>A vault's door without its handle.</summary>
    public static void DrawDoor(SKCanvas canvas, SKPoint center, float radius, Material enamel)
    {
        // Runs along the middle of the silver ring, between .74 and 1, to carry the beads.
        using var bolts = Shapes.Circle(center, radius * .87f);
        using var outer = Shapes.Ring(center, radius, radius * .74f);
        // A little larger than the opening of the silver ring, so no gap shows between them; the
        // gold ring then covers the seam.
        using var face = Shapes.Circle(center, radius * .76f);
        using var inner = Shapes.Ring(center, radius * .77f, radius * .69f);
        Piece.Draw(canvas, face, enamel, radius * .3f);
        Layers.Clipped(canvas, face, () => Rays.Draw(canvas, center, radius, 12, SKColors.White.Fade(.3f)));
        Piece.Draw(canvas, outer, Material.Silver, radius * .07f);
        Piece.Draw(canvas, inner, Material.Gold, radius * .04f);
        // The spacing is a sixteenth of the circle, which gives 16 bolts at any radius.
        Tubes.DrawBeads(canvas, bolts, radius * .055f, MathF.Tau * radius * .87f / 16, Material.Gold);
    }

    /// <summary>A wheel with six spokes that end in knobs.</summary>
    public static void DrawHandle(SKCanvas canvas, SKPoint center, float radius)
    {
        using var ring = Shapes.Ring(center, radius * .68f, radius * .52f);
        for (int spoke = 0; spoke < 6; spoke++)
        {
            // The knobs' centres at .86 and their size of .14 add up to the full radius.
            var end = center.Around(radius * .86f, spoke * MathF.Tau / 6);
            using var line = Shapes.Sag(center, end, 0);
            Tubes.Draw(canvas, line, radius * .13f, Material.Gold);
            Piece.DrawBall(canvas, end, radius * .14f, Material.Gold);
        }
        // Comes after the spokes to lie across them; the hub then hides where they meet.
        Piece.Draw(canvas, ring, Material.Gold, radius * .08f);
        Piece.DrawBall(canvas, center, radius * .27f, Material.Gold);
        Gem.Draw(canvas, center, radius * .17f, 8, Material.Ruby);
    }

    /// <summary>A temple of money; the later ones on the map have more columns.</summary>
    public static Motif Bank(Material color, int columns) => new((canvas, box) =>
    {
        float unit = box.Height / 100;
        var hall = new SKRect(
            box.Left + box.Width * .14f, box.Top + 38 * unit, box.Right - box.Width * .14f, box.Bottom - 15 * unit);
        Piece.Draw(canvas, hall, color.Darker(.25f), 2 * unit);
        Rays.DrawGlow(canvas, hall.Center(), 34 * unit, SKColor.Parse("#ffd060"));
        DrawDoor(canvas, new SKPoint(hall.MidX, hall.MidY + 3 * unit), 17 * unit, color);
        DrawHandle(canvas, new SKPoint(hall.MidX, hall.MidY + 3 * unit), 10 * unit);
        for (int column = 0; column < columns; column++)
        {
            // Columns are added in pairs from the outside in: 0 and 1 stand 3 units from the
            // edges, 2 and 3 stand 17. Odd ones are mirrored about the middle, so an even number
            // looks symmetrical.
            float x = hall.Left + (3 + column / 2 * 14) * unit;
            Posts.DrawColumn(
                canvas, Shapes.Box(column % 2 == 0 ? x : 2 * hall.MidX - x, hall.MidY, 9 * unit, hall.Height),
                Material.Marble, Material.Gold);
        }
        Piece.Draw(canvas, hall.Below(6 * unit, 7 * unit), Material.Marble, 2 * unit, 1);
        // Measured from the upper step, so the two stay stacked if the first one changes.
        Piece.Draw(canvas, hall.Below(6 * unit, 7 * unit).Below(6 * unit, 5 * unit), Material.Marble, 2 * unit, 1);
        var roof = hall.Above(33 * unit, 11 * unit);
        Roofs.DrawGable(canvas, roof, color, Material.Gold);
        CoinArt.Draw(canvas, new SKPoint(roof.MidX, roof.Bottom - 14 * unit), 9 * unit);
    });

    private static void DrawBars(SKCanvas canvas, SKRect box)
    {
        // The bars together are 1.1 units wide, which leaves a margin within the 1.2 allowed for
        // here.
        float unit = Math.Min(box.Width / 1.2f, box.Height);
        // The upper bar comes last so that it rests on the two below.
        foreach (var (x, y) in ((float, float)[])[(-.27f, .24f), (.27f, .24f), (0, -.1f)])
        {
            var bar = Shapes.Box(box.MidX + x * unit, box.MidY + y * unit, .56f * unit, .44f * unit);
            // The top and the front share the edge from 12 to 88 at y 30, where both outlines have
            // to agree.
            Piece.Draw(canvas, "M12 30 L26 0 H74 L88 30Z", bar, Material.Gold.Darker(-.16f), unit * .02f);
            Piece.Draw(canvas, "M12 30 H88 L100 100 H0Z", bar, Material.PolishedGold, unit * .035f);
            Ornament.Carve(canvas, "piggy-bank", Shapes.Box(bar.MidX, bar.MidY + unit * .07f, unit * .2f, unit * .2f));
        }
        Rays.DrawSparkle(canvas, new SKPoint(box.MidX + unit * .17f, box.MidY - unit * .24f), unit * .17f);
    }
}
