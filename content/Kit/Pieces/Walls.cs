/*
 * Covers rectangles with repeating patterns, from masonry to quilting. Apart from the quilt, which
 * repeats one prepared picture at a fixed spacing, the methods treat the requested size as a wish:
 * Count turns it into a whole number of cells, and these are stretched to fit the area exactly.
 * Random shades come from generators seeded by the area, so drawing the same area again gives the
 * same wall. Nothing is kept between calls.
 */
namespace Rovav.Content.Kit;

/// <summary>Areas filled with blocks, planks, tiles or paper. A narrow one is a pillar or a lintel.</summary>
public static class Walls
{
    /// <summary>Courses of blocks of about a size, each a little lighter or darker than the next.</summary>
    /// <param name="carvings">Emblems that are cut into the blocks in turn.</param>
    public static void DrawBlocks(
        SKCanvas canvas, SKRect area, SKSize block, Material stone, params IReadOnlyList<string> carvings)
    {
        int columns = Count(area.Width, block.Width), index = 0;
        // Seeded by position, so walls in different places tend to differ while each stays the
        // same from one drawing to the next.
        var random = new Random((int)(area.Left + area.Top * 7));
        float width = area.Width / columns;
        foreach (var (row, course) in area.Split(1, Count(area.Height, block.Height)).Index())
        {
            // Odd courses begin half a block early, which staggers the joints. With three columns
            // of 100 the blocks become 50, 100, 100 and 50 once cut at the area's sides. A single
            // column is not shifted, as that would split every other block of a pillar in two.
            float start = columns > 1 && row % 2 == 1 ? area.Left - width / 2 : area.Left;
            // The margin of 1 keeps rounding errors in the summed position from adding a sliver at
            // the right.
            for (float left = start; left < area.Right - 1; left += width)
            {
                var box = course with { Left = Math.Max(left, area.Left), Right = Math.Min(left + width, area.Right) };
                // Shrinking leaves a joint between neighbours; the shade runs from .04 lighter to
                // almost .08 darker.
                Piece.Draw(canvas, box.Shrink(1), stone.Darker(random.NextSingle() * .12f - .04f), 6, 6);
                if (carvings.Count > 0)
                {
                    // The index runs on across courses, so the emblems continue in turn instead of
                    // starting afresh in each one.
                    Ornament.Carve(canvas, carvings[index++ % carvings.Count],
                        box.Shrink(Math.Min(box.Width, box.Height) * .18f));
                }
            }
        }
    }

    /// <summary>Planks side by side, along the area's longer side unless told otherwise.</summary>
    public static void DrawPlanks(SKCanvas canvas, SKRect area, float width, Material wood, bool? areUpright = null)
    {
        var random = new Random((int)area.Width);
        // The test reads as (areUpright ?? Height > Width), so an explicit value wins over the
        // shape of the area. A square area gets level planks.
        var planks = areUpright ?? area.Height > area.Width
            ? area.Split(Count(area.Width, width))
            : area.Split(1, Count(area.Height, width));
        foreach (var plank in planks)
        {
            Piece.Draw(canvas, plank.Shrink(.6f), wood.Darker(random.NextSingle() * .12f - .03f), 3, 2);
        }
    }

