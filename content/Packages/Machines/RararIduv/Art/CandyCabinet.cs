/*
 * Draws the machine's surroundings as sweets: the frame around the reels, the field behind them,
 * and the signs, plates, buttons and tiles. DrawFrame goes from canes to foot to roof, and each
 * covers part of what came before. The three can also be called on their own, with the same
 * window. Nothing is kept between calls; the looks depend only on the two materials, the box and
 * the colour passed in.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.RararIduv;

/// <summary>Candy canes that carry an iced wafer, on a bar of chocolate.</summary>
/// <param name="Stripe">Of the canes.</param>
internal sealed record CandyCabinet(Material Icing, Material Stripe) : Cabinet(Trim: Sweets.Sugar, Field: Sweets.Plum)
{
    /// <summary>
    /// Goes with the sizes in the frame: the outer gumdrops end 40 + 34 / 2 = 57 beside the window,
    /// within these 62.
    /// </summary>
    public override SKSize Reach => new(62, 70);

    public override Cut Cut => Cuts.Round(20);

    public override void DrawFrame(SKCanvas canvas, SKRect window)
    {
        DrawCanes(canvas, window);
        DrawFoot(canvas, window);
        DrawRoof(canvas, window);
    }

    public void DrawCanes(SKCanvas canvas, SKRect window)
    {
        // The canes run 8 past the window at both ends, where the foot and the roof are drawn over
        // them.
        foreach (var cane in SKRect.Inflate(window, 0, 8).Flanks(28))
        {
            Posts.DrawStriped(canvas, cane, Sweets.Sugar, Stripe);
        }
    }

    public static void DrawFoot(SKCanvas canvas, SKRect window)
    {
        // The count follows the width and drops the fraction: a window 800 wide gives 18.
        Sweets.DrawChocolate(canvas, window.Below(28, 40), (int)(window.Width / 44), 1);
        // The side mirrors the pair. The back gumdrop covers 23 to 57 from the window's edge and
        // the front one -1 to 37, so the front must be drawn second to overlap it.
        foreach (var (x, side, back, front) in ((float, int, string, string)[])
            [(window.Left, -1, "#40d060", "#ffa020"), (window.Right, 1, "#a050f0", "#30b0ff")])
        {
            Sweets.DrawGumdrop(canvas, Shapes.Box(x + side * 40, window.Bottom - 8, 34, 40), back);
            Sweets.DrawGumdrop(canvas, Shapes.Box(x + side * 18, window.Bottom + 6, 38, 38), front);
        }
    }

    public void DrawRoof(SKCanvas canvas, SKRect window)
    {
        var wafer = window.Above(32, 30);
        Piece.Draw(canvas, wafer, Sweets.Biscuit, 4, 6);
        using var groove = Paints.Stroke(Sweets.Biscuit.ColorAt(.3f), 1.6f);
        // Each step draws a cross 24 wide, but the next starts after 13, which weaves them into a
        // lattice. Stopping 30 before the edge keeps the last cross on the wafer.
        for (float x = wafer.Left + 8; x < wafer.Right - 30; x += 13)
        {
            canvas.DrawLine(x, wafer.Top + 4, x + 24, wafer.Bottom - 4, groove);
            canvas.DrawLine(x + 24, wafer.Top + 4, x, wafer.Bottom - 4, groove);
        }
        // The icing stands 8 above the wafer, hangs 12 down over it and juts out 2 at each side,
        // so it has to follow the grooves.
        var icing = new SKRect(wafer.Left - 2, wafer.Top - 8, wafer.Right + 2, wafer.Top + 12);
        Sweets.DrawIcing(canvas, icing, 19, Icing);
        Sweets.DrawSprinkles(canvas, icing.Shrink(5), (int)(icing.Width / 15), 6);
        Sweets.DrawSwirl(canvas, new SKPoint(window.Left - 22, window.Top - 26), 32, Sweets.Rainbow);
        Sweets.DrawSwirl(canvas, new SKPoint(window.Right + 22, window.Top - 26), 32, Sweets.Rainbow);
    }

    public override void DrawField(SKCanvas canvas, SKRect field)
    {
        base.DrawField(canvas, field);
        using var dot = Paints.Fill(SKColors.White.Fade(.05f));
        // Odd rows are shifted by 30, half the distance between dots: row 0 has them at 0, 60, 120
        // and row 1 at 30, 90, 150.
        for (int row = 0; row * 36 < field.Height; row++)
        {
            for (float x = field.Left + row % 2 * 30; x < field.Right; x += 60)
            {
                canvas.DrawCircle(x, field.Top + row * 36, 10, dot);
            }
        }
    }

    /// <summary>An iced bar of chocolate.</summary>
    public override void DrawSign(SKCanvas canvas, SKRect box)
    {
        // Both bonbons come before the bar, which then hides their inner halves; their middles lie
        // only 8 outside it.
        Sweets.DrawBonbon(canvas, new SKPoint(box.Left - 8, box.MidY + 6), box.Height * .3f, Material.Aqua,
            Material.Gold);
        Sweets.DrawBonbon(canvas, new SKPoint(box.Right + 8, box.MidY + 6), box.Height * .3f, Material.Aqua,
            Material.Gold);
        Piece.Draw(canvas, box, Sweets.Chocolate.Darker(.08f), 9, 22);
        Sweets.DrawIcing(canvas, new SKRect(box.Left + 4, box.Top - 6, box.Right - 4, box.Top + 8), 11, Sweets.Sugar);
    }

    /// <summary>A boiled sweet in a border of candy cane.</summary>
    public override void DrawPlate(SKCanvas canvas, SKRect box, Material color)
    {
        Plaque.DrawDark(canvas, box, Cut, Trim, 7, color);
        using var border = Cut(box.Shrink(3.5f));
        using var stripes = Paints.Stroke(color.ColorAt(.5f), 6);
        using var dashes = SKPathEffect.CreateDash([9, 11], 0);
        (stripes.PathEffect, stripes.StrokeCap) = (dashes, SKStrokeCap.Butt);
        canvas.DrawPath(border, stripes);
    }

    public override void DrawButton(SKCanvas canvas, SKRect box, Material color) =>
        Plaque.DrawGlossy(canvas, box, Cuts.Pill, Trim, 6, color);

    /// <summary>
    /// The rim is 4 thick up to a height of about 114 and grows from there, to 5.25 at 150. The
    /// caller's picture is drawn after the rays, so it lies on them.
    /// </summary>
    public override void DrawTile(SKCanvas canvas, SKRect box, Material color, Action picture) =>
        Plaque.Draw(canvas, box, Cuts.Round(box.Height * .17f), Trim, Math.Max(4, box.Height * .035f), () =>
        {
            Plaque.FillWithRays(canvas, box, color);
            picture();
        });
}
