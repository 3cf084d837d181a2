/*
 * Draws the cabinet around the reels in three separate steps: the frame with its fret and corner
 * clouds, the field behind the symbols, and the sign. The lacquer is given by the caller, while
 * the trim is fixed to gold, and the steps share both.
 */
using Rovav.Content.Kit;
using Rovav.Content.Packages.Machines.Bowl;

namespace Rovav.Content.Packages.Machines.VadavIdeza;

/// <summary>A lacquered frame with a golden fret in it, and golden clouds curling around its corners.</summary>
internal sealed record CloudScrolls(Material Lacquer) : Cabinet(Trim: Material.Gold, Field: Lacquer)
{
    private const float Band = 28;

    public override SKSize Reach => new(60, 66);

    public override Cut Cut => Cuts.Notched(10);

    public override void DrawFrame(SKCanvas canvas, SKRect window)
    {
        using var border = Shapes.Border(window.Shrink(-Band + 3), 10, Band - 6);
        Solid.Draw(canvas, border,
            new SolidStyle(Lacquer.Darker(.08f)) { Rim = Trim, RimWidth = 4, Bevel = 4, OutlineWidth = 1.5f });
        // The track runs 14 units outside the window, in the middle of the band. The fret is 20
        // units wide, from -12 to 8, which leaves a small gap at a step of 24.
        using var track = Shapes.Rectangle(window.Shrink(-Band / 2));
        using var gilt = Paints.Stroke(Trim.ColorAt(.62f), 2);
        foreach (var (place, angle) in Shapes.Along(track, 24))
        {
            using var fret = Shapes.Place("M-12 6H8V-6H-7V1H2", place, 1, angle);
            canvas.DrawPath(fret, gilt);
        }
        foreach (var corner in window.Shrink(-Band / 2).Corners())
        {
            // Signs that let one pair of calls serve four corners. At the top left inward is 1 and
            // outward is -1, so the first cloud lands 84 to the right and 4 up; on the right side
            // its size turns to -66.
            float inward = Math.Sign(window.MidX - corner.X), outward = Math.Sign(corner.Y - window.MidY);
            Riches.DrawCloud(canvas, corner + new SKPoint(inward * 84, outward * 4), inward * 66, Trim);
            Riches.DrawCloud(canvas, corner + new SKPoint(inward * 24, outward * 8), inward * 96, Trim);
        }
    }

    public override void DrawField(SKCanvas canvas, SKRect field)
    {
        base.DrawField(canvas, field);
        Riches.DrawWaves(canvas, field, 34, Trim.ColorAt(.5f).Fade(.1f));
    }

    public override void DrawSign(SKCanvas canvas, SKRect box)
    {
        // The clouds grow with the sign up to a height of 56, where 56 * 1.5 reaches the cap of
        // 84. They are drawn after the plaque, so they lie over its ends.
        float size = Math.Min(box.Height * 1.5f, 84);
        Plaque.DrawDark(canvas, box, Cuts.Pill, Trim, 5, Lacquer);
        Riches.DrawCloud(canvas, new SKPoint(box.Left - size * .16f, box.MidY + 4), -size, Trim);
        Riches.DrawCloud(canvas, new SKPoint(box.Right + size * .16f, box.MidY + 4), size, Trim);
    }
}
