/*
 * Makes a line glow by stroking it three times, from a wide blurred halo to a narrow, almost white
 * core. Letters and lightning both end in that same drawing method: the first passes it letter
 * outlines, the second a bolt and its branches, which it builds by splitting a straight line again
 * and again.
 */
namespace Rovav.Content.Kit;

/// <summary>
/// Lines that shine by themselves. They need a dark ground and about five widths of room for their glow.
/// </summary>
public static class Neon
{
    public static void Draw(SKCanvas canvas, SKPath line, SKColor color, float width = 5)
    {
        using var halo = Paints.Soften(Paints.Stroke(color.Fade(.7f), width * 3), width * 2.4f);
        using var glow = Paints.Soften(Paints.Stroke(color, width * 1.6f), width * .5f);
        using var core = Paints.Stroke(Colors.Mix(color, SKColors.White, .82f), width * .6f);
        // Adds light to what is beneath, so the halo brightens a dark ground but hardly shows on a
        // pale one.
        halo.BlendMode = SKBlendMode.Plus;
        canvas.DrawPath(line, halo);
        canvas.DrawPath(line, glow);
        canvas.DrawPath(line, core);
    }

    /// <summary>Letters bent from tubes.</summary>
    public static Lettering Letters(SKTypeface typeface, SKColor color) => new(typeface, new SolidStyle(Material.Pearl))
    {
        Spacing = .1f,
        Finish = (canvas, shape) => Draw(canvas, shape, color, Math.Clamp(shape.TightBounds.Height * .04f, 1.6f, 5)),
    };

    /// <summary>A jagged bolt with a few branches; another seed gives another one.</summary>
    public static void DrawLightning(
        SKCanvas canvas, SKPoint from, SKPoint to, SKColor color, int seed, float width = 5)
    {
        var random = new Random(seed);
        using var builder = new SKPathBuilder();
        builder.MoveTo(from);
        var forks = new List<SKPoint>();
        Jag(from, to, 5);
        float reach = SKPoint.Distance(from, to) * .25f, way = MathF.Atan2(to.Y - from.Y, to.X - from.X);
        // Detaching empties the builder, so the branches can be collected in it as a separate path
        // with thinner strokes.
        using var bolt = builder.Detach();
        // Depth 5 gives 32 points, of which indexes 5, 12, 19 and 26 get a branch. The copy is
        // needed because Jag adds to the list during the loop.
        foreach (var fork in forks.Where((_, index) => index % 7 == 5).ToArray())
        {
            builder.MoveTo(fork);
            // The branch leaves .7 radians to one side or the other of the bolt's overall
            // direction.
            Jag(fork, fork.Around(reach, way + (random.Next(2) - .5f) * 1.4f), 3);
        }
        using var branches = builder.Detach();
        Draw(canvas, branches, color, width * .45f);
        Draw(canvas, bolt, color, width);

        void Jag(SKPoint start, SKPoint end, int depth)
        {
            if (depth == 0)
            {
                builder.LineTo(end);
                forks.Add(end);
                return;
            }
            // Moves the middle sideways by up to .225 of the segment's length: at most 90 for one
            // of 400. Shorter segments move less, so the bolt keeps its course.
            float aside = (random.NextSingle() - .5f) * .45f;
            var middle = new SKPoint(
                (start.X + end.X) / 2 + (end.Y - start.Y) * aside, (start.Y + end.Y) / 2 - (end.X - start.X) * aside);
            Jag(start, middle, depth - 1);
            Jag(middle, end, depth - 1);
        }
    }
}
