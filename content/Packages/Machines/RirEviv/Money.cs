/*
 * Paints notes, coins, stitched leather and cut diamonds for the wallet cabinet and for the panels
 * and effects of this machine. The materials and the thread colour are shared, and the methods
 * keep no state between calls. DrawFan builds on DrawNote; the other pictures stand alone.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.RirEviv;

/// <summary>Banknotes and coins of no country, and the leather that keeps them.</summary>
internal static class Money
{
    public static readonly SKColor Thread = SKColor.Parse("#ffe6a0");

    public static readonly Material Cognac = Hide("#240c02", "#542008", "#8a3e12", "#b86424", "#dc9048", "#f4c488");
    /// <summary>
    /// BuildPick also compares with this material to tell its lit pictures from the dim ones.
    /// </summary>
    public static readonly Material Green = Hide("#00200e", "#02481f", "#067434", "#14a04a", "#4cd070", "#b0f4b0");
    public static readonly Material Plum = Hide("#1a0230", "#3c0c68", "#6420a4", "#8c3cd8", "#b878f4", "#e4c4ff");

    private static readonly Material Paper =
        Material.Matte(Grain.Cloth, "#143818", "#3c7c40", "#78b868", "#b4e098", "#d8f4c0", "#f4ffe8");
    private static readonly SKColor Ink = SKColor.Parse("#1c6a34");

    public static void DrawNote(SKCanvas canvas, SKPoint center, float width, float degrees) =>
        Layers.Turned(canvas, center, degrees, () =>
        {
            // Measures follow from the width, apart from the corners and the paper's edge: a note
            // 100 wide is 50 high, with lines of 2 and a seal 34 by 32.
            var note = Shapes.Box(center.X, center.Y, width, width * .5f);
            using var line = Paints.Stroke(Ink, width / 50);
            using var seal = Paints.Fill(Ink);
            using var star = Shapes.FromSvg(Shapes.Star, Shapes.Square(center, width * .11f));
            using var light = Paints.Fill(Paper.ColorAt(.8f));
            Piece.Draw(canvas, note, Paper, 1.5f, 2);
            canvas.DrawRoundRect(note.Shrink(width * .055f), 3, 3, line);
            canvas.DrawOval(center.X, center.Y, width * .17f, width * .16f, seal);
            canvas.DrawPath(star, light);
            foreach (int side in (int[])[-1, 1])
            {
                canvas.DrawCircle(center.X + side * width * .32f, center.Y, width * .055f, line);
            }
        });

    /// <summary>Notes that spread upwards from one point.</summary>
    public static void DrawFan(SKCanvas canvas, SKPoint root, float width, params ReadOnlySpan<float> degrees)
    {
        foreach (float angle in degrees)
        {
            // Zero degrees points up, since y runs downwards. The extra 90 lays each note
            // lengthwise along its ray: at width 100, angle 0 puts the centre 42 above the root
            // and stands the note upright. Later angles lie on top of earlier ones.
            var (sine, cosine) = MathF.SinCos(float.DegreesToRadians(angle));
            DrawNote(canvas, root + new SKPoint(sine * width * .42f, -cosine * width * .42f), width, angle + 90);
        }
    }

    public static void DrawCoin(SKCanvas canvas, SKPoint center, float radius)
    {
        using var star = Shapes.FromSvg(Shapes.Star, Coin.StampArea(center, radius));
        Coin.Draw(canvas, center, radius, Material.Gold, star);
    }

    /// <summary>A padded piece of leather with a seam along its edge.</summary>
    public static void DrawPatch(SKCanvas canvas, SKRect box, Material leather, float corner, float seam = 8)
    {
        // Taking the inset from the corner keeps the seam parallel to the edge: corner 20 with
        // seam 8 gives 12. The floor of 2 serves corners that are hardly bigger than the seam, or
        // smaller.
        using var line = Shapes.RoundRectangle(box.Shrink(seam), Math.Max(2, corner - seam));
        Piece.Draw(canvas, box, leather, seam + 2, corner);
        Tubes.DrawStitches(canvas, line, Thread);
    }

    /// <summary>A cut diamond from the side.</summary>
    public static void DrawDiamond(SKCanvas canvas, SKRect box)
    {
        (string Facet, string Color)[] facets =
        [
            ("M0 30L20 4L30 30Z", "#8ce0ff"), ("M20 4H50L30 30Z", "#e8fcff"), ("M50 4L70 30H30Z", "#b4f0ff"),
            ("M50 4H80L70 30Z", "#ffffff"), ("M80 4L100 30H70Z", "#5cc4f8"), ("M0 30H30L50 88Z", "#38a4ec"),
            ("M30 30H70L50 88Z", "#9ce8ff"), ("M70 30H100L50 88Z", "#1c70d0"),
        ];
        int depth = canvas.Save();
        // The facets are written on a grid, and these steps put its point (50, 46) on the box's
        // centre. The smaller scale wins, so the diamond keeps its shape: a box of 60 by 56 gives
        // 60 / 104, about .58, and not 56 / 92, about .61.
        canvas.Translate(box.Center());
        canvas.Scale(Math.Min(box.Width / 104, box.Height / 92));
        canvas.Translate(-50, -46);
        using var outline = Shapes.FromSvg("M0 30L20 4H80L100 30L50 88Z");
        using var contour = Paints.Stroke(SKColor.Parse("#082050"), 5);
        using var edge = Paints.Stroke(SKColors.White.Fade(.8f), .9f);
        // Painted first, so that the facets cover its inner half and leave a dark outline outside.
        canvas.DrawPath(outline, contour);
        foreach (var (facet, color) in facets)
        {
            using var path = Shapes.FromSvg(facet);
            using var fill = Paints.VerticalGradient(
                path.Bounds.Top, path.Bounds.Bottom, SKColor.Parse(color),
                Colors.Mix(SKColor.Parse(color), SKColors.White, .45f));
            canvas.DrawPath(path, fill);
            canvas.DrawPath(path, edge);
        }
        Rays.DrawSparkle(canvas, new SKPoint(76, 16), 16);
        canvas.RestoreToCount(depth);
    }

    private static Material Hide(params string[] ramp) => Material.Matte(Grain.Pebbled, ramp) with { Highlight = .35f };
}
