/*
 * Builds a crystal from six flat facets over a dark contour, and a cluster from seven crystals
 * that share one foot. Both take degrees clockwise from upright and subtract 90 where a point is
 * computed, since those angles start at the right.
 */
namespace Rovav.Content.Kit;

/// <summary>Pointed prisms that grow from one place: gems in a mine, ice, or, hanging down, icicles.</summary>
public static class Crystals
{
    /// <summary>
    /// Angles are added to the cluster's own and lengths are shares of its height. The order is the
    /// painting order: the two short crystals come last and stand in front.
    /// </summary>
    private static readonly (float Angle, float Length)[] Cluster =
        [(-52, .5f), (48, .56f), (-26, .8f), (24, .74f), (-2, 1), (-30, .36f), (20, .42f)];

    /// <param name="angle">Degrees clockwise from upright.</param>
    public static void DrawCluster(SKCanvas canvas, SKPoint foot, float height, Material material, float angle = 0)
    {
        Rays.DrawGlow(
            canvas, foot.Around(height * .4f, float.DegreesToRadians(angle - 90)), height * .8f,
            material.ColorAt(.55f).Fade(.5f));
        foreach (var (turn, length) in Cluster)
        {
            Draw(canvas, foot, height * length, material, angle + turn);
        }
    }

    /// <param name="angle">Degrees clockwise from upright.</param>
    public static void Draw(SKCanvas canvas, SKPoint foot, float length, Material material, float angle = 0)
    {
        (string Outline, float Tone)[] facets =
        [
            ("M-.07 0L-.15 -.76L-.06 -.72L-.03 0Z", .62f), ("M-.03 0L-.06 -.72L.07 -.72L.03 0Z", .46f),
            ("M.03 0L.07 -.72L.15 -.76L.07 0Z", .24f), ("M-.15 -.76L0 -1L-.06 -.72Z", .86f),
            ("M-.06 -.72L0 -1L.07 -.72Z", .68f), ("M.07 -.72L0 -1L.15 -.76Z", .4f),
        ];
        // This is where (0, -1) of the outlines lands. Each gradient starts here, so a facet of
        // tone .62 runs from .72 at the tip down to .42 towards the foot.
        var tip = foot.Around(length, float.DegreesToRadians(angle - 90));
        using var whole = Shapes.Place("M-.07 0L-.15 -.76L0 -1L.15 -.76L.07 0Z", foot, length, angle);
        using var contour = Paints.Stroke(material.Darkest, 3);
        using var edge = Paints.Stroke(SKColors.White.Fade(.35f), .8f);
        // Drawn before the facets, which cover the inner half of the stroke and leave a thin dark
        // rim.
        canvas.DrawPath(whole, contour);
        foreach (var (outline, tone) in facets)
        {
            using var facet = Shapes.Place(outline, foot, length, angle);
            using var fill = Paints.RadialGradient(tip, length, material.ColorAt(tone + .1f),
                material.ColorAt(tone - .2f));
            canvas.DrawPath(facet, fill);
            canvas.DrawPath(facet, edge);
        }
    }
}
