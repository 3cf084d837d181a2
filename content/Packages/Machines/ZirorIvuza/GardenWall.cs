/*
 * Paints the backdrop wall in two mirrored halves of 820 by 760, and a round gate in a square of
 * its own, 680 to a side. DrawHalf measures from the seam between the halves, as x = seam + side *
 * distance, and calls DrawWindow and DrawCoping for the larger pieces. DrawGate is independent of
 * the halves and shows the free game's background through its opening. Both paint from back to
 * front, so the order of the calls decides what covers what.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.ZirorIvuza;

/// <summary>The garden's white wall, as large as the screen, in two halves, and the gate that rises before it.</summary>
internal static class GardenWall
{
    public const float Height = 760;

    /// <summary>Of one half. Together they cover wide windows too.</summary>
    public const float Width = 820;

    public const float GateSize = 680;

    /// <summary>
    /// Heights of the tiled top and of the stone foot. The plaster between them runs from y = 104
    /// to y = 664.
    /// </summary>
    private const float Coping = 104;
    private const float Plinth = 96;

    /// <param name="side">-1 is the left half, 1 the right one.</param>
    public static void DrawHalf(SKCanvas canvas, int side)
    {
        float seam = side < 0 ? Width : 0;
        using var plaster = Paints.VerticalGradient(
            0, Height, SKColor.Parse("#b8a8d0"), SKColor.Parse("#fff4f0"), SKColor.Parse("#fffaf2"),
            SKColor.Parse("#f4d8dc"), SKColor.Parse("#c8a0c0"));
        // Fills all that the canvas's clip lets through, not just the half's own box.
        canvas.DrawPaint(plaster);
        foreach (float x in (float[])[110, 330, 700])
        {
            var cane = Shapes.Box(seam + side * x, Height / 2, 300, 440);
            Ornament.Paint(canvas, "bamboo", cane, SKColor.Parse("#30207858"), isMirrored: side > 0);
        }
        // Spans 406 to 642 from the seam and overlaps the cane at 330, so it has to come after the
        // canes.
        DrawWindow(canvas, Shapes.Box(seam + side * 524, Height / 2 + 6, 236, 236));

        var stone = Material.Marble.Darker(.1f);
        Walls.DrawBlocks(canvas, new SKRect(-60, Height - Plinth, Width + 60, Height + 20), new SKSize(134, 60), stone);
        // Covers the upper edge of the stone blocks: it runs from y = 650 to 668, and the blocks
        // begin at 664.
        Piece.Draw(canvas, new SKRect(-20, Height - Plinth - 14, Width + 20, Height - Plinth + 4), Material.Jade, 6);
        DrawCoping(canvas);

        // Comes after the coping and grows from near the outer edge back towards the seam. The
        // seed is 4 on the left and 6 on the right, so the two boughs are not given the same one.
        PlumBough.Draw(canvas, new SKPoint(seam + side * 800, 220), 620, -side, seed: 5 + side);
        foreach (var (x, size) in (ReadOnlySpan<(float, float)>)[(372, 96), (470, 124), (690, 110)])
        {
            Motif.Icon("lotus").Draw(canvas, Shapes.Box(seam + side * x, Height - 64, size, size * .84f));
        }
    }

    /// <summary>A round gate of pale stone, through which the panda looks out of the moonlit garden.</summary>
    public static void DrawGate(SKCanvas canvas)
    {
        const int stones = 20;
        // The outer radius is 312 and the inner one 266. The 28 left over to the square's edge
        // makes room for the shade, which lies 6 lower and is blurred.
        const float radius = GateSize / 2 - 28, inner = radius - 46;
        var center = new SKPoint(GateSize / 2, GateSize / 2);
        using var opening = Shapes.Circle(center, inner + 3);
        using var ring = Shapes.Ring(center, radius, inner);
        using var lining = Shapes.Ring(center, inner + 5, inner - 5);
        using var shade = Paints.Soft(SKColor.Parse("#80402060"), 9);
        canvas.DrawCircle(center.X, center.Y + 6, radius, shade);
        Layers.Clipped(canvas, opening, () =>
        {
            canvas.Save();
            // Lays the middle of the 1280 by 720 scene on the middle of the gate. Save and Restore
            // keep this shift from the moon and the canes that follow.
            canvas.Translate(center.X - 640, center.Y - 360);
            // Borrows the background of the free games, so a change to that scene shows up in the
            // gate as well.
            ZirorIvuzaLook.Free.Background(new Scenery(canvas, new SKSize(1280, 720)));
            canvas.Restore();
            Rays.DrawGlow(canvas, center, inner, SKColor.Parse("#c0ffe0a0"));
            using var moon = Paints.RadialGradient(
                center, 196, SKColor.Parse("#fffef4"), SKColor.Parse("#fff2cc"), SKColor.Parse("#ffd890"));
            // The disc sits 34 above the gate's centre but its light stays centred on the gate, so
            // the glow lies low in the moon.
            canvas.DrawCircle(center.X, center.Y - 34, 196, moon);
            foreach (int side in (int[])[-1, 1])
            {
                // From the middle outwards the canes stand at 158, 196 and 234, grow from 20 to 28
                // wide and get darker, which frames the moon on both sides.
                for (int cane = 0; cane < 3; cane++)
                {
                    Posts.DrawBamboo(
                        canvas, Shapes.Box(center.X + side * (158 + cane * 38), center.Y, 20 + cane * 4, GateSize),
                        Material.Emerald.Darker(.08f + cane * .08f));
                }
            }
        });
        Piece.Sink(canvas, opening, 14);
        for (int index = 0; index < stones; index++)
        {
            const float step = 360f / stones;
            // The wedge reaches far beyond the ring, so only its two straight sides cut the stone
            // and the ring itself shapes the curves.
            using var wedge = Shapes.Slice(center, GateSize, index * step, step);
            using var stone = ring.Op(wedge, SKPathOp.Intersect);
            // Every other stone is a little darker. The count has to stay even, or the last stone
            // and the first would be neighbours of one shade.
            Piece.Draw(canvas, stone, Material.Marble.Darker(index % 2 * .06f), 6);
        }
        // Runs from 261 to 271 and so hides the joint where the opening, 269, meets the stones,
        // 266. It must come last.
        Piece.Draw(canvas, lining, Material.PolishedGold, 4);
    }

    /// <summary>A window shaped like a blossom, with a lattice before the bamboo outside.</summary>
    private static void DrawWindow(SKCanvas canvas, SKRect box)
    {
        using var frame = Flower(box);
        using var pane = Flower(box.Shrink(20));
        // The frame is what remains of the large blossom once the smaller one is cut out of it.
        using var border = Shapes.Subtract(frame, pane);
        Layers.Clipped(canvas, pane, () =>
        {
            using var sky = Paints.VerticalGradient(
                box.Top, box.Bottom, SKColor.Parse("#1c7c80"), SKColor.Parse("#88d8b8"), SKColor.Parse("#fff0b8"));
            canvas.DrawPaint(sky);
            // Six canes whose widths go 17, 22, 27 and again, while their shades alternate, so
            // that they don't look like copies.
            foreach (var (index, cane) in box.Split(6).Index())
            {
                Posts.DrawBamboo(canvas, Shapes.Box(cane.MidX, box.MidY, 17 + index % 3 * 5, box.Height),
                    Material.Emerald.Darker(index % 2 * .14f));
            }
            Walls.DrawLattice(canvas, box, new SKSize(40, 40), Material.Lacquer.Darker(.1f), 6);
        });
        Piece.Sink(canvas, pane, 10);
        Piece.Draw(canvas, border, Material.Marble, 8);

        static SKPath Flower(SKRect box)
        {
            var middle = box.Center();
            // With a box of 236 a petal's radius is about 68 and its centre lies about 50 from the
            // middle. The two add up to half the box, so the first petal, which points up, just
            // touches the upper edge.
            float petal = box.Width * .29f;
            var flower = Shapes.Circle(middle, petal);
            for (int i = 0; i < 5; i++)
            {
                // Frees the previous outline at the end of each round, once the union has been
                // made from it. The last union isn't freed here: it belongs to the caller.
                using var last = flower;
                float angle = float.DegreesToRadians(i * 72 - 90);
                using var next = Shapes.Circle(middle.Around(box.Width / 2 - petal, angle), petal);
                flower = Shapes.Union(last, next);
            }
            return flower;
        }
    }

    /// <summary>Rows of glazed tiles along the top of the wall.</summary>
    private static void DrawCoping(SKCanvas canvas)
    {
        var tiles = Material.Jade.Darker(.14f);
        const float tile = 41;
        Piece.Draw(canvas, new SKRect(-20, -20, Width + 20, Coping), tiles.Darker(.24f), 4);
        // Twenty tiles of 41 make exactly 820, so the row carries on across the seam without a cut
        // tile. Keep the width a multiple of the tile.
        for (float x = tile / 2; x < Width; x += tile)
        {
            Posts.Draw(canvas, Shapes.Box(x, Coping / 2 - 12, tile * .66f, Coping + 20), tiles);
        }
        Piece.Draw(canvas, new SKRect(-20, Coping - 12, Width + 20, Coping), Material.Gold, 5);
        // A second pass over the same places, because the medallions have to lie on the gold band,
        // and the band on all the tiles.
        for (float x = tile / 2; x < Width; x += tile)
        {
            Medallion.Draw(canvas, new SKPoint(x, Coping - 6), tile * .4f, Material.Gold, Material.Jade);
        }
    }
}
