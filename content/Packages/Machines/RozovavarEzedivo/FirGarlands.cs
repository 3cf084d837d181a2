/*
 * Draws a winter cabinet by overriding the drawing steps of Cabinet: the frame around the reels,
 * the field behind them, the sign and the plates. The frame is all its own work, and so is the
 * sign, while the field and the plates let the base class draw first and add snow on top. Places
 * are measured from the rectangle handed in, so the decoration follows reels of any size.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.RozovavarEzedivo;

/// <summary>
/// Red boards between candy canes, with fir and lights above and below, baubles in the corners and snow on top.
/// </summary>
internal sealed record FirGarlands(Material Boards) : Cabinet(Material.Gold, Boards)
{
    public override SKSize Reach => new(70, 70);

    public override void DrawFrame(SKCanvas canvas, SKRect window)
    {
        using var edge = Shapes.Border(window.Shrink(-5), 6, 6);
        foreach (var post in window.Flanks(22, 2))
        {
            Posts.DrawStriped(canvas, SKRect.Inflate(post, 0, 12), Material.Pearl, Material.Ruby);
        }
        // The trim is drawn after the candy canes, so it lies over them where they touch.
        Emboss.Draw(canvas, edge, Trim, 3);
        // One pass for each side, with the bough 17 outside the window above and below it.
        foreach (float y in (float[])[window.Top - 17, window.Bottom + 17])
        {
            // A sag of 0 makes the bough a straight line. It runs 26 past the window on both
            // sides, to reach across the canes.
            using var bough = Shapes.Sag(new SKPoint(window.Left - 26, y), new SKPoint(window.Right + 26, y), 0);
            Garland.DrawNeedles(canvas, bough, 42, Material.Jade);
            // Five cords hang side by side over a width 30 more than the window's, so a window of
            // 720 gives spans of 150. Each cord starts where the last one ended, and the needles
            // are already drawn beneath it.
            foreach (var span in Shapes.Box(window.MidX, y - 7, window.Width + 30, 1).Split(5))
            {
                using var cord = Shapes.Sag(span.Location, new SKPoint(span.Right, span.Top), 13);
                Tubes.DrawBeads(canvas, cord, 2.2f, 5, Material.Gold);
                Garland.DrawLamps(canvas, cord, 4.5f, 34, Material.Ruby, Material.Gold, Material.Aqua, Material.Rose);
            }
        }
        // The corners come last, so the baubles cover the ends of the boughs.
        foreach (var corner in SKRect.Inflate(window, 16, 14).Corners())
        {
            // -1 on the left and 1 on the right, which mirrors the pair: the gold bauble moves 20
            // towards the middle, and the ruby one 4 outwards.
            float side = Math.Sign(corner.X - window.MidX);
            Winter.DrawBauble(canvas, corner + new SKPoint(-side * 20, 4), 11, Material.Gold);
            Winter.DrawBauble(canvas, corner + new SKPoint(side * 4, 6), 17, Material.Ruby);
        }
    }

    public override void DrawField(SKCanvas canvas, SKRect field)
    {
        base.DrawField(canvas, field);
        // At an alpha of .05 the flakes stay a faint pattern that doesn't compete with the
        // symbols.
        Ornament.Repeat(canvas, "snowflake-2", field, 96, SKColors.White.Fade(.05f));
    }

    public override void DrawSign(SKCanvas canvas, SKRect box)
    {
        Plaque.DrawDark(canvas, box, Cut, Trim, 6, Material.Emerald);
        // The snow goes on after the plaque, from 9 above its top edge to 14 below it and 6 past
        // each side, so that it seems to lie on the sign.
        Winter.DrawSnowCap(canvas, new SKRect(box.Left - 6, box.Top - 9, box.Right + 6, box.Top + 14));
        Winter.DrawHolly(canvas, new SKPoint(box.Left + 4, box.Bottom - 10), 26);
        Winter.DrawHolly(canvas, new SKPoint(box.Right - 4, box.Bottom - 10), 26);
    }

    public override void DrawPlate(SKCanvas canvas, SKRect box, Material color)
    {
        base.DrawPlate(canvas, box, color);
        // A smaller cap than the sign's, 15 high instead of 23, drawn last for the same reason.
        Winter.DrawSnowCap(canvas, new SKRect(box.Left - 2, box.Top - 5, box.Right + 2, box.Top + 10));
    }
}
