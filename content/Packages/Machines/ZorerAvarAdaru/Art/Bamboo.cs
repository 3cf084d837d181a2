/*
 * Draws bamboo stalks, leafy twigs and rope lashings, and holds the materials for them. DrawStalk
 * builds a pole joint by joint from the bottom up and calls DrawSprig at some of the joints;
 * DrawLashing stands alone. Chance comes from generators seeded by the caller, so the same
 * arguments give the same picture each time.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.ZorerAvarAdaru;

/// <summary>Stalks, their leaves, and the ropes that tie them together.</summary>
internal static class Bamboo
{
    /// <summary>Dried in the sun.</summary>
    public static readonly Material Cane =
        Material.Enamel("#3a2204", "#7e5210", "#b98624", "#e2b646", "#f6da82",
            "#fff6cc") with { Highlight = .45f, Reflection = 0 };

    public static readonly Material Green =
        Material.Enamel("#0a2c08", "#245c12", "#4c9220", "#80c23a", "#b6e266",
            "#ecfcb4") with { Highlight = .45f, Reflection = 0 };

    public static readonly Material Rope =
        Material.Enamel("#2e0404", "#6e100c", "#a82418", "#d8402a", "#f4805c",
            "#ffd0b4") with { Highlight = .3f, Reflection = 0 };

    /// <summary>An upright one with a few twigs.</summary>
    /// <param name="seed">Decides where its joints and twigs are.</param>
    public static void DrawStalk(
        SKCanvas canvas, float x, float width, float top, float bottom, Material cane, int seed, float leaves)
    {
        var random = new Random(seed);
        // The start lies up to one joint below the bottom, so the pole always covers it. With a
        // width of 20 a joint is 84 long; for a bottom of 600 and a random .5 the first part runs
        // from 561 to 642. Both ends may stick out past the given range.
        float joint = width * 4.2f, y = bottom + joint * random.NextSingle();
        for (; y > top; y -= joint)
        {
            // The gap of 3 above each part is covered by the next joint's ring, which is 7 high
            // and centred on the seam.
            var part = new SKRect(x - width / 2, y - joint + 3, x + width / 2, y);
            Posts.Draw(canvas, part, cane.Darker(random.NextSingle() * .1f));
            Piece.Draw(canvas, Shapes.Box(x, y, width + 7, 7), cane.Darker(-.1f), 3, 3);
            // Two joints in three get a twig. Without leaves no random numbers are spent here, so
            // the same seed keeps its joints but shades them differently.
            if (leaves > 0 && random.Next(3) > 0)
            {
                // This gives -1 or 1, and the angles -30 and 210 both point upwards, to the right
                // and to the left.
                float side = random.Next(2) * 2 - 1;
                DrawSprig(canvas, new SKPoint(x + side * width / 2, y), leaves * (.8f + .4f * random.NextSingle()),
                    side > 0 ? -30 : 210, cane, seed);
            }
        }
    }

    /// <summary>A twig with slender leaves that hang in all directions from its end.</summary>
    /// <param name="angle">Of the twig, clockwise from the right.</param>
    public static void DrawSprig(SKCanvas canvas, SKPoint root, float length, float angle, Material green, int seed = 0)
    {
        // Adding the root's x gives twigs on the two sides of a stalk different leaves from one
        // seed; twigs at the same x repeat their pattern.
        var random = new Random(seed + (int)root.X);
        var tip = root.Around(length * .5f, float.DegreesToRadians(angle));
        using var twig = Shapes.Sag(root, tip, length * .06f);
        Tubes.Draw(canvas, twig, Math.Max(2, length * .05f), green);
        for (int leaf = 0; leaf < 6; leaf++)
        {
            // The leaves fan out in steps of 26 degrees: a twig at -30 has them near 25, -1, -27,
            // -53, -79 and -105, each off by up to 10.
            float way = angle + 55 - leaf * 26 + random.Next(-10, 10);
            // The leaves start at the tip, or .2 or .4 of the way back to the root, in turn.
            var start = SKPoint.Empty
                + new SKSize(float.Lerp(tip.X, root.X, leaf % 3 * .2f), float.Lerp(tip.Y, root.Y, leaf % 3 * .2f));
            using var shape = Shapes.Place("M0 0C.2 -.13 .6 -.15 1 .04C.6 .12 .2 .13 0 0Z", start,
                length * (.62f + .3f * random.NextSingle()), way);
            Piece.Draw(canvas, shape, green.Darker(random.NextSingle() * .22f - .04f), length * .05f);
        }
    }

    /// <summary>Ropes wound crosswise around a joint of two poles.</summary>
    public static void DrawLashing(SKCanvas canvas, SKPoint center, float size, Material rope)
    {
        float reach = size * .52f;
        foreach (float angle in (float[])[45, -45])
        {
            Layers.Turned(canvas, center, angle, () =>
            {
                for (int strand = -1; strand <= 1; strand++)
                {
                    // Strands are as thick as they are far apart, so three of them touch and form
                    // a band .6 of the size wide. The second band crosses over the first.
                    float y = center.Y + strand * size * .2f;
                    using var line = Shapes.Sag(new SKPoint(center.X - reach, y), new SKPoint(center.X + reach, y), 0);
                    Tubes.DrawRope(canvas, line, size * .2f, rope);
                }
            });
        }
    }
}
