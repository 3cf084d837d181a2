/*
 * Draws gold pieces and ornaments as vector shapes on the canvas passed in. Coin and Ingot fit
 * DrawCoin and DrawIngot into whatever box a Motif receives, and DrawHeap renders each of the two
 * once to a picture that it then stamps row after row. DrawCloud and DrawWaves stand apart from
 * these. No state is kept between calls, so a drawing depends only on its arguments.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.Bowl;

/// <summary>
/// Coins with a square hole, boat-shaped ingots, heaps of both, and the scrolled clouds that they rest on.
/// </summary>
internal static class Riches
{
    /// <summary>
    /// The shorter side sets the radius, so the coin stays round in an oblong box.
    /// </summary>
    public static Motif Coin =>
        new((canvas, box) => DrawCoin(canvas, box.Center(), Math.Min(box.Width, box.Height) / 2, Material.Gold));

    /// <summary>
    /// An ingot is about .63 as high as wide, so limiting the width to 1.5 times the box's height
    /// keeps it inside a flat box.
    /// </summary>
    public static Motif Ingot =>
        new((canvas, box) => DrawIngot(canvas, box.Center(), Math.Min(box.Width, box.Height * 1.5f)));

    /// <summary>Three ingots, one on two.</summary>
    public static Motif Ingots => Ingot.Zoomed(.66f, -.17f).With(Ingot, .26f, .7f, .58f).With(Ingot, .74f, .7f, .58f);

    public static void DrawCoin(SKCanvas canvas, SKPoint center, float radius, Material metal)
    {
        using var disc = Shapes.Circle(center, radius * .88f);
        using var hole = Shapes.Rectangle(Shapes.Square(center, radius * .27f));
        using var face = Shapes.Subtract(disc, hole);
        Solid.Draw(canvas, face, new SolidStyle(metal.Darker(.07f))
        {
            Rim = metal.Darker(-.08f),
            RimWidth = radius * .11f,
            Bevel = radius * .04f,
            OutlineWidth = Math.Max(1, radius * .03f),
            Depth = radius * .05f,
        });
        for (int quarter = 0; quarter < 4; quarter++)
        {
            // Each petal reaches from .41 to .83 of the radius (.62 ± .21), which keeps it between
            // the hole and the disc's edge at .88.
            using var petal = Shapes.Place(
                "M-1 0Q-.2 -.2 0 -1Q.2 -.2 1 0Q.2 .2 0 1Q-.2 .2 -1 0Z",
                center.Around(radius * .62f, quarter * MathF.PI / 2), radius * .21f);
            Solid.Draw(canvas, petal, new SolidStyle(metal.Darker(-.18f))
            {
                Bevel = radius * .05f,
                OutlineWidth = radius * .02f,
                OutlineColor = metal.ColorAt(.15f),
            });
        }
    }

    /// <summary>
    /// The outlines are 100 units wide around the center, and Cast scales them to the width. They
    /// go from back to front: the hollow, the dome, then the hull.
    /// </summary>
    public static void DrawIngot(SKCanvas canvas, SKPoint center, float width)
    {
        var style = new SolidStyle(Material.Gold) { Bevel = width * .13f, OutlineWidth = Math.Max(1, width * .016f) };
        Cast("M-50 -20Q0 -28 50 -20Q30 12 0 12Q-30 12 -50 -20Z",
            style with { Face = Material.Gold.Darker(.2f), Bevel = width * .02f });
        Cast("M-23 -6C-23 -41 23 -41 23 -6Q0 16 -23 -6Z",
            style with { Face = Material.Gold.Darker(-.08f), Bevel = width * .2f });
        // Has to come last, because it covers the lower edge of the dome.
        Cast("M-50 -20Q-26 0 0 0Q26 0 50 -20C48 4 38 31 20 31H-20C-38 31 -48 4 -50 -20Z", style);

        void Cast(string outline, SolidStyle look)
        {
            using var shape = Shapes.Place(outline, center, width / 100);
            Solid.Draw(canvas, shape, look);
        }
    }

    /// <summary>A mound that fills the box's width at its foot, from the far top to the near bottom.</summary>
    /// <param name="size">The width of a coin.</param>
    /// <param name="slope">The share of the height over which it widens.</param>
    public static void DrawHeap(SKCanvas canvas, SKRect box, float size, int seed, float slope = 1)
    {
        // The seed makes a heap repeatable. Adding, removing or reordering calls to random changes
        // the look of every heap.
        var random = new Random(seed);
        using var coin = Picture.Draw(size, size, layer => Coin.Draw(layer, SKRect.Create(size, size).Shrink(2)), 2);
        using var ingot = Picture.Draw(size * 1.6f, size * 1.2f,
            layer => Ingot.Draw(layer, SKRect.Create(size * 1.6f, size * 1.2f).Shrink(3)), 2);
        using var shade = Paints.Fill(Material.Gold.ColorAt(.2f));
        // Rows run from the far top down, so nearer pieces overlap those behind them.
        for (float y = box.Top + size * .6f; y < box.Bottom - size * .3f; y += size * .3f)
        {
            // Half the row's width, less .8 of a coin on each side, which is half an ingot. With a
            // box of 200 by 100, size 20 and slope 1, it grows from about 6 in the first row to 84
            // in the last; a slope of .5 reaches 84 halfway down.
            float half = (box.Width - size * 1.6f) / 2 * MathF.Pow(
                Math.Min(1, (y - box.Top - size * .5f) / ((box.Height - size) * slope)), .7f);
            // Dark gold behind the row, so that gaps between the pieces don't show the background.
            canvas.DrawRoundRect(
                new SKRect(box.MidX - half, y, box.MidX + half, Math.Min(box.Bottom, y + size * .5f)), 8, 8, shade);
            // At least one place even in the narrowest row; a half of 84 with size 20 gives 12.
            // Each is shifted right by up to half a step.
            float[] places = [.. Enumerable.Range(0, (int)(half * 2 / (size * .72f)) + 1)
                .Select((index) => box.MidX - half + (index + random.NextSingle() * .5f) * size * .72f)];
            // Shuffled so that neighbours don't all overlap in the same direction.
            random.Shuffle(places);
            foreach (float x in places)
            {
                bool isIngot = random.Next(9) == 0;
                canvas.Save();
                // The shift can carry the last place past the row's end, hence the limit.
                canvas.Translate(Math.Min(x, box.MidX + half), y + (random.NextSingle() - .5f) * size * .2f);
                canvas.RotateDegrees(random.Next(-24, 24));
                // Coins are flattened to between .55 and .85 of their height, as if lying down;
                // ingots keep their shape.
                canvas.Scale(1, isIngot ? 1 : .55f + .3f * random.NextSingle());
                canvas.DrawFitted(isIngot ? ingot : coin,
                    isIngot ? Shapes.Box(0, -size * .2f, size * 1.6f, size * 1.2f) : Shapes.Box(0, 0, size, size));
                canvas.Restore();
            }
        }
    }

    /// <summary>
    /// A lucky cloud: three curls and a tail, which trails to the right unless the width is negative.
    /// </summary>
    public static void DrawCloud(SKCanvas canvas, SKPoint center, float width, Material material)
    {
        const string outline = "M-34 22C-56 22 -56 -10 -33 -8C-36 -36 6 -38 6 -13C22 -22 36 -6 28 7C36 12 46 8 52 "
            + "0C52 20 30 27 12 21C2 32 -22 32 -34 22Z";
        const string curls = "M-33 -8C-20 -6 -18 12 -31 13C-39 13 -41 3 -33 2 M6 -13C6 2 -14 4 -17 -9C-18 -18 -7 -20 "
            + "-6 -12 "
            + "M28 7C22 18 4 16 5 5C6 -3 17 -3 17 4";
        float scale = Math.Abs(width) / 100;
        // A negative width mirrors only x. Height and strokes use the absolute scale, so -200
        // gives -2 across and 2 down.
        var matrix = SKMatrix.CreateScaleTranslation(width / 100, scale, center.X, center.Y);
        using var body = Shapes.FromSvg(outline);
        using var lines = Shapes.FromSvg(curls);
        using var shape = Shapes.Transform(body, matrix);
        using var scroll = Shapes.Transform(lines, matrix);
        using var groove = Paints.Stroke(material.ColorAt(.16f), 3.2f * scale);
        groove.StrokeCap = SKStrokeCap.Round;
        Solid.Draw(canvas, shape,
            new SolidStyle(material)
            {
                Bevel = 7 * scale, OutlineWidth = 2.2f * scale, OutlineColor = material.Darkest,
            });
        canvas.DrawPath(scroll, groove);
    }

    /// <summary>Rows of overlapping arcs, the pattern of calm waves.</summary>
    public static void DrawWaves(SKCanvas canvas, SKRect area, float radius, SKColor color)
    {
        using var pen = Paints.Stroke(color, radius * .06f);
        // Arcs rise one radius above their row's centre, so rows go on until even their tops are
        // below the area. Those at the edges reach beyond it.
        for (int row = 0; area.Top + (row - 1) * radius < area.Bottom; row++)
        {
            // Starts at or before the left edge, a whole number of arcs from the middle: width 500
            // and radius 40 give 4 arcs of 80, 320 to the left. Odd rows move by half an arc, to
            // sit between those above.
            float left = area.MidX - MathF.Ceiling(area.Width / radius / 4) * radius * 2 - row % 2 * radius;
            for (float x = left; x < area.Right + radius; x += radius * 2)
            {
                foreach (float share in (float[])[1, .7f, .4f])
                {
                    canvas.DrawArc(Shapes.Square(new SKPoint(x, area.Top + row * radius), radius * share), 180,
                        180, false, pen);
                }
            }
        }
    }
}
