/*
 * Paints shells, pearls, bubbles and hearts onto a canvas and defines the materials they are made
 * of. Both shell drawings start from FanOutline, which traces a fluted fan around a hinge in the
 * middle of the box's lower edge. Edge repeats the angles of that outline, so that grooves and
 * ribs fall in line with its flutes. Sizes of bevels and lines are mostly shares of the box or the
 * radius, so a motif keeps its look when it is scaled.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.RedevidUrozud;

/// <summary>What the lagoon gives: mother-of-pearl, pearls, bubbles and hearts.</summary>
internal static class Nacre
{
    public static readonly Material Shell =
        Material.Enamel("#2c1648", "#74508c", "#b48cb4", "#e8c4d4", "#fce8e4", "#ffffff");
    public static readonly Material Lilac =
        Material.Enamel("#1c1450", "#50429c", "#8878cc", "#bcb0f0", "#e4dcff", "#ffffff");
    public static readonly Material Blush =
        Material.Enamel("#4a0c3c", "#94305c", "#d06088", "#f49cb4", "#ffccd4", "#fff0f0");
    public static readonly Material Night =
        Material.Enamel("#040420", "#0c0c48", "#1c1c74", "#3434a4", "#6464d8", "#a8a8ff");

    /// <summary>
    /// Runs from the hinge to the rim of an open valve.
    /// </summary>
    private static readonly SKColor[] Lustre =
        Parse("#a83c80", "#e884a8", "#ffc4c8", "#fff0e0", "#e8dcff", "#b8a0f0", "#8c74d8");

    /// <summary>The hollow side of a valve, whose ribs meet in the middle of the box's lower edge.</summary>
    public static void DrawFan(SKCanvas canvas, SKRect box, int ribs = 13, Material? rim = null)
    {
        // The fan is half an ellipse: across is its radius sideways, up its radius upward. The
        // number of ribs must be above zero, since the outline divides by it.
        var (hinge, across, up) = (new SKPoint(box.MidX, box.Bottom), box.Width / 2, box.Height);
        using var outline = FanOutline(hinge, across, up, ribs);
        using var glaze = new SKPaint { IsAntialias = true };
        using var gradient = SKShader.CreateRadialGradient(new(0, 0), 1, Lustre, SKShaderTileMode.Clamp);
        glaze.Shader = gradient;
        Rays.DrawGlow(canvas, new SKPoint(box.MidX, box.MidY), box.Width * .53f, SKColor.Parse("#60ffb0d8"));
        Shadow.Draw(canvas, outline, 9);
        Layers.Clipped(canvas, outline, () =>
        {
            canvas.Save();
            // The gradient is made for a circle of radius 1 and stretched to the ellipse by the
            // canvas. The circle drawn is 1.05, a little more than the outline's widest reach of
            // 1, so no gap shows at the rim.
            canvas.Translate(hinge.X, hinge.Y);
            canvas.Scale(across, up);
            canvas.DrawCircle(0, 0, 1.05f, glaze);
            // The ribs are given in canvas coordinates, so the scaling must be undone first.
            canvas.Restore();
            DrawRibs(canvas, hinge, across, up, ribs);
        });
        Piece.Sink(canvas, outline, box.Width * .03f, .35f);
        Tubes.Draw(canvas, outline, box.Width * .018f, rim ?? Shell);
    }

    /// <summary>A closed scallop, as small as a badge.</summary>
    public static void DrawScallop(SKCanvas canvas, SKRect box, Material material)
    {
        using var outline = FanOutline(new SKPoint(box.MidX, box.Bottom), box.Width / 2, box.Height, 7);
        Solid.Draw(canvas, outline, new SolidStyle(material) { Bevel = box.Width * .2f, OutlineWidth = 2 });
        using var groove = Paints.Stroke(material.ColorAt(.16f).Fade(.7f), box.Width * .028f);
        // The sevenths match the 7 ribs passed to FanOutline: there its edge has its notches. The
        // grooves stop at .9, just short of the notches at .945.
        foreach (float share in (float[])[1 / 7f, 2 / 7f, 3 / 7f, 4 / 7f, 5 / 7f, 6 / 7f])
        {
            canvas.DrawLine(box.MidX, box.Bottom - box.Height * .12f, Edge(box, share, .9f).X,
                Edge(box, share, .9f).Y, groove);
        }
    }

    public static void DrawPearl(SKCanvas canvas, SKPoint center, float radius, bool glows = false)
    {
        // The light's center lies up and to the left by .42 of the radius. The far edge is then
        // 1.42 radii away, within the gradient's 1.5, so the last, pink color tints the lower
        // right.
        using var body = Paints.RadialGradient(
            center.Around(radius * .42f, -2.2f), radius * 1.5f,
            Parse("#ffffff", "#fff4f0", "#ffd8e4", "#d8b8ec", "#8c7cc8", "#e8b0d0"));
        // Pearls with a radius below 20 get the least width of 1.
        using var edge = Paints.Stroke(SKColor.Parse("#3c2460"), Math.Max(1, radius * .05f));
        using var shine = Paints.Soft(SKColors.White, radius * .07f);
        if (glows)
        {
            Rays.DrawGlow(canvas, center, radius * 1.42f, SKColor.Parse("#c0ffc0e8"));
        }
        canvas.DrawCircle(center, radius, body);
        canvas.DrawCircle(center, radius, edge);
        canvas.DrawOval(center.X - radius * .36f, center.Y - radius * .42f, radius * .2f, radius * .14f, shine);
    }

    /// <summary>Nearly clear in the middle, so that the reels can be read through it.</summary>
    public static void DrawBubble(SKCanvas canvas, SKPoint center, float radius, string tint = "#a0d0ff")
    {
        var color = SKColor.Parse(tint);
        float line = Math.Max(1.5f, radius * .022f);
        using var film = new SKPaint { IsAntialias = true };
        // Colors and positions must be equal in number. The opacity climbs from .04 in the middle
        // to .9 at the rim, most of it beyond .84 of the radius.
        using var depth = SKShader.CreateRadialGradient(
            center,
            radius,
            [color.Fade(.04f), color.Fade(.08f), color.Fade(.34f), SKColor.Parse("#ffb0e0").Fade(.62f),
                color.Fade(.9f)],
            [0, .62f, .84f, .94f, 1],
            SKShaderTileMode.Clamp);
        film.Shader = depth;
        using var rim = Paints.Stroke(SKColors.White.Fade(.85f), line);
        using var glint = Paints.Stroke(SKColors.White.Fade(.9f), radius * .07f);
        using var faint = Paints.Stroke(SKColor.Parse("#ffd0f0").Fade(.7f), radius * .04f);
        (glint.StrokeCap, faint.StrokeCap) = (SKStrokeCap.Round, SKStrokeCap.Round);
        canvas.DrawCircle(center, radius - line, film);
        canvas.DrawCircle(center, radius - line, rim);
        // Two strokes of light at the upper left, a long and a short one, and a faint one at the
        // lower right.
        canvas.DrawArc(Shapes.Square(center, radius * .82f), 200, 46, false, glint);
        canvas.DrawArc(Shapes.Square(center, radius * .82f), 256, 8, false, glint);
        canvas.DrawArc(Shapes.Square(center, radius * .84f), 28, 44, false, faint);
    }

    public static void DrawHeart(SKCanvas canvas, SKRect box, Material material)
    {
        using var heart = Shapes.FromSvg(Shapes.Heart, box);
        Solid.Draw(canvas, heart,
            new SolidStyle(material) { Bevel = box.Width * .16f, Gloss = .35f, OutlineWidth = 2 });
    }

    /// <summary>
    /// Walks from the hinge's left foot over the arc to its right foot. The caller disposes the
    /// path.
    /// </summary>
    private static SKPath FanOutline(SKPoint hinge, float across, float up, int ribs)
    {
        const int steps = 12;
        // The arc runs from 186.3 to 353.7 degrees, leaving a small gap above the horizontal on
        // both sides. Edge has the same numbers and must change with these.
        const float from = MathF.PI * 1.035f, sweep = MathF.PI * .93f;
        List<SKPoint> points = [new(hinge.X - across * .2f, hinge.Y),
            new(hinge.X - across * .26f, hinge.Y - up * .07f)];
        for (int step = 0; step <= ribs * steps; step++)
        {
            float share = step / (float)(ribs * steps);
            // The bulge is 1 in the middle of a rib and .945 between two ribs; the square root
            // makes round flutes with sharp notches. With 12 steps to a rib, step 6 hits the peak
            // exactly.
            float bulge = .945f + .055f * MathF.Sqrt(Math.Abs(MathF.Sin(share * ribs * MathF.PI)));
            float angle = from + share * sweep;
            points.Add(new(hinge.X + across * bulge * MathF.Cos(angle), hinge.Y + up * bulge * MathF.Sin(angle)));
        }
        points.Add(new(hinge.X + across * .26f, hinge.Y - up * .07f));
        points.Add(new(hinge.X + across * .2f, hinge.Y));
        return Shapes.Polygon([.. points]);
    }

    /// <summary>
    /// A share of 0 is the left end, 1 the right end; .5 gives 1.5π, straight up from the hinge. A
    /// reach of 1 lies on the full ellipse.
    /// </summary>
    private static SKPoint Edge(SKRect box, float share, float reach)
    {
        float angle = MathF.PI * (1.035f + .93f * share);
        return new(box.MidX + box.Width / 2 * reach * MathF.Cos(angle),
            box.Bottom + box.Height * reach * MathF.Sin(angle));
    }

    private static void DrawRibs(SKCanvas canvas, SKPoint hinge, float across, float up, int ribs)
    {
        // Rebuilds the box from the hinge so that Edge can be used.
        var box = new SKRect(hinge.X - across, hinge.Y - up, hinge.X + across, hinge.Y);
        using var valley = Paints.Soft(SKColor.Parse("#7a2c70").Fade(.55f), across * .008f);
        using var crest = Paints.Soft(SKColors.White.Fade(.55f), across * .012f);
        using var growth = Paints.Soften(Paints.Stroke(SKColor.Parse("#9058b0").Fade(.3f), across * .012f),
            across * .006f);
        // The last rib's crest lies past the end of the fan, at a share of 1.03 for 13 ribs.
        // DrawFan's clip cuts it off, as it does the lower halves of the ovals.
        for (int rib = 0; rib <= ribs; rib++)
        {
            Ray(rib / (float)ribs, .006f, valley);
            Ray((rib + .42f) / ribs, .011f, crest);
        }
        foreach (float reach in (float[])[.42f, .6f, .74f, .86f])
        {
            canvas.DrawOval(hinge, new SKSize(across * reach, up * reach), growth);
        }

        void Ray(float share, float width, SKPaint paint)
        {
            // A thin triangle from the hinge, so ribs widen toward the rim.
            using var ray = Shapes.Polygon(hinge, Edge(box, share - width, 1), Edge(box, share + width, 1));
            canvas.DrawPath(ray, paint);
        }
    }

    private static SKColor[] Parse(params string[] colors) => [.. colors.Select(SKColor.Parse)];
}
