/*
 * Draws a balance in separate parts, post, rod and pan, so that each can be moved on its own. The
 * rod's jade balls mark where the pans hang, at Arm to either side of its middle, and a pan is
 * drawn downwards from its box's upper edge. DrawPan takes its load as a callback, and DrawCoins
 * and DrawFlowers have the shape it asks for. DrawBadge uses none of these parts but a ready
 * ornament.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.ZirorIvuza;

/// <summary>The parts of the scales, each drawn into its own box so that the game can move them.</summary>
internal static class GoldenScales
{
    /// <summary>From the middle of the rod to the hook of a pan.</summary>
    public const float Arm = 330;

    private static readonly SolidStyle Gold = new(Material.Gold) { Bevel = 10, OutlineWidth = 2.5f };

    /// <summary>
    /// Foot and base keep their size and their distance from the box's bottom, and only the banded
    /// column stretches with its height. The foot comes second to cover the column's lower end.
    /// </summary>
    public static void DrawPost(SKCanvas canvas, SKRect box)
    {
        Posts.DrawBanded(canvas, new SKRect(box.MidX - 19, box.Top + 30, box.MidX + 19, box.Bottom - 50),
            Material.Lacquer, Material.Gold, .2f, .26f, .5f);
        Piece.Draw(canvas, "M36 0H64Q66 70 100 100H0Q34 70 36 0Z", Shapes.Box(box.MidX, box.Bottom - 80, 200, 90),
            Material.Gold, 12);
        Piece.Draw(canvas, Shapes.Box(box.MidX, box.Bottom - 28, 250, 28), Material.Jade, 7, 10);
    }

    public static void DrawRod(SKCanvas canvas, SKRect box)
    {
        // The origin stays moved on return, so a caller that draws more on this canvas must save
        // and restore around the call.
        canvas.Translate(box.MidX, box.MidY);
        foreach (int side in (int[])[-1, 1])
        {
            using var line = Shapes.FromSvg("M0 0C90 -44 170 10 250 4S340 4 352 -14C358 -36 326 -42 324 -22");
            using var arm = Shapes.Transform(line, SKMatrix.CreateScale(side, 1));
            Tubes.Draw(canvas, arm, 19, Material.Gold);
            // The hook follows Arm, but the curve above it has its numbers written in the path.
            // Change both together, or the ball leaves the rod.
            Piece.DrawBall(canvas, new SKPoint(side * Arm, 4), 13, Material.Jade);
        }
        Medallion.Draw(canvas, SKPoint.Empty, 46, Material.Gold, Material.Ruby);
        Garland.DrawBlossom(canvas, SKPoint.Empty, 28, PlumBough.Petal);
    }

    /// <summary>It hangs from the middle of the box's upper edge.</summary>
    public static void DrawPan(SKCanvas canvas, SKRect box, Action<SKCanvas, SKPoint> load)
    {
        var rim = new SKPoint(box.MidX, box.Bottom - 66);
        foreach (float x in (float[])[-116, 116])
        {
            using var chain = Shapes.Sag(new SKPoint(box.MidX, box.Top + 8), rim + new SKPoint(x, 0), 0);
            Tubes.DrawChain(canvas, chain, 10, Material.Gold);
        }
        // Called between the chains and the bowl: the load covers the chains, and the bowl then
        // hides whatever of the load hangs below the rim.
        load(canvas, rim);
        using var bowl = Shapes.Stretch("M0 0H100C92 70 72 100 50 100C28 100 8 70 0 0Z",
            Shapes.Box(rim.X, rim.Y + 25, 244, 50));
        Solid.Draw(canvas, bowl, Gold);
        Piece.Draw(canvas, Shapes.Box(rim.X, rim.Y, 260, 13), Material.Gold, 5, 6);
    }

    public static void DrawCoins(SKCanvas canvas, SKPoint rim)
    {
        // Goes from the top row down, so that lower coins overlap the ones above. The rows hold 2,
        // 3, 4 and 5 coins, 14 in all.
        for (int row = 3; row >= 0; row--)
        {
            for (int place = 0; place < 5 - row; place++)
            {
                // Centres each row on the rim's middle: the lowest runs from -82 to 82, the top
                // one has coins at -20.5 and 20.5. Each odd place sits 4 lower, which makes the
                // pile look less regular.
                var center = rim + new SKPoint((place - (4 - row) / 2f) * 41, -10 - row * 27 + place % 2 * 4);
                using var hole = Shapes.Border(Shapes.Square(center, 10), 2, 4);
                Coin.Draw(canvas, center, 26, Material.Gold, hole);
            }
        }
    }

    public static void DrawFlowers(SKCanvas canvas, SKPoint rim)
    {
        // The large flower comes last, to stand in front. Its box ends 32 below the rim, where the
        // bowl covers it.
        foreach (var (x, size) in (ReadOnlySpan<(float, float)>)[(-66, 96), (66, 96), (0, 160)])
        {
            Motif.Icon("lotus").Draw(canvas, Shapes.Box(rim.X + x, rim.Y - size * .3f, size, size));
        }
    }

    /// <summary>The whole scales, small, for the button that calls them and for the pay table.</summary>
    public static void DrawBadge(SKCanvas canvas, MachineTheme theme, SKRect box)
    {
        // Only the box's width and upper edge set the size. For a width of 100 the radius is 43
        // and the plate ends about 103 below the top, so the box must be taller than it is wide.
        float radius = box.Width * .43f;
        var center = new SKPoint(box.MidX, box.Top + radius + 8);
        Medallion.Draw(canvas, center, radius, Material.Gold, Material.Ruby);
        Ornament.Draw(canvas, "scales", Shapes.Square(center with { Y = center.Y - radius * .08f }, radius * .62f),
            Material.Gold);
        var plate = Shapes.Box(box.MidX, center.Y + radius * .9f, box.Width * .92f, box.Width * .26f);
        theme.Cabinet.DrawButton(canvas, plate, Material.Emerald);
        theme.PlainWords.Draw(canvas, "TAKE COINS?", SKRect.Inflate(plate, -plate.Width * .09f, -plate.Height * .29f));
    }
}
