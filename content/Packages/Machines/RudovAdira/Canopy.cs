/*
 * Paints a cabinet of trunks, logs, vines and leaves around the reels, in the materials given to
 * the record. The overrides draw the frame, reels, field, sign, plates and tiles, and the private
 * helpers draw the plants they are made of. Within a method the order of calls is the order of
 * layers, so what comes later lies on top.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.RudovAdira;

/// <summary>Two trunks with a branch across them and a fallen log at their feet, all overgrown.</summary>
internal sealed record Canopy(Material Leaves, Material Blossoms, Material Field) : Cabinet(Material.Wood, Field)
{
    /// <summary>
    /// Width of a trunk. The frame uses it to set the trunks against the window, and the logs to
    /// reach past them.
    /// </summary>
    private const float Trunk = 44;

    private static readonly Material Bark = Material.Wood.WithGrain(Grain.Bark).Darker(.14f);
    private static readonly Material Vine = Material.Of("#6a9a28").WithGrain(Grain.Plaster);

    /// <summary>
    /// Compare with DrawFrame before making plants larger: the fronds at the foot go farthest
    /// sideways, 30 + 40 + 40 = 110 beyond the window, and those at the top go 84 above it.
    /// </summary>
    public override SKSize Reach => new(120, 110);

    public override Cut Cut => Cuts.Round(18);

    public override void DrawFrame(SKCanvas canvas, SKRect window)
    {
        foreach (int side in (int[])[-1, 1])
        {
            // Half a trunk outside the window's side, so the inner edge of the trunk meets the
            // window.
            float x = window.MidX + side * (window.Width / 2 + Trunk / 2);
            DrawFronds(canvas, new SKPoint(x, window.Top - 24), side, -1);
            DrawTrunk(canvas, x, window.Top - 60, window.Bottom + 34);
        }
        // Half of the thickness of 34 is 17, so the lower edge of this log lies on the window's
        // top. The bottom log overlaps the window by about 1.
        DrawLog(canvas, window, window.Top - 17, 34);
        DrawLog(canvas, window, window.Bottom + 15, 32);
        DrawCreeper(canvas, window.Left - 40, window.Right + 40, window.Top - 22);
        DrawCreeper(canvas, window.Left - 40, window.Right + 40, window.Bottom + 16);
        // A second loop over the sides, since these leaves and blossoms must lie over the logs and
        // creepers drawn in between.
        foreach (int side in (int[])[-1, 1])
        {
            var foot = new SKPoint(window.MidX + side * (window.Width / 2 + 30), window.Bottom);
            DrawFronds(canvas, foot, side, 1);
            Garland.DrawBlossom(canvas, foot + new SKPoint(-side * 6, -4), 24, Blossoms);
            Garland.DrawBlossom(canvas, foot + new SKPoint(side * 22, -28), 15, Material.Amber);
        }
    }

    public override void DrawReel(SKCanvas canvas, SKRect reel)
    {
        base.DrawReel(canvas, reel);
        Ornament.Repeat(canvas, "fern", reel, reel.Width / 2, Leaves.ColorAt(.7f).Fade(.07f));
    }

    public override void DrawField(SKCanvas canvas, SKRect field)
    {
        base.DrawField(canvas, field);
        Ornament.Repeat(canvas, "monstera-leaf", field, 130, SKColors.Black.Fade(.16f));
    }

    public override void DrawSign(SKCanvas canvas, SKRect box)
    {
        // The leaves go first: centred 8 outside the box and 80 wide, they show 48 beyond it, and
        // the planks hide the rest.
        Ornament.DrawPair(canvas, "monstera-leaf", Shapes.Box(box.Left - 8, box.MidY, 80, 80), box.MidX, Leaves,
            isMirrored: true);
        Walls.DrawPlanks(canvas, box, box.Height / 2, Material.DarkWood);
        using var edge = Shapes.RoundRectangle(box, 10);
        Tubes.DrawRope(canvas, edge, 7, Vine);
    }

    public override void DrawPlate(SKCanvas canvas, SKRect box, Material color)
    {
        Plaque.DrawDark(canvas, box.Shrink(-2), Cuts.Round(12), Trim, 6, color);
        DrawSprig(canvas, new SKPoint(box.Left + 4, box.Top + 4), 20, 0);
        DrawSprig(canvas, new SKPoint(box.Right - 4, box.Bottom - 4), 20, 180);
    }

    public override void DrawTile(SKCanvas canvas, SKRect box, Material color, Action picture)
    {
        // The caller's picture is drawn inside the plaque, over the rays and the fern. The sprigs
        // follow outside it, so they can overlap the border.
        Plaque.Draw(canvas, box, Cut, Trim.Darker(-.08f), 9, () =>
        {
            Plaque.FillWithRays(canvas, box, color);
            Ornament.Paint(canvas, "fern", SKRect.Create(box.Left - 6, box.Bottom - 110, 110, 110),
                color.Darkest.Fade(.4f));
            picture();
        });
        DrawSprig(canvas, new SKPoint(box.Left + 10, box.Top + 10), 38, 0);
        DrawSprig(canvas, new SKPoint(box.Right - 10, box.Bottom - 10), 38, 180);
    }

    private static void DrawLog(SKCanvas canvas, SKRect window, float y, float thickness)
    {
        // The trunk's width and 14 more, so the ends stand out 14 beyond the trunks. T mirrors the
        // control point of Q, which makes the left half bow up and the right half down.
        float left = window.Left - Trunk - 14, right = window.Right + Trunk + 14;
        using var line =
            Shapes.FromSvg($"M{left} {y + 2}Q{window.MidX - 200} {y - 5} {window.MidX} {y}T{right} {y - 2}");
        using var log = Shapes.Thicken(line, thickness);
        Piece.Draw(canvas, log, Material.Wood.Darker(.1f), thickness / 2);
    }

    /// <summary>Two leaves that lie along the edges of a corner.</summary>
    private void DrawSprig(SKCanvas canvas, SKPoint corner, float size, float turn)
    {
        // The leaf shape points down from its root, and these angles turn it to lie almost flat
        // and almost upright. A turn of 0 fits a top left corner, and 180 a bottom right one.
        foreach (float angle in (float[])[turn - 82, turn - 8])
        {
            using var leaf = Shapes.Place("M0 0C.36 .2 .3 .7 0 1C-.3 .7 -.36 .2 0 0Z", corner, size, angle);
            Piece.Draw(canvas, leaf, Leaves, size / 7);
        }
    }

    private void DrawTrunk(SKCanvas canvas, float x, float top, float bottom)
    {
        const float half = Trunk / 2;
        const float turn = 110;
        // The trunk widens by 12 at the top and 20 at the foot on each side. The curves take 90 at
        // either end, so it must be taller than 180.
        using var trunk = Shapes.FromSvg(
            $"M{x - half - 12} {top}Q{x - half} {top + 40} {x - half} {top + 90}V{bottom - 90}Q{x - half} {bottom - 30} {x - half - 20} {bottom}"
            + $"H{x + half + 20}Q{x + half} {bottom - 30} {x + half} {bottom - 90}V{top + 90}Q{x + half} {top + 40} {x + half + 12} {top}Z");
        Piece.Draw(canvas, trunk, Bark, half);
        // A vine crosses the trunk every 110. A coil drops 64 and starts more than 110 above the
        // foot, so the last one ends at least 46 above it.
        for (float y = top + 70; y < bottom - turn; y += turn)
        {
            using var coil =
                Shapes.FromSvg($"M{x - half} {y}C{x - half} {y + 34} {x + half} {y + 26} {x + half} {y + 64}");
            Tubes.Draw(canvas, coil, 8, Vine);
            Garland.DrawLeaves(canvas, coil, 22, Leaves);
        }
    }

    private void DrawCreeper(SKCanvas canvas, float left, float right, float y)
    {
        // Rounds down to whole waves and then stretches them to fit: a width of 800 gives 11 waves
        // of about 72.7. The width must be at least 70 or there would be no wave to divide by;
        // DrawFrame adds 80 to the window's width, which ensures it.
        int waves = (int)((right - left) / 70);
        float step = (right - left) / waves;
        // One wave is written out, and each t continues it with the mirrored control point, so the
        // vine swings up and down in turn.
        using var line = Shapes.FromSvg($"M{left} {y}q{step / 2} -20 {step} 0"
            + string.Concat(Enumerable.Repeat($"t{step} 0", waves - 1)));
        Tubes.Draw(canvas, line, 7, Vine);
        Garland.DrawLeaves(canvas, line, 19, Leaves);
    }

    /// <param name="end">-1 at the top of a trunk, 1 at its foot.</param>
    private void DrawFronds(SKCanvas canvas, SKPoint root, int side, int end)
    {
        (string Name, float X, float Y, float Size, float Shade)[] fronds =
            [("fern", 34, -46, 96, .16f), ("monstera-leaf", 40, 4, 80, .04f),
                ("monstera-leaf", 4, 22 * end - 6, 64, -.06f)];
        foreach (var (name, x, y, size, shade) in fronds)
        {
            // At the top of a trunk the fern's -46 is turned to 46, so it hangs down there and
            // rises at the foot. The other two lie above -40 in value and are not turned. Side
            // mirrors both the place and the leaf.
            var box = Shapes.Box(root.X + side * x, root.Y + (end < 0 && y < -40 ? -y : y), size, size);
            Ornament.Draw(canvas, name, box, Leaves.Darker(shade), isMirrored: side > 0);
        }
    }
}
