/*
 * Draws the sweets and holds the materials and styles that go with them. The drawings build a
 * path, fill or bevel it, and add details clipped to it; round sweets finish with Glaze, which
 * must come last to lie over the stripes. Where chance is used, the generator gets a seed from the
 * arguments, so a drawing comes out the same whenever it is repeated with the same input.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.RararIduv;

/// <summary>The sweets that everything in the wood is made of.</summary>
internal static class Sweets
{
    /// <summary>The radius of a cushion's corners, as a share of its height.</summary>
    private const float CushionCorner = .39f;

    public static readonly Material Strawberry = Material.Of("#ff7ab8") with { Reflection = 0, Highlight = .6f };
    public static readonly Material Mint = Material.Of("#4fe0c0") with { Reflection = 0, Highlight = .6f };
    /// <summary>
    /// Jelly reads this for its rim, and static fields are set in the order of the text, so it has
    /// to stay above Jelly.
    /// </summary>
    public static readonly Material Sugar =
        Material.Enamel("#8a5070", "#c898b4", "#eed4e2", "#fff4f8", "#ffffff", "#ffffff");
    public static readonly Material Chocolate = Material.Of("#7a3c1c") with { Reflection = 0, Highlight = .3f };
    public static readonly Material Biscuit = Material.Of("#eab060") with { Reflection = 0, Highlight = .15f };
    public static readonly Material Plum = Material.Of("#a02c90");

    /// <summary>For letters 100 units high.</summary>
    public static readonly SolidStyle Jelly =
        new(Material.Rose) { Rim = Sugar, RimWidth = 5, Bevel = 9, Gloss = .25f, OutlineWidth = 3, Depth = 5 };

    /// <summary>
    /// DrawSprinkles picks the entries 1 to 5, so at least six colours are needed here.
    /// </summary>
    public static readonly string[] Rainbow = ["#ff3c78", "#ffa020", "#ffe040", "#40d878", "#38b0ff", "#a860f0"];
    /// <summary>
    /// Two colours go evenly into the twelve stripes of DrawSwirl, so they alternate all the way
    /// round.
    /// </summary>
    public static readonly string[] Peppermint = ["#ff2850", "#fff6f6"];

    /// <summary>A soft, round body for a character's limb.</summary>
    public static SolidStyle Soft(string color, float bevel, float outline = 2.5f) =>
        new(Material.Of(color) with { Highlight = .2f, Reflection = 0, FaceTone = .54f })
        {
            Bevel = bevel,
            OutlineWidth = outline,
            OutlineColor = SKColor.Parse("#48180c"),
        };

    /// <summary>The typeface is too thin to look like jelly, so its letters swell first.</summary>
    public static void DrawJellyLetters(SKCanvas canvas, SKPath letters)
    {
        // Jelly is meant for a height of 100, so the measured height gives the factor for both the
        // swelling and the style. Letters 50 high get .5 and swell by 2 instead of 4.
        float scale = letters.TightBounds.Height / 100;
        using var swollen = Shapes.Grow(letters, 4 * scale);
        Solid.Draw(canvas, swollen, Jelly.Scale(scale));
    }

    /// <summary>A disc of twisted stripes.</summary>
    public static void DrawSwirl(SKCanvas canvas, SKPoint center, float radius, params string[] colors)
    {
        // The colours repeat around the disc, and 2, 3, 4 or 6 of them divide twelve evenly.
        // Another number breaks the pattern where the last stripe meets the first. At least one
        // colour is needed, as the index is taken modulo their number.
        const int stripes = 12;
        const int steps = 18;
        using var disc = Shapes.Circle(center, radius);
        // The shadow grows with the disc up to 4, which it reaches at a radius of 40. It is drawn
        // before the clip, which would cut it off.
        Shadow.Draw(canvas, disc, Math.Min(4, radius / 10));
        Layers.Clipped(canvas, disc, () =>
        {
            for (int stripe = 0; stripe < stripes; stripe++)
            {
                // One edge runs outwards and the next one back, which closes the stripe. At 1.1
                // stripes wide it reaches under its neighbour, so no hairline shows between them.
                using var shape = Shapes.Polygon([.. Edge(stripe), .. Edge(stripe + 1.1f).Reverse()]);
                using var paint = Paints.Fill(SKColor.Parse(colors[stripe % colors.Length]));
                canvas.DrawPath(shape, paint);
            }
        });
        Glaze(canvas, center, radius);

        // An edge twists by 2.6 radians on its way out. It ends at 1.05 of the radius because a
        // stripe's outer side is a straight chord: over 33 degrees its middle is at 1.05 * cos
        // 16.5, about 1.007, just outside the disc. Fewer stripes would need a longer reach.
        IEnumerable<SKPoint> Edge(float stripe) => Enumerable.Range(0, steps + 1).Select(step =>
            center.Around(radius * 1.05f * step / steps, MathF.Tau * stripe / stripes + 2.6f * step / steps));
    }

    /// <param name="stick">Its length from the middle of the disc.</param>
    public static void DrawLollipop(SKCanvas canvas, SKPoint center, float radius, float stick, params string[] colors)
    {
        float width = radius * .17f;
        // The stick starts at the disc's middle and is drawn first, so the disc hides its upper
        // end. It shows below the disc only if it is longer than the radius.
        Piece.Draw(canvas, SKRect.Create(center.X - width / 2, center.Y, width, stick), Sugar, width / 2, width / 2);
        DrawSwirl(canvas, center, radius, colors);
    }

    /// <summary>A bonbon in its twisted wrapper, which is half as wide again as the ball.</summary>
    public static void DrawBonbon(SKCanvas canvas, SKPoint center, float radius, Material ball, Material wrapper)
    {
        foreach (int angle in (int[])[0, 180])
        {
            // The outline is in units of the radius. It starts at .8, inside the ball, which is
            // drawn later and covers the joint. The second wing is the same one turned by 180
            // degrees.
            using var wing = Shapes.Place(
                "M.8 -.14L1.34 -.66Q1.5 -.5 1.38 -.3Q1.56 -.16 1.42 0Q1.56 .16 1.38 .3Q1.5 .5 1.34 .66L.8 .14Z", center,
                radius, angle);
            Piece.Draw(canvas, wing, wrapper, radius * .14f);
        }
        using var disc = Shapes.Circle(center, radius);
        Solid.Draw(canvas, disc, new SolidStyle(ball) { Bevel = radius * .5f, OutlineWidth = radius * .04f });
        using var stripe = Paints.Stroke(SKColors.White.Fade(.3f), radius * .16f);
        Layers.Clipped(canvas, disc, () =>
        {
            // Gives six slanted lines, at -1.3, -.78, -.26, .26, .78 and 1.3. The limit of 1.4
            // keeps the last one even if the sum is rounded slightly upwards. The clip trims their
            // ends to the ball.
            for (float x = -1.3f; x < 1.4f; x += .52f)
            {
                canvas.DrawLine(
                    center.X + (x + .5f) * radius, center.Y - radius, center.X + (x - .5f) * radius, center.Y + radius,
                    stripe);
            }
        });
        Glaze(canvas, center, radius);
    }

    public static void DrawGumdrop(SKCanvas canvas, SKRect box, string color)
    {
        using var drop = Shapes.Stretch("M0 88C4 30 22 0 50 0C78 0 96 30 100 88C100 104 0 104 0 88Z", box);
        Piece.Draw(canvas, drop, Material.Of(color), box.Width * .3f);
        using var grain = Paints.Fill(SKColors.White.Fade(.75f));
        // A fixed seed keeps the grain still from one drawing to the next. Drops whose left edges
        // fall on the same whole number share a pattern.
        var random = new Random((int)box.Left);
        Layers.Clipped(canvas, drop, () =>
        {
            // The grains are strewn over the whole box, and the clip drops those beside the sweet,
            // so fewer than 22 may show.
            for (int count = 0; count < 22; count++)
            {
                canvas.DrawCircle(
                    box.Left + box.Width * random.NextSingle(), box.Top + box.Height * random.NextSingle(),
                    box.Width * .022f, grain);
            }
        });
    }

    /// <summary>Icing that fills a box and runs down from it in drops.</summary>
    /// <param name="drip">The length of the longest drop.</param>
    public static void DrawIcing(SKCanvas canvas, SKRect box, float drip, Material icing)
    {
        var random = new Random((int)box.Width);
        // Longer drops are also wider, so fewer fit, but there are at least two. A width of 740
        // with a drip of 130 gives 740 / 207, so three drops.
        int drops = Math.Max(2, (int)(box.Width / (drip * 1.5f + 12)));
        float step = box.Width / drops;
        float round = Math.Min(box.Height * .6f, 30);
        using var builder = new SKPathBuilder();
        builder.MoveTo(box.Left, box.Bottom);
        for (int drop = 0; drop < drops; drop++)
        {
            float x = box.Left + drop * step;
            // A drop hangs down by 35 to 100 percent of the drip, so the shape stays within drip
            // below the box.
            float y = box.Bottom + drip * (.35f + .65f * random.NextSingle());
            // The handles cross over: the curve first goes inwards and then swings back out, which
            // gives a thin neck and a full tip. At both ends it runs level, so the halves join
            // smoothly at the tip and neighbouring drops join smoothly at the top.
            builder.CubicTo(x + step * .34f, box.Bottom, x + step * .08f, y, x + step * .5f, y);
            builder.CubicTo(x + step * .92f, y, x + step * .66f, box.Bottom, x + step, box.Bottom);
        }
        // The last drop has ended at the lower right corner. From here the outline goes up, over
        // the two rounded top corners and back to the start.
        builder.LineTo(box.Right, box.Top + round);
        builder.QuadTo(box.Right, box.Top, box.Right - round, box.Top);
        builder.LineTo(box.Left + round, box.Top);
        builder.QuadTo(box.Left, box.Top, box.Left, box.Top + round);
        builder.Close();
        using var shape = builder.Detach();
        Piece.Draw(canvas, shape, icing, Math.Clamp(drip * .4f, 3, 20));
    }

    public static void DrawSprinkles(SKCanvas canvas, SKRect area, int count, float length)
    {
        // Calls with the same count get the same arrangement, stretched to their area.
        var random = new Random(count);
        for (int index = 0; index < count; index++)
        {
            // The area is cut into as many upright strips as there are sprinkles, and one falls in
            // each, so they cannot crowd together at one side. Only the middle is kept inside: an
            // end can stick out by half the length.
            var place = new SKPoint(
                area.Left + area.Width * (index + random.NextSingle()) / count,
                area.Top + area.Height * random.NextSingle());
            // Index 0, 4 and 8 are white. The others step through the rainbow without its first
            // colour: index 1 takes entry 2, and index 5 takes entry 1.
            using var paint =
                Paints.Stroke(index % 4 == 0 ? SKColors.White : SKColor.Parse(Rainbow[1 + index % 5]), length * .42f);
            paint.StrokeCap = SKStrokeCap.Round;
            float angle = random.NextSingle() * MathF.Tau;
            canvas.DrawLine(place.Around(-length / 2, angle), place.Around(length / 2, angle), paint);
        }
    }

    /// <summary>A bar with its pieces.</summary>
    public static void DrawChocolate(SKCanvas canvas, SKRect box, int columns, int rows)
    {
        // The darker bar lies underneath and shows as grooves, since the pieces are shrunk by 6
        // percent of their height.
        Piece.Draw(canvas, box, Chocolate.Darker(.18f), 3, 5);
        foreach (var piece in box.Shrink(2).Split(columns, rows))
        {
            Piece.Draw(canvas, piece.Shrink(piece.Height * .06f), Chocolate, piece.Height * .16f, 3);
        }
    }

    /// <summary>A soft sweet of one colour, in the shape that a bubble takes in a cell.</summary>
    public static void DrawCushion(SKCanvas canvas, SKRect box, Material color)
    {
        // The radius is .6 of the width, more than the distance to the sides, so the last tone is
        // not fully reached there.
        using var jelly = Paints.RadialGradient(
            box.Center(), box.Width * .6f, color.ColorAt(.62f), color.ColorAt(.46f), color.ColorAt(.26f));
        using var edge = Paints.Stroke(color.ColorAt(.08f), 2);
        using var outline = Shapes.RoundRectangle(box, box.Height * CushionCorner);
        canvas.DrawPath(outline, jelly);
        canvas.DrawPath(outline, edge);
    }

    /// <summary>
    /// A bubble that is squeezed into a cell. It lies along the cell's edge and leaves the symbol clear.
    /// </summary>
    public static void DrawCellBubble(SKCanvas canvas, SKRect box)
    {
        // The same corner as in DrawCushion, so the film follows the edge of the cushion beneath
        // it.
        float radius = box.Height * CushionCorner;
        using var outline = Shapes.RoundRectangle(box, radius);
        using var film = Paints.Soften(Paints.Stroke(SKColor.Parse("#c0a8e8ff"), 7), 3);
        // The stroke runs along the outline, and the clip removes its outer half, so the softened
        // film fades inwards only.
        Layers.Clipped(canvas, outline, () => canvas.DrawPath(outline, film));
        using var rim = Paints.Stroke(SKColor.Parse("#f0e0f8ff"), 1.8f);
        canvas.DrawPath(outline, rim);
        using var glint = Paints.Stroke(SKColors.White.Fade(.9f), 3.5f);
        glint.StrokeCap = SKStrokeCap.Round;
        // The arc shares its centre with the upper left corner and runs 6 inside it, from 196 to
        // 248 degrees clockwise from the right. The radius must therefore be above 6.
        canvas.DrawArc(Shapes.Square(new SKPoint(box.Left + radius, box.Top + radius), radius - 6), 196, 52,
            false, glint);
    }

    /// <summary>A soap bubble, through which all stays legible.</summary>
    public static void DrawBubble(SKCanvas canvas, SKRect box)
    {
        int depth = canvas.Save();
        canvas.Translate(box.MidX, box.MidY);
        // From here a square of 100 units around the origin fills the box, so the strokes scale as
        // well, and a box that is not square gives an oval. The saved state is restored at the
        // end.
        canvas.Scale(box.Width / 100, box.Height / 100);
        var clear = SKColor.Parse("#0ca0e8ff");
        // Four equal stops hold the middle at an opacity of 0c, about 5 percent. The film thickens
        // towards the rim.
        using var film = Paints.RadialGradient(
            default, 50, clear, clear, clear, clear, SKColor.Parse("#28a0e0ff"), SKColor.Parse("#90d0f4ff"));
        using var rim = Paints.Stroke(SKColors.White, 1.8f);
        // The first and last colours are equal, so the ring closes without a seam.
        using var colors = SKShader.CreateSweepGradient(
            default, [.. ((string[])["#80f0ff", "#ff90e0", "#fff0a0", "#ffffff", "#a0ffd0", "#80f0ff"])
                .Select(SKColor.Parse)]);
        rim.Shader = colors;
        using var glint = Paints.Stroke(SKColors.White.Fade(.9f), 4.5f);
        glint.StrokeCap = SKStrokeCap.Round;
        canvas.DrawCircle(0, 0, 50, film);
        // A radius of 49 with half of the 1.8 stroke reaches 49.9, so the rim stays inside the
        // box.
        canvas.DrawCircle(0, 0, 49, rim);
        canvas.DrawArc(Shapes.Square(default, 41), 205, 34, false, glint);
        // Two degrees with round caps make a dot beside the long glint.
        canvas.DrawArc(Shapes.Square(default, 41), 251, 2, false, glint);
        // The paint is reused for a faint reflection at the lower right, so the colour may change
        // only after the bright glints are drawn.
        glint.Color = SKColors.White.Fade(.35f);
        canvas.DrawArc(Shapes.Square(default, 42), 25, 36, false, glint);
        canvas.RestoreToCount(depth);
    }

    /// <summary>Makes a flat disc look round and sticky.</summary>
    private static void Glaze(SKCanvas canvas, SKPoint center, float radius)
    {
        var shade = SKColor.Parse("#50082c");
        // Three clear stops leave the middle untouched, and the shade gathers at the rim.
        using var round = Paints.RadialGradient(
            center, radius, shade.Fade(0), shade.Fade(0), shade.Fade(0), shade.Fade(.06f), shade.Fade(.4f));
        // The edge stays between 1 and 3 wide: a radius of 15 would give .6 and gets 1, and 160
        // would give 6.4 and gets 3.
        using var edge = Paints.Stroke(shade.Fade(.85f), Math.Clamp(radius * .04f, 1, 3));
        using var gloss = Paints.Stroke(SKColors.White.Fade(.7f), radius * .11f);
        gloss.StrokeCap = SKStrokeCap.Round;
        canvas.DrawCircle(center, radius, round);
        canvas.DrawCircle(center, radius, edge);
        canvas.DrawArc(Shapes.Square(center, radius * .78f), 205, 50, false, gloss);
    }
}
