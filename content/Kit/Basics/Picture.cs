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

    /// <summary>What remains without the transparent edges. The caller disposes it.</summary>
    public static SKImage Trim(SKImage picture)
    {
        const byte visible = 16;
        using var bitmap = SKBitmap.FromImage(picture);
        var pixels = bitmap.Pixels;
        int left = bitmap.Width, top = bitmap.Height, right = 0, bottom = 0;
        for (int i = 0; i < pixels.Length; i++)
        {
            if (pixels[i].Alpha >= visible)
            {
                (int y, int x) = Math.DivRem(i, bitmap.Width);
                (left, right) = (Math.Min(left, x), Math.Max(right, x + 1));
                (top, bottom) = (Math.Min(top, y), Math.Max(bottom, y + 1));
            }
        }
        return right == 0 ? picture.Subset(bitmap.Info.Rect) : picture.Subset(new SKRectI(left, top, right, bottom));
    }

    public static byte[] EncodePng(SKImage picture)
    {
        // Higher levels take several times as long and save a few percent.
        const int compression = 4;
        return Encode(picture, pixels =>
            pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.AllFilters, compression)));
    }

    /// <summary>For large pictures without transparency.</summary>
    public static byte[] EncodeJpeg(SKImage picture) =>
        Encode(picture, pixels => pixels.Encode(new SKJpegEncoderOptions(90)));

    private static byte[] Encode(SKImage picture, Func<SKPixmap, SKData?> encode)
    {
        using var pixels = picture.PeekPixels() ?? throw new InvalidOperationException("The picture is not in memory.");
        using var data = encode(pixels) ?? throw new InvalidOperationException("The picture cannot be encoded.");
        return data.ToArray();
    }
}
