namespace Rovav.Content.Kit;

/// <summary>An ornate frame around an opening: an enamel band with lamps between two metal mouldings.</summary>
public static class Frame
{
    private const float OuterShare = .36f;
    private const float InnerShare = .22f;

    /// <summary>One scroll for the upper left corner, mirrored into the others; drawn in a box of 94 units.</summary>
    private const string CornerScroll = "M4 4C40 -6 66 6 92 2C78 14 62 10 52 14C60 20 58 32 48 32C40 32 38 22 45 21"
        + "C34 14 26 22 22 22C22 26 14 34 21 45C22 38 32 40 32 48C32 58 20 60 14 52C10 62 14 78 2 92C6 66 -6 40 4 4Z";

    /// <summary>The opening that a frame with these outer bounds leaves.</summary>
    public static SKRect Opening(SKRect bounds, FrameStyle style) => bounds.Shrink(style.Width);

    public static void Draw(SKCanvas canvas, SKRect bounds, FrameStyle style)
    {
        float outer = style.Width * OuterShare;
        float inner = style.Width * InnerShare;
        float middle = style.Width - outer - inner;
        var enamelBounds = bounds.Shrink(outer);
        var innerBounds = enamelBounds.Shrink(middle);

        using var whole = Shapes.Border(bounds.Shrink(-2.5f), style.CornerRadius + 2.5f, style.Width + 4);
        using var dark = Paints.Fill(style.Metal.Darkest);
        Shadow.Draw(canvas, whole, 6);
        canvas.DrawPath(whole, dark);

        DrawBand(canvas, enamelBounds, style.CornerRadius - outer, middle, style.Enamel);
        DrawBand(canvas, bounds, style.CornerRadius, outer, style.Metal);
        DrawBand(canvas, innerBounds, style.CornerRadius - outer - middle, inner, style.Metal);
        if (style.LampSpacing > 0)
        {
            DrawLamps(canvas, enamelBounds.Shrink(middle / 2), style, middle * .3f);
        }
        DrawCorners(canvas, bounds, style);
    }

    private static void DrawBand(SKCanvas canvas, SKRect bounds, float cornerRadius, float width, Material material)
    {
        using var band = Shapes.Border(bounds, cornerRadius, width);
        using var gap = Paints.Stroke(SKColors.Black.Fade(.6f), 1.6f);
        Emboss.Draw(canvas, band, material, width / 2);
        canvas.DrawPath(band, gap);
    }

    private static void DrawLamps(SKCanvas canvas, SKRect line, FrameStyle style, float radius)
    {
        using var path = Shapes.RoundRectangle(line, style.CornerRadius / 2);
        using var measure = new SKPathMeasure(path);
        int count = (int)(measure.Length / style.LampSpacing);
        for (int i = 0; i < count; i++)
        {
            Lamp.Draw(canvas, measure.GetPosition((i + .5f) * measure.Length / count), radius, isLit: i % 2 == 0);
        }
    }

    private static void DrawCorners(SKCanvas canvas, SKRect bounds, FrameStyle style)
    {
        using var scroll = Shapes.FromSvg(CornerScroll);
        DrawCorner(canvas, scroll, new SKPoint(bounds.Left, bounds.Top), 1, 1, style);
        DrawCorner(canvas, scroll, new SKPoint(bounds.Right, bounds.Top), -1, 1, style);
        DrawCorner(canvas, scroll, new SKPoint(bounds.Left, bounds.Bottom), 1, -1, style);
        DrawCorner(canvas, scroll, new SKPoint(bounds.Right, bounds.Bottom), -1, -1, style);
    }

    /// <summary>Mirrors the path and not the canvas, as light must fall from the same side on all corners.</summary>
    /// <param name="right">1 if the frame lies to the right of the corner, else -1.</param>
    /// <param name="down">1 if the frame lies below the corner, else -1.</param>
    private static void DrawCorner(
        SKCanvas canvas, SKPath scroll, SKPoint corner, int right, int down, FrameStyle style)
    {
        const float frameWidthOfScroll = 30;
        const float overhang = 4;
        const float stonePlace = 12;
        float scale = style.Width / frameWidthOfScroll;
        var matrix = SKMatrix.CreateTranslation(-overhang, -overhang)
            .PostConcat(SKMatrix.CreateScale(scale * right, scale * down))
            .PostConcat(SKMatrix.CreateTranslation(corner.X, corner.Y));
        var stone = new SKPoint(corner.X + stonePlace * scale * right, corner.Y + stonePlace * scale * down);
        using var shape = Shapes.Transform(scroll, matrix);
        Solid.Draw(canvas, shape, new SolidStyle(style.Metal) { Bevel = 5 * scale, OutlineWidth = 2 });
        Gem.Draw(canvas, stone, 9 * scale, 8, style.Stone);
    }
}
