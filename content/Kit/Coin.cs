/*
 * Paints a coin as layers, each over the last: dark thickness, field and border, beads, stamp,
 * sheen. All sizes follow from the radius, so a coin keeps its proportions, apart from a few fixed
 * minimums and overlaps. `Draw` makes the milled edge once and lends it to the first and the last
 * step. The stamp stays the caller's: it must already be in place and is not disposed here.
 */
namespace Rovav.Content.Kit;

/// <summary>A milled coin with a beaded border and a raised stamp.</summary>
public static class Coin
{
    /// <summary>
    /// Radius of the field within the border. The beads reach out to .735 of the coin's radius, so
    /// a share below that would push them onto the border.
    /// </summary>
    private const float InnerShare = .80f;

    /// <param name="stamp">The picture on the coin, in canvas coordinates; see <see cref="StampArea"/>.</param>
    public static void Draw(SKCanvas canvas, SKPoint center, float radius, Material material, SKPath stamp)
    {
        using var edge = MilledEdge(center, radius);
        DrawThickness(canvas, edge, radius, material);
        DrawField(canvas, center, radius, material);
        DrawBeads(canvas, center, radius, material);
        DrawStamp(canvas, stamp, radius, material);
        DrawSheen(canvas, edge, center, radius);
    }

    /// <summary>The box that a stamp should fill.</summary>
    public static SKRect StampArea(SKPoint center, float radius) => Shapes.Square(center, radius * .5f);

    private static SKPath MilledEdge(SKPoint center, float radius)
    {
        const int notches = 36;
        var points = new SKPoint[notches * 2];
        for (int i = 0; i < points.Length; i++)
        {
            // Even points lie on the full radius and odd ones further in: 100 and 97.2 for a
            // radius of 100, 5 degrees apart. The count of points is even, so the pattern also
            // closes without a break.
            float distance = i % 2 == 0 ? radius : radius * .972f;
            points[i] = center.Around(distance, i * MathF.Tau / points.Length);
        }
        return Shapes.Polygon(points);
    }

    private static void DrawThickness(SKCanvas canvas, SKPath edge, float radius, Material material)
    {
        using var outline = Shapes.Grow(edge, Math.Max(1.2f, radius * .035f));
        using var dark = Paints.Fill(material.Darkest);
        Shadow.Draw(canvas, outline, radius * .07f);
        canvas.DrawPath(outline, dark);
        canvas.Save();
        // The same outline again, lower by 6 at a radius of 100, shows below the coin as its side.
        // Restoring the canvas keeps the later layers from shifting too.
        canvas.Translate(0, radius * .06f);
        canvas.DrawPath(outline, dark);
        canvas.Restore();
    }

    private static void DrawField(SKCanvas canvas, SKPoint center, float radius, Material material)
    {
        float inner = radius * InnerShare;
        var light = center.Around(radius * .45f, -2.3f);
        using var field = Paints.RadialGradient(
            light, radius * 1.25f, material.ColorAt(.68f), material.ColorAt(.52f), material.ColorAt(.34f));
        using var border = Shapes.Ring(center, radius, inner);
        using var fieldShape = Shapes.Circle(center, inner);
        using var innerShadow = Paints.Soften(Paints.Stroke(material.Darkest.Fade(.5f), radius * .06f), radius * .03f);

        // One unit wider than the field, so that the border drawn next overlaps it and no gap
        // shows at the seam.
        canvas.DrawCircle(center, inner + 1, field);
        Emboss.Draw(canvas, border, material, radius * .1f);
        canvas.Save();
        canvas.ClipPath(fieldShape, antialias: true);
        // Shifted to the lower right, the soft line moves into the field at the upper left and
        // mostly out of the clip on the other side. The border thus seems to shade the field on
        // the side of the light.
        canvas.DrawCircle(center.X + radius * .015f, center.Y + radius * .03f, inner, innerShadow);
        canvas.Restore();
    }

    private static void DrawBeads(SKCanvas canvas, SKPoint center, float radius, Material material)
    {
        const int beads = 24;
        using var builder = new SKPathBuilder();
        for (int i = 0; i < beads; i++)
        {
            var bead = center.Around(radius * .70f, i * MathF.Tau / beads);
            builder.AddCircle(bead.X, bead.Y, radius * .035f);
        }
        using var path = builder.Detach();
        Emboss.Draw(canvas, path, material, radius * .03f);
    }

    private static void DrawStamp(SKCanvas canvas, SKPath stamp, float radius, Material material)
    {
        // The grown copy lies under the stamp and shows only as a dark rim around it.
        using var ground = Shapes.Grow(stamp, radius * .028f);
        using var dark = Paints.Fill(material.ColorAt(.17f));
        canvas.DrawPath(ground, dark);
        Emboss.Draw(canvas, stamp, material, radius * .09f);
    }

    /// <summary>Two bands of light that run across the whole coin.</summary>
    private static void DrawSheen(SKCanvas canvas, SKPath edge, SKPoint center, float radius)
    {
        var none = SKColors.White.Fade(0);
        // The gradient runs from upper left to lower right. The wide band peaks at .3, up and left
        // of the middle; the narrow one peaks at .5, right through the center. Both ends are
        // transparent, so clamping adds no light beyond them.
        using var shader = SKShader.CreateLinearGradient(
            new SKPoint(center.X - radius, center.Y - radius * .5f),
            new SKPoint(center.X + radius, center.Y + radius * .5f),
            [none, SKColors.White.Fade(.3f), none, none, SKColors.White.Fade(.2f), none],
            [.2f, .3f, .38f, .46f, .5f, .54f],
            SKShaderTileMode.Clamp);
        // Plus adds the white to the colors below, so the sheen brightens the metal, beads and
        // stamp and never darkens them.
        using var sheen = new SKPaint { IsAntialias = true, Shader = shader, BlendMode = SKBlendMode.Plus };
        canvas.DrawPath(edge, sheen);
    }
}
