/*
 * Decorates a path with leaves, needles, lamps or flags, and draws single blossoms and lanterns.
 * The methods for lines step along the path at even distances and use the place, and where it
 * matters the angle and the index, of each step. Random numbers come from seeded generators, so
 * the same input gives the same picture again; adding or reordering a draw from them changes what
 * follows. Later pieces cover earlier ones.
 */
namespace Rovav.Content.Kit;

/// <summary>What grows or hangs along a line.</summary>
public static class Garland
{
    /// <summary>One unit long, from its stalk at (0, 0) to the right; see <see cref="Shapes.Place"/>.</summary>
    public const string Leaf = "M0 0C.25 -.32 .7 -.28 1 0C.7 .28 .25 .32 0 0Z";

    /// <summary>Leaves on both sides of the line: a vine, a wreath or weed.</summary>
    public static void DrawLeaves(SKCanvas canvas, SKPath line, float size, Material green)
    {
        // Seeding by the line's left edge gives lines at different places different leaves, yet
        // keeps each one the same from run to run.
        var random = new Random((int)line.TightBounds.Left);
        using var rib = Paints.Stroke(green.ColorAt(.16f).Fade(.7f), 1.2f);
        // Leaves are .7 to 1.1 sizes long but only .3 apart, so they overlap into a dense row.
        foreach (var (index, (place, angle)) in Shapes.Along(line, size * .3f).Index())
        {
            // Even indexes give -1 and odd ones 1, which switches sides. The leaf leans 25 to 70
            // degrees off the line: at angle 0, index 0 and a random .5 it points to -47.5.
            float way = angle + (index % 2 * 2 - 1) * (25 + 45 * random.NextSingle());
            float length = size * (.7f + .4f * random.NextSingle());
            using var leaf = Shapes.Place(Leaf, place, length, way);
            Piece.Draw(canvas, leaf, (green with { Highlight = .3f }).Darker(random.NextSingle() * .24f), size * .1f);
            canvas.DrawLine(place, place.Around(length * .8f, float.DegreesToRadians(way)), rib);
        }
    }

    /// <summary>Needles all around the line: fir, tinsel or straw.</summary>
    public static void DrawNeedles(SKCanvas canvas, SKPath line, float width, Material material)
    {
        var random = new Random(3);
        // A soft dark band under the needles fills the gaps between them and gives depth.
        using var core = Paints.Soften(Paints.Stroke(material.Darkest, width * .7f), 3);
        using var needle = Paints.Stroke(SKColors.White, 1.8f);
        canvas.DrawPath(line, core);
        // Three passes from dark to light. Lighter needles are drawn later and are shorter, .52,
        // .43 and .33 of the width, so the dark ones still show at the outside.
        foreach (float tone in (ReadOnlySpan<float>)[.12f, .24f, .38f])
        {
            foreach (var (place, _) in Shapes.Along(line, .9f))
            {
                var root = place.Around(width * .2f * random.NextSingle(), random.NextSingle() * MathF.Tau);
                // Replaces the paint's white before each line; one paint serves all needles.
                needle.Color = material.ColorAt(tone + .16f * random.NextSingle());
                canvas.DrawLine(root, root.Around(width * (.6f - tone * .7f), random.NextSingle() * MathF.Tau), needle);
            }
        }
    }

    /// <summary>Lit bulbs; the colours take turns.</summary>
    public static void DrawLamps(
        SKCanvas canvas, SKPath line, float radius, float spacing, params IReadOnlyList<Material> colors)
    {
        foreach (var (index, (place, _)) in Shapes.Along(line, spacing).Index())
        {
            // The remainder starts the colours over: with three of them, the fourth lamp gets the
            // first again. The list must not be empty, since a remainder by zero throws.
            var color = colors[index % colors.Count];
            using var socket = Paints.Fill(color.Darkest);
            using var glass = Paints.RadialGradient(place, radius, SKColors.White, color.ColorAt(.85f),
                color.ColorAt(.55f));
            canvas.DrawCircle(place, radius + 1.4f, socket);
            canvas.DrawCircle(place, radius, glass);
            Rays.DrawGlow(canvas, place, radius * 3, color.ColorAt(.6f).Fade(.5f));
        }
    }

