/*
 * Draws a cabinet with lamps and neon around the window, coloured by a field, a channel and a neon
 * colour written as text. DrawFrame lays the fins down first through DrawFins, then the channel
 * with its rails, the lamps and the corner plaques. The other overrides paint reels, field, signs
 * and plates into the rectangle they are given, and keep nothing from one call to the next.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.VederErud;

/// <summary>The entrance of a casino: gold, rows of lamps, stepped fins with neon, and padded velvet inside.</summary>
internal sealed record Marquee(Material Field, Material Channel, string Tubes) : Cabinet(Material.Gold, Field)
{
    private const float Band = 36;

    public override Cut Cut => Cuts.Chamfered(13);

    public override void DrawFrame(SKCanvas canvas, SKRect window)
    {
        var outer = window.Shrink(-Band);
        DrawFins(canvas, outer);
        using var channel = Shapes.Border(outer, 26, Band);
        using var outerRail = Shapes.Border(outer, 26, 8);
        using var innerRail = Shapes.Border(window.Shrink(-7), 9, 8);
        // Runs 17.5 outside the window, close to the middle of the band of 36, so the lamps sit
        // between the two rails.
        using var lamps = Shapes.RoundRectangle(window.Shrink(-Band / 2 + .5f), 14);
        Piece.Draw(canvas, channel, Channel.Darker(.26f), 3);
        Piece.Draw(canvas, outerRail, Trim, 4);
        Piece.Draw(canvas, innerRail, Trim, 4);
        Garland.DrawLamps(canvas, lamps, 6.5f, 27, Material.Gold);
        foreach (var corner in window.Shrink(-Band / 2 + 2).Corners())
        {
            Plaque.DrawDark(canvas, Shapes.Square(corner, 27), Cuts.Chamfered(16), Trim, 7, Channel);
            Gem.Draw(canvas, corner, 17, 8, Material.Pearl);
        }
    }

    public override void DrawReel(SKCanvas canvas, SKRect reel)
    {
        base.DrawReel(canvas, reel);
        Ornament.Repeat(canvas, "spades", reel, reel.Width / 3, SKColors.Black.Fade(.1f));
    }

    public override void DrawField(SKCanvas canvas, SKRect field)
    {
        // Bright buttons would read as points between the numbers.
        Walls.DrawQuilt(canvas, field, 84, Field.Darker(.16f), Material.Ebony);
        Rays.DrawGlow(canvas, field.Center(), field.Width * .5f, Field.ColorAt(.4f).Fade(.5f));
    }

    public override void DrawSign(SKCanvas canvas, SKRect box)
    {
        // A cut is a function from a rectangle to a path. This path lies 4 + 2 = 6 inside the edge
        // of the plaque, halfway across its rim of 12, so the lamps sit on the rim.
        using var lamps = Cuts.Pointed(box.Height * .3f)(box.Shrink(2));
        Plaque.DrawDark(canvas, box.Shrink(-4), Cuts.Pointed(box.Height * .32f), Trim, 12, Channel);
        Garland.DrawLamps(canvas, lamps, 3, 15, Material.Cream);
    }

    public override void DrawPlate(SKCanvas canvas, SKRect box, Material color)
    {
        // Same cut as the plate but 5 further in, just inside the rim of 4.
        using var tube = Cut(box.Shrink(5));
        Plaque.DrawDark(canvas, box, Cut, Trim, 4, color.Darker(.1f));
        Neon.Draw(canvas, tube, color.ColorAt(.55f), 1.6f);
    }

    private void DrawFins(SKCanvas canvas, SKRect outer)
    {
        // From the outermost pair to the innermost, so a nearer fin overlaps the one behind it.
        foreach (int step in (ReadOnlySpan<int>)[2, 1, 0])
        {
            // The cut is made at top and bottom alike, so the fins keep 80, 58 and 36 percent of
            // the frame's height for steps 0, 1 and 2. The offsets are -10, 2 and 14: the nearest
            // pair tucks under the frame, and each further one shows half of its width of 24.
            foreach (var fin in SKRect.Inflate(outer, 0, -outer.Height * (.1f + .11f * step))
                .Flanks(24, step * 12 - 10))
            {
                Piece.Draw(canvas, fin, step == 1 ? Material.Ebony : Trim, 6, 8);
                if (step == 1)
                {
                    // The next fin hides the inner 12 of this one, so the tube moves 6 outwards,
                    // to the middle of the visible half. The sign turns that shift to the left or
                    // the right.
                    float x = fin.MidX + Math.Sign(fin.MidX - outer.MidX) * 6;
                    using var tube = Shapes.Sag(new SKPoint(x, fin.Top + 10), new SKPoint(x, fin.Bottom - 10), 0);
                    Neon.Draw(canvas, tube, SKColor.Parse(Tubes), 3.5f);
                }
            }
        }
    }
}
