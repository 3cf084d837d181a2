/*
 * Paints the plate from back to front: shadow, dark outline, enamel, rays, metal ring and lamps.
 * The ring comes after the rays to hide the edge where they are clipped. The lamps come last
 * because they sit on the ring.
 */
namespace Rovav.Content.Kit;

/// <summary>A round enamel plate with a sunburst in a metal ring: the stage for a special symbol's picture.</summary>
public static class Medallion
{
    public static void Draw(SKCanvas canvas, SKPoint center, float radius, Material metal, Material enamel)
    {
        float inner = radius * .84f;
        using var plate = Shapes.Circle(center, inner);
        using var outline = Shapes.Circle(center, radius + 2.5f);
        using var ring = Shapes.Ring(center, radius, inner);
        using var dark = Paints.Fill(enamel.Darkest);
        using var ground = Paints.RadialGradient(
            center, inner, enamel.ColorAt(.66f), enamel.ColorAt(.42f), enamel.ColorAt(.12f));

        Shadow.Draw(canvas, outline, 4);
        canvas.DrawPath(outline, dark);
        canvas.DrawPath(plate, ground);
        canvas.Save();
        // The rays reach 1.3 * .84 = 1.09 radii, so unclipped they would stick out beyond the
        // ring.
        canvas.ClipPath(plate, antialias: true);
        Rays.Draw(canvas, center, inner * 1.3f, 14, enamel.ColorAt(.7f).Fade(.8f));
        canvas.Restore();
        Emboss.Draw(canvas, ring, metal, radius * .08f);
        DrawStuds(canvas, center, (radius + inner) / 2, radius * .035f);
    }

    private static void DrawStuds(SKCanvas canvas, SKPoint center, float distance, float size)
    {
        const int studs = 16;
        for (int i = 0; i < studs; i++)
        {
            // An even number of studs keeps lit and unlit ones alternating where the circle
            // closes.
            Lamp.Draw(canvas, center.Around(distance, i * MathF.Tau / studs), size, isLit: i % 2 == 0);
        }
    }
}
