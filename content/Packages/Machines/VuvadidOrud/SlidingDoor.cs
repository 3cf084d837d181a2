/*
 * Paints the two pictures for the doors that slide shut between games, one with a dragon on
 * lacquer and one with bamboo on leaf gold. DrawDragon and DrawBamboo work alike: ground first,
 * then DrawMist, then the figure, and DrawFrame last, so that wood covers the edges of the
 * painting. Main parts are measured from the right edge, where the doors meet. Specks, leaf rows,
 * bamboo and the height of the clouds count from 0 instead, so the half has to start at the
 * origin. Fixed seeds repeat the same picture at the same size.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.VuvadidOrud;

/// <summary>
/// The left half of the painted doors that close between two games; the right one is its mirror image. They meet at its
/// right edge, and the smallest screen shows the last 640 units before it.
/// </summary>
internal static class SlidingDoor
{
    private const float Rail = 26;
    private const float Stile = 30;

    /// <summary>Black lacquer, sprinkled with gold, and a dragon.</summary>
    public static void DrawDragon(SKCanvas canvas, SKRect half)
    {
        // The four draws per speck are colour, height, x and radius, in that order. One draw more
        // or less in the loop moves all later specks.
        var random = new Random(7);
        using var lacquer = Paints.RadialGradient(new SKPoint(half.Right - 420, half.MidY), 620,
            SKColor.Parse("#44201c"), SKColor.Parse("#240c10"), SKColor.Parse("#0c0406"));
        canvas.DrawRect(half, lacquer);
        for (int speck = 0; speck < 500; speck++)
        {
            using var gold = Paints.Fill(Material.Gold.ColorAt(.4f + .5f * random.NextSingle()).Fade(.7f));
            // Squaring crowds the gold towards the bottom: a draw of 0 gives the full height, .5
            // gives .825 of it, and draws near 1 come close to .3, above which no speck lies.
            float y = half.Height * (1 - MathF.Pow(random.NextSingle(), 2) * .7f);
            canvas.DrawCircle(half.Width * random.NextSingle(), y, .8f + 1.4f * random.NextSingle(), gold);
        }
        DrawMist(canvas, half, Material.Gold.Darker(.3f));
        // The dragon spans 594 to 194 units before the right edge, so it fits whole into the 640
        // that the smallest screen shows.
        GoldenDragon.Draw(canvas, SKRect.Create(half.Right - 594, half.Top + 50, 400, 640));
        DrawFrame(canvas, half, Material.Lacquer, Material.Gold);
    }

    /// <summary>Leaf gold and a grove of bamboo.</summary>
    public static void DrawBamboo(SKCanvas canvas, SKRect half)
    {
        const float leaf = 123;
        var random = new Random(5);
        for (int row = 0; row * leaf < half.Height; row++)
        {
            // Leaves are laid from the right, so whole ones meet at the middle of the screen and a
            // cut one falls at the far left. A half 1000 wide takes nine, at 877 down to -107.
            for (float x = half.Right - leaf; x > half.Left - leaf; x -= leaf)
            {
                using var gold = Paints.Fill(Colors.Mix(
                    SKColor.Parse("#f6d890"), SKColor.Parse("#ecc468"), random.NextSingle()));
                // One extra unit of width and height makes neighbours overlap, so no hairline of
                // the ground shows between them.
                canvas.DrawRect(SKRect.Create(x, row * leaf, leaf + 1, leaf + 1), gold);
            }
        }
        DrawMist(canvas, half, Material.Cream);
        // Thin, darker stems come first and the three thick ones after them, which puts the thick
        // ones in front. The extra 40 of height pushes both cut ends out of the picture.
        foreach (var (x, width, tone) in ((float, float, float)[])
            [(30, 24, .12f), (166, 26, .1f), (320, 24, .14f), (484, 26, .12f), (622, 20, .16f), (98, 42, 0),
                (396, 46, -.04f), (556, 38, .02f)])
        {
            Posts.DrawBamboo(canvas, Shapes.Box(x, half.MidY, width, half.Height + 40), Material.Emerald.Darker(tone));
        }
        foreach (var (x, y, size, angle) in ((float, float, float, float)[])
            [(120, 176, 104, 24), (76, 470, 104, 156), (420, 132, 116, 24), (372, 330, 108, 156), (420, 520, 116, 24),
                (576, 244, 104, 24), (536, 606, 96, 156), (576, 430, 92, 30)])
        {
            DrawLeaves(canvas, new SKPoint(x, y), size, angle);
        }
        DrawFrame(canvas, half, Material.DarkWood, Material.Gold);
    }

    private static void DrawLeaves(SKCanvas canvas, SKPoint joint, float size, float angle)
    {
        var style = new SolidStyle(Material.Emerald.Darker(.04f)) { Bevel = 6, OutlineWidth = 1.6f };
        // The leaf is one unit long in its path, so size is its length. At an angle of 24 the four
        // leaves point to -24, 64, 8 and 38; the outer two come first and lie beneath the inner
        // ones.
        foreach (int turn in (int[])[-48, 40, -16, 14])
        {
            using var leaf = Shapes.Place("M0 0C.2 -.16 .6 -.16 1 .04C.6 .1 .2 .12 0 0Z", joint, size, angle + turn);
            Solid.Draw(canvas, leaf, style);
        }
    }

    /// <summary>Long clouds with round ends, as the painters of such doors laid them over a landscape.</summary>
    private static void DrawMist(SKCanvas canvas, SKRect half, Material material)
    {
        foreach (var (x, y, width) in ((float, float, float)[])
            [(-60, 100, 260), (250, 78, 330), (690, 96, 260), (-40, 610, 280), (330, 640, 400)])
        {
            using var builder = new SKPathBuilder();
            foreach (var (shift, row, share) in ((float, int, float)[])[(.2f, 0, .6f), (0, 1, .84f), (.36f, 2, .64f)])
            {
                // A cloud 260 wide gets bars from 52 to 208, 0 to 218 and 94 to 260. They are 23
                // high but 21 apart, so they overlap by 2 and can merge.
                builder.AddRoundRect(new SKRoundRect(
                    SKRect.Create(half.Left + x + shift * width, y + row * 21, share * width, 23), 11.5f));
            }
            using var bars = builder.Detach();
            // Simplify joins the bars into one outline; otherwise the edges inside the overlaps
            // would be part of the shape.
            using var cloud = bars.Simplify();
            Piece.Draw(canvas, cloud, material with { Highlight = .2f }, 5);
        }
    }

    private static void DrawFrame(SKCanvas canvas, SKRect half, Material wood, Material metal)
    {
        foreach (float top in (float[])[half.Top, half.Bottom - Rail])
        {
            Piece.Draw(canvas, SKRect.Create(half.Left, top, half.Width, Rail), wood, 5, 0);
        }
        foreach (float x in (float[])[half.Right - Stile, half.Right - 640 - Stile / 2])
        {
            Piece.Draw(canvas, SKRect.Create(x, half.Top, Stile, half.Height), wood, 6, 0);
            foreach (float y in (float[])[half.Top + 10, half.MidY - 50, half.Bottom - 110])
            {
                Piece.Draw(canvas, SKRect.Create(x, y, Stile, 100), metal, 5, 3);
            }
        }
    }
}
