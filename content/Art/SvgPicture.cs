using Svg.Skia;

namespace Rovav.Content.Art;

/// <summary>Renders SVG text to pixels, at any size without loss.</summary>
public static class SvgPicture
{
    /// <summary>A square picture; the drawing is scaled to fit and centred. The caller disposes it.</summary>
    public static SKImage Render(string svg, int pixels)
    {
        using var drawing = new SKSvg();
        var picture = drawing.FromSvg(ColorMatrixFix.Apply(svg))
            ?? throw new FormatException("The SVG text cannot be read.");
        var bounds = picture.CullRect;
        float scale = pixels / Math.Max(bounds.Width, bounds.Height);
        return Kit.Picture.Draw(pixels, pixels, canvas =>
        {
            canvas.Translate(pixels / 2f, pixels / 2f);
            canvas.Scale(scale);
            canvas.Translate(-bounds.MidX, -bounds.MidY);
            canvas.DrawPicture(picture);
        });
    }
}