    /// <summary>Glazed square tiles, each painted with a flower; the colours take turns.</summary>
    public static void DrawTiles(
        SKCanvas canvas, SKRect area, float size, Material glaze, params IReadOnlyList<Material> colors)
    {
        // The colours must not be empty, since the index is taken modulo their count. Corners use
        // the colour after that of the petals; with a single one they differ only in tone.
        foreach (var (index, tile) in area.Split(Count(area.Width, size), Count(area.Height, size)).Index())
        {
            float half = Math.Min(tile.Width, tile.Height) / 2;
            using var shape = Shapes.RoundRectangle(tile.Shrink(.8f), 2);
            using var petals = Paints.Fill(colors[index % colors.Count].ColorAt(.4f));
            using var corners = Paints.Fill(colors[(index + 1) % colors.Count].ColorAt(.45f));
            Piece.Draw(canvas, shape, glaze, 2.5f);
            Layers.Clipped(canvas, shape, () =>
            {
                // Eight leaves 45 degrees apart, long and short by turns.
                for (int i = 0; i < 8; i++)
                {
                    using var petal = Shapes.Place(Garland.Leaf, tile.Center(),
                        half * (i % 2 == 0 ? .92f : .62f), i * 45);
                    canvas.DrawPath(petal, petals);
                }
                // The clip keeps only a quarter of each disc, so the quarters of four adjoining
                // tiles meet as one dot.
                Array.ForEach(tile.Corners(), corner => canvas.DrawCircle(corner, half * .46f, corners));
                canvas.DrawCircle(tile.Center(), half * .2f, corners);
            });
        }
    }

    /// <summary>Thin laths over whatever lies below, as on a paper screen or a window.</summary>
    public static void DrawLattice(SKCanvas canvas, SKRect area, SKSize pane, Material wood, float lath = 4)
    {
        using var builder = new SKPathBuilder();
        foreach (var cell in area.Split(Count(area.Width, pane.Width), Count(area.Height, pane.Height)))
        {
            builder.AddRect(cell);
        }
        using var lines = builder.Detach();
        // All cells are thickened as one path, so shared sides make one lath. The outermost laths
        // reach half their width beyond the area.
        using var laths = Shapes.Thicken(lines, lath);
        Shadow.Draw(canvas, laths, 1.5f);
        Emboss.Draw(canvas, laths, wood, lath / 2);
    }

    /// <summary>Padded cloth or leather with a button where its seams cross.</summary>
    public static void DrawQuilt(SKCanvas canvas, SKRect area, float spacing, Material cloth, Material buttons)
    {
        using var clip = Shapes.Rectangle(area);
        float half = spacing / 2;
        // One diamond in a square is drawn once and then stamped, so its shading is not computed
        // anew for each pad.
        using var pad = Picture.Draw(spacing, spacing, tile =>
        {
            using var diamond = Shapes.Polygon(new(half, 0), new(spacing, half), new(half, spacing), new(0, half));
            using var bulge = Paints.RadialGradient(
                new SKPoint(half * .92f, half * .8f), half, cloth.ColorAt(cloth.FaceTone - .1f),
                cloth.ColorAt(cloth.FaceTone - .32f));
            tile.DrawPath(diamond, bulge);
            Piece.Sink(tile, diamond, spacing * .04f, .4f);
        });
        using var seam = Paints.Fill(cloth.ColorAt(.05f));
        using var button = Paints.Fill(buttons.ColorAt(.55f));
        canvas.DrawRect(area, seam);
        Layers.Clipped(canvas, clip, () =>
        {
            // Rows are half a pad apart and odd ones shift by half a pad, so the diamonds
            // interlock. Row -1 fills the gaps along the top edge; (row & 1) gives 1 for it, where
            // % would give -1 and shift it the wrong way.
            for (int row = -1; row * half < area.Height + half; row++)
            {
                for (float x = area.Left - spacing + (row & 1) * half; x < area.Right; x += spacing)
                {
                    canvas.DrawImage(pad, x, area.Top + row * half, Picture.Smooth);
                    // Sits on the pad's top corner, where four diamonds meet. The other three
                    // belong to the two rows before, so no later pad covers it.
                    canvas.DrawCircle(x + half, area.Top + row * half, spacing * .035f, button);
                }
            }
        });
    }

    /// <summary>
    /// Rounds to the nearest whole number but never below 1, so callers can divide by it: 260 / 100
    /// gives 3 cells of about 87, and 30 / 100 gives 1.
    /// </summary>
    private static int Count(float length, float size) => Math.Max(1, (int)MathF.Round(length / size));
}
