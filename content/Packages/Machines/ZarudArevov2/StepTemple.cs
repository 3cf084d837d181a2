/*
 * Paints the temple on a canvas, with all heights counted upwards from the lower edge of the box.
 * Draw paints the shrine first, then the steps from the top down, and last the bowls, so that each
 * nearer part covers the foot of the one behind it. Steps, Bowls, Door and the shrine's foot
 * depend on each other: a step's Foot is the sum of the heights below it, bowls stand at the tops
 * of steps, and Door is half the hall's height above the last step.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.ZarudArevov2;

/// <summary>The temple above the reels: three steps and a shrine, in which a great pearl burns.</summary>
internal static class StepTemple
{
    /// <summary>
    /// The stone reaches 435 of the 470 units: 280 for the steps, 104 for the hall and 51 up to the
    /// top of the comb. The rest is room for moss.
    /// </summary>
    public static readonly SKSize Size = new(720, 470);

    /// <summary>From the bottom up. Heights are measured from the temple's foot.</summary>
    private static readonly (float Foot, float Height, float Width, float Block)[] Steps =
        [(0, 98, 704, 88), (98, 100, 572, 82), (198, 82, 430, 72)];

    /// <summary>Where bowls of fire stand, from the foot's middle.</summary>
    public static readonly (float X, float Y)[] Bowls = [(-320, 98), (320, 98), (-251, 198), (251, 198)];

    /// <summary>The middle of the shrine's door above the foot.</summary>
    public const float Door = 332;

    public static void Draw(SKCanvas canvas, SKRect box)
    {
        DrawShrine(canvas, box);
        // Index comes before Reverse, so the top step is painted first but still has index 2, and
        // the numbers made from it stay tied to the step.
        foreach (var (index, (foot, height, width, block)) in Steps.Index().Reverse())
        {
            var wall = Shapes.Box(box.MidX, box.Bottom - foot - height / 2, width, height);
            var ledge = wall.Above(0, 5) with { Bottom = wall.Top + 15 };
            // The ledge hides the top 15 units, so the seam lies 8 below the middle to leave two
            // nearly equal courses: 42 and 41 for the step of 98.
            Masonry.DrawCourse(canvas, wall with { Top = ledge.Bottom, Bottom = wall.MidY + 8 }, block, index * 2 + 1);
            Masonry.DrawCourse(canvas, wall with { Top = wall.MidY + 8 }, block * 1.3f, index * 2 + 2,
                hasGlyphs: false);
            Masonry.DrawCourse(canvas, ledge, block * 1.7f, index + 20, hasGlyphs: false);
            Masonry.DrawMoss(canvas, ledge.Left, ledge.Right, ledge.Top + 2, 15, index + 3);
            Masonry.DrawMoss(canvas, wall.Left, wall.Right, wall.MidY + 8, 8, index + 9);
        }
        foreach (var (x, y) in Bowls)
        {
            // The bowl's box is 44 high and centred 20 above the step, so it sinks 2 units into
            // the stone and no gap shows.
            Masonry.DrawBowl(canvas, Shapes.Box(box.MidX + x, box.Bottom - y - 20, 54, 44));
        }
    }

    private static void DrawShrine(SKCanvas canvas, SKRect box)
    {
        // 280 is the top of the last step, 198 + 82. It must change together with Steps and Door.
        float foot = box.Bottom - 280;
        var hall = new SKRect(box.MidX - 118, foot - 104, box.MidX + 118, foot);
        Masonry.DrawCourse(canvas, hall with { Bottom = hall.MidY }, 60, 11);
        Masonry.DrawCourse(canvas, hall with { Top = hall.MidY }, 60, 14);
        // The door's box ends exactly at the hall's foot, since 2 + 50 below the middle is half of
        // 104.
        using var door = Shapes.Stretch("M14 100V30L26 18V8H74V18L86 30V100Z",
            Shapes.Box(box.MidX, hall.MidY + 2, 150, 100));
        using var dark = Paints.RadialGradient(
            new SKPoint(box.MidX, hall.MidY), 84, SKColor.Parse("#ffb040"), SKColor.Parse("#a03408"),
            SKColor.Parse("#180602"));
        canvas.DrawPath(door, dark);
        Piece.Sink(canvas, door, 6);
        Masonry.DrawCourse(canvas, hall.Above(18, 14), 66, 12, hasGlyphs: false);
        foreach (var stud in hall.Above(18, 14).Split(7))
        {
            Masonry.DrawStud(canvas, stud.Center(), 5.5f);
        }
        // The comb's lower edge is 17 above the hall and the lintel is 18 high, so they overlap by
        // 1.
        var comb = Shapes.Box(box.MidX, hall.Top - 34, 150, 34);
        Masonry.DrawCourse(canvas, comb, 38, 15);
        Masonry.DrawMoss(canvas, comb.Left, comb.Right, comb.Top, 11, 31);
        Masonry.DrawMoss(canvas, hall.Left - 14, hall.Right + 14, hall.Top - 18, 12, 33);
    }
}