    /// <summary>Pointed flags on a cord; the colours take turns.</summary>
    public static void DrawPennants(SKCanvas canvas, SKPath line, float size, params IReadOnlyList<Material> colors)
    {
        foreach (var (index, (place, angle)) in Shapes.Along(line, size).Index())
        {
            // A flag is .9 of the size wide and the steps are one size long, which leaves a small
            // gap between flags.
            using var flag = Shapes.Place("M-.45 0H.45L0 1.05Z", place, size, angle);
            Piece.Draw(canvas, flag, colors[index % colors.Count].WithGrain(Grain.Cloth), 2);
        }
        // The cord comes last to cover the upper edges of the flags.
        Tubes.Draw(canvas, line, 3, Material.Cream);
    }

    /// <summary>A single flower seen from the front.</summary>
    public static void DrawBlossom(SKCanvas canvas, SKPoint center, float radius, Material color, int petals = 5)
    {
        using var heart = Paints.RadialGradient(center, radius * .6f, color.ColorAt(.3f), color.ColorAt(.4f).Fade(0));
        for (int i = 0; i < petals; i++)
        {
            // The petals share the full circle evenly. Adding 7 degrees per unit of x turns
            // blossoms at different places differently without a random generator.
            using var petal = Shapes.Place(
                "M0 0C.3 -.5 1 -.56 1 0C1 .56 .3 .5 0 0Z", center, radius, i * 360f / petals + center.X * 7);
            Piece.Draw(canvas, petal, color with { Highlight = .2f }, Math.Max(1.2f, radius * .1f));
        }
        canvas.DrawCircle(center, radius * .6f, heart);
        Piece.DrawBall(canvas, center, radius * .16f, Material.Gold);
    }

    /// <summary>A lit paper lantern; its tassel hangs below the box.</summary>
    public static void DrawLantern(SKCanvas canvas, SKRect box, Material paper, Material trim)
    {
        // Takes 7 % of the height off at the top and the bottom. The trims are centred on the
        // body's ends and reach 5.5 % beyond them, so they stay within the box.
        var body = SKRect.Inflate(box, 0, -box.Height * .07f);
        using var shape = Shapes.Stretch("M26 0H74C109 14 109 86 74 100H26C-9 86 -9 14 26 0Z", body);
        using var light = Paints.RadialGradient(
            body.Center(), body.Height * .62f, new SKColor(0xff, 0xf0, 0xa8), paper.ColorAt(.6f), paper.ColorAt(.42f),
            paper.ColorAt(.2f));
        using var rib = Paints.Stroke(paper.Darkest.Fade(.3f), 1.2f);
        Rays.DrawGlow(canvas, box.Center(), box.Height * .95f, paper.ColorAt(.6f).Fade(.55f));
        // Drawn before the body, which then hides the upper end of the tassel.
        Drapes.DrawTassel(canvas, new SKPoint(box.MidX, box.Bottom - 3), box.Height * .42f, paper);
        canvas.DrawPath(shape, light);
        Layers.Clipped(canvas, shape, () =>
        {
            foreach (var ring in body.Split(1, 9))
            {
                // The sag grows with the distance from the middle and changes its sign there, so
                // ribs above and below bow in opposite ways and the body looks round.
                using var line = Shapes.Sag(ring.Location, new(ring.Right, ring.Top), (ring.Top - body.MidY) * .14f);
                canvas.DrawPath(line, rib);
            }
        });
        Piece.Sink(canvas, shape, 3, .5f);
        Piece.Draw(canvas, Shapes.Box(box.MidX, body.Top, box.Width * .56f, box.Height * .11f), trim, 3);
        Piece.Draw(canvas, Shapes.Box(box.MidX, body.Bottom, box.Width * .56f, box.Height * .11f), trim, 3);
    }
}
