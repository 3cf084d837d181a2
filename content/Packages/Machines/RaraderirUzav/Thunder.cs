/*
 * Draws lightning in two colours, as arcs along an outline and as stars of bolts, and holds the
 * matter for jackpots. DrawAround sends one rounded border through DrawAlong twice, and DrawAlong
 * roughens it before Neon paints it. A seed fixes each arc, so RaraderirUzavPackage makes arcs
 * crawl by giving the frames of a clip different seeds.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.RaraderirUzav;

/// <summary>The family's electricity.</summary>
internal static class Thunder
{
    public static readonly SKColor Blue = SKColor.Parse("#38b8ff");
    public static readonly SKColor Violet = SKColor.Parse("#9a6cff");

    /// <summary>Sparks fly from a star of bolts.</summary>
    public static readonly JackpotMatter Jackpots = new(
        new Motif((canvas, box) => Neon.DrawLightning(
            canvas, new SKPoint(box.MidX, box.Top + 14), new SKPoint(box.MidX, box.Bottom - 14), Blue, 5, 3.4f)),
        "#60c0ff", JackpotFlow.Flying)
    {
        Glows = true,
        Flare = new Motif((canvas, box) =>
        {
            for (int bolt = 0; bolt < 12; bolt++)
            {
                // The half step puts the bolts at 15, 45, 75 degrees and so on; each starts a
                // fifth of the way out, which leaves the middle free.
                float angle = (bolt + .5f) * MathF.Tau / 12;
                var way = new SKPoint(MathF.Cos(angle) * box.Width * .45f, MathF.Sin(angle) * box.Height * .44f);
                Neon.DrawLightning(canvas, new SKPoint(box.MidX + way.X * .2f, box.MidY + way.Y * .2f),
                    new SKPoint(box.MidX + way.X, box.MidY + way.Y), bolt % 2 == 0 ? Blue : Violet, bolt + 3, 3);
            }
        }),
    };

    /// <summary>An arc that crawls around a box; another seed gives another one.</summary>
    public static void DrawAround(SKCanvas canvas, SKRect box, int seed, float width = 3.4f)
    {
        using var border = Shapes.RoundRectangle(box, 14);
        // Violet goes first, so that blue lies over it; the 50 added to the seed gives it other
        // turns.
        DrawAlong(canvas, border, Violet, seed + 50, width * .55f, 7);
        DrawAlong(canvas, border, Blue, seed, width, 4);
    }

    /// <param name="jitter">How far the arc strays from the line.</param>
    public static void DrawAlong(SKCanvas canvas, SKPath line, SKColor color, int seed, float width, float jitter)
    {
        var random = new Random(seed);
        using var measure = new SKPathMeasure(line);
        using var builder = new SKPathBuilder();
        builder.MoveTo(measure.GetPosition(0));
        // Steps are 7 to 21 long, and a jitter of 4 lets a point stray by up to 5.6. The order of
        // the random reads is part of the picture: changing it changes the arcs of all seeds.
        for (float way = 12; way < measure.Length; way += 7 + 14 * random.NextSingle())
        {
            builder.LineTo(measure.GetPosition(way)
                .Around(jitter * random.NextSingle() * 1.4f, random.NextSingle() * MathF.Tau));
        }
        builder.LineTo(measure.GetPosition(measure.Length));
        using var arc = builder.Detach();
        Neon.Draw(canvas, arc, color, width);
    }

    /// <summary>Bolts that leave a place in all directions.</summary>
    public static void DrawStar(
        SKCanvas canvas, SKPoint center, float inner, float outer, int bolts, SKColor color, float width)
    {
        for (int bolt = 0; bolt < bolts; bolt++)
        {
            // Six bolts start at 18, 78, 138 degrees and so on; the outer ends turn .15 radians
            // further, which slants them all one way.
            float angle = (bolt + .3f) * MathF.Tau / bolts;
            Neon.DrawLightning(canvas, center.Around(inner, angle), center.Around(outer, angle + .15f), color,
                bolt + 3, width);
        }
    }
}
