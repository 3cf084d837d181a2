/*
 * Draws banknote line work as thin strokes along curves that are sampled point by point. The
 * drawing methods hand Trace a function from a share of the way, 0 to 1, to a point, and draw the
 * path that comes back. DrawSeal adds a rosette by calling DrawRosette. Nothing is kept between
 * calls, and each method disposes of its own paths and paints.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.VovaFravo;

/// <summary>The fine, interwoven lines of a banknote.</summary>
internal static class Engraving
{
    /// <summary>Rings of looping lines around a middle that stays free.</summary>
    public static void DrawRosette(
        SKCanvas canvas, SKPoint center, float radius, SKColor ink, int petals = 12, float width = .9f)
    {
        const int strands = 5;
        using var pen = Paints.Stroke(ink, width);
        // The outer ring swings from .66 to 1 of the radius and the inner one from .37 to .67, so
        // the two barely overlap and the middle .37 stays free.
        foreach (var (middle, swing) in ((float, float)[])[(.83f, .17f), (.52f, .15f)])
        {
            for (int strand = 0; strand < strands; strand++)
            {
                // Each strand is shifted by a fifth of a wave. A whole number of petals brings
                // share 1 back to the starting point, so the open path still meets itself.
                using var line = Trace(petals * 20, share => center.Around(
                    radius * (middle + swing * MathF.Cos(MathF.Tau * (share * petals + (float)strand / strands))),
                    MathF.Tau * share));
                canvas.DrawPath(line, pen);
            }
        }
    }

    /// <summary>A plait along the longer side of a strip.</summary>
    public static void DrawBand(SKCanvas canvas, SKRect strip, SKColor ink)
    {
        const int strands = 4;
        bool isUpright = strip.Height > strip.Width;
        var (length, breadth) = isUpright ? (strip.Height, strip.Width) : (strip.Width, strip.Height);
        // A strip of 220 by 20 gives 220 / 20 / 2.2 = 5 waves. Rounding to whole waves makes a
        // strand end with the same offset it began with.
        float waves = MathF.Round(length / breadth / 2.2f);
        using var pen = Paints.Stroke(ink, .9f);
        for (int strand = 0; strand < strands; strand++)
        {
            using var line = Trace((int)waves * 16, share =>
            {
                float aside = breadth * .42f * MathF.Sin(MathF.Tau * (share * waves + (float)strand / strands));
                return isUpright
                    ? new(strip.MidX + aside, strip.Top + share * length)
                    : new(strip.Left + share * length, strip.MidY + aside);
            });
            canvas.DrawPath(line, pen);
        }
    }

    /// <summary>Two sets of waves that cross all over an area: the tint of the paper.</summary>
    public static void DrawWaves(SKCanvas canvas, SKRect area, SKColor ink, float spacing = 7)
    {
        using var pen = Paints.Stroke(ink, .8f);
        using var shape = Shapes.Rectangle(area);
        Layers.Clipped(canvas, shape, () =>
        {
            // Rows start and stop 14 outside the area, more than the swing of 11, so the tint
            // reaches the edges and the clip cuts off the rest.
            for (float y = area.Top - 14; y < area.Bottom + 14; y += spacing)
            {
                foreach (float swing in (float[])[-11, 11])
                {
                    using var line = Trace((int)area.Width / 4, share =>
                        new(area.Left + share * area.Width,
                            y + swing * MathF.Sin(share * area.Width / 17.8f + y / 60)));
                    canvas.DrawPath(line, pen);
                }
            }
        });
    }

    /// <summary>A lobed seal of enamel in a golden rim, with a rosette on it.</summary>
    public static void DrawSeal(SKCanvas canvas, SKPoint center, float radius, Material enamel)
    {
        const int lobes = 16;
        // The absolute sine makes one hump per half turn, so share * lobes * PI gives 16 lobes,
        // between .9 and .97 of the radius.
        using var edge = Trace(lobes * 12, share =>
            center.Around(radius * (.9f + .07f * MathF.Abs(MathF.Sin(share * lobes * MathF.PI))),
                MathF.Tau * share), isClosed: true);
        using var field =
            Paints.RadialGradient(center, radius, enamel.ColorAt(.5f), enamel.ColorAt(.3f), enamel.ColorAt(.1f));
        Piece.Draw(canvas, edge, Material.Gold, Math.Max(2, radius * .05f));
        canvas.DrawCircle(center, radius * .82f, field);
        int petals = radius > 120 ? 24 : 10;
        DrawRosette(canvas, center, radius * .8f, enamel.ColorAt(.78f).Fade(.6f), petals, Math.Max(.7f, radius / 130));
    }

    /// <summary>
    /// Takes steps + 1 points so that shares 0 and 1 are both included. Steps must be at least 1,
    /// as it is the divisor, and the caller owns the path.
    /// </summary>
    private static SKPath Trace(int steps, Func<float, SKPoint> at, bool isClosed = false)
    {
        using var builder = new SKPathBuilder();
        builder.AddPoly([.. Enumerable.Range(0, steps + 1).Select(step => at((float)step / steps))], isClosed);
        return builder.Detach();
    }
}
