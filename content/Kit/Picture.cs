using SkiaSharp;

namespace Rovav.Content.Kit;

/// <summary>Making, resizing and saving pictures.</summary>
public static class Picture
{
    /// <summary>For pictures that are drawn smaller or larger than they are.</summary>
    public static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    /// <summary>A transparent picture, in pixels, with whatever the action draws. The caller disposes it.</summary>
    /// <param name="scale">Pixels per canvas unit: 2 draws the same art at twice the resolution.</param>
    public static SKImage Draw(float width, float height, Action<SKCanvas> draw, float scale = 1)
    {
        int pixelWidth = (int)MathF.Ceiling(width * scale);
        int pixelHeight = (int)MathF.Ceiling(height * scale);
        var info = new SKImageInfo(pixelWidth, pixelHeight, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var surface = SKSurface.Create(info);
        surface.Canvas.Scale(scale);
        draw(surface.Canvas);
        return surface.Snapshot();
    }

    /// <summary>Draws a picture into a box, keeping its proportions.</summary>
    public static void DrawFitted(this SKCanvas canvas, SKImage picture, SKRect box, SKPaint? paint = null)
    {
        float scale = Math.Min(box.Width / picture.Width, box.Height / picture.Height);
        var size = new SKSize(picture.Width * scale, picture.Height * scale);
        var target = SKRect.Create(box.MidX - size.Width / 2, box.MidY - size.Height / 2, size.Width, size.Height);
        canvas.DrawImage(picture, target, Smooth, paint);
    }

    /// <summary>Writes a PNG file.</summary>
    public static void SavePng(SKImage picture, string file)
    {
        // Level 9 takes a third longer and saves 2 %.
        const int compression = 6;
        using var pixels = picture.PeekPixels() ?? throw new InvalidOperationException("The picture is not in memory.");
        using var data = pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.AllFilters, compression))
            ?? throw new InvalidOperationException("The picture cannot be encoded.");
        using var stream = File.Create(file);
        data.SaveTo(stream);
    }
}
