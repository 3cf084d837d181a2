/*
 * Builds a cut stone out of flat polygons around a center. `Draw` lays a dark ground, then one
 * sector of five facets per side, then a reflection over the table and a sparkle. The facets have
 * no depth: `Tone` turns the angle of each into a place on the material's color scale. Ground,
 * sectors and table compute their corners separately, so their angles must be changed together.
 */
namespace Rovav.Content.Kit;

/// <summary>A brilliant-cut stone seen from above, its facets shaded by the way they face.</summary>
public static class Gem
{
    /// <summary>
    /// Share of the radius at which the crown points lie, on the same angles as the outer corners.
    /// </summary>
    private const float CrownShare = .78f;
    /// <summary>
    /// Share of the radius for the table's corners, which lie halfway between the angles of the
    /// outer corners.
    /// </summary>
    private const float TableShare = .56f;

    /// <summary>Where the light comes from, as an angle in radians.</summary>
    private const float LightAngle = -2.2f;

    /// <param name="sides">Corners of the outline: 6 to 12 look natural.</param>
    public static void Draw(SKCanvas canvas, SKPoint center, float radius, int sides, Material material)
    {
        DrawGround(canvas, center, radius, sides, material);

        float step = MathF.Tau / sides;
        for (int i = 0; i < sides; i++)
        {
            // Half a step of turn puts a flat side, not a corner, at the top. `DrawGround` passes
            // the same half to `Outline`, or the ground would not line up with the facets.
            DrawSector(canvas, center, radius, (i + .5f) * step - MathF.PI / 2, step, material, i % 2 == 0);
        }

        DrawTable(canvas, center, radius * TableShare, sides);
        // Just outside the table, on the side of the light, and last so that nothing covers it.
        Rays.DrawSparkle(canvas, center.Around(radius * .62f, LightAngle), radius * .3f);
    }

    private static void DrawGround(SKCanvas canvas, SKPoint center, float radius, int sides, Material material)
    {
        using var outline = Outline(center, radius + 2.5f, sides, .5f);
        using var dark = Paints.Fill(material.Darkest);
        Shadow.Draw(canvas, outline, radius * .06f);
        canvas.DrawPath(outline, dark);
    }

    /// <summary>The facets between two corners of the outline, from the girdle to the middle.</summary>
    private static void DrawSector(
        SKCanvas canvas, SKPoint center, float radius, float angle, float step, Material material, bool isEven)
    {
        float middle = angle + step / 2;
        var corner = center.Around(radius, angle);
        var nextCorner = center.Around(radius, angle + step);
        var edge = new SKPoint((corner.X + nextCorner.X) / 2, (corner.Y + nextCorner.Y) / 2);
        var crown = center.Around(radius * CrownShare, angle);
        var nextCrown = center.Around(radius * CrownShare, angle + step);
        var table = center.Around(radius * TableShare, middle);
        // The table corner of the sector before. The last two facets therefore center on `angle`
        // and not on `middle`; neighbors compute the same points, so the sectors close up without
        // gaps.
        var lastTable = center.Around(radius * TableShare, middle - step);

        DrawFacet(canvas, material, Tone(angle + step * .25f, .34f), corner, edge, crown);
        DrawFacet(canvas, material, Tone(angle + step * .75f, .30f), nextCorner, edge, nextCrown);
        DrawFacet(canvas, material, Tone(middle, .40f) + .05f, crown, edge, nextCrown, table);
        DrawFacet(canvas, material, Tone(angle, .26f) + .12f, lastTable, crown, table);

        // Through the table one sees the far side, which is lit from the other direction.
        float inside = .5f - .34f * MathF.Cos(middle - LightAngle) + (isEven ? 0 : .12f);
        DrawFacet(canvas, material, inside, center, lastTable, table);
    }

    /// <summary>
    /// Brightest where the angle meets the light and darkest opposite; the sine shifts the tone by
    /// up to .1, so that the facets do not fade evenly around the stone. At the light's angle with
    /// a contrast of .34 it gives .42 + .34 + .05, about .81, which `DrawFacet` lowers to .69.
    /// </summary>
    private static float Tone(float angle, float contrast) =>
        .42f + contrast * MathF.Cos(angle - LightAngle) + .1f * MathF.Sin(angle * 5 + 1);

    private static void DrawFacet(SKCanvas canvas, Material material, float tone, params ReadOnlySpan<SKPoint> corners)
    {
        using var facet = Shapes.Polygon(corners);
        using var fill = Paints.Fill(material.ColorAt(tone * .85f));
        using var edge = Paints.Stroke(SKColors.White.Fade(.18f), .8f);
        canvas.DrawPath(facet, fill);
        canvas.DrawPath(facet, edge);
    }

    private static void DrawTable(SKCanvas canvas, SKPoint center, float radius, int sides)
    {
        // A turn of 1 puts the corners at the middle of each sector, where `DrawSector` has its
        // table points.
        using var table = Outline(center, radius, sides, 1);
        // Runs across the table from the lit side to the far one, strong at first, clear at .6 and
        // faintly bright again at the end. It is translucent, so the inner facets drawn before
        // show through.
        using var shader = SKShader.CreateLinearGradient(
            center.Around(radius, LightAngle),
            center.Around(radius, LightAngle + MathF.PI),
            [SKColors.White.Fade(.75f), SKColors.White.Fade(.08f), SKColors.White.Fade(0), SKColors.White.Fade(.35f)],
            [0, .42f, .6f, 1],
            SKShaderTileMode.Clamp);
        using var reflection = new SKPaint { IsAntialias = true, Shader = shader };
        canvas.DrawPath(table, reflection);
    }

    /// <param name="turn">Share of a side by which the first corner is turned from the top.</param>
    private static SKPath Outline(SKPoint center, float radius, int sides, float turn)
    {
        var corners = new SKPoint[sides];
        for (int i = 0; i < sides; i++)
        {
            corners[i] = center.Around(radius, (i + turn) * MathF.Tau / sides - MathF.PI / 2);
        }
        return Shapes.Polygon(corners);
    }
}
