namespace Rovav.Content.Kit;

/// <summary>A field in a raised border: plates, signs, buttons and the tiles of symbols.</summary>
public static class Plaque
{
    /// <param name="fill">Draws the field; it is clipped to it.</param>
    public static void Draw(SKCanvas canvas, SKRect box, Cut cut, Material border, float width, Action fill)
    {
        using var outer = cut(box);
        using var inner = cut(box.Shrink(width));
        using var field = cut(box.Shrink(width / 2));
        using var ring = Shapes.Subtract(outer, inner);
        Shadow.Draw(canvas, outer, 3);
        Layers.Clipped(canvas, field, fill);
        Piece.Sink(canvas, inner, Math.Min(5, width * .6f), .55f);
        Piece.Draw(canvas, ring, border, width / 2);
    }

    /// <summary>With a dark field of glass, on which light words and amounts can be read.</summary>
    public static void DrawDark(SKCanvas canvas, SKRect box, Cut cut, Material border, float width, Material glass) =>
        Draw(canvas, box, cut, border, width, () =>
        {
            using var ground = Paints.VerticalGradient(
                box.Top, box.Bottom, glass.ColorAt(.42f), glass.ColorAt(.16f), glass.ColorAt(.03f),
                glass.ColorAt(.14f));
            canvas.DrawPaint(ground);
        });

    /// <summary>With a bright, glossy field that asks to be pressed.</summary>
    public static void DrawGlossy(SKCanvas canvas, SKRect box, Cut cut, Material border, float width, Material face) =>
        Draw(canvas, box, cut, border, width, () =>
        {
            using var ground = Paints.VerticalGradient(
                box.Top, box.Bottom, face.ColorAt(.62f), face.ColorAt(.44f), face.ColorAt(.3f), face.ColorAt(.52f));
            using var gloss = Paints.VerticalGradient(
                box.Top, box.MidY, SKColors.White.Fade(.6f), SKColors.White.Fade(.08f));
            canvas.DrawPaint(ground);
            canvas.DrawRect(box with { Bottom = box.MidY }, gloss);
        });

    /// <summary>Fills the clip with a burst of light in a colour: the ground behind a symbol's picture.</summary>
    public static void FillWithRays(SKCanvas canvas, SKRect box, Material color)
    {
        float radius = Math.Max(box.Width, box.Height) * .68f;
        using var ground = Paints.RadialGradient(
            box.Center(), radius, color.ColorAt(.62f), color.ColorAt(.38f), color.ColorAt(.1f));
        canvas.DrawPaint(ground);
        Rays.Draw(canvas, box.Center(), radius * 1.2f, 16, color.ColorAt(.6f).Fade(.5f), softness: 1);
    }
}
