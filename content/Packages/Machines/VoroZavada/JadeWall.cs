/*
 * Draws the cabinet around the reels: stone walls with a golden fret, a tiled coping, and the
 * fields, signs and tiles that go with them. DrawFrame works outwards from the window's edges and
 * calls DrawFret for each wall, and DrawField and DrawReel lay DrawWaves over what the base class
 * paints. DrawFret and DrawWaves are public because DragonGate uses them for its closing wall.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.VoroZavada;

/// <summary>A wall of polished stone with a golden fret, under a coping of glazed tiles.</summary>
internal sealed record JadeWall(Material Stone, Material Field) : Cabinet(Material.Gold, Field)
{
    /// <summary>
    /// The walls, the coping and the corner bosses are all placed from this thickness.
    /// </summary>
    private const float Wall = 30;

    /// <summary>
    /// The coping goes 30 + 22 = 52 past the window at each side and 30 + 34 = 64 above it, within
    /// these limits. Check them when Wall or the coping grows.
    /// </summary>
    public override SKSize Reach => new(60, 70);

    public override Cut Cut => Cuts.Notched(9);

    public override void DrawFrame(SKCanvas canvas, SKRect window)
    {
        SKRect[] walls = [.. window.Flanks(Wall), window.Above(Wall, Wall), window.Below(Wall - 4, Wall)];
        foreach (var wall in walls)
        {
            Piece.Draw(canvas, wall, Stone, 6, 3);
            DrawFret(canvas, wall.Shrink(8));
        }
        using var lining = Shapes.Border(window.Shrink(-4), 3, 5);
        Piece.Draw(canvas, lining, Trim, 2.5f);
        Roofs.DrawSwept(canvas, new SKRect(window.Left - Wall - 22, window.Top - Wall - 34, window.Right + Wall + 22,
            window.Top - Wall + 4), Stone.Darker(.12f), Trim);
        // Half a wall outwards is the middle of each corner joint. The bosses are drawn last to
        // cover where the walls meet.
        foreach (var corner in window.Shrink(-Wall / 2).Corners())
        {
            Piece.Draw(canvas, Shapes.Square(corner, 18), Trim, 5, 5);
            Piece.DrawBall(canvas, corner, 11, Material.Lacquer);
        }
    }

    public override void DrawField(SKCanvas canvas, SKRect field)
    {
        // The base paints first, as the waves would vanish under its fill.
        base.DrawField(canvas, field);
        DrawWaves(canvas, field, SKColors.Black.Fade(.16f));
    }

    public override void DrawReel(SKCanvas canvas, SKRect reel)
    {
        base.DrawReel(canvas, reel);
        DrawWaves(canvas, reel, SKColors.White.Fade(.05f));
    }

    /// <summary>A lacquered tablet between two clouds.</summary>
    public override void DrawSign(SKCanvas canvas, SKRect box)
    {
        Plaque.DrawDark(canvas, box, Cuts.Notched(box.Height * .2f), Trim, 5, Material.Lacquer);
        foreach (float x in (float[])[box.Left - 8, box.Right + 8])
        {
            Treasures.DrawCloud(canvas,
                Shapes.Box(x, box.Bottom - box.Height * .26f, box.Height * .96f, box.Height * .54f));
        }
    }

    public override void DrawTile(SKCanvas canvas, SKRect box, Material color, Action picture)
    {
        // The picture is drawn inside the plaque's callback and after the rays, so it lies on top
        // of them.
        Plaque.Draw(canvas, box, Cuts.Notched(16), Trim, 7, () =>
        {
            Plaque.FillWithRays(canvas, box, color);
            picture();
        });
    }

    /// <summary>Squared spirals, one after another along a band.</summary>
    public void DrawFret(SKCanvas canvas, SKRect band)
    {
        // The dark stroke is twice as wide as the gold one, which leaves .9 of shadow along both
        // sides.
        using var groove = Paints.Stroke(Stone.Darkest.Fade(.7f), 3.6f);
        using var gold = Paints.Stroke(Trim.ColorAt(.68f), 1.8f);
        bool isUpright = band.Height > band.Width;
        // Cells are about 21 long, and the rounded-down count stretches them to fill the band. The
        // gate's band of 1598 gives 76 cells of about 21.03. A band must be at least 21 long to
        // get one.
        int count = (int)(Math.Max(band.Width, band.Height) / 21);
        foreach (var cell in isUpright ? band.Split(1, count) : band.Split(count))
        {
            // Each spiral has one side that runs the full length of its cell, the left for upright
            // bands and the bottom for level ones, so neighbours join into an unbroken line.
            using var key = Shapes.Stretch(isUpright ? "M0 100V0H100V74H36V36H66" : "M100 100H0V0H74V64H36V34", cell);
            canvas.DrawPath(key, groove);
            canvas.DrawPath(key, gold);
        }
    }

    /// <summary>Rows of scallops, like a dragon's scales.</summary>
    public static void DrawWaves(SKCanvas canvas, SKRect area, SKColor color, float radius = 21)
    {
        // The radius must be above zero, or the loops would not advance.
        using var pen = Paints.Stroke(color, 2);
        using var shape = Shapes.Rectangle(area);
        Layers.Clipped(canvas, shape, () =>
        {
            // Each arc is the lower half of a circle. Odd rows shift by one radius, so scallops
            // sit between those above. Row 0 has its centres one radius above the area, and the
            // rows go on until the bottom is covered: a height of 100 with radius 21 takes rows 0
            // to 5. The clip cuts what sticks out.
            for (int row = 0; row * radius < area.Height + radius; row++)
            {
                for (float x = area.Left + row % 2 * radius; x < area.Right + radius; x += 2 * radius)
                {
                    canvas.DrawArc(Shapes.Square(new SKPoint(x, area.Top + (row - 1) * radius), radius), 0,
                        180, false, pen);
                }
            }
        });
    }
}
