/*
 * Draws a cabinet as an open wallet: the base record gets gold as its trim, and the overrides add
 * leather, banknotes and a diamond pattern. The drawing methods paint from back to front, so the
 * order of their calls decides what covers what. Money supplies the notes and the stitched
 * leather.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.RirEviv;

/// <summary>
/// An open wallet: stitched leather with brass corners, notes that stick out of it, and a strap with a clasp.
/// </summary>
internal sealed record Billfold(Material Leather, Material Field) : Cabinet(Material.Gold, Field)
{
    private const float Edge = 30;

    /// <summary>
    /// Room round the window for what sticks out: the strap ends 83 to its right, and a tilted note
    /// rises about 75 above it.
    /// </summary>
    public override SKSize Reach => new(110, 100);

    public override void DrawFrame(SKCanvas canvas, SKRect window)
    {
        var outer = window.Shrink(-Edge);
        // Notes go in pairs mirrored about the middle and stop 130 short of it: a window from 110
        // to 850 gives x = 170, 254 and 338, with partners at 790, 706 and 622. They come before
        // the leather, which hides their lower ends.
        for (float x = outer.Left + 90; x < window.MidX - 130; x += 84)
        {
            // The tilt looks random but follows from x, so a repainted frame comes out the same:
            // 170 * 7 % 17 is 0 and gives -14, while 254 gives -4.
            float tilt = x * 7 % 17 - 14;
            Money.DrawNote(canvas, new SKPoint(x, outer.Top - 9), 100, tilt);
            Money.DrawNote(canvas, new SKPoint(2 * window.MidX - x, outer.Top - 9), 100, -tilt);
        }
        using var whole = Shapes.RoundRectangle(outer, 34);
        using var hole = Shapes.RoundRectangle(window, 6);
        using var leather = Shapes.Subtract(whole, hole);
        using var seam = Shapes.RoundRectangle(outer.Shrink(11), 24);
        using var piping = Shapes.Border(window.Shrink(-5), 9, 6);
        Piece.Draw(canvas, leather, Leather, 13);
        Tubes.DrawStitches(canvas, seam, Money.Thread);
        Piece.Draw(canvas, piping, Trim, 3);

        // The caps are cut out of this rim by a circle round each corner, so they follow its
        // curve.
        using var rim = Shapes.Border(outer.Shrink(-3), 37, 22);
        foreach (var corner in outer.Corners())
        {
            using var reach = Shapes.Circle(corner, 66);
            using var cap = rim.Op(reach, SKPathOp.Intersect);
            Piece.Draw(canvas, cap, Trim, 7);
        }
        var strap = SKRect.Create(window.Right + 7, window.MidY - 50, 76, 100);
        Money.DrawPatch(canvas, strap, Leather.Darker(.1f), 34);
        Piece.DrawBall(canvas, strap.Center(), 22, Trim);
        Gem.Draw(canvas, strap.Center(), 12, 8, Material.Emerald);
    }

    public override void DrawReel(SKCanvas canvas, SKRect reel)
    {
        base.DrawReel(canvas, reel);
        Ornament.Repeat(canvas, "cut-diamond", reel, reel.Width / 3, Field.ColorAt(.35f).Fade(.07f));
    }

    public override void DrawField(SKCanvas canvas, SKRect field)
    {
        base.DrawField(canvas, field);
        Ornament.Repeat(canvas, "cut-diamond", field, 70, SKColors.Black.Fade(.13f));
    }

    public override void DrawSign(SKCanvas canvas, SKRect box)
    {
        // The level note comes last in each fan and lies on top. The trim plate reaches 4 further
        // out than the patch above it and shows as a rim.
        float note = Math.Min(84, box.Height * 1.1f);
        Money.DrawFan(canvas, new SKPoint(box.Left + 24, box.MidY), note, -112, -68, -90);
        Money.DrawFan(canvas, new SKPoint(box.Right - 24, box.MidY), note, 112, 68, 90);
        Piece.Draw(canvas, box.Shrink(-3), Trim, 4, 25);
        Money.DrawPatch(canvas, box.Shrink(1), Field.Darker(.26f), 21, 6);
    }

    /// <summary>Plates are bank cards.</summary>
    public override void DrawPlate(SKCanvas canvas, SKRect box, Material color) =>
        Plaque.Draw(canvas, box, Cuts.Round(11), Trim, 3.5f, () =>
        {
            using var ground = Paints.VerticalGradient(box.Top, box.Bottom, color.ColorAt(.52f), color.ColorAt(.28f),
                color.ColorAt(.08f));
            using var wave = Paints.Fill(SKColors.White.Fade(.1f));
            canvas.DrawRect(box, ground);
            canvas.DrawCircle(box.Right - 6, box.Top, box.Height * .8f, wave);
            canvas.DrawCircle(box.Right - 6, box.Top, box.Height * .5f, wave);
            Piece.Draw(canvas, SKRect.Create(box.Left + 10, box.Top + 11, 19, 14), Trim, 2, 3);
        });

    public override void DrawButton(SKCanvas canvas, SKRect box, Material color)
    {
        Piece.Draw(canvas, box.Shrink(-3), Trim, 4, box.Height / 2 + 3);
        Money.DrawPatch(canvas, box.Shrink(2), color, box.Height / 2 - 2, 7);
    }

    public override void DrawTile(SKCanvas canvas, SKRect box, Material color, Action picture)
    {
        Money.DrawPatch(canvas, box, Leather, 24, 7);
        Plaque.Draw(canvas, box.Shrink(13), Cuts.Round(13), Trim, 4, () =>
        {
            Plaque.FillWithRays(canvas, box, color);
            picture();
        });
    }
}
