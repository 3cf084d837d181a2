/*
 * Draws the jewels and their holders straight onto a Skia canvas. DrawHeart does most of the work:
 * it spaces points along a heart outline, cuts the area between them and one inner point into
 * facets, and colours each by its angle to a fixed light. DrawPadlock and DrawBust draw their own
 * metal, cloth or pearls and call it for the ruby. Cut instead returns a motif that draws when it
 * is used. No state is kept between calls.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.VazovevuDizur;

/// <summary>What lies in the case: heart-cut stones, stones of other cuts, and the padlock.</summary>
internal static class Jewels
{
    /// <summary>
    /// The outline's length is divided by this to get the step between points, so a higher number
    /// gives narrower facets and more drawing for each heart.
    /// </summary>
    private const int Facets = 18;

    /// <summary>Where the light comes from, as an angle in radians.</summary>
    private const float LightAngle = -2.2f;

    /// <summary>A heart-cut stone that fills a box, with a calm table in its middle.</summary>
    public static void DrawHeart(SKCanvas canvas, SKRect box, Material stone, Material? setting = null)
    {
        // The stone is cut smaller than its rim, by 3% of the box's height when it stands alone
        // and by 8% in a setting, which leaves a border of dark stone or of metal.
        using var outline = Shapes.FromSvg(Shapes.Heart, box.Shrink(box.Height * (setting is null ? .03f : .08f)));
        using var rim = Shapes.FromSvg(Shapes.Heart, box);
        using var dark = Paints.Fill(stone.Darkest);
        Shadow.Draw(canvas, rim, box.Height * .04f);
        if (setting is null)
        {
            canvas.DrawPath(rim, dark);
        }
        else
        {
            Piece.Draw(canvas, rim, setting, box.Height * .07f);
            // Any hairline seam between two facets shows this dark ground instead of bright metal.
            canvas.DrawPath(outline, dark);
        }

        // The stone's deepest point lies above the middle of its outline.
        var bounds = outline.TightBounds;
        var middle = new SKPoint(bounds.MidX, bounds.Top + bounds.Height * .44f);
        // The points lie at equal steps along the outline. Indexes into them wrap round, because
        // the last facet shares an edge with the first.
        SKPoint[] edge = [.. Shapes.Along(outline, MeasureOf(outline) / Facets).Select(each => each.Place)];
        SKPoint Inside(int index, float share) => Mix(middle, edge[index % edge.Length], share);
        for (int i = 0; i < edge.Length; i++)
        {
            var side = Mix(edge[i], edge[(i + 1) % edge.Length], .5f);
            float angle = MathF.Atan2(side.Y - middle.Y, side.X - middle.X);
            // Facets that face the light get the highest tone, and the even and odd shift keeps
            // neighbours apart. The value runs from .44 - .3 - .05 = .09 to .44 + .3 + .07 = .81,
            // so with the + .1 and - .06 below it stays between 0 and 1.
            float tone = .44f + .3f * MathF.Cos(angle - LightAngle) + (i % 2 == 0 ? .07f : -.05f);
            DrawFacet(canvas, stone, tone, edge[i], edge[(i + 1) % edge.Length], Inside(i + 1, .74f), Inside(i, .74f));
            // This triangle and the next fill the ring between 74% and 56% of the way out. This
            // one points inwards from the outer line, and the next closes the gap at corner i,
            // between the tips of this side and the one before.
            DrawFacet(canvas, stone, tone + .1f, Inside(i, .74f), Inside(i + 1, .74f), Mix(middle, side, .56f));
            DrawFacet(canvas, stone, tone - .06f, Inside(i, .74f), Mix(middle, side, .56f),
                Mix(middle, Mix(edge[i], edge[(i + edge.Length - 1) % edge.Length], .5f), .56f));

            // Through the table one sees the far side, which is lit from the other direction.
            DrawFacet(canvas, stone, .4f - .12f * MathF.Cos(angle - LightAngle) + (i % 2 == 0 ? 0 : .05f),
                middle, Mix(middle, side, .56f),
                Mix(middle, Mix(edge[(i + 1) % edge.Length], edge[(i + 2) % edge.Length], .5f), .56f));
        }
        using var shine = Paints.VerticalGradient(bounds.Top, bounds.MidY, SKColors.White.Fade(.42f),
            SKColors.White.Fade(0));
        // The oval is wider than the heart is near its top, so it is clipped to the stone and
        // cannot spill onto the setting.
        Layers.Clipped(canvas, outline,
            () => canvas.DrawOval(bounds.MidX, bounds.Top + bounds.Height * .12f, bounds.Width * .46f,
                bounds.Height * .25f, shine));
        Rays.DrawSparkle(canvas, new SKPoint(bounds.Left + bounds.Width * .2f, bounds.Top + bounds.Height * .16f),
            box.Height * .13f);
    }

    /// <summary>A round or long stone.</summary>
    /// <param name="stretch">Its height for each unit of its width.</param>
    public static Motif Cut(Material stone, int sides, float stretch, float degrees = 0) => new((canvas, box) =>
    {
        int depth = canvas.Save();
        // Dividing by the stretch keeps a long stone inside its box: in 100 by 100 with a stretch
        // of 1.6 the radius is 31.25, and the height 2 * 31.25 * 1.6 = 100. A stretch below 1
        // leaves the radius alone.
        float radius = Math.Min(box.Width, box.Height) / 2 / Math.Max(1, stretch);
        // Canvas steps act on the drawing in reverse: the stone turns by half a side, is stretched
        // along its own axis, then tilted, then moved. Tilting before the stretch would skew it.
        canvas.Translate(box.MidX, box.MidY);
        canvas.RotateDegrees(degrees);
        canvas.Scale(1, stretch);
        canvas.RotateDegrees(180f / sides);
        Gem.Draw(canvas, default, radius, sides, stone);
        canvas.RestoreToCount(depth);
    });

    /// <summary>A golden padlock with a ruby heart for its body.</summary>
    public static void DrawPadlock(SKCanvas canvas, SKRect box)
    {
        float size = Math.Min(box.Width, box.Height * .78f);
        var heart = Shapes.Box(box.MidX, box.Bottom - size * .48f, size, size * .92f);
        using var shackle = Shapes.FromSvg(
            $"M{heart.MidX - size * .23f} {heart.Top + size * .2f}V{heart.Top - size * .06f}"
            + $"A{size * .23f} {size * .24f} 0 0 1 {heart.MidX + size * .23f} {heart.Top - size * .06f}V{heart.Top + size * .2f}");
        // The shackle goes first, so that the heart covers the feet of its two legs, which reach
        // below the heart's top.
        Tubes.Draw(canvas, shackle, size * .11f, Material.PolishedGold);
        DrawHeart(canvas, heart, Material.Ruby, Material.Gold);
        var plate = new SKPoint(heart.MidX, heart.Top + heart.Height * .46f);
        Piece.DrawBall(canvas, plate, size * .15f, Material.Gold);
        using var hole = Shapes.Place("M0 -.5A.26 .26 0 0 1 .13 -.02L.22 .5H-.22L-.13 -.02A.26 .26 0 0 1 0 -.5Z",
            plate, size * .17f);
        using var dark = Paints.Fill(SKColor.Parse("#200006"));
        canvas.DrawPath(hole, dark);
    }

    /// <summary>A stand in the form of neck and shoulders, with a string of pearls and a ruby.</summary>
    public static void DrawBust(SKCanvas canvas, SKRect box, Material velvet)
    {
        Piece.Draw(canvas, "M42 78H58L60 92Q78 93 80 100H20Q22 93 40 92Z", box, Material.Gold, 4);
        Piece.Draw(canvas, "M37 3Q50 -2 63 3Q61 24 67 31Q74 37 90 41Q101 45 98 58Q92 78 74 84Q50 90 26 84Q8 78 2 58"
            + "Q-1 45 10 41Q26 37 33 31Q39 24 37 3Z", box, Material.Cream.WithGrain(Grain.Cloth), 16);
        // Only this band at the neck takes the given velvet; the body is cream cloth and the foot
        // is gold.
        Piece.Draw(canvas, "M36 1Q50 -4 64 1L63 7Q50 2 37 7Z", box, velvet, 2);
        using var strings = Shapes.Stretch("M33 28Q36 60 50 62Q64 60 67 28", box);
        // Step and pearl size are canvas units and not shares of the box, so a larger box gets
        // more pearls, not larger ones.
        foreach (var (place, _) in Shapes.Along(strings, 8.4f))
        {
            Piece.DrawBall(canvas, place, 4.6f, Material.Pearl);
        }
        DrawHeart(canvas, Shapes.Box(box.MidX, box.Top + box.Height * .68f, 30, 28), Material.Ruby, Material.Gold);
    }

    private static void DrawFacet(SKCanvas canvas, Material stone, float tone, params ReadOnlySpan<SKPoint> corners)
    {
        using var facet = Shapes.Polygon(corners);
        using var paint = Paints.Fill(stone.ColorAt(tone));
        canvas.DrawPath(facet, paint);
    }

    private static SKPoint Mix(SKPoint from, SKPoint to, float share) =>
        new(from.X + (to.X - from.X) * share, from.Y + (to.Y - from.Y) * share);

    /// <summary>
    /// SKPathMeasure starts on the first contour and measures that alone, so the line must be a
    /// single contour.
    /// </summary>
    private static float MeasureOf(SKPath line)
    {
        using var measure = new SKPathMeasure(line);
        return measure.Length;
    }
}
