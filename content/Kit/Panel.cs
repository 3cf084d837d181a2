/*
 * Paints two kinds of box for text: a framed board with a lattice and light, and a small dark
 * display in a ring. Both fill a shape, clip to it for the effects that would spill over its edge,
 * restore the canvas and only then draw the frame or ring on top. They share the inner shadow,
 * which counts on that clip.
 */
namespace Rovav.Content.Kit;

/// <summary>Boxes that carry text and numbers.</summary>
public static class Panel
{
    /// <summary>A framed board with a lattice pattern, for dialogs and prizes.</summary>
    /// <param name="rays">Light that bursts from a little above the middle; transparent for none.</param>
    public static void Draw(
        SKCanvas canvas, SKRect bounds, FrameStyle frame, SKColor top, SKColor bottom, SKColor rays = default)
    {
        // A negative shrink grows the board by 4 units on each side, so its edge lies under the
        // frame and no gap shows between them.
        var board = Frame.Opening(bounds, frame).Shrink(-4);
        using var shape = Shapes.Rectangle(board);
        using var ground = Paints.VerticalGradient(board.Top, board.Bottom, top, bottom);
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        canvas.DrawPaint(ground);
        DrawLattice(canvas, board);
        var light = new SKPoint(board.MidX, board.Top + board.Height * .3f);
        Rays.DrawGlow(canvas, light, board.Width * .55f, top.Fade(.5f));
        if (rays.Alpha > 0)
        {
            Rays.Draw(canvas, new SKPoint(board.MidX, board.Top + board.Height * .4f), board.Width * .62f, 26,
                rays, softness: 2);
        }
        DrawInnerShadow(canvas, shape, board.Height * .06f);
        canvas.Restore();
        Frame.Draw(canvas, bounds, frame);
    }

    /// <summary>A sunken dark display in a thin metal ring, for balances, bets and wins.</summary>
    public static void DrawDisplay(SKCanvas canvas, SKRect bounds, float cornerRadius, Material glass, Material ring)
    {
        // The ring is 7 % of the height within limits: a display 60 high gets 4.2, one 20 high
        // gets 2.5 and one 100 high gets 6.
        float ringWidth = Math.Clamp(bounds.Height * .07f, 2.5f, 6);
        float radius = Math.Min(cornerRadius, bounds.Height / 2);
        using var outline = Shapes.RoundRectangle(bounds.Shrink(-1.6f), radius + 1.6f);
        // The field reaches 1 unit under the ring, and its corner radius shrinks by the same inset
        // to stay parallel to the ring.
        using var field = Shapes.RoundRectangle(bounds.Shrink(ringWidth - 1), radius - ringWidth + 1);
        using var ringShape = Shapes.Border(bounds, radius, ringWidth);
        using var dark = Paints.Fill(glass.Darkest);
        using var ground = Paints.VerticalGradient(bounds.Top, bounds.Bottom, glass.ColorAt(.02f), glass.ColorAt(.3f));

        Shadow.Draw(canvas, outline, 2.5f);
        canvas.DrawPath(outline, dark);
        canvas.DrawPath(field, ground);
        canvas.Save();
        canvas.ClipPath(field, antialias: true);
        DrawInnerShadow(canvas, field, bounds.Height * .1f);
        canvas.Restore();
        Emboss.Draw(canvas, ringShape, ring, ringWidth / 2);
    }

    private static void DrawLattice(SKCanvas canvas, SKRect board)
    {
        const float spacing = 26;
        using var line = Paints.Stroke(SKColors.White.Fade(.08f), 1.4f);
        // Each pair of diagonals spans the board's height sideways, so the first starts one height
        // left of the board to cover its left side too; the caller's clip cuts off what sticks
        // out.
        for (float x = board.Left - board.Height; x < board.Right; x += spacing)
        {
            canvas.DrawLine(x, board.Top, x + board.Height, board.Bottom, line);
            canvas.DrawLine(x + board.Height, board.Top, x, board.Bottom, line);
        }
    }

    private static void DrawInnerShadow(SKCanvas canvas, SKPath shape, float softness)
    {
        // The stroke is centred on the edge and twice as wide as the softness. The caller must
        // have clipped to the shape, which removes the outer half and leaves only the shadow
        // inside.
        using var shadow = Paints.Soften(Paints.Stroke(SKColors.Black.Fade(.7f), softness * 2), softness);
        canvas.DrawPath(shape, shadow);
    }
}
