/*
 * Draws the mine's props straight onto a canvas: bomb, sticks, crate, lantern, hole and nugget.
 * Draw picks among the first three by the rows and columns that it is given. The methods keep no
 * state and take their measures from the box or radius, though some insets and line widths are
 * fixed numbers. Within a method the order of calls is the stacking order, from back to front.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.DizeDerur;

/// <summary>What lies about in the mine: bombs of every size, lanterns, and the ore that they lay bare.</summary>
internal static class Explosives
{
    /// <summary>A ball of iron with a fuse, which ends at the share (.74, .09) of its box.</summary>
    public static void DrawBomb(SKCanvas canvas, SKRect box)
    {
        // Fits the bomb to the shorter side, so it stays round in an oblong box. For a box of 100
        // by 100 the centre is (47, 60) and the radius 36: the ball spans 24 to 96 in height and
        // leaves room above for the fuse.
        float size = Math.Min(box.Width, box.Height);
        var center = new SKPoint(box.MidX - size * .03f, box.MidY + size * .1f);
        float radius = size * .36f;
        Rays.DrawGlow(canvas, center, radius * 1.4f, SKColor.Parse("#b0ff8020"));
        // Starts 1.07 radii from the centre, just off the ball, at a spot that the brass collar
        // covers later.
        using var fuse = Shapes.FromSvg(
            $"M{center.X + radius * .5f} {center.Y - radius * .95f}Q{center.X + radius * .6f} {center.Y - radius * 1.45f} {box.MidX + size * .24f} {box.MidY - size * .4f}");
        Tubes.DrawRope(canvas, fuse, size * .055f, Material.Cream);
        DrawBall(canvas, center, radius);
        // The collar is laid out upright above the ball, then turned 28 degrees about the ball's
        // centre, which carries it to the root of the fuse. Without the restore, rim and skull
        // would tilt too.
        int depth = canvas.Save();
        canvas.RotateDegrees(28, center.X, center.Y);
        Piece.Draw(canvas, Shapes.Box(center.X, center.Y - radius * 1.02f, radius * .62f, radius * .34f),
            Material.Brass, 4, 4);
        canvas.RestoreToCount(depth);
        using var rim = Paints.Stroke(SKColor.Parse("#c0ff9a40"), size * .022f);
        // Angles run clockwise from the right, so 20 to 130 lies along the underside, like a
        // reflection from below.
        canvas.DrawArc(Shapes.Square(center, radius * .9f), 20, 110, false, rim);
        Ornament.Paint(canvas, "skull-crossed-bones",
            Shapes.Square(new SKPoint(center.X, center.Y + radius * .12f), radius * .5f), SKColor.Parse("#ffe8b8"));
    }

    /// <summary>A bundle of sticks as high as its box, or a crate full of them.</summary>
    public static void Draw(SKCanvas canvas, SKRect box, int rows, int columns, Lettering words)
    {
        // One cell gives a bomb, a single column of several rows gives sticks, and two or more
        // columns give a crate, even in one row. So 3 rows by 1 column makes three sticks with 4
        // bands each, and 2 by 3 makes a crate with 7 sticks. The lettering matters to the crate
        // alone.
        if (rows * columns == 1)
        {
            DrawBomb(canvas, box);
        }
        else if (columns == 1)
        {
            // The fuses end 18 above the sticks, so the inset of 20 keeps their ends inside the
            // box.
            DrawSticks(canvas, SKRect.Inflate(box, -30, -20), 3, rows + 1);
            Piece.Draw(canvas, Shapes.Box(box.MidX, box.MidY, box.Width - 44, 40), Material.Leather, 5);
            Ornament.Draw(canvas, "skull-crossed-bones", Shapes.Square(new SKPoint(box.MidX, box.MidY), 30),
                Material.Brass);
        }
        else
        {
            DrawCrate(canvas, box.Shrink(8), columns, words);
        }
    }

    /// <summary>A miner's lantern that hangs from its ring.</summary>
    public static void DrawLantern(SKCanvas canvas, SKRect box)
    {
        // Turns shares of the box into points, so the lantern stretches with its box. The glass
        // takes .36 to .8 of the height; the roof runs from .2 to .37 and laps over its upper
        // edge.
        SKPoint At(float x, float y) => new(box.Left + x * box.Width, box.Top + y * box.Height);
        var glass = SKRect.Create(At(.16f, .36f), new SKSize(box.Width * .68f, box.Height * .44f));
        Rays.DrawGlow(canvas, glass.Center(), box.Height * .8f, SKColor.Parse("#d0ffb040"));
        using var ring = Shapes.Circle(At(.5f, .1f), box.Width * .17f);
        Tubes.Draw(canvas, ring, box.Width * .09f, Material.Iron);
        using var light = Paints.RadialGradient(glass.Center(), glass.Height * .7f, SKColor.Parse("#fffce0"),
            SKColor.Parse("#ffc040"), SKColor.Parse("#e06010"));
        canvas.DrawRoundRect(glass, 6, 6, light);
        Piece.Draw(canvas, "M24 100L0 62H12L34 0H66L88 62H100L76 100Z",
            SKRect.Create(At(0, .2f), new SKSize(box.Width, box.Height * .17f)), Material.Brass, 3);
        Piece.Draw(canvas, SKRect.Create(At(.04f, .8f), new SKSize(box.Width * .92f, box.Height * .17f)),
            Material.Brass, 3);
        using var bar = Paints.Fill(Material.Iron.Darkest);
        canvas.DrawRect(glass.MidX - 1.2f, glass.Top, 2.4f, glass.Height, bar);
    }

    /// <summary>A hole in the rock with gold in its corners.</summary>
    /// <param name="color">Of what shines out of it.</param>
    public static void DrawHole(SKCanvas canvas, SKRect box, Material color)
    {
        // Insets of 4 and 19 leave a rim 15 wide before the edges are roughened. The seeds differ
        // so that inner and outer edge don't run parallel.
        using var rock = DrawEdge(box.Shrink(4), 1);
        using var hole = DrawEdge(box.Shrink(19), 2);
        using var rim = Shapes.Subtract(rock, hole);
        using var light = Paints.RadialGradient(box.Center(), Math.Max(box.Width, box.Height) * .6f,
            color.ColorAt(.44f), color.ColorAt(.24f), color.ColorAt(.04f));
        canvas.DrawPath(hole, light);
        Piece.Sink(canvas, hole, 12);
        Piece.Draw(canvas, rim, Material.Granite.Darker(.1f), 6);
        foreach (var (index, corner) in box.Shrink(24).Corners().Index())
        {
            DrawNugget(canvas, corner, 15, index * 70);
            // The small nugget sits 20 nearer to the middle sideways but slightly further out
            // vertically: 4 up in the upper corners, 5 down in the lower ones.
            DrawNugget(canvas,
                new SKPoint(corner.X + (corner.X < box.MidX ? 20 : -20), corner.Y + (corner.Y < box.MidY ? -4 : 5)), 10,
                index * 40 + 20);
        }
    }

    public static void DrawNugget(SKCanvas canvas, SKPoint center, float radius, float angle)
    {
        using var nugget = Shapes.Place("M-.9 .1L-.6 -.6L.1 -.9L.8 -.5L.95 .2L.4 .8L-.5 .75Z", center, radius, angle);
        Piece.Draw(canvas, nugget, Material.PolishedGold, radius * .5f);
    }

    /// <summary>Cast iron: darker than any ball with a highlight all over it.</summary>
    private static void DrawBall(SKCanvas canvas, SKPoint center, float radius)
    {
        var light = new SKPoint(center.X - radius * .4f, center.Y - radius * .46f);
        using var ball = Shapes.Circle(center, radius);
        // The light lies .61 radii off the centre, so the far edge of the ball is 1.61 away, still
        // inside the gradient's 1.7. Moving the light further out needs a larger gradient.
        using var iron = Paints.RadialGradient(
            light, radius * 1.7f, SKColor.Parse("#9a94b0"), SKColor.Parse("#4c465c"), SKColor.Parse("#262130"),
            SKColor.Parse("#0c0a10"));
        using var contour = Paints.Stroke(SKColors.Black, 3);
        using var shine = Paints.RadialGradient(light, radius * .3f, SKColors.White.Fade(.95f), SKColors.White.Fade(0));
        Shadow.Draw(canvas, ball, 3);
        // Half of the stroke of 3 lies inside the outline and is covered by the fill that follows,
        // which leaves a contour of 1.5.
        canvas.DrawPath(ball, contour);
        canvas.DrawPath(ball, iron);
        canvas.DrawCircle(light, radius * .3f, shine);
    }

    private static void DrawSticks(SKCanvas canvas, SKRect box, int count, int rings)
    {
        foreach (var (index, stick) in box.Split(count).Index())
        {
            // Lowers sticks 0, 2, 4 and so on by a quarter of their width, 10 for a stick 40 wide.
            // Both callers pass an odd count, 3 or 2 * columns + 1, so the two outer sticks match.
            float drop = (index % 2 == 0 ? .5f : 0) * stick.Width * .5f;
            using var fuse =
                Shapes.FromSvg(
                    $"M{stick.MidX} {stick.Top + drop}Q{stick.MidX + 3} {stick.Top - 12} {stick.MidX + (box.MidX - stick.MidX) * .5f + 8} {stick.Top - 18}");
            Tubes.DrawRope(canvas, fuse, 6, Material.Cream);
            Posts.DrawBanded(canvas, stick with { Top = stick.Top + drop }, Material.Ruby, Material.Cream,
                [.. Enumerable.Range(1, rings).Select(ring => ring / (rings + 1f))]);
        }
    }

    private static void DrawCrate(SKCanvas canvas, SKRect box, int columns, Lettering words)
    {
        const float beam = 26;
        float rise = box.Height * .2f;
        var body = box with { Top = box.Top + rise };
        // Has to come before the planks, which hide the lower part of the sticks. In a box 200
        // high they run from 22 to 122 while the body begins at 40, so up to 18 of a stick shows.
        DrawSticks(canvas, SKRect.Create(box.Left + 34, box.Top + 22, box.Width - 68, box.Height * .5f),
            2 * columns + 1, 2);
        Walls.DrawPlanks(canvas, body, (body.Height - beam) / 3, Material.Wood, areUpright: false);
        Piece.Draw(canvas, body with { Bottom = body.Top + beam }, Material.Wood.Darker(-.06f), 4);
        Piece.Draw(canvas, body with { Top = body.Bottom - beam }, Material.Wood.Darker(-.06f), 4);
        foreach (var post in (ReadOnlySpan<SKRect>)[body with { Right = body.Left + beam + 4 },
            body with { Left = body.Right - beam - 4 }])
        {
            Piece.Draw(canvas, post, Material.Wood.Darker(-.06f), 4);
            Tubes.DrawRivetedPlate(canvas, post with { Bottom = post.Top + 34 }, Material.Iron);
            Tubes.DrawRivetedPlate(canvas, post with { Top = post.Bottom - 34 }, Material.Iron);
        }
        words.DrawByInk(canvas, "BOOM", SKRect.Inflate(body, -beam - 22, -beam - 14));
    }

    /// <summary>A rectangle that has been hewn out of the rock.</summary>
    private static SKPath DrawEdge(SKRect box, int seed)
    {
        using var even = Shapes.RoundRectangle(box, 16);
        // Takes a point about every 26 along the even outline and shifts it by 7 times the noise.
        // The direction turns by 137 degrees from point to point, so neighbours stray in different
        // ways. The spread runs the query to its end before the even path is disposed.
        return Shapes.Polygon([.. Shapes.Along(even, 26).Select((each, index) =>
            each.Place.Around(7 * Noise.Fractal(index * 1.7f, seed * 9), float.DegreesToRadians(index * 137)))]);
    }
}
