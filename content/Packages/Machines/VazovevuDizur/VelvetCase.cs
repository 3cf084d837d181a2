/*
 * Draws the cabinet of this machine: frame, reels, field, signs, plates, buttons and tiles, in the
 * two materials it is given and the trim of Cabinet. DrawFrame works in a band around the window
 * and calls DrawChains once the padding and rails are there. The other overrides stand alone and
 * paint into the rectangle they receive. No state changes between calls, so they may come in any
 * order.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.VazovevuDizur;

/// <summary>
/// A jeweller's case: padded velvet between golden rails, satin inside, and chains across its upper edge.
/// </summary>
internal sealed record VelvetCase(Material Velvet, Material Field) : Cabinet(Material.Gold, Field)
{
    /// <summary>
    /// Width of the padded frame outside the window. The quilt, the corner medallions and the
    /// height of the chains are derived from it.
    /// </summary>
    private const float Band = 34;

    public override SKSize Reach => new(84, 84);

    public override Cut Cut => Cuts.Cushion;

    public override void DrawFrame(SKCanvas canvas, SKRect window)
    {
        var outer = window.Shrink(-Band);
        using var whole = Shapes.RoundRectangle(outer, 20);
        using var hole = Shapes.RoundRectangle(window, 5);
        // The window is cut out of the padding, so shadow, quilt and sunken edge stay off the
        // reels.
        using var pad = Shapes.Subtract(whole, hole);
        using var outerRail = Shapes.Border(outer.Shrink(-3), 23, 8);
        using var innerRail = Shapes.Border(window.Shrink(-6), 10, 7);
        Shadow.Draw(canvas, pad, 8);
        // The quilt is drawn over the full outer rectangle and needs the clip to keep it inside
        // the ring. Rails, chains and medallions follow, each over what came before.
        Layers.Clipped(canvas, pad, () => Walls.DrawQuilt(canvas, outer, 2 * Band / 1.5f, Velvet, Trim));
        Piece.Sink(canvas, pad, 6, .5f);
        Piece.Draw(canvas, outerRail, Trim, 4);
        Piece.Draw(canvas, innerRail, Trim, 3.5f);
        DrawChains(canvas, window);
        // Half a band outside the window, so the medallions sit in the middle of the padding and
        // cover the corners of it.
        foreach (var corner in window.Shrink(-Band / 2).Corners())
        {
            Medallion.Draw(canvas, corner, 25, Trim, Velvet);
            Jewels.DrawHeart(canvas, Shapes.Box(corner.X, corner.Y + 1, 28, 26), Material.Ruby);
        }
    }

    public override void DrawReel(SKCanvas canvas, SKRect reel)
    {
        base.DrawReel(canvas, reel);
        // Has to follow the base call, which would otherwise paint over the pattern. A reel 180
        // wide gets hearts at a pitch of 60.
        Ornament.Repeat(canvas, "hearts", reel, reel.Width / 3, Velvet.ColorAt(.3f).Fade(.06f));
    }

    /// <summary>Its buttons are black, since gold ones would shine between the letters of texts.</summary>
    public override void DrawField(SKCanvas canvas, SKRect field)
    {
        Walls.DrawQuilt(canvas, field, 92, Field.Darker(.14f), Material.Ebony);
        Rays.DrawGlow(canvas, field.Center(), field.Width * .5f, Field.ColorAt(.42f).Fade(.5f));
    }

    public override void DrawSign(SKCanvas canvas, SKRect box) =>
        Plaque.DrawDark(canvas, box.Shrink(-3), Cuts.Notched(16), Trim, 7, Velvet);

    public override void DrawPlate(SKCanvas canvas, SKRect box, Material color) =>
        Plaque.Draw(canvas, box, Cuts.Notched(12), Trim, 5, () =>
        {
            using var satin = Paints.VerticalGradient(box.Top, box.Bottom, color.ColorAt(.1f), color.ColorAt(.3f),
                color.ColorAt(.12f));
            canvas.DrawRect(box, satin);
        });

    public override void DrawButton(SKCanvas canvas, SKRect box, Material color) =>
        Plaque.DrawGlossy(canvas, box, Cuts.Notched(18), Trim, 6, color);

    /// <summary>A cushion of satin.</summary>
    public override void DrawTile(SKCanvas canvas, SKRect box, Material color, Action picture) =>
        Plaque.Draw(canvas, box, Cut, Trim, 6, () =>
        {
            // The light sits above the centre. For a box of 100 by 100 the radius is 68 while the
            // lower corners are about 78 away, so they lie past the darkest tone. The picture
            // comes afterwards, on top of the satin.
            using var satin = Paints.RadialGradient(
                new SKPoint(box.MidX, box.Top + box.Height * .4f), box.Width * .68f, color.ColorAt(.62f),
                color.ColorAt(.4f), color.ColorAt(.14f));
            canvas.DrawRect(box, satin);
            picture();
        });

    /// <summary>They hang from the corners to the title, and carry hearts of gold.</summary>
    private void DrawChains(SKCanvas canvas, SKRect window)
    {
        // A pair of chains for each full 330 of width, and at least one pair, which also keeps the
        // division below from dividing by zero. A window 1000 wide gives 3 pairs, six chains of
        // about 167.
        int count = Math.Max(1, (int)(window.Width / 330));
        float step = window.Width / (2 * count);
        for (int index = 0; index < 2 * count; index++)
        {
            float left = window.Left + index * step;
            using var chain = Shapes.Sag(new SKPoint(left, window.Top - Band + 4),
                new SKPoint(left + step, window.Top - Band + 4), 15);
            Tubes.DrawChain(canvas, chain, 12, Trim);
            // The heart hangs at the lowest point of its chain: the ends are 30 above the window
            // and the sag is 15, which leaves 15. Changing the sag means changing this offset too.
            Jewels.DrawHeart(canvas, Shapes.Box(left + step / 2, window.Top - 15, 23, 21),
                index % 2 == 0 ? Material.Ruby : Material.Amber, Trim);
        }
    }
}
