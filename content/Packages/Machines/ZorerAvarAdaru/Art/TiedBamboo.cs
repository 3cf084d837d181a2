/*
 * Dresses the machine's window, reels, signs and plates in bamboo and rope, as a Cabinet whose
 * trim is cane and whose field is the given water. Each override paints one of these from the
 * rectangle it is handed and keeps no state, so what lies on top depends only on the order of the
 * drawing calls.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.ZorerAvarAdaru;

/// <summary>Poles of bamboo with a red rope around each corner, and signs of split canes.</summary>
internal sealed record TiedBamboo(Material Water) : Cabinet(Trim: Bamboo.Cane, Field: Water)
{
    private const float Pole = 27;
    private const float Overhang = 24;

    public override SKSize Reach => new(60, 66);

    public override Cut Cut => Cuts.Round(16);

    public override void DrawFrame(SKCanvas canvas, SKRect window)
    {
        foreach (var pole in window.Flanks(Pole))
        {
            Posts.DrawBamboo(canvas,
                pole with { Top = window.Top - Pole - Overhang, Bottom = window.Bottom + Pole + Overhang }, Trim);
        }
        foreach (var pole in (ReadOnlySpan<SKRect>)[window.Above(Pole, Pole + Overhang),
            window.Below(Pole, Pole + Overhang)])
        {
            Posts.DrawBamboo(canvas, pole, Trim.Darker(-.04f));
        }
        // Growing the window by half a pole, 13.5, puts the corners at the middle of the
        // crossings. The ropes come last, to cover the joints.
        foreach (var corner in window.Shrink(-Pole / 2).Corners())
        {
            Bamboo.DrawLashing(canvas, corner, Pole * 1.5f, Bamboo.Rope);
        }
    }

    public override void DrawReel(SKCanvas canvas, SKRect reel)
    {
        base.DrawReel(canvas, reel);
        using var pen = Paints.Stroke(SKColors.White.Fade(.05f), 2);
        // Rows are 24 apart, so y / 24 grows by one a row and its lowest bit shifts every other
        // row by 12, half a ripple.
        for (float y = reel.Top + 12; y < reel.Bottom; y += 24)
        {
            for (float x = reel.Left; x < reel.Right; x += 24)
            {
                // Ripples, one row between two of the next.
                canvas.DrawArc(SKRect.Create(x - ((int)(y / 24) & 1) * 12, y, 24, 16), 200, 140, false, pen);
            }
        }
    }

    /// <summary>Split canes side by side, held by two ropes.</summary>
    public override void DrawSign(SKCanvas canvas, SKRect box)
    {
        int slats = (int)(box.Width / 26);
        float height = box.Height;
        foreach (var (index, slat) in SKRect.Inflate(box, 8, 0).Split(slats).Index())
        {
            // The remainders run 0, 2, 4, 1, 3, so the canes' ends vary without chance: the sum
            // below lies between 0 and a tenth of the height, and no cane is shorter than the box.
            float ragged = (index * 7 % 5 - 2) * height * .025f;
            Piece.Draw(canvas, SKRect.Inflate(slat, -.5f, height * .05f + ragged),
                Bamboo.Green.Darker(.2f + index * 5 % 3 * .03f), 5, 5);
        }
        foreach (float y in (float[])[box.Top + height * .06f, box.Bottom - height * .06f])
        {
            // No sag: the rope is straight and runs 14 past the box at both ends.
            using var line = Shapes.Sag(new SKPoint(box.Left - 14, y), new SKPoint(box.Right + 14, y), 0);
            Tubes.DrawRope(canvas, line, Math.Max(5, height * .08f), Bamboo.Rope);
        }
    }

    public override void DrawPlate(SKCanvas canvas, SKRect box, Material color)
    {
        Plaque.DrawDark(canvas, box, Cuts.Round(box.Height * .32f), Trim, 5, color);
        foreach (float x in (float[])[box.Left + 4, box.Right - 4])
        {
            Bamboo.DrawLashing(canvas, new SKPoint(x, box.MidY), Math.Min(22, box.Height * .42f), Bamboo.Rope);
        }
    }
}
