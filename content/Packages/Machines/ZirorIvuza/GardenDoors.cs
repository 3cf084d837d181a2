/*
 * Paints one leaf of a double door into a box of 820 by 760, with the moon centred on the edge
 * where the leaves meet. DrawLeaf finds that seam from the side and measures everything else from
 * it, so one set of numbers serves both leaves. It paints from back to front: planks, bands,
 * studs, edge strip, moon, bough and gap. Both leaves draw the entire moon, and the half beyond
 * the seam falls outside the leaf's box.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.ZirorIvuza;

/// <summary>The garden's two doors, as large as the screen. The full moon is painted across them.</summary>
internal static class GardenDoors
{
    public const float Height = 760;

    /// <summary>Of one leaf. Together they cover wide windows too.</summary>
    public const float Width = 820;

    /// <summary>
    /// Radius of the ring's inner edge. The studs keep their distance from it too, so a larger moon
    /// clears more of them away.
    /// </summary>
    private const float Moon = 212;
    private const float Plank = 82;

    private static readonly Material Paint = Material.Lacquer.Darker(.1f);

    /// <param name="side">-1 is the left leaf, 1 the right one.</param>
    public static void DrawLeaf(SKCanvas canvas, int side)
    {
        // The left leaf meets the other at its right edge, x = 820, and the right leaf at x = 0.
        // Adding side * x then moves away from the seam on either leaf.
        var seam = new SKPoint(side < 0 ? Width : 0, Height / 2);
        var leaf = SKRect.Create(Width, Height);
        Walls.DrawPlanks(canvas, leaf, Plank, Paint, areUpright: true);
        foreach (float y in (float[])[70, Height - 70])
        {
            Piece.Draw(canvas, SKRect.Inflate(Shapes.Box(leaf.MidX, y, Width, 64), 20, 0), Paint.Darker(.16f), 7, 2);
            // The strip lies on the band's inner edge: the upper band spans 38 to 102 and its
            // strip 102 to 110, and the lower pair is the mirror image.
            Piece.Draw(canvas, Shapes.Box(leaf.MidX, y + (y < seam.Y ? 36 : -36), Width + 40, 8), Material.Gold, 3, 2);
        }
        DrawStuds(canvas, seam, side);
        Piece.Draw(canvas, Shapes.Box(seam.X + side * 9, seam.Y, 18, Height + 20), Material.Gold, 5, 2);
        // Drawn after the studs and the gold strip, because it has to cover the strip where that
        // crosses the moon.
        DrawMoon(canvas, seam);
        PlumBough.Draw(canvas, new SKPoint(seam.X + side * 690, seam.Y + 40), 420, -side, seed: 5 + side);

        // The gap between the leaves.
        using var gap = Paints.Fill(SKColor.Parse("#b0200008"));
        canvas.DrawRect(Shapes.Box(seam.X, seam.Y, 4, Height), gap);
    }

    /// <summary>Rows of gilt nails around the moon.</summary>
    private static void DrawStuds(SKCanvas canvas, SKPoint seam, int side)
    {
        // Starts half a plank from the seam and steps by a whole one: 41, 123 and so on to 779,
        // ten columns in a leaf.
        for (float x = Plank / 2; x < Width; x += Plank)
        {
            for (float y = -240; y <= 240; y += 80)
            {
                // Leaves out the middle row and whatever lies within 288 of the moon's centre. At
                // x = 205 the nail at y = 240 is about 316 away and stays, while the one at y =
                // 160 is 260 away and goes.
                if (y != 0 && MathF.Sqrt(x * x + y * y) > Moon + 76)
                {
                    Piece.DrawBall(canvas, new SKPoint(seam.X + side * x, seam.Y + y), 15, Material.Gold);
                }
            }
        }
    }

    private static void DrawMoon(SKCanvas canvas, SKPoint center)
    {
        // Reaches 4 under the ring, so that no slit shows between the picture and the gold.
        using var disc = Shapes.Circle(center, Moon + 4);
        using var ring = Shapes.Ring(center, Moon + 34, Moon);
        using var light = Paints.RadialGradient(center, Moon, SKColor.Parse("#fffdf0"), SKColor.Parse("#fff0c0"),
            SKColor.Parse("#f0c070"));
        canvas.DrawPath(disc, light);
        Layers.Clipped(canvas, disc, () =>
        {
            Ornament.Paint(canvas, "bamboo", Shapes.Box(center.X - 140, center.Y, 300, 420), SKColor.Parse("#50509860"));
            Ornament.Paint(canvas, "bamboo", Shapes.Box(center.X + 140, center.Y, 300, 420), SKColor.Parse("#50509860"),
                isMirrored: true);
            Panda.Face.Draw(canvas, Shapes.Box(center.X, center.Y + 24, 270, 270));
        });
        Solid.Draw(canvas, ring, new SolidStyle(Material.PolishedGold) { Bevel = 9, OutlineWidth = 3, Depth = 4 });
    }
}
