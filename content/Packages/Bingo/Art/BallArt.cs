/*
 * Draws bingo balls and the marks made with them, straight onto the caller's canvas. Numbered and
 * golden balls share one sphere routine, which takes the face as a callback so that it lands
 * between the body and the gloss. The arch and the heap are built from numbered balls, and their
 * sizes all follow from the box or radius given.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Bingo;

/// <summary>Balls, and the marks that they leave.</summary>
internal static class BallArt
{
    private static readonly SKColor Ink = SKColor.Parse("#2c1808");

    /// <summary>A glossy ball with a white face for its number or letter.</summary>
    public static void Draw(SKCanvas canvas, SKPoint center, float radius, Material color, string text = "")
    {
        // The face is painted inside the callback, while the sphere is half finished, so the gloss
        // still falls on it.
        DrawSphere(canvas, center, radius, color, () =>
        {
            using var ring = Paints.Stroke(SKColors.White.Fade(.9f), radius * .05f);
            using var face = Paints.RadialGradient(
                center - new SKPoint(radius * .2f, radius * .25f), radius, SKColors.White, SKColors.White,
                SKColor.Parse("#c8bca8"));
            canvas.DrawCircle(center, radius * .73f, ring);
            canvas.DrawCircle(center, radius * .62f, face);
            if (text.Length > 0)
            {
                using var letters = TextShape.Create(text, Fonts.TitanOne, 100);
                // Text of any length shares one box of .92 by .72 radius. Its half diagonal is
                // about .58 radius, so the letters stay inside the white face of .62.
                using var placed = Shapes.Fit(letters, Shapes.Box(center.X, center.Y, radius * .92f, radius * .72f));
                // A single character takes a dark tone of its ball's own colour; longer text takes
                // the common brown.
                using var ink = Paints.Fill(text.Length == 1 ? color.ColorAt(.24f) : Ink);
                canvas.DrawPath(placed, ink);
            }
        });
    }

    /// <summary>The golden ball with a star, which marks any cell.</summary>
    public static void DrawPower(SKCanvas canvas, SKPoint center, float radius) =>
        DrawSphere(canvas, center, radius, Material.Gold, () =>
        {
            using var star = Shapes.FromSvg(Shapes.Star,
                Shapes.Square(center with { Y = center.Y - radius * .04f }, radius * .64f));
            Solid.Draw(canvas, star, new SolidStyle(Material.Ruby)
            {
                Bevel = radius * .2f,
                Rim = Material.Pearl,
                RimWidth = radius * .07f,
                OutlineWidth = radius * .03f,
            });
        });

    /// <summary>The blot of a dauber.</summary>
    public static void DrawMark(SKCanvas canvas, SKPoint center, float radius)
    {
        using var disc = Shapes.Circle(center, radius);
        using var ring = Paints.Stroke(SKColors.White.Fade(.45f), 2);
        Piece.Draw(canvas, disc, Material.Ruby.Darker(.08f) with { Highlight = .4f }, radius * .2f);
        canvas.DrawCircle(center, radius * .86f, ring);
    }

    /// <summary>The game's name on five balls in an arch.</summary>
    public static void DrawWord(SKCanvas canvas, SKRect box)
    {
        // The outer centres lie 2 * 1.78 = 3.56 radii from the middle, so the word is 9.12 radii
        // wide and just fits into 9.2.
        float radius = box.Width / 9.2f;
        // From the outside inwards, as neighbours overlap: the middle ball comes last and lies on
        // top.
        foreach (int index in (int[])[0, 4, 1, 3, 2])
        {
            int side = index - 2;
            // The drop grows with the square of the distance. In a box of 460 by 160 the radius is
            // 50, and the centres lie 50, 65 and 110 below the top for sides 0, 1 and 2. The
            // height must exceed two radii for the arch to fall outwards.
            var center = new SKPoint(box.MidX + side * radius * 1.78f,
                box.Top + radius + side * side * (box.Height - 2 * radius) / 4);
            Layers.Turned(canvas, center, side * 7, () =>
                Draw(canvas, center, radius, BingoStyle.Columns[index], BingoStyle.Word[index..(index + 1)]));
        }
    }

    /// <summary>Three balls in a heap.</summary>
    public static void DrawHeap(SKCanvas canvas, SKRect box)
    {
        // In a box 100 high the radius is 29, with the top centre at about 31 and the lower two at
        // about 67. The lower balls come later and so overlap the top one.
        float radius = box.Height * .29f;
        Draw(canvas, new SKPoint(box.MidX, box.Top + radius * 1.08f), radius, Material.Amber, "38");
        Draw(canvas, new SKPoint(box.MidX - radius * .82f, box.Bottom - radius * 1.15f), radius,
            Material.Sapphire, "12");
        Draw(canvas, new SKPoint(box.MidX + radius * .82f, box.Bottom - radius * 1.15f), radius, Material.Ruby, "21");
    }

    /// <summary>
    /// Light comes from the upper left, with a reflected glow at the lower right. The order
    /// matters: shadow, body, glow, face, gloss, then the edge, which tidies the rim of all the
    /// layers below it.
    /// </summary>
    private static void DrawSphere(SKCanvas canvas, SKPoint center, float radius, Material color, Action drawFace)
    {
        var light = center - new SKPoint(radius * .32f, radius * .4f);
        var shine = Shapes.Box(center.X - radius * .4f, center.Y - radius * .7f, radius * .62f, radius * .24f);
        using var shape = Shapes.Circle(center, radius);
        using var body = Paints.RadialGradient(
            light, radius * 1.55f, color.ColorAt(.7f), color.ColorAt(.52f), color.ColorAt(.36f), color.ColorAt(.12f));
        // Below a radius of 30 the outline stops shrinking at 1.2, so small balls keep a visible
        // edge.
        using var edge = Paints.Stroke(color.Darkest, Math.Max(1.2f, radius * .04f));
        using var gloss = Paints.Soft(SKColors.White.Fade(.8f), radius * .035f);
        Shadow.Draw(canvas, shape, Math.Min(4, radius * .05f));
        canvas.DrawPath(shape, body);
        // The glow is centred near the lower rim and would spill over it without the clip.
        Layers.Clipped(canvas, shape, () =>
            Rays.DrawGlow(canvas, center + new SKPoint(radius * .45f, radius), radius * .8f,
                color.ColorAt(.6f).Fade(.6f)));
        drawFace();
        Layers.Turned(canvas, shine.Center(), -28, () => canvas.DrawOval(shine, gloss));
        canvas.DrawPath(shape, edge);
    }
}
