/*
 * Draws the cabinet round the reels, with its poles, awning, reel ground, field and sign.
 * DrawFrame works from back to front, so that later parts hide the ends of earlier ones. The
 * static helpers for bulbs, stars and boards keep no state, and Props and Clown borrow some of
 * them, so a change there shows beyond the cabinet.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.ZevovuDadur;

/// <summary>A circus booth: striped poles under a striped awning, on the rim of the ring.</summary>
internal sealed record BigTop(Material Stripe) : Cabinet(Trim: Material.Gold, Field: Material.Of("#2a2a9c"))
{
    public static readonly Material Canvas = Material.Cream.Darker(-.14f);

    /// <summary>
    /// Larger than what the awning takes beyond the window, 44 at each side and 42 above; check it
    /// when the awning grows.
    /// </summary>
    public override SKSize Reach => new(56, 64);

    public override Cut Cut => Cuts.Notched(8);

    /// <summary>Bulbs at even distances along a rectangle.</summary>
    public static void DrawBulbs(SKCanvas canvas, SKRect line, float spacing, float radius)
    {
        // The spacing is a wish: it is rounded to a whole number of gaps, so that bulbs sit
        // exactly on the corners. A width of 200 at 26 gives 8 gaps of 25, and so 9 bulbs.
        int across = (int)MathF.Round(line.Width / spacing), down = (int)MathF.Round(line.Height / spacing);
        foreach (int column in Enumerable.Range(0, across + 1))
        {
            // Keeps the outline and leaves the inside empty: 8 gaps across and 3 down give 22
            // bulbs.
            foreach (int row in Enumerable.Range(0, down + 1)
                .Where(row => row == 0 || row == down || column == 0 || column == across))
            {
                // A flat line has no gap down; the Max then divides by 1 and leaves a single row
                // at the top.
                var place = new SKPoint(line.Left + line.Width * column / across,
                    line.Top + line.Height * row / Math.Max(1, down));
                Lamp.Draw(canvas, place, radius, isLit: true);
            }
        }
    }

    public static void DrawStar(SKCanvas canvas, SKPoint center, float radius, Material material)
    {
        using var star = Shapes.FromSvg(Shapes.Star, Shapes.Square(center, radius));
        Piece.Draw(canvas, star, material, radius * .3f);
    }

    /// <summary>A board with a golden border full of bulbs.</summary>
    public static void DrawMarquee(SKCanvas canvas, SKRect box, Material color)
    {
        Plaque.DrawDark(canvas, box, Cuts.Round(16), Material.Gold, 11, color);
        DrawBulbs(canvas, box.Shrink(6.5f), 26, 3.6f);
    }

    public override void DrawFrame(SKCanvas canvas, SKRect window)
    {
        // The poles go 8 beyond the window, and the awning, drawn last, covers their tops.
        foreach (var pole in SKRect.Inflate(window, 0, 8).Flanks(26))
        {
            Posts.DrawStriped(canvas, pole, Material.Pearl, Stripe);
        }
        var rim = window.Below(28, 38);
        Piece.Draw(canvas, rim, Stripe.Darker(.08f), 6, 12);
        // One star for each full 56 of width: a rim of 400 gets 7, about 57 apart.
        foreach (var part in rim.Split((int)(rim.Width / 56)))
        {
            DrawStar(canvas, part.Center(), 10, Material.Gold);
        }
        var awning = new SKRect(window.Left - 44, window.Top - 42, window.Right + 44, window.Top + 5);
        Roofs.DrawAwning(canvas, awning, .95f, Stripe, Canvas);
        Piece.Draw(canvas, Shapes.Box(awning.MidX, awning.Top, awning.Width * .96f, 8), Material.Gold, 4);
    }

    public override void DrawReel(SKCanvas canvas, SKRect reel)
    {
        using var ground = Paints.RadialGradient(reel.Center(), reel.Width * .72f, SKColor.Parse(Reels.Middle),
            SKColor.Parse(Reels.Edge));
        canvas.DrawRect(reel, ground);
    }

    public override void DrawField(SKCanvas canvas, SKRect field)
    {
        base.DrawField(canvas, field);
        // Half the diagonal of a rectangle is at most .71 of its longer side, so .8 takes the rays
        // past the corners of any field.
        Rays.Draw(canvas, field.Center(), Math.Max(field.Width, field.Height) * .8f, 18, SKColors.White.Fade(.12f));
    }

    public override void DrawSign(SKCanvas canvas, SKRect box) => DrawMarquee(canvas, box, Stripe.Darker(-.1f));
}
